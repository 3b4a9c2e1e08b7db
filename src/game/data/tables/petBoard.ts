/** Rows of the pets' exchange, shrine and collection. */
import type { TablesOf } from '../declared';

/** The letters of the grades, by `petRank` from 1. */
export const PET_GRADES = ['d', 'c', 'b', 'a', 's', 'ss', 'sss'];
export const PET_PLACES = 16;

export interface PetExchangeRow {
  id: number;
  /** "petLow" and the grade of the fragments. */
  purchaseType: string;
  purchaseNum: number;
}

export const gradeOfExchange = ({ purchaseType }: PetExchangeRow) => Number(purchaseType.slice('petLow'.length));

export interface PetStatueAbilityRow {
  sort: number;
  showIcon: number;
  unlockAbilityLevel: number;
  name: string;
  describe: string;
  describeNum: number[];
}

export interface PetCollectRow {
  petId: number;
  /** The letter of the pet's grade. */
  pictureType: string;
  /** The title of the grade's group. */
  pictureName: string;
}

/** What every hero gains when a pet reaches a level of the collection. */
export interface PetIllustrateRow {
  petId: number;
  pictureStage: number;
  pictureAddition: string;
  pictureAdditionNum: number;
  type: string;
}

const tables = {
  petsStatueConfig: { petsStatueAbilities: [] as PetStatueAbilityRow[] },
  petIllustratesConfig: { petIllustrates: [] as PetIllustrateRow[] },
  petsCollectsConfig: { petsCollects: [] as PetCollectRow[] },
  petExchangeConfig: { petsExchanges: [] as PetExchangeRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
