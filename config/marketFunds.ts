/** What is paid for once and pays back over time: the two funds and the month cards. */
import type { Rewards } from '#game/data/records';
import { type FundRow, type MonthCardRow, UnlockKind } from '#game/data/tables';
import { commodity, privilegePoints } from './commodities';
import { roundOff, upTo } from './numbers';
import type { TableShare } from './tableShare';
import { WORTH_PER_YUAN } from './worth';

const FUND_PRICE = 68;
/** The chapters and the tower's floors at which the funds pay, by round. */
const CHAPTERS = [
  [1, 2, 3, 4],
  [5, 6, 7, 8],
];
const FLOORS = upTo(4).map((round) => upTo(5).map((step) => (round - 1) * 50 + step * 10));

export const CARD_DAYS = 30;
const CARD_PRICES = { small: 30, big: 68 };
/** A card's daily reward at each of its levels. At its last level it stays. */
const SMALL_CARD: Rewards[] = [
  { diamond: 40, hang_gold_2: 1 },
  { diamond: 45, hang_gold_2: 1 },
  { diamond: 50, hang_gold_2: 1, blue: 10 },
  { diamond: 55, hang_gold_2: 1, blue: 15 },
  { diamond: 60, hang_gold_2: 1, blue: 20 },
];
const BIG_CARD: Rewards[] = [
  { diamond: 80, epicScroll: 1, fragment_302: 1 },
  { diamond: 90, epicScroll: 1, fragment_302: 1 },
  { diamond: 100, epicScroll: 1, fragment_302: 1, purple: 5 },
  { diamond: 110, epicScroll: 1, fragment_302: 2, purple: 5 },
  { diamond: 120, epicScroll: 1, fragment_302: 2, purple: 10 },
];

/** A round's last milestone pays about twice its first. */
function fundRows(rounds: number[][]): FundRow[] {
  return rounds.flatMap((milestones, index) =>
    milestones.map((num, step) => {
      const share = (1 + step / (milestones.length - 1)) / (1.5 * milestones.length);
      return {
        id: num,
        round: index + 1,
        num,
        unlockCondition: UnlockKind.Open,
        unlockNum: 0,
        rewardType: 'diamond',
        rewardNum: roundOff(FUND_PRICE * WORTH_PER_YUAN.pass * share),
      };
    }),
  );
}

function cardRows(price: number, levels: Rewards[]): MonthCardRow[] {
  const atOnce = price * WORTH_PER_YUAN.gems;
  return levels.map((daily, index) => ({
    cycle: index + 1,
    diamondNum: atOnce + daily.diamond * CARD_DAYS,
    rewardType: ['diamond', 'vipExp'],
    rewardNum: [atOnce, privilegePoints(price)],
    dayRewardType: Object.keys(daily),
    dayRewardNum: Object.values(daily),
  }));
}

export const tables: TableShare = {
  growPackage: fundRows(CHAPTERS),
  towerPackage: fundRows(FLOORS),
  smallMonthCards: cardRows(CARD_PRICES.small, SMALL_CARD),
  bigMonthCards: cardRows(CARD_PRICES.big, BIG_CARD),
  commodities: [
    commodity(2001, FUND_PRICE, 'SHOP_FUFEI15'),
    commodity(2002, FUND_PRICE, 'SHOP_FUFEI16'),
    commodity(2004, CARD_PRICES.small, 'SHOP_FUFEI19'),
    commodity(2005, CARD_PRICES.big, 'SHOP_FUFEI18'),
  ],
};
