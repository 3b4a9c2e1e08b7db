/** A workshop: its place, its smith and its anvil. */
import { type Children, Component, easing, Node, partsOf, type Ref, refs, type Sprite, tween } from '#engine';
import type { Place } from '#game/common/scenery/places';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Figure, Flat, Picture } from '#game/common/widgets';

export const ANVIL = { x: 375, foot: 1030, face: 766 };

/** The rooms, by workshop from 1. `lift` brings the place's floor under the anvil. */
const ROOMS: { place: Place; lift: number; smith: string }[] = [
  { place: 'workshop', lift: 62, smith: 'crumb' },
  { place: 'meadow', lift: 0, smith: 'stump' },
  { place: 'snow', lift: 0, smith: 'brr' },
  { place: 'volcano', lift: 0, smith: 'cinder' },
];

export class Room extends Component {
  scenery!: Scenery;
  smiths!: Node[];
  anvil!: Sprite;

  show(id: number) {
    const index = (id - 1) % ROOMS.length;
    this.scenery.place = ROOMS[index].place;
    this.scenery.node.y = ROOMS[index].lift;
    this.anvil.path = `images/blacksmith/image_${index + 1}`;
    for (const [i, smith] of this.smiths.entries()) smith.active = i === index;
  }

  /** Shakes the anvil and the smith at a blow. */
  shake() {
    for (const node of [this.anvil.node.parent, ...this.smiths]) {
      if (!node?.active) continue;
      node.stopTweens();
      tween(node).set({ scaleX: 1.05, scaleY: 0.93 }).to(0.22, { scaleX: 1, scaleY: 1 }, easing.backOut).start();
    }
  }
}

/** A workshop. The `children` lie behind smith and anvil. */
export function RoomPart({ room, children }: { room: Ref<Room>; children?: Children }) {
  const own = partsOf(Room);
  const smiths = refs(Node, ROOMS.length);
  return (
    <At name="room">
      <Room ref={room} parts={own} smiths={smiths} />
      <Flat y={-200} w={750} h={1734} paint="#e6cfc4" radius={0} />
      <At x={375} y={667}>
        <At>
          <Scenery ref={own.scenery} />
        </At>
      </At>
      {children}
      {ROOMS.map(({ smith }, i) => (
        <Figure ref={smiths[i]} who={smith} x={132} y={990} scale={0.8} shadow={66} active={false} />
      ))}
      <At x={ANVIL.x} y={ANVIL.foot}>
        <Picture sprite={own.anvil} x={-210} y={-284} w={420} h={310} />
      </At>
    </At>
  );
}
