/** What the pets' screens share: a pet's living figure, and the plate of its grade. */
import { Component, type Label, partsOf, type Ref, type Skeleton, type Sprite } from '#engine';
import { getpetSpine } from '#game/common/utils/assetPaths';
import { At, Picture, type Placed, SMALLEST_LETTERS, Title } from '#game/common/widgets';
import { getPetInfoById } from '#game/data/lookups/pets';
import { PET_GRADES } from '#game/data/tables';

export const rankOf = (petId: number) => getPetInfoById(petId)?.petRank ?? 1;

export function showPet(figure: Skeleton, petId: number) {
  const name = getPetInfoById(petId)?.petCartoon;
  figure.path = name ? getpetSpine(name) : '';
}

export class GradeSign extends Component {
  plate!: Sprite;
  letters!: Label;

  show(rank: number) {
    this.plate.path = `images/pet/grade-${rank}`;
    this.letters.string = PET_GRADES[rank - 1]?.toUpperCase() ?? '';
  }
}

/** The plate of a grade, around x, y. `size` is its height. */
export function Grade({ sign, size = 40, ...at }: Placed & { sign: Ref<GradeSign>; size?: number }) {
  const own = partsOf(GradeSign);
  return (
    <At name="grade" {...at}>
      <GradeSign ref={sign} parts={own} />
      <Picture sprite={own.plate} x={-size * 1.1} y={-size * 1.1} w={size * 2.2} h={size * 1.8} />
      <Title label={own.letters} y={-size * 0.03} size={Math.max(SMALLEST_LETTERS, size * 0.66)} edge={0.24} drop={0} />
    </At>
  );
}
