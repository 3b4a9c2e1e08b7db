/** A bat that flies from one of its waypoints to the next, round and round, and rests at each for some seconds. */
import { Button, Component, easing, type Point, type Ref, random, Skeleton, tween } from '#engine';
import { At, type Click } from './widgets';

type Place = readonly [x: number, y: number];

export class FlyingBat extends Component {
  pointsArr: Point[] = [];

  /** Starts from where the bat is. Its pauses and flight times are random, but the same in every lap. */
  fly() {
    this.node.stopTweens();
    const lap = tween(this.node);
    for (const { x, y } of this.pointsArr) lap.delay(random.int(3, 5)).to(random.int(3, 4), { x, y }, easing.sineInOut);
    lap.repeatForever().start();
  }
}

/** The bat starts at the last of its `points`. */
export function Bat({ bat, points, click }: { bat: Ref<FlyingBat>; points: readonly Place[]; click?: Click }) {
  const [x, y] = points[points.length - 1];
  return (
    // The waypoints are measured from this outer node, so they move along when it is placed.
    <At>
      <At name="batNode" x={x} y={y} width={140} height={110} active={false}>
        <FlyingBat ref={bat} pointsArr={points.map(([x, y]) => ({ x, y: -y }))} />
        {click && <Button click={click} />}
        <At y={76}>
          <Skeleton path="spine/monster/flapjack" animation="idle" />
        </At>
      </At>
    </At>
  );
}
