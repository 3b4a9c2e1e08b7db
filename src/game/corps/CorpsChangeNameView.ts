/** A new name for the guild, for a price. */
import { type EditBox, Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showPrice } from '#game/common/widgets';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { encodeContent } from '#game/network/encoding';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { GUILD_LIMITS } from '#game/rules/guild';
import { awaitKeyboard, limitText } from './typing';

export class CorpsChangeNameView extends ClosableView {
  nameBox!: EditBox;
  priceLab!: Label;

  readonly #renaming = new RequestLock();

  override onOpen() {
    const price = Data.constConfig.corpsRenameCostDiamond;
    const [hint] = this.nameBox.placeholder?.getComponentsInChildren(Label) ?? [];
    if (hint) i18nUtil.t(hint, 'COMMON_NULL', { 1: Data.CorpsData.corpsBasic?.name ?? '' });
    showPrice(this.priceLab, price, { enough: Data.PlayerData.diamond >= price });
  }

  override registerEvent() {
    const oldName = Data.CorpsData.corpsBasic?.name;
    // The guild may have got its new name although the answer was lost.
    this.follow(GUILD_KEYS, () => Data.CorpsData.corpsBasic?.name !== oldName && this.close());
  }

  onTextChanged() {
    limitText(GUILD_LIMITS.name, this.nameBox);
  }

  onEditEnd() {
    awaitKeyboard(this.nameBox, () => this.onTextChanged());
  }

  onClickBtnChange() {
    playClickSound();
    this.#renaming.postReq(ServerMsg.corps_rename, `name=${encodeContent(this.nameBox.string)}`, (answer) => {
      updateData(answer);
      if (this.isOpen) this.close();
      EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_MAIN_VIEW);
      Toast.show(i18n.t('LEGION_45'));
    });
  }
}
