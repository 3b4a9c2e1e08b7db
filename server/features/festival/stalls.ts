/** A festival's sign-in, exchange and packs. */
import { THEMES } from '#config/festival';
import { configFile } from '#config/index';
import type { FestivalTheme } from '#game/data/records';
import { type FestivalSaleRow, rowsOfTheme } from '#game/data/tables';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { FESTIVALS, themeAt } from '../../player/festivals';
import { goodsOf, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { festivalAt, rowsAt } from './current';

/** On the days for collecting, only the island still sells packs. */
const sellsWhileCollecting = (theme: FestivalTheme) => theme === 'island';

const FREE_PRODUCTS = configFile.commodities.filter((row) => row.commodityPrice === 0).map((row) => row.productKey);

const dayReached = (player: Player, now: number) => festivalAt(now).run(player, now).day + 1;

function productOf(theme: FestivalTheme, row: FestivalSaleRow) {
  const festival = FESTIVALS[theme];
  const offer = { id: row.id, limit: row.limitNum, goods: rewardsOfRow(row) };
  return festival.pack(
    'packs',
    row.buyID[0],
    offer,
    (order) => sellsWhileCollecting(theme) || festival.requireRunning(order),
  );
}

export const keeper: Keeper = {
  products: THEMES.flatMap((theme) => rowsOfTheme(configFile.snowSales, theme).map((row) => productOf(theme, row))),

  seed(player, _d, { now }) {
    const festival = festivalAt(now);
    if (!festival.isOpen(player, now)) return;
    festival.settle(player, now);
    const yesterday = dayReached(player, now) - 1;
    for (const { day } of rowsAt(configFile.snowSigns, now))
      if (day <= yesterday) festival.note(player, 'days', day, now);
  },

  records(player, now) {
    const festival = festivalAt(now);
    if (!festival.isOpen(player, now)) return {};
    const [signGot, exchangeGot, saleGot] = ['days', 'trades', 'packs'].map((list) =>
      festival.taken(player, list, now),
    );
    const signCnt = dayReached(player, now);
    const signDot = rowsAt(configFile.snowSigns, now).some(({ day }) => day <= signCnt && !signGot[day]);
    const isSelling = sellsWhileCollecting(themeAt(now)) || festival.run(player, now).phase === 'running';
    const hasFreePack = rowsAt(configFile.snowSales, now).some(
      ({ id, buyID, limitNum }) => FREE_PRODUCTS.includes(buyID[0]) && (saleGot[id] ?? 0) < limitNum,
    );
    const dots = { signDot: Number(signDot), saleDot: Number(isSelling && hasFreePack) };
    return { snow: { signCnt, signGot, exchangeGot, saleGot, ...dots } };
  },
};

export const handlers: Feature = {
  /** One claim takes every present that waits: a new player finds those of all days since the festival began. */
  snow_sign_got(call) {
    const { player, form, now } = call;
    const days = rowsAt(configFile.snowSigns, now).map((row) => ({ ...row, id: row.day }));
    const reached = days.filter(({ day }) => day <= dayReached(player, now));
    const due = festivalAt(now).claimDue(call, 'days', form.row('day', days, 'day').id, reached);
    return { rewards: grant(player, rewardsOfRows(due)) };
  },

  snow_exchange(call) {
    const row = call.form.row('id', rowsAt(configFile.snowExchanges, call.now), 'id');
    const offer = { id: row.id, limit: row.limit, goods: rewardsOfRow(row) };
    return { rewards: festivalAt(call.now).sell(call, 'trades', offer, goodsOf(row.useHat, row.exchange)) };
  },
};
