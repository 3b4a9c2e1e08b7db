/** A new account's seven pages of tasks. A day asks only for what a free player has reached by its end. */
import type { Rewards } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { CHORES, type ChoreName, JUMP } from './chores';
import { FIGURE_IDS } from './figureIds';
import { parLevel, placeAt } from './par';
import type { TableShare } from './tableShare';

/** The last day of the event, counted from the account's first. Three more than seven are for catching up. */
export const SEVEN_DAYS_LAST = 10;
const POINTS_A_TASK = 10;
/** The hero who is shown on the screen, and who is the last prize. */
export const SEVEN_DAYS_TOP_HERO = FIGURE_IDS.cluck;

const STANDINGS = {
  stage: { des: 'STATUE_TASK_GK', jump: JUMP.stage },
  level: { des: 'STATUE_TASK_DJ', jump: JUMP.heroes },
  heroes: { des: 'STATUE_TASK_YXSL', jump: JUMP.heroes },
  stars: { des: 'STATUE_TASK_XJ', jump: JUMP.heroes },
  towerFloor: { des: 'STATUE_TASK_PT', jump: JUMP.modes },
};

interface Ask {
  counts: { deed: ChoreName } | { standing: keyof typeof STANDINGS };
  des: string;
  jump: number;
  goal: number;
}

export interface SevenDayTask extends Ask {
  id: number;
  day: number;
  score: number;
  goods: Rewards;
}

/** Deeds count from the account's first day. */
const times = (deed: ChoreName, goal: number): Ask => ({ ...CHORES[deed], counts: { deed }, goal });
const have = (standing: keyof typeof STANDINGS, goal: number): Ask => ({
  ...STANDINGS[standing],
  counts: { standing },
  goal,
});

const DAYS = [
  [have('stage', 15), times('login', 1), times('idleClaim', 2), times('summon', 5), have('level', parLevel(20))],
  [have('stage', 30), times('equipUp', 10), times('quickPatrol', 2), have('towerFloor', 15), have('heroes', 10)],
  [have('stage', 45), times('arenaFight', 5), times('trial', 3), times('summon', 35), have('level', parLevel(45))],
  [have('stage', 60), times('abyssFloor', 15), times('guildSign', 2), times('hatch', 10), have('stars', 35)],
  [have('stage', 70), times('forge', 30), times('shopBuy', 3), have('towerFloor', 45), have('level', parLevel(70))],
  [have('stage', 80), times('arenaFight', 15), times('quickPatrol', 8), times('summon', 75), have('stars', 50)],
  [have('stage', 90), times('login', 7), times('trial', 12), times('abyssFloor', 45), have('level', parLevel(90))],
];

/** The rewards of the five tasks of each day. */
const PAY: Rewards[] = [{ diamond: 40 }, { hang_gold_2: 1 }, { hang_exp_2: 1 }, { blue: 30 }, { soulStone3: 8 }];

const PRIZES: [score: number, goods: Rewards][] = [
  [50, { epicScroll: 2 }],
  [100, { diamond: 150 }],
  [160, { fragment_408: 10 }],
  [220, { legendScroll: 2 }],
  [300, { [`hero_${SEVEN_DAYS_TOP_HERO}`]: 1 }],
];

export const SEVEN_DAYS: SevenDayTask[][] = DAYS.map((asks, d) =>
  asks.map((ask, i) => ({ ...ask, id: 10 * (d + 1) + i + 1, day: d + 1, score: POINTS_A_TASK, goods: PAY[i] })),
);

function taskRow({ id, des, jump, score, goods, goal }: SevenDayTask) {
  const place = des === STANDINGS.stage.des ? placeAt(goal) : undefined;
  return {
    id,
    des,
    jump,
    score,
    conditionNum: place ? [place.map, place.largeLevel] : [goal],
    ...rewardColumns(goods),
  };
}

export const tables: TableShare = {
  sevenDayConfig: Object.fromEntries(SEVEN_DAYS.map((tasks, d) => [d + 1, tasks.map(taskRow)])),
  sevenDayTaskScoreRewards: PRIZES.map(([score, goods], i) => ({ id: i + 1, score, ...rewardColumns(goods) })),
};
