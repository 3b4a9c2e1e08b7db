/** The four towers on their tile, grey while closed. Until the side towers unlock, two climbers stand there. */
import { Component, Node, type Ref, refs } from '#engine';
import { isTowerLocked, isTowerOpenToday } from '#game/common/towerTimes';
import { At, Figure, Picture } from '#game/common/widgets';

const FOOT = 172;
const KEEPS = [
  { x: 452, scale: 1.16 },
  { x: 524, scale: 0.92 },
  { x: 588, scale: 0.92 },
  { x: 652, scale: 0.92 },
];

export class TowerStrip extends Component {
  keeps: Node[] = [];
  climbers!: Node;

  redraw() {
    this.climbers.active = isTowerLocked(1);
    this.keeps.forEach((keep, tower) => {
      keep.active = !this.climbers.active;
      keep.grey = !isTowerOpenToday(tower);
    });
  }
}

export function TowerStripPart({ strip }: { strip: Ref<TowerStrip> }) {
  const keeps = refs(Node, KEEPS.length);
  const climbers = (
    <At name="climbers">
      <Figure who="stump" animation="walk" x={480} y={FOOT} scale={0.44} />
      <Figure monster="rattles" x={616} y={FOOT} scale={0.44} flip />
    </At>
  );
  return (
    <At>
      <TowerStrip ref={strip} keeps={keeps} climbers={climbers} />
      {climbers}
      {KEEPS.map(({ x, scale }, i) => (
        <At name={`keep${i + 1}`} ref={keeps[i]} x={x} y={FOOT} scale={scale}>
          <Picture path={`images/activity/keep-${i + 1}`} x={-38} y={-136} w={76} h={140} />
        </At>
      ))}
    </At>
  );
}
