/** The walker, who hops from cell to cell, and the dust at his feet. */
import { Component, easing, type Node, Particles, partsOf, type Ref, ref, tween } from '#engine';
import { At, Figure, GroundShadow } from '#game/common/widgets';
import { SoundType } from '#game/module/SoundType';
import { type Done, playSound } from './motions';
import type { Cell } from './Ring';

const HOP = { seconds: 0.2666, height: 44, spin: 0 };
const LAST_HOP = { seconds: 0.5, height: 110, spin: 360 };
/** The height of his middle above his feet. He turns around it. */
const MIDDLE = 46;
/** The height from which he comes down onto the board. */
const ENTRANCE_HEIGHT = 120;

const standOn = ({ node }: Cell) => ({ x: node.x, y: node.y - 10 });

export class SmokeNode extends Component {
  Smoke!: Particles;

  #isActive = false;

  startSmoke() {
    if (this.#isActive) return;
    this.#isActive = true;
    this.node.active = true;
    this.Smoke.restart();
  }

  stopSmoke() {
    this.#isActive = false;
    this.Smoke.stop();
  }
}

export class NewYearRoleItem extends Component {
  body!: Node;
  /** The part that is mirrored when he looks to the left. */
  facing!: Node;
  smoke!: SmokeNode;

  place(cell: Cell) {
    this.node.stopTweens();
    Object.assign(this.node, { position: standOn(cell), scale: 1, opacity: 255 });
  }

  enter(cell: Cell) {
    const { x, y } = standOn(cell);
    tween(Object.assign(this.node, { x, y: y + ENTRANCE_HEIGHT, scale: 0, opacity: 0 }))
      .delay(0.3)
      .to(0.3, { scale: 1, opacity: 255 }, easing.backOut)
      .to(0.4, { y }, easing.quadIn)
      .start();
  }

  walk(cell: Cell, hop: { isLast: boolean }, arrived: Done) {
    const { seconds, height, spin } = hop.isLast ? LAST_HOP : HOP;
    const target = standOn(cell);
    const side = target.x > this.node.x ? 1 : -1;
    this.facing.scaleX = side;
    this.smoke.startSmoke();
    cell.pressDown(seconds);
    this.body.stopTweens();
    tween(Object.assign(this.body, { angle: 0, scaleX: 1.12, scaleY: 0.86 }))
      .parallel(
        (arc) =>
          arc
            .to(seconds / 2, { y: MIDDLE + height, scaleX: 0.94, scaleY: 1.1 }, easing.quadOut)
            .to(seconds / 2, { y: MIDDLE, scaleX: 1, scaleY: 1 }, easing.quadIn),
        (turn) => turn.to(seconds, { angle: -side * spin }, easing.sineInOut),
      )
      .set({ scaleX: 1.2, scaleY: 0.8 })
      .to(0.2, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .start();
    tween(this.node)
      .to(seconds, target)
      .call(() => {
        playSound(SoundType.ny_boss_jump);
        arrived();
      })
      .start();
  }

  wait() {
    this.smoke.stopSmoke();
  }
}

export function Walker({ walker }: { walker: Ref<NewYearRoleItem> }) {
  const item = partsOf(NewYearRoleItem);
  const Smoke = ref(Particles);
  return (
    <At name="walker">
      <NewYearRoleItem ref={walker} parts={item} />
      <At width={30} height={8} active={false}>
        <SmokeNode ref={item.smoke} Smoke={Smoke} />
        <Particles
          ref={Smoke}
          path="images/kit/disc"
          colors={['#ffffff', '#fff0cb']}
          size={[14, 26]}
          speed={[10, 40]}
        />
      </At>
      <GroundShadow r={30} />
      <At ref={item.body} y={-MIDDLE}>
        <At ref={item.facing} y={MIDDLE + 4}>
          <Figure who="ribbit" scale={0.39} />
        </At>
      </At>
    </At>
  );
}
