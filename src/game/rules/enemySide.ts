/** The opponent of a campaign stage. */
import type { Enemy, FightHero, Side } from '#game/data/records';
import type { StageRow } from '#game/data/tables';
import { plainSlot } from './equipment';
import { fightHero, type HeroTables } from './heroRecord';

export function enemyOfStage(tables: HeroTables, stage: StageRow): Enemy {
  const worn = [stage.equipHero1, stage.equipHero2, stage.equipHero3, stage.equipHero4, stage.equipHero5];
  const heroes = stage.heroId.flatMap((uuid, slot) => {
    if (!uuid) return [];
    const hero = fightHero(tables, { uuid, star: stage.heroStar[slot] }, stage.teamGrade, stage.strength);
    return [{ ...hero, equip: (worn[slot] ?? []).map((level, i) => plainSlot(i + 1, level)) }];
  });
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
