/** The fights for the current stage of the nightmare track. */
import { Track } from '#game/data/tables';
import type { FightModeMaker } from '#game/fight/FightMode';
import { teamStageMode } from './teamStage/teamStageMode';

export const fightMode: FightModeMaker = (screen) => teamStageMode(screen, Track.Nightmare);
