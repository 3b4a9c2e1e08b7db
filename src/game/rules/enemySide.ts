/** The opponent of a campaign stage. */
import type { Enemy, FightHero, Side } from '#game/data/records';
import type { StageRow } from '#game/data/tables';
import { fightHero, type HeroTables } from './heroRecord';

export function enemyOfStage(tables: HeroTables, stage: StageRow): Enemy {
  const heroes = stage.heroId.flatMap((uuid, slot) =>
    uuid ? [fightHero(tables, { uuid, star: stage.heroStar[slot] }, stage.teamGrade, stage.strength)] : [],
  );
  return {
    enemyHeroes: sideOf(heroes, stage.teamGrade),
    enemyPlayer: { name: '', headImg: heroes[0]?.uuid ?? 0, statueAdd: {} },
  };
}

/** A side that fields these heroes, without a pet. */
export function sideOf(heroes: FightHero[], teamLevel: number): Side {
  const troop = Array.from({ length: 5 }, (_, slot) => heroes[slot]?.uuid ?? 0);
  return { heroes, troop, teamLevel, pet: 0, petAdd: {}, petStatueLvl: 0 };
}
