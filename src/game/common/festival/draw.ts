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

/** What the two festivals' draws differ in. */
export interface DrawKind {
  goods: string;
  page: typeof ViewType.DEggDeerView | typeof ViewType.NewYearWishView;
  cards: typeof ViewType.DEggGetView | typeof ViewType.NewYearGetView;
  /** Text keys: how far the grand prize is; too few goods, on the page and over the cards. */
  hint: string;
  lack: string;
  lackAgain: string;
  /** A card shows its count from this one on. */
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

/** `show` gets what was drawn once it is merged. */
export function draw(
  lock: RequestLock,
  wish: { goods: string; lack: string; isTen: boolean },
  show: (drawn: Drawn) => void,
) {
  const { goods, lack, isTen } = wish;
  if (getGoodsNum(goods) < costOf(wish).deerFeedNum) return Toast.show(i18n.t(lack));
  const take = expecting({ rewards }, (answer) => {
    updateData(answer);
    show({ rewards: answer.rewards, isTen });
  });
  lock.postReq(ServerMsg.snow_draw, `b10=${isTen}`, take);
}
