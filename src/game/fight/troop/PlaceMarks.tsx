/** Spots on the ground that show, while a hero is carried, where it can be dropped. They lie under the figures. */
import { Component, Node, type Ref, refs } from '#engine';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import { WAITING_SPOTS } from '#game/battle/view/Lanes';
import { At, color, Disc, type Placed } from '#game/common/widgets';

export class PlaceMarks extends Component {
  spots: Node[] = [];

  show(aimedAt?: number) {
    this.node.active = true;
    this.spots.forEach((spot, place) => {
      spot.color = place === aimedAt ? color.yellow : color.white;
      spot.opacity = place === aimedAt ? 255 : 170;
      spot.scale = place === aimedAt ? 1.4 : 1;
    });
  }

  hide() {
    this.node.active = false;
  }
}

export function PlaceMarksPart({ marks, ...at }: Placed & { marks: Ref<PlaceMarks> }) {
  const spots = refs(Node, TROOP_SIZE);
  return (
    <At {...at} active={false}>
      {WAITING_SPOTS.map(({ x, y }, place) => (
        <Disc ref={spots[place]} x={x} y={-y} r={44} ry={15} paint={color.white} />
      ))}
      <PlaceMarks ref={marks} spots={spots} />
    </At>
  );
}
