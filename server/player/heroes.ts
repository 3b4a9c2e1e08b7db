/** The player's heroes as the client sees them, with the attributes and the power that the battle uses. */
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import type { Hero, TeamRecord } from '#game/data/records';
import { COLLECTION_LEVEL, heroRecord, newHero } from '#game/rules/heroRecord';
import { countOf } from './goods';
import type { Player } from './Player';

export function heroRecords(player: Player): Hero[] {
  return player.heroes.map((hero) => heroRecord(configFile, hero, player.level));
}

/** Every hero of the game with the stars that it comes with; `dot` marks one that is new to the player. */
export function collection(player: Player): Hero[] {
  return heroRows.map(({ uuid }) => ({
    ...heroRecord(configFile, newHero(configFile, uuid), COLLECTION_LEVEL),
    dot: Number(player.unseenHeroes.includes(uuid)),
  }));
}

export function teamRecord(player: Player): TeamRecord {
  const hasNextLevel = configFile.teamGrades.some((row) => row.level > player.level);
  return { level: player.level, exp: countOf(player, 'exp'), full: Number(!hasNextLevel) };
}
