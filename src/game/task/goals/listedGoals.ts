/** The goals of the running chapter. The `share` of each is how far the player has come since the goal before it. */
import { goalsOfChapter, isPass } from '#game/common/utils/noviceGoals';
import { Data } from '#game/data/Data';
import type { NoviceTaskRow } from '#game/data/tables';
import { compareSections, type Section } from '#game/rules/noviceGoals';

export interface ListedGoal extends NoviceTaskRow {
  share: number;
  isTaken: boolean;
}

export function listedGoals(): ListedGoal[] {
  const all = Data.noviceBarrierTaskConfig;
  const sections = sectionsOfTrack();
  return goalsOfChapter().map((goal) => {
    const before: NoviceTaskRow | undefined = all[all.indexOf(goal) - 1];
    const start: Section = before?.levelType === goal.levelType ? before.conditionNum : [0, 0];
    const way = sections.filter(
      (one) => compareSections(one, start) > 0 && compareSections(one, goal.conditionNum) <= 0,
    );
    const share = isPass(...goal.conditionNum) ? 1 : way.filter((one) => isPass(...one)).length / (way.length || 1);
    return { ...goal, share, isTaken: goal.uuid in Data.NoviceGoalData.noviceGot };
  });
}

/** The sections of the running track, each of them once, however many stages it has. */
function sectionsOfTrack(): Section[] {
  const tables = [Data.barrierConfig, Data.hardBarriersConfig, Data.nightBarriersConfig];
  const stages = tables[Data.NoviceGoalData.hard] ?? tables[0];
  return [
    ...new Map(stages.map(({ map, largeLevel }) => [`${map}-${largeLevel}`, [map, largeLevel] as const])).values(),
  ];
}
