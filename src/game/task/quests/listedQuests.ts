/** The quests in the order of the list: those that can be claimed first, finished ones last. */
import { Data } from '#game/data/Data';
import type { Quest } from '#game/data/records';
import { compareSections, type Section } from '#game/rules/noviceGoals';
import type { Period } from './periods';

export interface ListedQuest extends Quest {
  canGet: number;
  unlock: number;
  unlockCondition: Section;
  period: Period;
}

export function listedQuests(quests: readonly Quest[], period: Period): ListedQuest[] {
  const { map, largeLevel } = Data.barrierData;
  return quests
    .filter(({ hide }) => hide === 0)
    .map((quest) => {
      const unlockCondition: Section = period.questRow(quest.id)?.unlockCondition ?? [0, 0];
      const unlock = Number(compareSections([map, largeLevel], unlockCondition) > 0);
      return { ...quest, period, unlockCondition, unlock, canGet: Number(quest.nowCnt >= quest.needCnt) };
    })
    .sort((a, b) => a.got - b.got || b.canGet - a.canGet || b.unlock - a.unlock || a.id - b.id);
}
