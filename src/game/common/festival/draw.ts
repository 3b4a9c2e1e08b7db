/** A festival's draw, as its page and the screen of its cards both know it. */
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { PrizeDisplay } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import type { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { confirmPricesAreCurrent } from '../spending';
import { festivalRows } from './record';

export interface Drawn {
  rewards: Rewards;
  isTen: boolean;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    DEggGetView: Drawn;
    NewYearGetView: Drawn;
  }
}

/** The differences between the draws of the two festivals. */
export interface DrawKind {
  goods: string;
  page: typeof ViewType.DEggDeerView | typeof ViewType.NewYearWishView;
  cards: typeof ViewType.DEggGetView | typeof ViewType.NewYearGetView;
  /** Text keys: the draws left until the grand prize, and the lack of goods on the page and over the cards. */
  hint: string;
  lack: string;
  lackAgain: string;
  /** The lowest count that a card shows: 2 leaves out "x1". */
  countsFrom: number;
}

export const prizesOf = (display: PrizeDisplay) =>
  festivalRows(Data.snowDrawsConfig).filter((row) => row.display === display);

export const costOf = ({ isTen }: { isTen: boolean }) => festivalRows(Data.snowDrawCostsConfig)[Number(isTen)];

export const drawsToGrand = () => Data.constConfig.christmasRaffle - (Data.DEggData.drawCnt ?? 0);

/** For each grand prize, whether it has been won as often as it can be. */
export function exhaustedPrizes() {
  const { big1 = 0, big2 = 0 } = Data.DEggData;
  return prizesOf(PrizeDisplay.Grand).map(({ limitTime }, index) => (index === 0 ? big1 : big2) >= limitTime);
}

export const areGrandPrizesExhausted = () => exhaustedPrizes().every(Boolean);

/** Calls `show` with the drawn goods once they are in the store. */
export function draw(
  lock: RequestLock,
  wish: { goods: string; lack: string; isTen: boolean },
  show: (drawn: Drawn) => void,
) {
  const { goods, lack, isTen } = wish;
  if (getGoodsNum(goods) < costOf(wish).deerFeedNum) return Toast.show(i18n.t(lack));
  if (!confirmPricesAreCurrent()) return;
  const take = expecting({ rewards }, (answer) => {
    updateData(answer);
    show({ rewards: answer.rewards, isTen });
  });
  lock.postReq(ServerMsg.snow_draw, `b10=${isTen}`, take);
}
