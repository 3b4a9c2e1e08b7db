/** The quests of a day and of a week, and the boxes that their points open. */
import type { Rewards } from '#game/data/records';
import type { PrizeRow, QuestRow } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { CHORES, type Chore, type ChoreName } from './chores';
import type { TableShare } from './tableShare';
import { UNLOCKS, type Unlock } from './unlocks';

export const POINTS_PER_QUEST = 10;
export const POINTS_PER_BOX = 20;

export interface QuestPlan extends Chore {
  id: number;
  deed: ChoreName;
  need: number;
}

export interface PeriodPlan {
  quests: QuestPlan[];
  /** What a claimed quest pays besides its points. */
  pay: Rewards;
  boxes: Rewards[];
}

/** A quest has the id of its chore, so that saves stay valid when this list changes. */
const quests = (needs: Partial<Record<ChoreName, number>>): QuestPlan[] =>
  Object.entries(CHORES).flatMap(([name, chore]) => {
    const deed = name as ChoreName;
    const need = needs[deed];
    return need ? [{ ...chore, deed, need }] : [];
  });

export const DAILY_PLAN: PeriodPlan = {
  quests: quests({
    login: 1,
    idleClaim: 2,
    quickPatrol: 1,
    fight: 5,
    summon: 3,
    equipUp: 1,
    shopBuy: 1,
    trial: 2,
    abyssFloor: 5,
    arenaFight: 3,
    hatch: 2,
    guildSign: 1,
    forge: 10,
  }),
  pay: { diamond: 5 },
  boxes: [
    { diamond: 10, drug: 1, hang_gold_4: 1, season: 20 },
    { diamond: 15, epicScroll: 1, hang_exp_4: 1, season: 20 },
    { diamond: 15, dust1: 15, hang_gold_4: 1, hang_exp_4: 1, season: 20 },
    { diamond: 20, legendScroll: 1, hang_gold_2: 1, hang_exp_2: 1, season: 20 },
    { diamond: 20, jewel: 1, season: 20 },
  ],
};

export const WEEKLY_PLAN: PeriodPlan = {
  quests: quests({
    login: 5,
    quickPatrol: 10,
    fight: 40,
    summon: 60,
    wish: 7,
    shopBuy: 7,
    trial: 14,
    abyssClear: 3,
    caveLoot: 4,
    arenaFight: 18,
    pinnacleFight: 10,
    guildSign: 5,
    dailyTask: 50,
  }),
  pay: { diamond: 10 },
  boxes: [
    { diamond: 30, key1: 1, season: 100 },
    { diamond: 40, key1: 1, season: 100 },
    { diamond: 50, key1: 1, season: 100 },
    { diamond: 60, season: 100 },
    { diamond: 40, prop1: 1, season: 100 },
  ],
};

/** A row can only name a stage that opens the quest. If a team level does, the server hides the quest until then. */
function questRow({ id, unlock }: QuestPlan): QuestRow {
  const rung: Unlock | undefined = unlock && UNLOCKS[unlock];
  return { id, unlockCondition: rung && 'after' in rung ? [...rung.after] : [0, 0] };
}

const boxRow = (goods: Rewards, index: number): PrizeRow => ({ id: index + 1, ...rewardColumns(goods) });

export const tables: TableShare = {
  dailyTask: DAILY_PLAN.quests.map(questRow),
  dailyTaskScore: DAILY_PLAN.boxes.map(boxRow),
  weeklyTask: WEEKLY_PLAN.quests.map(questRow),
  weeklyTaskScore: WEEKLY_PLAN.boxes.map(boxRow),
};
