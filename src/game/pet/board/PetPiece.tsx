/** The pet of one place on the board, on a pad in the colour of its grade. */
import { Component, easing, Label, Node, type Point, type Ref, ref, Skeleton, Sprite, tween } from '#engine';
import { At, Figure, Icon, Picture, Tag } from '#game/common/widgets';
import { PET_GRADES } from '#game/data/tables';
import { Grade, GradeSign, rankOf, showPet } from '../PetSigns';

export const PLACE = { w: 168, h: 152 };
/** Feet stand this much below the middle of their place. */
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
  odds!: Node;
  oddsLab!: Label;
  petId = 0;

  /** Also puts it back on its place. */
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

  /** While another is held: who cannot be merged with it steps back into the shade, and who may fail to tells the odds. */
  mark({ isUnfit = false, isLocked = false, chance = 1 }) {
    this.petSpine.node.color = isUnfit ? '#7d7d7d' : '#ffffff';
    this.lock.active = isLocked;
    this.odds.active = !isUnfit && chance < 1;
    if (!this.odds.active) return;
    const nextGrade = PET_GRADES[rankOf(this.petId)].toUpperCase();
    this.oddsLab.string = `${nextGrade} ${Math.round(chance * 100)}%`;
  }
}

export function Piece({ piece, place }: { piece: Ref<PetPiece>; place: number }) {
  const [pad, grade, petSpine] = [ref(Sprite), ref(GradeSign), ref(Skeleton)];
  const [lock, odds, oddsLab] = [ref(Node), ref(Node), ref(Label)];
  return (
    <At name={`petNode_${place}`} width={PLACE.w} height={PLACE.h} active={false}>
      <PetPiece ref={piece} {...{ place, pad, grade, petSpine, lock, odds, oddsLab }} />
      <Picture sprite={pad} x={-72} y={GROUND - 22} w={144} h={52} />
      <Figure skeleton={petSpine} x={-2} y={GROUND} scale={0.49} />
      <Grade sign={grade} y={GROUND + 17} size={27} />
      <Icon name="lock" ref={lock} icon="lock" x={44} y={-26} size={54} active={false} />
      <Tag name="odds" ref={odds} label={oddsLab} x={0} y={-66} size={25} active={false} />
    </At>
  );
}
