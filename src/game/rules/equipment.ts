/** A hero's four pieces of equipment: what they give at a level, and what a level costs. */
import type { HeroEquip, Rewards } from '#game/data/records';
import type { Attributes, EquipRow, EquipUpgradeRow } from '#game/data/tables';
import { heroPower } from './heroAttributes';
import { type HeroBonus, sumOfBonuses, withBonuses } from './heroBonus';

export const SlotStatus = { Locked: -1, Unlocked: 0, Active: 1 } as const;
/** The levels that unlock a piece's affix, raise it, or raise its owner's skill. */
export const MILESTONES = [10, 20, 30, 40] as const;
export const LAST_EQUIP_LEVEL = MILESTONES[3];
export const IRONS = ['blue', 'purple', 'yellow', 'super1', 'super2', 'super3', 'super4'] as const;

/** The kind of cost that is paid in the iron of the owner's class. */
export const CLASS_IRON = 4;

export const ironOf = (type: number, heroType: number) => IRONS[type - 1 + (type === CLASS_IRON ? heroType - 1 : 0)];
export const priceOf = ({ type, num }: EquipUpgradeRow, heroType: number): Rewards => ({
  [ironOf(type, heroType)]: num,
});
export const affixAt = (row: EquipRow, milestone: (typeof MILESTONES)[number]) => row[`affixAttributes${milestone}`][0];

export function pieceAttributes(row: EquipRow, level: number): Record<string, number> {
  const grown = (i: number) => Math.round((row.addAttributesNum[i] + row.addAttributesGrowNum[i] * level) * 1e6) / 1e6;
  return Object.fromEntries(row.addAttributes.map((name, i) => [name, grown(i)]));
}

export function pieceBonus(row: EquipRow, level: number): HeroBonus {
  const reached = MILESTONES.findLast((milestone) => level >= milestone);
  const affix = reached ? { [row.affixAttributes[0]]: affixAt(row, reached) } : {};
  return sumOfBonuses([pieceAttributes(row, level), affix]);
}

/** The record of a worn piece. Its power is what it adds to the `bare` hero. */
export function wornSlot(row: EquipRow, pos: number, level: number, bare: Attributes): HeroEquip {
  return {
    ...plainSlot(pos, level),
    uuid: row.equipId,
    power: heroPower(withBonuses(bare, [pieceBonus(row, level)])) - heroPower(bare),
    attr: pieceAttributes(row, level),
  };
}

/** What the card of a team says of a piece: its level, from 1 on, or 0 for one that is not worn. */
export const levelOnCard = ({ level, status }: HeroEquip) => (status === SlotStatus.Active ? Math.max(1, level) : 0);

/** A slot that is enough for a fight, which reads only the level. */
export function plainSlot(pos: number, level: number): HeroEquip {
  const full = Number(level >= LAST_EQUIP_LEVEL);
  return { uuid: 0, pos, level, status: SlotStatus.Active, full, power: 0, attr: {}, dot: 0 };
}
