/** The perks hub: the Carnival's draws, a gift a day, rewards for the team's levels and for days with a top-up. */
import type { Rewards } from '#game/data/records';
import { type DrawDayRow, type PerksPageName, UnlockKind } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { PRICES } from './commodities';
import { FIGURE_IDS } from './figureIds';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';
import { LAST_LEVEL } from './teamLevels';
import { unlockColumns } from './unlocks';

/** Day n asks for the team level n × `levelsADay`, up to `lastLevel`. */
const CARNIVAL = { draws: 8888, aDay: 10, levelsADay: 5, lastLevel: 60 };
const GROWTH = { every: 5, pointsALevel: 10, diamonds: 20, greatEvery: 20 };

export const FREE_GIFT: Rewards = { diamond: 10 };

const PLAIN_DAYS: Rewards[] = [
  { diamond: 30 },
  { hang_gold_2: 1 },
  { blue: 30 },
  { hang_exp_2: 1 },
  { soulStone3: 8 },
  { epicScroll: 1 },
];
const SEVENTH_DAYS: Rewards[] = [{ legendScroll: 1 }, { jewel: 1 }, { legendScroll: 2 }, { prop1: 1 }];

export const DAILY_GIFTS = SEVENTH_DAYS.flatMap((seventh) => [...PLAIN_DAYS, seventh]);

const princess = `fragment_${FIGURE_IDS.marina}`;
/** The rewards for a number of days with a top-up. */
const REBATES: Record<number, Rewards> = {
  1: { [princess]: 10, diamond: 60 },
  2: { legendScroll: 1, diamond: 60 },
  3: { [princess]: 15, hang_gold_4: 1 },
  5: { legendScroll: 2, hang_exp_4: 1 },
  7: { [princess]: 25, jewel: 1, diamond: 100 },
  10: { legendScroll: 3, diamond: 200 },
  14: { [`hero_${FIGURE_IDS.marina}`]: 1, diamond: 300 },
};

function drawDay(id: number): DrawDayRow {
  const { draws, aDay, levelsADay, lastLevel } = CARNIVAL;
  const showNum = Math.min(aDay, draws - (id - 1) * aDay);
  const claimNum = id === 1 ? 1 : Math.min(lastLevel, id * levelsADay);
  return { id, rewardType: 'epicScroll', rewardNum: showNum, showNum, claimCondition: UnlockKind.TeamLevel, claimNum };
}

function growthRow(id: number) {
  const { every, pointsALevel, diamonds, greatEvery } = GROWTH;
  const receiveGrade = id * every;
  const goods = { vipExp: every * pointsALevel, diamond: diamonds };
  return { id, receiveGrade, ...rewardColumns(receiveGrade % greatEvery ? goods : { ...goods, epicScroll: 2 }) };
}

const PAGES: PerksPageName[] = ['welfareDraw', 'welfareSign', 'welfareLevel', 'welfarePurchase'];
/** The page of top-up rebates opens with the market, where players top up; the others open with the perks hub. */
export const unlockOfPage = (page: PerksPageName) => (page === 'welfarePurchase' ? 'market' : 'benefits');

export const tables: TableShare = {
  welfareUnlocks: PAGES.map((eventType, i) => {
    const { unlockingCondition, unlockingNum } = unlockColumns(unlockOfPage(eventType));
    return { id: i + 1, eventType, isShow: 1, unlockCondition: unlockingCondition, unlockNum: unlockingNum };
  }),
  welfareDraws: upTo(Math.ceil(CARNIVAL.draws / CARNIVAL.aDay)).map(drawDay),
  welfareSigns: DAILY_GIFTS.flatMap((gift) => Object.entries(gift)).map(([rewardType, rewardNum], i) => ({
    id: i + 1,
    rewardType,
    rewardNum,
  })),
  welfareLevels: upTo(LAST_LEVEL / GROWTH.every).map(growthRow),
  welfarePurchases: Object.entries(REBATES).map(([days, goods]) => ({
    id: Number(days),
    day: Number(days),
    money: PRICES[0],
    ...rewardColumns(goods),
  })),
};
