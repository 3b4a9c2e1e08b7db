/** The enemies of a festival's golem stage, which client and server both build from its row. */
import type { Enemy } from '#game/data/records';
import type { GolemRow, HeroRow } from '#game/data/tables';
import { sideOf } from './enemySide';
import { plainSlot } from './equipment';
import { getCreepsAttr, rowFighter } from './rowFighter';

/** The enemies have the player's own level, so no gap in levels counts. */
export function getDEggEnemyData(stage: GolemRow, units: HeroRow[], teamLevel: number): Enemy {
  const rowsOf = (ids: number[]) => ids.flatMap((id) => units.find(({ uuid }) => uuid === id) ?? []);
  const large = rowsOf(stage.largeSnowman).map((row) => rowFighter(row));
  const small = rowsOf(stage.smallSnowman).map((row) =>
    rowFighter(row, getCreepsAttr(row, stage.attributeType, stage.attributeNum)),
  );
  const heroes = [...large, ...small].map((unit) => ({ ...unit, equip: [1, 2, 3, 4].map((pos) => plainSlot(pos, 0)) }));
  return {
    enemyHeroes: sideOf(heroes, teamLevel),
    enemyPlayer: { name: '', headImg: stage.largeSnowman[0], statueAdd: {} },
  };
}
