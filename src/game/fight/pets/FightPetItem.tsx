/** One pet in the `PetPicker`. */
import { Component, type Node, partsOf, type Ref } from '#engine';
import { At, type Click, color, Flat, Icon, Picture, Tappable, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getPetInfoById } from '#game/data/lookups/pets';
import { petIdOf } from '#game/data/petTroop';

const SIZE = 150;

export class FightPetItem extends Component {
  realId = 0;
  picture!: Node;
  selNode!: Node;
  ring!: Node;
  lockNode!: Node;

  show({ isChosen, isLocked }: { isChosen: boolean; isLocked: boolean }) {
    this.selNode.active = this.ring.active = isChosen;
    this.lockNode.active = this.picture.grey = isLocked;
  }
}

export function PetCell({ item, realId, click }: { item: Ref<FightPetItem>; realId: number; click: Click }) {
  const parts = partsOf(FightPetItem);
  const petId = petIdOf(realId);
  const rank = getPetInfoById(petId)?.petRank ?? 1;
  return (
    <Tappable name={`pet${realId}`} w={SIZE} h={SIZE} click={click}>
      <Flat ref={parts.ring} x={-7} y={-7} w={SIZE + 14} h={SIZE + 14} radius={30} paint={color.yellow} line={5} />
      <At ref={parts.picture}>
        <Picture path={`images/pet/pet_info_qb_${rank}`} w={SIZE} h={SIZE} />
        <Icon path={`images/pet/atlas/pet_${petId}`} x={SIZE / 2} y={SIZE / 2 - 6} size={SIZE} />
        <Icon path={`images/pet/pet_q_${rank}`} x={20} y={20} size={50} />
        <Title text="COMMON_LV" values={{ 1: Data.PetData.sLevel ?? 0 }} x={SIZE / 2} y={SIZE - 18} size={24} />
      </At>
      <Icon name="chosen" ref={parts.selNode} icon="check" x={SIZE - 18} y={20} size={62} />
      <Icon name="lock" ref={parts.lockNode} icon="lock" x={SIZE / 2} y={SIZE / 2 - 4} size={64} />
      <FightPetItem ref={item} parts={parts} realId={realId} />
    </Tappable>
  );
}
