/** The player's heroes as the client sees them, with the attributes and the power that the battle uses. */
import { equipmentOf } from '#config/equipment';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import type { Hero, TeamRecord } from '#game/data/records';
import type { Attributes } from '#game/data/tables';
import { wornSlot } from '#game/rules/equipment';
import { bareAttributes, COLLECTION_LEVEL, heroRecord, newHero, type OwnedHero } from '#game/rules/heroRecord';
import { keepers } from '../core/Keeper';
import { lastResults } from '../core/lastResults';
import { refuse } from '../core/Refusal';
import { countOf } from './goods';
import { memoized } from './memoized';
import type { Player } from './Player';

const NOT_OWNED = {
  en: 'You do not have this hero.',
  zh: '尚未拥有该英雄',
  tw: '尚未擁有該英雄',
  id: 'Kamu belum memiliki hero ini.',
};

/** Refuses the request for a hero that the player does not have. */
export function ownHero(player: Player, uuid: number): OwnedHero {
  return player.heroes.find((hero) => hero.uuid === uuid) ?? refuse(NOT_OWNED);
}

const keptBare = lastResults<Attributes>();
const keptRecord = lastResults<Hero>();
const keptCollection = lastResults<readonly Hero[]>();

export const heroRecords = memoized((player): readonly Hero[] => player.heroes.map(recordOfHero(player)));

/**
 * Makes heroes' records, with the bonuses of all features. The hero need not be saved: a preview passes it with one
 * more star.
 */
export function recordOfHero(player: Player) {
  const { level } = player;
  const givers = keepers().filter(({ heroBonus, heroFields }) => heroBonus ?? heroFields);
  const ofAll = keepers().flatMap((keeper) => keeper.bonusOfAll?.(player) ?? []);
  const ofAllText = JSON.stringify(ofAll);
  return (hero: OwnedHero): Hero => {
    const { uuid, star } = hero;
    const bare = keptBare(uuid, [star, level], () => bareAttributes(configFile, hero, level));
    const own = givers.flatMap((keeper) => keeper.heroBonus?.(player, hero, bare) ?? []);
    const record = keptRecord(uuid, [hero, level, ofAllText, own], () =>
      heroRecord(configFile, hero, level, () => [...ofAll, ...own]),
    );
    return Object.assign({ ...record }, ...givers.flatMap((keeper) => keeper.heroFields?.(player, hero) ?? []));
  };
}

const CATALOGUE = heroRows.map(({ uuid }) => {
  const hero = newHero(configFile, uuid);
  const bare = bareAttributes(configFile, hero, COLLECTION_LEVEL);
  const equip = equipmentOf(uuid).map((row, slot) => wornSlot(row, slot + 1, 0, bare));
  return { ...heroRecord(configFile, hero, COLLECTION_LEVEL), equip };
});

/** Every hero of the game with the stars that it comes with; `dot` marks one that is new to the player. */
export const allHeroRecords = ({ unseenHeroes }: Player): readonly Hero[] =>
  keptCollection(0, [unseenHeroes], () =>
    CATALOGUE.map((hero) => ({ ...hero, dot: Number(unseenHeroes.includes(hero.uuid)) })),
  );

export function teamRecord(player: Player): TeamRecord {
  const hasNextLevel = configFile.teamGrades.some((row) => row.level > player.level);
  return { level: player.level, exp: countOf(player, 'exp'), full: Number(!hasNextLevel) };
}
