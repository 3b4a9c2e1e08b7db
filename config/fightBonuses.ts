/** What a troop gains from its camps, and loses against a higher level. */
import type { CampAddRow, CampBondageRow, LevelSuppressRow } from '#game/data/tables';
import { toDecimals, upTo } from './numbers';

/** What each hero of the camps 1 to 4 adds to its whole troop. */
const CAMP_GIFTS: [attribute: string, share: number][] = [
  ['damagePre', 0.02],
  ['lifeLimit', 0.02],
  ['physicsResist', 0.015],
  ['critical', 0.02],
];
/** The share of attack and life that a troop gains from one to five heroes of the same camp. */
const BONDS = [0.005, 0.03, 0.06, 0.1, 0.15];

/** Damage, resistance and knockback lost for each level below the other side, up to the widest gap that counts. */
const LOSS_PER_LEVEL = 0.01;
const WIDEST_GAP = 30;

export const campAdds: CampAddRow[] = CAMP_GIFTS.map(([campsiteAttribute, campsiteNum], index) => ({
  campsiteType: index + 1,
  campsiteAttribute,
  campsiteNum,
}));

export const campBondages: CampBondageRow[] = BONDS.map((share, index) => ({
  trammelsType: index + 1,
  trammelsAttribute: ['damagePre', 'lifeLimit'],
  trammelsNum: [share, share],
}));

/** A level gap without a row takes the last row, so gap 0 needs one of its own. */
export const levelSupresses: LevelSuppressRow[] = [0, ...upTo(WIDEST_GAP)].map((gradeValue) => {
  const factor = toDecimals(1 - LOSS_PER_LEVEL * gradeValue, 2);
  return { gradeValue, damageReducePre: factor, resistReducePre: factor, repelReducePre: factor };
});
