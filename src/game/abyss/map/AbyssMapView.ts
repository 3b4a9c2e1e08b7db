/** The fifteen floors, with the boxes that a sweep has left and the final box at the top. */
import { Component, clock, easing, middleOf, type Node, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { ABYSS_FLOORS } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { createFingerAct } from '#game/module/effects/hints';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { onRound } from '../round';
import type { AbyssMapItem } from './AbyssMapItem';
import { guardPosition } from './layout';

const HAND = 'activityFinger';
const QUIET_MS = 500;
const ARROW_ABOVE_HEAD = 72;

/** Lower floors lie in front. The odd numbers between them are for the grey layer. */
export const zIndexOf = (floor: number) => 2 * (ABYSS_FLOORS + 1 - floor);
export const IN_FRONT = 99;

export class AbyssMapView extends Component {
  /** The floors and their boxes, from floor 1 up. */
  floors: AbyssMapItem[] = [];
  sweeps: Node[] = [];
  boxNode!: Node;
  arrowNode!: Node;
  /** The grey layer over the floors ahead. */
  garyNode!: Node;

  #lastTapAt = 0;
  readonly #claiming = new RequestLock({ blocksInput: true });
  readonly #opening = new RequestLock({ opensPage: true, asker: this });

  override onLoad() {
    EventCenter.onEvent(EventConst.UPDATE_ABYSS_ARROW, this.updateAbyssArrow, this);
  }

  override onDestroy() {
    EventCenter.offEvent(EventConst.UPDATE_ABYSS_ARROW, this.updateAbyssArrow, this);
  }

  onClickBox() {
    if (!this.takesTap()) return;
    this.removeHand();
    if (!isBoxReady()) return Toast.show(i18n.t('HERO_BUFF_117'));
    const onOpened = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      if (this.isValid) this.boxNode.active = false;
    });
    this.#claiming.postReq(ServerMsg.abyss_open_box, '', onOpened);
  }

  onClickBtnSweepBox(_event: unknown, floor: string) {
    if (!this.takesTap()) return;
    const onOffer = onRound(() => {
      UIView._ins.showView(ViewType.Abyss3to1View, LayerType.uiLayer, { _sweepId: Number(floor) });
    });
    this.#opening.postReq(ServerMsg.abyss_show_sweep_buff, `id=${Number(floor)}`, onOffer);
  }

  private updateAbyssArrow(isAfterSweep?: boolean) {
    const { abyssId, full } = Data.AbyssData;
    for (const floor of this.floors) floor.updateUI();
    this.garyNode.active = !full;
    this.garyNode.zIndex = zIndexOf(abyssId) - 1;
    this.showArrow();
    this.showSweepBoxes();
    this.showBox();
    if (isAfterSweep) this.popSweepBoxes();
  }

  private showArrow() {
    const { arrowNode } = this;
    const { abyssId } = Data.AbyssData;
    arrowNode.stopTweens();
    arrowNode.active = abyssId >= 1 && abyssId < ABYSS_FLOORS;
    if (!arrowNode.active) return;
    const feet = guardPosition(abyssId);
    const y = -feet.y + this.floors[abyssId - 1].headHeight + ARROW_ABOVE_HEAD;
    arrowNode.setPosition(feet.x, y);
    tween(arrowNode)
      .to(0.3, { y: y - 10 })
      .to(0.3, { y })
      .delay(0.5)
      .repeatForever()
      .start();
  }

  private showBox() {
    this.boxNode.active = !Data.AbyssData.boxOpen;
    this.removeHand();
    if (!isBoxReady()) return;
    const position = this.node.toLocal(middleOf(this.boxNode));
    Object.assign(createFingerAct(HAND), { position, zIndex: IN_FRONT + 1, parent: this.node });
  }

  private removeHand() {
    this.node.getChildByName(HAND)?.destroy();
  }

  private showSweepBoxes() {
    const { sweep } = Data.AbyssData;
    if (!sweep) return;
    this.sweeps.forEach((box, index) => {
      box.stopTweens();
      Object.assign(box, { active: Boolean(sweep[index + 1]), scale: 1, angle: 0 });
      if (box.active) beckon(box, 0.3 * (index % 4));
    });
  }

  private popSweepBoxes() {
    this.sweeps.forEach((box, index) => {
      if (!box.active) return;
      box.scale = 0;
      tween(box)
        .delay(0.05 * index)
        .to(0.2, { scale: 1 }, easing.backOut)
        .start();
    });
  }

  /**
   * Accepts a tap only half a second after the last one, so that a player who taps fast on the boxes opens only the
   * first.
   */
  private takesTap() {
    playClickSound();
    const isAfterQuiet = Math.abs(clock.now() - this.#lastTapAt) >= QUIET_MS;
    this.#lastTapAt = clock.now();
    return isAfterQuiet;
  }
}

/** Shakes a box now and then, while something in it waits to be chosen. */
function beckon(box: Node, delay: number) {
  tween(box)
    .delay(1 + delay)
    .to(0.08, { angle: 8 })
    .to(0.12, { angle: -8 })
    .to(0.12, { angle: 6 })
    .to(0.08, { angle: 0 })
    .repeatForever()
    .start();
}

const isBoxReady = () => Boolean(Data.AbyssData.full) && !Data.AbyssData.boxOpen;
