/** The player's heroes as the client sees them, with the attributes and the power that the battle uses. */
import { configFile } from '#config/index';
import type { Hero, TeamRecord } from '#game/data/records';
import { heroRecord } from '#game/rules/heroRecord';
import { countOf } from './goods';
import { newHero, type Player } from './Player';

/** Rows from this id on are monsters. */
const FIRST_MONSTER_ID = 500;

export function heroRecords(player: Player): Hero[] {
  return player.heroes.map((hero) => heroRecord(configFile, hero, player.level));
}

/** Every hero of the game as it is first got; `dot` marks one that is new to the player. */
export function collection(player: Player): Hero[] {
  return configFile.heroDetails
    .filter(({ uuid }) => uuid < FIRST_MONSTER_ID)
    .map(({ uuid }) => ({
      ...heroRecord(configFile, newHero(uuid), 1),
      dot: Number(player.unseenHeroes.includes(uuid)),
    }));
}

export function teamRecord(player: Player): TeamRecord {
  const hasNextLevel = configFile.teamGrades.some((row) => row.level > player.level);
  return { level: player.level, exp: countOf(player, 'exp'), full: Number(!hasNextLevel) };
}
