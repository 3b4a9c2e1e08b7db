/** Founding a guild, and later its settings: banner, name, motto, and who may come in. */

import type { EditBox, Label, Node } from '#engine';
import { random } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { announceGuild } from '#game/common/menu/guild';
import { CorpsIconBgCnt, CorpsIconCnt } from '#game/common/utils/guildEmblem';
import { getCorpsJoinLimits } from '#game/common/utils/wordedLookups';
import { showPrice } from '#game/common/widgets';
import { JoinType } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { encodeContent } from '#game/network/encoding';
import type { Endpoint, GuildForm } from '#game/network/endpoints';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { GUILD_LIMITS } from '#game/rules/guild';
import type { CorpsBanner } from './Banner';
import { getTipNotice } from './corpsActions';
import { awaitKeyboard, limitText } from './typing';

type EditorMode = 'Create' | 'Change';

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsCreateView: EditorMode;
  }
}

const ADMISSIONS = [
  { verify: JoinType.Auto, text: 'LEGION_41' },
  { verify: JoinType.Application, text: 'LEGION_42' },
  { verify: JoinType.Cannot, text: 'LEGION_43' },
];

const stepped = (place: number, step: string, count: number) => (place + Number(step) + count) % count;

export class CorpsCreateView extends ClosableView<EditorMode> {
  titleLab!: Label;
  banner!: CorpsBanner;
  createPart!: Node;
  changePart!: Node;
  nameBox!: EditBox;
  nameLab!: Label;
  noticeBox!: EditBox;
  noticeHint!: Label;
  verifyLab!: Label;
  limitLab!: Label;
  priceLab!: Label;

  #look = { flag: 1, icon: 1 };
  /** The chosen settings, as positions in `ADMISSIONS` and in the table of level limits. */
  #admission = 0;
  #limit = 0;
  readonly #saving = new RequestLock();

  override onOpen() {
    const own = this.data === 'Change' ? Data.CorpsData.corpsBasic : undefined;
    const price = Data.constConfig.corpsCreateCostDiamond;
    write(this.titleLab, () => i18n.t(own ? 'LEGION_34' : 'LEGION_33'));
    this.createPart.active = !own;
    this.changePart.active = Boolean(own);
    this.nameLab.string = own?.name ?? '';
    this.noticeBox.string = own?.notice ?? '';
    write(this.noticeHint, () => getTipNotice());
    showPrice(this.priceLab, price, { enough: Data.PlayerData.diamond >= price });
    this.#look = { flag: own?.flag ?? random.int(1, CorpsIconBgCnt), icon: own?.icon ?? random.int(1, CorpsIconCnt) };
    this.#admission = Math.max(
      0,
      ADMISSIONS.findIndex(({ verify }) => verify === own?.verify),
    );
    this.#limit = Math.max(
      0,
      Data.corpsJoinLimitsConfig.findIndex(({ id }) => id === own?.level),
    );
    this.redraw();
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_CORPS_CHANGE_ICON, this.takeBanner);
  }

  onClickVerify(_: unknown, step: string) {
    playClickSound();
    this.#admission = stepped(this.#admission, step, ADMISSIONS.length);
    this.redraw();
  }

  onClickLimit(_: unknown, step: string) {
    playClickSound();
    this.#limit = stepped(this.#limit, step, Data.corpsJoinLimitsConfig.length);
    this.redraw();
  }

  onTextChanged() {
    limitText(GUILD_LIMITS.name, this.nameBox);
    limitText(GUILD_LIMITS.motto, this.noticeBox);
  }

  onEditEnd(box: EditBox) {
    awaitKeyboard(box, () => this.onTextChanged());
  }

  onClickBtnIcon() {
    playClickSound();
    const { flag, icon } = this.#look;
    UIView._ins.showView(ViewType.CorpsChangeIconView, LayerType.uiLayer, { bgId: flag, iconId: icon });
  }

  onClickBtnCreate() {
    this.save(ServerMsg.corps_create, `&name=${encodeContent(this.nameBox.string)}`, 'LEGION_44');
  }

  onClickBtnSave() {
    this.save(ServerMsg.corps_update, '', 'LEGION_45');
  }

  private get limitId() {
    return Data.corpsJoinLimitsConfig.at(this.#limit)?.id ?? 1;
  }

  private takeBanner({ idxBg, idxIcon }: EventPayloads['UPDATE_CORPS_CHANGE_ICON']) {
    this.#look = { flag: idxBg + 1, icon: idxIcon + 1 };
    this.redraw();
  }

  private redraw() {
    this.banner.show(this.#look);
    write(this.verifyLab, () => i18n.t(ADMISSIONS[this.#admission].text));
    write(this.limitLab, () => getCorpsJoinLimits(this.limitId));
  }

  private save<Name extends string>(url: Endpoint<GuildForm<Name>>, name: Name, success: string) {
    playClickSound();
    const { verify } = ADMISSIONS[this.#admission];
    const { flag, icon } = this.#look;
    const notice = encodeContent(this.noticeBox.string);
    const form = `flag=${flag}&icon=${icon}${name}&notice=${notice}&verify=${verify}&level=${this.limitId}` as const;
    const onSaved = (answer: unknown) => {
      updateData(answer);
      if (this.isOpen) this.close();
      announceGuild();
      Toast.show(i18n.t(success));
    };
    this.#saving.postReq(url, form, onSaved, undefined, { once: 'choice' });
  }
}
