/** The red dots of the market, lit where something can be claimed or is free. */
import { Data } from '#game/data/Data';
import { ShopType } from '#game/data/tables';
import { DAILY, DEAL_TABS, type DealTab, purchasesLeft, SPECIALS, STARTER, SUMMONING, WEEKLY } from './deals/dealTabs';
import { FUNDS, type Fund, isBought, isClaimed } from './funds/funds';
import { isFree, isMarketFuncUnlock } from './offers';

/** The dots of the funds page, one for each tab. */
export const fundDots = () => [...FUNDS.map(hasClaimableReward), hasCardReward()];
/** The dots of the deals page, one for each tab. */
export const dealDots = () => DEAL_TABS.map(hasFreeDeal);

export const pageDots = () => [
  fundDots().includes(true),
  dealDots().includes(true),
  Data.PlayerData.battlePass.battlePassDot > 0,
];

export const isMarketRed = () => pageDots().includes(true) || Boolean(Data.VipData.valdorDot);

function hasClaimableReward(fund: Fund) {
  const [{ round }, { at }] = [fund.state(), fund.progress()];
  return isBought(fund) && fund.rows().some((row) => row.round === round && at > row.num && !isClaimed(fund, row));
}

function hasCardReward() {
  const { smc, bmc, smallCanGot, bigCanGot } = Data.VipData;
  return Boolean((smc?.v && smallCanGot) || (bmc?.v && bigCanGot));
}

function hasFreeDeal(tab: DealTab) {
  return watchedRows(tab).some((row) => isFree(row) && purchasesLeft(tab, row) > 0);
}

function watchedRows(tab: DealTab) {
  switch (tab) {
    case STARTER:
      return Data.newbieConfig;
    case SUMMONING:
      return tab.rows();
    case DAILY:
      return isMarketFuncUnlock(ShopType.Daily) ? tab.rows() : [];
    case WEEKLY:
      return isMarketFuncUnlock(ShopType.Weekly) ? tab.rows() : [];
    case SPECIALS:
      return isMarketFuncUnlock(ShopType.Specials) ? tab.rows().filter(({ id }) => id in (tab.counts() ?? {})) : [];
    default:
      return [];
  }
}
