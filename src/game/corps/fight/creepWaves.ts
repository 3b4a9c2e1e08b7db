/**
 * The creeps that the second guild boss calls, wave after wave. His level of rage decides which. It runs without the
 * engine.
 */
import { toSteps } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import type { FightActorMaker } from '#game/battle/rules/FightActor';
import type { CreepWaveRow, HeroRow } from '#game/data/tables';
import { getCreepsAttr, rowFighter } from '#game/rules/rowFighter';

const SUMMONING_BOSS_TYPE = 2;
const FIRST_WAVE_SECONDS = 1.3;
const SECONDS_WITHOUT_A_ROW = 100;

export interface CreepRows {
  waveOf(crazeLevel: number): CreepWaveRow | undefined;
  heroOf(uuid: number): HeroRow | undefined;
}

export function creepWaves(bossType: number, rows: CreepRows): FightActorMaker {
  return (fight) => {
    if (bossType !== SUMMONING_BOSS_TYPE) return undefined;
    let stepsLeft = toSteps(FIRST_WAVE_SECONDS);
    return {
      step() {
        if (--stepsLeft > 0) return;
        const wave = rows.waveOf(fight.bossKBLayer);
        stepsLeft = toSteps(wave?.coolDown ?? SECONDS_WITHOUT_A_ROW);
        if (wave) showCreeps(fight, wave, rows);
      },
    };
  };
}

function showCreeps(fight: Fight, wave: CreepWaveRow, { heroOf }: CreepRows) {
  let ofWave = 0;
  for (const [kind, count] of wave.monsterNum.entries()) {
    const row = heroOf(wave.monsterId[kind]);
    if (!row) continue;
    const hero = rowFighter(row, getCreepsAttr(row, wave.addAttributes, wave[`addAttributes${row.uuid}`]));
    for (let ofKind = 0; ofKind < count; ofKind++) {
      fight.addCreep({ hero, ofKind, ofWave: ofWave++, lifeSeconds: wave.time });
    }
  }
}
