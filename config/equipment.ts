/** Every hero's four pieces, and what their levels cost. */
import type { Rewards } from '#game/data/records';
import type { EquipRow, EquipUpgradeRow, HeroRow } from '#game/data/tables';
import { LAST_EQUIP_LEVEL, MILESTONES } from '#game/rules/equipment';
import type { BonusKey } from '#game/rules/heroBonus';
import { rewardColumns } from '#game/rules/rewards';
import { heroRows } from './heroes';
import { upTo } from './numbers';
import { EQUIPMENT_UPGRADES } from './skills/skillRows';
import type { TableShare } from './tableShare';
import { EQUIPMENT_LEVELS } from './unlocks';

interface Gain {
  /** The shares of attack or life that a piece's two attributes give at once, and what each level adds to them. */
  base: [number, number];
  growth: [number, number];
  /** What each milestone adds to the first attribute. */
  affix: [number, number, number, number];
}

const LATE_GAIN: Gain = { base: [0.004, 0.001], growth: [0.0025, 0.001], affix: [0.01, 0.02, 0.04, 0.08] };

/** What each slot's piece gives. A new player has only the first: ten levels of it are worth over two team levels. */
const GAINS: Gain[] = [
  { base: [0.015, 0.005], growth: [0.01, 0.004], affix: [0.14, 0.17, 0.2, 0.3] },
  { base: [0.0075, 0.0025], growth: [0.005, 0.002], affix: [0.02, 0.04, 0.08, 0.15] },
  LATE_GAIN,
  LATE_GAIN,
];
const EXTRA = 0.01;

/** The attributes of the piece in each slot: two that grow with its levels, and two that stay the same. */
const PIECES: BonusKey[][] = [
  ['damagePre', 'lifeLimit', 'critical', 'criticalHurt'],
  ['lifeLimit', 'damagePre', 'magicResist', 'criticalResist'],
  ['lifeLimit', 'damagePre', 'physicsResist', 'repelResist'],
  ['damagePre', 'lifeLimit', 'repelResist', 'criticalHurt'],
];

/** Each kind of iron buys ten levels. This is the price of the first; it rises by one every second level. */
const FIRST_PRICES = [3, 3, 3, 1];
const LEVELS_PER_IRON = 10;
const RESET_DIAMONDS = 20;
/** Irons that come with a new slot, to try it. Those for the first slot take one piece to its first milestone. */
const WELCOME: Rewards[] = [{ blue: 50 }, { blue: 80 }, { blue: 120 }];

function piecesOf({ uuid, heroType }: HeroRow): EquipRow[] {
  return PIECES.map((addAttributes, slot) => {
    const pos = slot + 1;
    const gain = GAINS[slot];
    // The id picks the picture and the name: the class gives the shape, the hero's number in its class the colours.
    const equipId = heroType * 1000 + (uuid % 100) * 10 + pos;
    const raisesSkill = (step: number) =>
      EQUIPMENT_UPGRADES.some((it) => it.pos === pos && it.level === MILESTONES[step]);
    const affix = (step: number) => [gain.affix[raisesSkill(step) ? step - 1 : step]];
    return {
      equipId,
      heroId: uuid,
      name: `HERO_EQUIP_${equipId}`,
      equipUnlockCondition: EQUIPMENT_LEVELS[slot],
      addAttributes,
      addAttributesNum: [...gain.base, EXTRA, EXTRA],
      addAttributesGrowNum: [...gain.growth, 0, 0],
      affixAttributes: [addAttributes[0]],
      affixAttributes10: affix(0),
      affixAttributes20: affix(1),
      affixAttributes30: affix(2),
      affixAttributes40: affix(3),
    };
  });
}

const PIECES_BY_HERO = new Map(heroRows.map((hero) => [hero.uuid, piecesOf(hero)]));

/** A hero's pieces, in the order of their slots; a monster has none. */
export const equipmentOf = (heroId: number) => PIECES_BY_HERO.get(heroId) ?? [];

export const equipUpgrade: EquipUpgradeRow[] = upTo(LAST_EQUIP_LEVEL).map((id) => {
  const iron = Math.floor((id - 1) / LEVELS_PER_IRON);
  return { id, type: iron + 1, num: FIRST_PRICES[iron] + Math.floor(((id - 1) % LEVELS_PER_IRON) / 2) };
});

export const tables: TableShare = {
  equipsConfig: [...PIECES_BY_HERO.values()].flat(),
  equipUpgrade,
  equipReset: [{ type: 'diamond', num: RESET_DIAMONDS }],
  teamUpgradeReward: WELCOME.map((goods, slot) => ({ level: EQUIPMENT_LEVELS[slot], ...rewardColumns(goods) })),
};
