import { SPECIEL_BOSS } from '#game/data/Const';

/** How much each boss's figure is enlarged: the bull's is hardly larger than a hero's. */
export const BOSS_SCALES: Record<number, number> = { [SPECIEL_BOSS.BOSS1]: 1.4 };
