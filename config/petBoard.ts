/** How pets are hatched, merged and collected, and what their shrine costs and gives. */
import type { Rewards } from '#game/data/records';
import { PET_GRADES, type PetExchangeRow, type PetHatchRow, type PetIllustrateRow } from '#game/data/tables';
import { pets } from './pets';
import type { TableShare } from './tableShare';
import { worth } from './worth';

/** The rules page states `minutes` and `most`, and the chances of a merge. */
export const EGGS = { minutes: 180, most: 5, perBox: 20, box: { diamond: 20, epicScroll: 1 } satisfies Rewards };

export const MERGE = {
  /**
   * The chance that a merge succeeds, by the grade of the two pets, from 1. Two of the highest grade bring another one
   * of it, or they would fill the board for good.
   */
  chances: [1, 1, 1, 0.7, 0.5, 0.3, 1],
  shrineExp: (rank: number) => 5 * rank,
  /**
   * How many fragments of the next grade a merge leaves. Merges of low grades never fail, so a success leaves some too.
   */
  fragments: { failed: 5, merged: 1 },
};
export const FRAGMENT_GRADES = [3, 4, 5, 6, 7];

export const SHRINE = {
  topLevel: 60,
  expToLeave: (level: number) => 10 + 5 * level,
  rewardAt: (level: number): Rewards => (level % 5 === 0 ? { petEgg: 2 } : { diamond: 20 }),
  /** The shrine's gifts, each from its `level` on. */
  energy: { level: 5, amount: 20 },
  life: { level: 10, share: 0.02 },
  attack: { level: 20, share: 0.02 },
  fineEggs: { level: 30 },
};
/** What the skills of a pet of a grade add to the power that its troop shows; fitted to simulated fights. */
export const petSkillPower = (rank: number) => 0.017 * rank;

/** The chances in percent that an egg brings a pet of each grade, from a level of the shrine on. */
export const HATCHES = [
  { statueLevel: 1, weights: [85, 15] },
  { statueLevel: 8, weights: [65, 30, 5] },
  { statueLevel: 16, weights: [45, 42, 13] },
  { statueLevel: SHRINE.fineEggs.level, weights: [0, 70, 25, 5] },
];

/** How many copies of a pet a player has to have met for each level of its page in the collection, from 1. */
export const MET_BY_LEVEL = [1, 3, 7, 15, 30];
export const FIRST_MEETING_DIAMONDS = 20;

/** Pets for fragments. Each offer draws a pet of its grade, but the last one brings the last pet of the collection. */
export const petsExchanges: PetExchangeRow[] = [
  [3, 20],
  [4, 25],
  [5, 30],
  [6, 40],
  [7, 50],
  [7, 80],
].map(([grade, purchaseNum], index) => ({ id: index + 1, purchaseType: `petLow${grade}`, purchaseNum }));

export const petIllustrates = pets.flatMap(({ uuid, petRank }) =>
  MET_BY_LEVEL.map((_, index): PetIllustrateRow => {
    const key = (uuid + index) % 2 ? 'damagePre' : 'lifeLimit';
    return {
      petId: uuid,
      pictureStage: index + 1,
      pictureAddition: key,
      pictureAdditionNum: (4 + 3 * petRank) / 10_000,
      type: key,
    };
  }),
);

const petsHatches: PetHatchRow[] = HATCHES.map(({ statueLevel, weights }) => ({
  statueLevel,
  eggType: weights.map((_, index) => index + 1),
  hatchFraction: weights.map(() => 1),
}));

const ABILITIES = [
  [SHRINE.energy.level, SHRINE.energy.amount],
  [SHRINE.life.level, SHRINE.life.share * 100],
  [SHRINE.attack.level, SHRINE.attack.share * 100],
  [SHRINE.fineEggs.level],
];

export const tables: TableShare = {
  constConfig: {
    eggLimit: EGGS.most,
    seniorEggDiamond: worth('petEgg'),
    openBoxFraction: EGGS.perBox,
    collectDiamond: FIRST_MEETING_DIAMONDS,
    petEnergyUnlock: SHRINE.energy.level,
    petEnergyAddition: SHRINE.energy.amount,
  },
  petsExchanges,
  petsHatches,
  petIllustrates,
  petsCollects: pets.map(({ uuid, petRank }) => ({
    petId: uuid,
    pictureType: PET_GRADES[petRank - 1],
    pictureName: `CH_TJ_${petRank}`,
  })),
  petsStatueAbilities: ABILITIES.map(([unlockAbilityLevel, ...describeNum], index) => ({
    sort: index + 1,
    showIcon: index + 1,
    unlockAbilityLevel,
    describeNum,
    name: `CH_NL_${index + 1}`,
    describe: `CH_NM_${index + 1}`,
  })),
};
