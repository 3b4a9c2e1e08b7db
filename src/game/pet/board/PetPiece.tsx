/** The pet of one place on the board, on a pad in the colour of its grade. */
import {
  Component,
  easing,
  type Node,
  type Point,
  partsOf,
  type Ref,
  type Skeleton,
  type Sprite,
  tween,
} from '#engine';
import { At, Figure, Icon, Picture } from '#game/common/widgets';
import { Grade, type GradeSign, rankOf, showPet } from '../PetSigns';

export const PLACE = { w: 168, h: 152 };
/** How far the feet are below the middle of the place. */
export const GROUND = 38;

/** The middle of a place, from the middle of the board; y points up. */
export const homeOf = (place: number): Point => ({
  x: ((place % 4) - 1.5) * PLACE.w,
  y: (1.5 - Math.floor(place / 4)) * PLACE.h,
});

export class PetPiece extends Component {
  place = 0;
  pad!: Sprite;
  grade!: GradeSign;
  petSpine!: Skeleton;
  lock!: Node;
  petId = 0;

  /** Shows a pet on its place. 0 leaves the place empty. */
  show(petId: number) {
    Object.assign(this.node, homeOf(this.place), { zIndex: this.place, active: petId > 0 });
    if (petId === this.petId) return;
    this.petId = petId;
    if (petId <= 0) return;
    showPet(this.petSpine, petId);
    this.pad.path = `images/pet/pad-${rankOf(petId)}`;
    this.grade.show(rankOf(petId));
  }

  popIn() {
    this.node.stopTweens();
    tween(Object.assign(this.node, { scale: 0 }))
      .to(0.2, { scale: 1 }, easing.backOut)
      .start();
  }

  /** While another pet is held, darkens this one if the two cannot be merged. */
  mark({ isUnfit, isLocked }: { isUnfit: boolean; isLocked: boolean }) {
    this.petSpine.node.color = isUnfit ? '#7d7d7d' : '#ffffff';
    this.lock.active = isLocked;
  }
}

export function Piece({ piece, place }: { piece: Ref<PetPiece>; place: number }) {
  const own = partsOf(PetPiece);
  return (
    <At name={`petNode_${place}`} width={PLACE.w} height={PLACE.h} active={false}>
      <PetPiece ref={piece} parts={own} place={place} />
      <Picture sprite={own.pad} x={-72} y={GROUND - 22} w={144} h={52} />
      <Figure skeleton={own.petSpine} x={-2} y={GROUND} scale={0.49} />
      <Grade sign={own.grade} y={GROUND + 17} size={27} />
      <Icon name="lock" ref={own.lock} icon="lock" x={44} y={-26} size={54} active={false} />
    </At>
  );
}
