/** The cushion on which a defending team's pet waits; without one it carries a plus. */
import { Component, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { At, type Click, color, Disc, Hop, Icon, Slab, Tappable } from '#game/common/widgets';

export class PetCushion extends Component {
  petSprite!: Sprite;
  petAddNode!: Node;

  show(petId: number) {
    this.petAddNode.active = petId <= 0;
    this.petSprite.path = petId > 0 ? `images/pet/atlas/pet_${petId}` : '';
  }
}

/** x, y is the middle of its seat. */
export function PetCushionPart({
  x,
  y,
  cushion,
  click,
}: {
  x: number;
  y: number;
  cushion: Ref<PetCushion>;
  click: Click;
}) {
  const own = partsOf(PetCushion);
  return (
    <Tappable name="pet" x={x - 120} y={y - 170} w={240} h={214} click={click}>
      <PetCushion ref={cushion} parts={own} />
      <Slab x={2} y={160} w={236} h={54} radius={27} paint="#d8423f" cutY={10} width={5} />
      <Disc x={120} y={166} r={117} ry={33} paint={color.ink} />
      <Disc x={120} y={166} r={112} ry={28} paint="#ff8f86" />
      <At x={120} y={96} scaleX={-1}>
        <Icon sprite={own.petSprite} size={210} />
      </At>
      <At name="add" ref={own.petAddNode} x={120} y={106}>
        <At>
          <Hop />
          <Disc r={54} paint={color.ink} />
          <Disc r={49} paint="#5b3a8c" />
          <Icon icon="plus" size={62} />
        </At>
      </At>
    </Tappable>
  );
}
