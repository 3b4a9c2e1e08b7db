/** A box on the track of hunts: a tap claims it when it is due, and else tells what it holds. */
import { type Label, type Node, partsOf, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward } from '#game/common/events';
import { At, color, Icon, Tappable, Title } from '#game/common/widgets';
import type { ScoreGiftRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { boxPath } from '../boxes';

const CLAIMED_TINT = '#8e8e8e';

export interface ScoreGift extends ScoreGiftRow {
  got: boolean;
  _canGot: boolean;
  _posX: number;
  /** The number of hunts in this round that opens the box. */
  hunts: number;
  icon: number;
}

export class NationalLotteryGiftItem extends BaseItem<ScoreGift> {
  box!: Sprite;
  hunts!: Label;
  tick!: Node;

  onData() {
    const { id, got, _canGot, _posX, hunts, icon } = this.data;
    const box = this.box.node;
    Object.assign(this.node, { name: `gift${id}`, x: _posX });
    this.box.path = boxPath(icon);
    this.hunts.string = String(hunts);
    this.tick.active = got;
    box.stopTweens();
    Object.assign(box, { angle: 0, color: got ? CLAIMED_TINT : color.white });
    if (_canGot)
      tween(box)
        .to(0.08, { angle: 9 })
        .to(0.16, { angle: -9 })
        .to(0.08, { angle: 0 })
        .delay(0.6)
        .repeatForever()
        .start();
  }

  onClickBtnRwdTip() {
    playClickSound();
    const { itemID } = this;
    const announce = () => EventCenter.dispatchEvent(EventConst.NATIONAL_LOTTERY_SCOREGIFT_UPDATE, itemID);
    if (this.data._canGot) claimReward(ServerMsg.practice_score_got, `id=${this.data.id}`, announce);
    else EventCenter.dispatchEvent(EventConst.NATIONAL_SHOW_GIFT_RWD_TIP, itemID);
  }
}

/** A box on the track, placed by its middle. */
export function GiftOnTrack() {
  const item = partsOf(NationalLotteryGiftItem);
  return (
    <At>
      <NationalLotteryGiftItem parts={item} />
      <Tappable name="box" x={-44} y={-44} w={88} h={88} click={[NationalLotteryGiftItem, 'onClickBtnRwdTip']}>
        <Icon sprite={item.box} x={44} y={44} size={74} />
        <Icon name="got" ref={item.tick} icon="check" x={44} y={44} size={50} />
      </Tappable>
      <Title name="hunts" label={item.hunts} y={72} size={24} />
    </At>
  );
}
