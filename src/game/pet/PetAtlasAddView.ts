/** The bonuses that all heroes get when the player gets the same pet again and again. */
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { BonusStep } from './atlas/PetAtlasAddItem';

/** `level` is the pet's level in the collection. */
type ShownBonuses = { petId: number; level: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    PetAtlasAddView: ShownBonuses;
  }
}

export class PetAtlasAddView extends ClosableView<ShownBonuses> {
  list!: BaseList<BonusStep>;

  onOpen() {
    const { petId, level } = this.data;
    this.list.setDataProvider(
      Data.petIllustratesConfig.filter((row) => row.petId === petId).map((row) => ({ ...row, level })),
    );
  }
}
