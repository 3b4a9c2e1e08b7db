/** Takes the market's presents, and the free track of the battle pass. */
import { configFile } from '#config/index';
import { type DealRow, ShopType, UnlockKind } from '#game/data/tables';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

const PRESENTS = new Set(configFile.commodities.filter((row) => row.commodityPrice === 0).map((row) => row.productKey));

export const habit: Habit = {
  name: 'market',
  grow(account) {
    const before = account.played;
    takePresents(account);
    claimPass(account);
    return account.played > before;
  },
};

function takePresents(account: Account) {
  const { vip } = account.shown;
  const shelves = [
    [ShopType.Starter, configFile.newbieDeals1, vip?.nd1?.hb],
    [ShopType.Daily, configFile.dailyDeals, vip?.dd?.hb],
    [ShopType.Weekly, configFile.weeklyDeals, vip?.wd?.hb],
    [ShopType.Specials, configFile.paySpecialOffers, vip?.spo],
  ] as const;
  for (const [type, rows, counts] of shelves) {
    const isLeft = ({ id, buyID, limitNum }: DealRow) => PRESENTS.has(buyID[0]) && (counts?.[id] ?? 0) < limitNum;
    // The market is entered by its button, which comes with the daily deals.
    if (!isOpen(account, ShopType.Daily) || !isOpen(account, type)) continue;
    for (const { buyID } of rows.filter(isLeft)) {
      account.call('vip_free', { pid: buyID[0] });
      account.spend(EFFORT.goal);
    }
  }
}

function claimPass(account: Account) {
  const pass = account.shown.battlePass;
  if (!pass?.battlePassDot) return;
  // One claim takes all levels that are reached.
  const level = pass.items.find(({ unlocking, ordinaryGot }) => !ordinaryGot && unlocking <= pass.seasonScore);
  if (!level) return;
  account.call('battle_pass_got', { id: level.seasonId });
  account.spend(EFFORT.goal);
}

function isOpen({ shown }: Account, type: ShopType) {
  const row = configFile.payOpenConditions.find(({ shopType }) => shopType === type);
  return row?.unlockCondition !== UnlockKind.StagePassed || (shown.barrierInfo?.id ?? 0) > row.unlockNum;
}
