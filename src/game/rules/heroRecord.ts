/** Turns what is saved of a hero into the record that screens and fights read. */
import type { FightHero, Hero } from '#game/data/records';
import { ATTRIBUTE_IDS, ATTRIBUTE_KEYS, type Attributes, type ConfigFile, type HeroRow } from '#game/data/tables';
import { heroAttributes, heroPower } from './heroAttributes';
import { type HeroBonus, withBonuses } from './heroBonus';

export type HeroTables = Pick<ConfigFile, 'heroDetails' | 'heroStarUp' | 'heroInitialStars'>;

/** The level at which the collection shows every hero. */
export const COLLECTION_LEVEL = 100;

/** All that a save holds of a hero; the rest follows from the tables. */
export interface OwnedHero {
  uuid: number;
  star: number;
  card: number;
}

/** One bonus for each source, given the attributes from level and stars alone. */
type BonusesOf = (bare: Attributes) => HeroBonus[];

/** A hero as it joins the player. */
export function newHero(tables: HeroTables, uuid: number): OwnedHero {
  const { quality } = heroRow(tables, uuid);
  return { uuid, star: tables.heroInitialStars.find((row) => row.id === quality)?.star ?? 1, card: 0 };
}

export function heroRecord(
  tables: HeroTables,
  { uuid, star, card }: OwnedHero,
  level: number,
  bonusesOf?: BonusesOf,
): Hero {
  const nextStar = starRow(tables, uuid, star + 1);
  return {
    ...fightHero(tables, { uuid, star }, level, 1, bonusesOf),
    card,
    needCard: nextStar?.costCard ?? 0,
    full: nextStar ? 0 : 1,
    dot: nextStar && card >= nextStar.costCard ? 1 : 0,
  };
}

/** `strength` is a stage's factor on its enemies. */
export function fightHero(
  tables: HeroTables,
  { uuid, star }: Omit<OwnedHero, 'card'>,
  level: number,
  strength = 1,
  bonusesOf?: BonusesOf,
): FightHero {
  const bare = bareAttributes(tables, { uuid, star }, level, strength);
  const attributes = bonusesOf ? withBonuses(bare, bonusesOf(bare)) : bare;
  return {
    uuid,
    star,
    power: Math.round(heroPower(attributes) * (heroRow(tables, uuid).powerFactor ?? 1)),
    attrs: ATTRIBUTE_KEYS.map((type) => ({ id: ATTRIBUTE_IDS[type], type, num: attributes[type] })),
    equip: [],
    artifact: 0,
    artifactSkill: 0,
  };
}

/** A hero's attributes from level and stars alone. */
export function bareAttributes(
  tables: HeroTables,
  { uuid, star }: Omit<OwnedHero, 'card'>,
  level: number,
  strength = 1,
) {
  return heroAttributes(heroRow(tables, uuid), level, (starRow(tables, uuid, star)?.heroGrow ?? 1) * strength);
}

/** Throws: a record made up for an unknown hero would be saved or fought with. */
export function heroRow(tables: HeroTables, uuid: number): HeroRow {
  const row = tables.heroDetails.find((hero) => hero.uuid === uuid);
  if (!row) throw new Error(`The configuration has no hero ${uuid}.`);
  return row;
}

function starRow(tables: HeroTables, uuid: number, star: number) {
  const { quality } = heroRow(tables, uuid);
  return tables.heroStarUp.find((row) => row.quality === quality && row.level === star);
}
