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

/** The share of attack or life that a piece gives, and what a level adds: its first attribute, then its second. */
const BASE = [0.0075, 0.0025];
const GROWTH = [0.006, 0.002];
/** More of the first attribute, from each milestone on. */
const AFFIX = [0.02, 0.04, 0.08, 0.15];
const EXTRA = 0.01;

/** Two growing attributes, and two that stay. */
const PIECES: BonusKey[][] = [
  ['damagePre', 'lifeLimit', 'critical', 'criticalHurt'],
  ['lifeLimit', 'damagePre', 'magicResist', 'criticalResist'],
  ['lifeLimit', 'damagePre', 'physicsResist', 'repelResist'],
  ['damagePre', 'lifeLimit', 'repelResist', 'criticalHurt'],
];

/** Each kind of iron buys ten levels: the price of its first, which rises by one every second level. */
const FIRST_PRICES = [3, 3, 3, 1];
const LEVELS_PER_IRON = 10;
const RESET_DIAMONDS = 20;
/** The first slots come with irons to try them with. */
const WELCOME: Rewards[] = [{ blue: 40 }, { blue: 80 }, { blue: 120 }];

function piecesOf({ uuid, heroType }: HeroRow): EquipRow[] {
  return PIECES.map((addAttributes, slot) => {
    const pos = slot + 1;
    // It picks the picture and the name: the class gives the shape, the hero's number in its class the colours.
    const equipId = heroType * 1000 + (uuid % 100) * 10 + pos;
    const raisesSkill = (step: number) =>
      EQUIPMENT_UPGRADES.some((it) => it.pos === pos && it.level === MILESTONES[step]);
    const affix = (step: number) => [AFFIX[raisesSkill(step) ? step - 1 : step]];
    return {
      equipId,
      heroId: uuid,
      name: `HERO_EQUIP_${equipId}`,
      equipUnlockCondition: EQUIPMENT_LEVELS[slot],
      addAttributes,
      addAttributesNum: [...BASE, EXTRA, EXTRA],
      addAttributesGrowNum: [...GROWTH, 0, 0],
      affixAttributes: [addAttributes[0]],
      affixAttributes10: affix(0),
      affixAttributes20: affix(1),
      affixAttributes30: affix(2),
      affixAttributes40: affix(3),
    };
  });
}

const PIECES_BY_HERO = new Map(heroRows.map((hero) => [hero.uuid, piecesOf(hero)]));

/** In the order of their slots; none for a monster. */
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
