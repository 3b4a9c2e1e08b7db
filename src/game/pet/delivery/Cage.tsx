/** The caged pet that hangs from the score board while its keepers are fought. */
import { Component, easing, type Node, partsOf, type Ref, Skeleton, tween } from '#engine';
import { getpetSpine } from '#game/common/utils/assetPaths';
import { At, BelowNotch, Picture, Top } from '#game/common/widgets';

export const CAPTIVE = getpetSpine('mochi');

const HALF = { x: -100, w: 200, h: 270 };
const SWING = { degrees: 4, seconds: 1.3 };

export class Cage extends Component {
  /** The score board, in the place of the fight's clock. */
  sign!: Node;
  /** The cage, which turns around its hook. */
  pendulum!: Node;

  /** Lets the cage jerk as if it had just been hung up, and then sway. */
  hangUp() {
    const { pendulum } = this;
    const swing = (share: number) => [SWING.seconds, { angle: SWING.degrees * share }, easing.sineInOut] as const;
    const sway = tween(pendulum)
      .to(...swing(-1))
      .to(...swing(1))
      .repeatForever();
    pendulum.stopTweens();
    tween(pendulum)
      .set({ scaleY: 0.3, angle: -14 })
      .to(0.6, { scaleY: 1, angle: SWING.degrees }, easing.backOut)
      .call(() => sway.start())
      .start();
  }
}

export function CagePart({ cage }: { cage: Ref<Cage> }) {
  const own = partsOf(Cage);
  return (
    <Top name="petNode">
      <BelowNotch />
      <At name="cage" ref={own.pendulum} x={375} y={198}>
        <Picture path="images/delivery/cage-back" {...HALF} />
        <At x={4} y={238} scale={1.5}>
          <Skeleton path={CAPTIVE} animation="idle" />
        </At>
        <Picture path="images/delivery/cage-bars" {...HALF} />
      </At>
      <Picture ref={own.sign} path="images/delivery/sign" x={241} y={146} w={268} h={82} />
      <Cage ref={cage} parts={own} />
    </Top>
  );
}
