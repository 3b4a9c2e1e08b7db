/** The running chapter of goals, for the home screen's panel and for the goals' own screen. */
import { Data } from '#game/data/Data';
import { isSectionCleared } from '#game/rules/noviceGoals';

export const isPass = (map: number, largeLevel: number) =>
  isSectionCleared(Data.barrierData, Data.NoviceGoalData.hard, [map, largeLevel]);

export const goalsOfChapter = () =>
  Data.noviceBarrierTaskConfig.filter(({ display }) => display === Data.NoviceGoalData.display);
