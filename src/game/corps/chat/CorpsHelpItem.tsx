/** A member's request for help: a chest that gets fuller with every member who helps. */
import { easing, type Label, partsOf, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { announceGuild } from '#game/common/menu/guild';
import { isOwnId } from '#game/common/players';
import { Bar, type Candy, CandyButton, Icon, Row, Tappable, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { HelpRequest } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { showCardOf } from '../corpsActions';

export const HELP_ROW = { w: 714, h: 100, step: 108 };
const SLIDE_SECONDS = 0.5;

export class CorpsHelpItem extends BaseItem<HelpRequest> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  bar!: MaskProgress;
  countLab!: Label;
  chest!: Sprite;
  helpButton!: Candy;

  readonly #cardRequest = new RequestLock({ opensPage: true, asker: this });
  #isLeaving = false;

  override onData() {
    const { uid, name, headImg, boxId, currentTime, needTime } = this.data;
    const { node } = this;
    this.#isLeaving = false;
    node.stopTweens();
    node.setPosition(0, -(this.itemID * HELP_ROW.step + HELP_ROW.h / 2));
    node.opacity = 255;
    node.name = `ask${uid}`;
    this.head.data = { head: headImg };
    write(this.nameLab, () => name + i18n.t('LEGION_85'));
    this.chest.path = `images/corps/images/icon_box${boxId}`;
    this.bar.Progress = needTime ? Math.min(1, currentTime / needTime) : 0;
    this.countLab.string = `${currentTime}/${needTime ?? 0}`;
    this.helpButton.paint = isOwnId(uid) ? 'grey' : 'green';
  }

  onClickBtnHelp() {
    if (this.#isLeaving) return;
    playClickSound();
    const { uid } = this.data;
    const onHelped = (answer: unknown) => {
      updateData(answer);
      Data.CorpsDotAsk = 0;
      Toast.show(i18n.t('LEGION_95'));
      announceGuild();
      // A push may have given the row to another request meanwhile.
      if (this.isValid && this.node.activeInHierarchy && this.data.uid === uid) this.slideOut();
      else redrawStrip();
    };
    Http._ins.postReq(ServerMsg.corps_help, `fid=${uid}`, onHelped, undefined, { once: true });
  }

  onClickBtnBox() {
    playClickSound();
    const worldPos = this.chest.node.toWorld({ x: 0, y: 0 });
    EventCenter.dispatchEvent(EventConst.CORPS_CLICK_HELP_BOX_TIP, { worldPos, rewards: this.data.rewards });
  }

  onClickItem() {
    showCardOf(this.#cardRequest, this.data.uid);
  }

  private slideOut() {
    this.#isLeaving = true;
    tween(this.node).to(SLIDE_SECONDS, { x: this.node.width, opacity: 0 }, easing.backIn).call(redrawStrip).start();
  }
}

const redrawStrip = () => EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_HELP_LIST);

export function HelpRow() {
  const parts = partsOf(CorpsHelpItem);
  return (
    <Row w={HELP_ROW.w} h={HELP_ROW.h} active={false}>
      <CorpsHelpItem parts={parts} />
      <Tappable name="asker" x={12} y={10} w={76} h={76} click={[CorpsHelpItem, 'onClickItem']}>
        <PlayerHead item={parts.head} size={76} />
      </Tappable>
      <Text label={parts.nameLab} x={102} y={30} size={25} max={310} strong />
      <Bar name="helps" x={102} y={52} w={300} h={30} paint="yellow" bar={parts.bar} label={parts.countLab} />
      <Tappable name="chest" x={422} y={4} w={84} h={84} click={[CorpsHelpItem, 'onClickBtnBox']}>
        <Icon sprite={parts.chest} x={42} y={42} size={84} />
      </Tappable>
      <CandyButton
        name="help"
        candy={parts.helpButton}
        x={526}
        y={11}
        size={[172, 72]}
        text="LEGION_61"
        click={[CorpsHelpItem, 'onClickBtnHelp']}
      />
    </Row>
  );
}
