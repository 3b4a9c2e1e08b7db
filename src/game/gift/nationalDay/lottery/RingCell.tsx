/** One cell of the ring: its prize, the board under a legendary one, and the light that passes over it. */
import { Component, easing, type Node, partsOf, type Ref, type Sprite, tween } from '#engine';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import { Goods } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, color, Flat, Icon, type Placed, Pulse, TwinkleBurst, Twinkles } from '#game/common/widgets';

export const CELL_SIZE = 102;
export const STOP_SECONDS = 0.6;
/** How much larger a frame's picture is than the frame: it has room for the crown and the studs. */
const FRAME_ROOM = 164 / 124;

export class RingCell extends Component {
  face!: Node;
  frame!: Sprite;
  prize!: CommonRewardItem;
  board!: Node;
  raised!: Node;
  shade!: Node;
  light!: Node;
  burst!: Node;

  #isFound = false;

  show(goods: GoodsEntry, quality: number, isLegendary: boolean) {
    this.frame.path = `images/gift/nationalDay/images/national_box_bg_${quality}`;
    this.prize.data = { ...goods, _isHideBg: true };
    this.board.active = isLegendary;
  }

  /** Keeps the light on this cell. */
  rest() {
    this.lightUp();
  }

  /** Removes the light. While a hunt runs, the cell also lies in the shade. */
  reset(look: 'plain' | 'shaded') {
    this.light.stopTweens();
    this.light.active = false;
    this.shade.active = look === 'shaded';
    this.#isFound = false;
  }

  /** Lights the cell for this long as the light passes over it, with a short trail. */
  pass(seconds: number) {
    const leave = () => this.#isFound || this.reset('shaded');
    this.lightUp().delay(seconds).to(0.1, { opacity: 0 }).call(leave).start();
    this.steady().to(0.066, { scale: 1.1 }).to(0.6, { scale: 1 }).start();
  }

  /** Marks the cell as won: the light blinks and goes out, and the cell stays out of the shade. */
  stop() {
    this.#isFound = true;
    const blink = STOP_SECONDS / 6;
    this.sparkle();
    this.lightUp().to(blink, { scale: 1.22, opacity: 150 }).to(blink, { scale: 1, opacity: 255 }).repeat(3).start();
    tween(this.light).delay(STOP_SECONDS).set({ active: false }).start();
    this.steady().to(0.12, { scale: 1.25 }, easing.quadOut).to(0.4, { scale: 1 }, easing.backOut).start();
  }

  /** Fades the cell out, and in again with another prize. */
  change(refill: () => void) {
    this.sparkle();
    this.steady().to(0.2, { opacity: 0 }).call(refill).delay(0.4).to(0.2, { opacity: 255 }).start();
  }

  sparkle() {
    this.burst.active = false;
    this.burst.active = true;
  }

  private lightUp() {
    this.shade.active = false;
    this.light.stopTweens();
    return tween(Object.assign(this.light, { active: true, opacity: 255, scale: 1 }));
  }

  private steady() {
    this.face.stopTweens();
    return tween(Object.assign(this.face, { opacity: 255, scale: 1 }));
  }
}

const around = (out: number) => {
  const side = CELL_SIZE + 2 * out;
  return { x: -side / 2, y: -side / 2, w: side, h: side, radius: 18 + out };
};

/** A cell in three layers, each around x, y: no neighbour may cover its light. */
export function cellLayers(cell: Ref<RingCell>, name: string, at: Placed) {
  const own = partsOf(RingCell);
  return {
    below: (
      <At {...at} ref={own.board}>
        <Flat {...around(6)} paint={color.yellow} line={4.5} />
      </At>
    ),
    middle: (
      <At {...at} name={name} ref={own.face}>
        <RingCell ref={cell} parts={own} />
        <Icon sprite={own.frame} size={CELL_SIZE * FRAME_ROOM} />
        <Goods item={own.prize} x={-CELL_SIZE / 2} y={-CELL_SIZE / 2} size={CELL_SIZE} />
        <Flat ref={own.shade} {...around(0)} paint={color.night} alpha={0.42} active={false} />
      </At>
    ),
    above: (
      <At {...at} name={`over_${name}`}>
        <At name="raised" ref={own.raised} active={false}>
          <Flat {...around(7)} line={5} ink="#fff27a">
            <Pulse seconds={1} swell={1.06} fadeTo={60} />
          </Flat>
          <Twinkles rate={5} speed={[50, 90]} size={[20, 32]} lifetime={[0.6, 1]} />
        </At>
        <At name="light" ref={own.light} active={false}>
          <Flat {...around(6)} line={14} ink="#fffbe0" />
          <Flat {...around(6)} line={6} ink={color.red} />
        </At>
        <At ref={own.burst} active={false}>
          <TwinkleBurst count={12} reach={130} />
        </At>
      </At>
    ),
  };
}
