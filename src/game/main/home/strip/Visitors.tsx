/** The balloon that leads to a caged pet, and the bat that leads to a giant. Each appears over the road for a while. */
import { Button, Component, easing, type Node, partsOf, type Ref, random, tween } from '#engine';
import { Bat, type FlyingBat } from '#game/common/FlyingBat';
import { At, type Click, Picture } from '#game/common/widgets';
import { Data } from '#game/data/Data';

/** The balloon's places, from the middle of the page. */
const BALLOON_SIDES = [-182, 182];
/** Clear of the player's stage, wherever in its chapter it lies, and of the entries at the sides and along the clouds. */
const BAT_POINTS = [
  [580, 588],
  [180, 588],
  [545, 588],
] as const;

export class Visitors extends Component {
  petBarrierNode!: Node;
  balloon!: Node;
  bat!: FlyingBat;

  override onLoad() {
    const drift = (y: number, angle: number) => [1.6, { y, angle }, easing.sineInOut] as const;
    tween(this.balloon)
      .to(...drift(14, 3))
      .to(...drift(0, -3))
      .repeatForever()
      .start();
  }

  show() {
    const { petsTrigger, bossTrigger } = Data.PlayerData;
    // The balloon keeps its side for as long as it stays.
    if (!this.petBarrierNode.active) this.petBarrierNode.x = random.pick(BALLOON_SIDES);
    this.petBarrierNode.active = petsTrigger > 0;
    this.bat.node.active = bossTrigger > 0;
    if (bossTrigger > 0) this.bat.fly();
  }
}

export function VisitorsPart({
  visitors,
  onBalloon,
  onBat,
}: {
  visitors: Ref<Visitors>;
  onBalloon: Click;
  onBat: Click;
}) {
  const own = partsOf(Visitors);
  return (
    <At name="visitors">
      <At x={375} y={686}>
        <At name="petBarrierNode" ref={own.petBarrierNode} width={116} height={170} active={false}>
          <Button click={onBalloon} />
          <At ref={own.balloon}>
            <Picture path="images/delivery/balloon" x={-48} y={-70} w={96} h={156} />
          </At>
        </At>
      </At>
      <Bat bat={own.bat} points={BAT_POINTS} click={onBat} />
      <Visitors ref={visitors} parts={own} />
    </At>
  );
}
