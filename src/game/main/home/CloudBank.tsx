/** A bank of clouds across the screen that drifts to and fro; y is its middle. */
import { Component, type Ref, Sprite } from '#engine';
import { At, type Placed } from '#game/common/widgets';
import { cloudsPath } from './layout';

const DRIFT = { reach: 22, seconds: 14 };

class Drift extends Component {
  /** Where in its cycle the drift begins. Banks with different phases do not move together. */
  phase = 0;

  override update(dt: number) {
    this.phase += dt / DRIFT.seconds;
    this.node.x = Math.sin(this.phase * 2 * Math.PI) * DRIFT.reach;
  }
}

export function CloudBank({ sprite, phase = 0, ...at }: Placed & { sprite?: Ref<Sprite>; phase?: number }) {
  return (
    <At name="clouds" {...at}>
      <node>
        <Sprite ref={sprite} path={cloudsPath('fair')} />
        <Drift phase={phase} />
      </node>
    </At>
  );
}
