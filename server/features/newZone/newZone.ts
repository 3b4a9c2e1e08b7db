/** The festival for the opening of a zone. On this server each account has its own, from its first day on. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { LUXURY_PACK, RACERS, SUB_EVENTS, ZONE_DAYS } from '#config/newZone';
import type { NewZoneRecord, SubEventState } from '#game/data/records';
import type { NewZoneEventName, RaceName } from '#game/data/tables';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import { accountDay, accountRun, DAY_MS, dayOf, secondsUntil } from '../../core/calendar';
import { clientDate } from '../../core/clock';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Product } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { NOT_BOUGHT } from '../../player/refusals';
import { keepScores, leadersOf, mailPrizes, ownRow, RACES } from './races';
import { hasPack, heroesWith, PACK_OFFER, racedPower, SUB_EVENT, toppedUp } from './subEvents';

const LAST_DAY = Math.max(...Object.values(ZONE_DAYS).map(([, last]) => last));
const PODIUM = 3;
const NOT_BEGUN = { en: 'This has not begun yet.', zh: '活动尚未开启', tw: '活動尚未開啟', id: 'Event belum dimulai.' };

const freeGiftOf = (name: NewZoneEventName) => configFile.grandFrees.find(({ eventType }) => eventType === name);

/** A hub that is still open after the end goes on showing what was claimed and bought. */
const shownAt = (name: NewZoneEventName, player: Player, now: number) =>
  Math.min(now, SUB_EVENT[name].timed.run(player, now).closesAt - 1);

function stateOf(name: NewZoneEventName, player: Player, now: number): SubEventState {
  const event = SUB_EVENT[name];
  const [isOffered, gift] = [event.isOffered(player, now), freeGiftOf(name)];
  return {
    countdown: secondsUntil(event.timed.run(player, now).endsAt, now),
    hide: Number(!isOffered),
    dot: Number(isOffered && event.waiting(player, now).length > 0),
    gotInfo: event.timed.taken(player, 'rows', shownAt(name, player, now)),
    ...(gift && { freeDot: Number(isOffered && !event.timed.taken(player, 'free', now)[gift.id]) }),
  };
}

function grandInfo(player: Player, now: number): NewZoneRecord {
  const state = (name: NewZoneEventName) => stateOf(name, player, now);
  const race = (name: RaceName) => ({ list: player.races[name]?.leaders ?? [], ...state(name) });
  const opening = new Date(dayOf(clientDate(player.createdAt) * 1000) * DAY_MS);
  const progressList = configFile.grandStrongs.map(({ conditionNum: [heroes, stars] }) => ({
    currCnt: Math.min(heroes, heroesWith(player, stars)),
  }));
  const unlock = Number(hasPack(player, shownAt('grandGift', player, now)));
  // Before it is bought no day of the pack is reached, or the client would offer what is refused.
  const day = unlock && Math.min(accountDay(player, now), configFile.grandGifts.length);
  return {
    zoneCreateDate: [opening.getUTCFullYear(), opening.getUTCMonth() + 1, opening.getUTCDate()],
    throughInfo: race('grandThrough'),
    powerInfo: { power: racedPower(player), ...race('grandPower') },
    throneInfo: race('grandThrone'),
    strongInfo: { progressList, ...state('grandStrong') },
    giftInfo: { day, unlock, ...state('grandGift') },
    rechargeInfo: { payment: toppedUp(player), ...state('grandRecharge') },
  };
}

function records(player: Player, now: number) {
  const info = grandInfo(player, now);
  const { zoneCreateDate: _, ...states } = info;
  return { grandInfo: info, grandDot: Number(Object.values(states).some(({ dot, freeDot }) => dot || freeDot)) };
}

function requireOffered(call: Call, name: NewZoneEventName) {
  SUB_EVENT[name].timed.requireOpen(call);
  if (!SUB_EVENT[name].hasBegun(call.player, call.now)) refuse(NOT_BEGUN);
}

function luxuryPack(): Product {
  const { timed, rows } = SUB_EVENT.grandGift;
  const goods = { vipExp: privilegePoints(LUXURY_PACK.commodityPrice) };
  const pack = timed.pack(PACK_OFFER.list, LUXURY_PACK.productKey, { id: PACK_OFFER.id, limit: 1, goods });
  return {
    ...pack,
    // If the payment comes after the end, there is no page left to claim the days on, so all are delivered at once.
    deliver: (sale) => ({ ...pack.deliver(sale), ...(!timed.isOpen(sale.player, sale.now) && rewardsOfRows(rows)) }),
  };
}

export const keeper: Keeper = {
  start: () => ({ races: {} }),
  events: SUB_EVENTS.map((name) => SUB_EVENT[name].timed),
  opens: ['newZone'],
  products: [luxuryPack()],
  records,
  atLogin: (player, now) => ({
    grandCountdown: secondsUntil(accountRun(player, LAST_DAY, now).endsAt, now),
    grandTip: Number(accountDay(player, now) === LAST_DAY),
  }),
  catchUp: (player, now, { world }) => mailPrizes(player, now, world),
  after: keepScores,
};

export const handlers: Feature = {
  grand_show(call) {
    const { player, now } = call;
    keepScores(call);
    for (const race of RACES.filter((name) => SUB_EVENT[name].isOffered(player, now))) {
      player.races[race] = { score: 0, ...player.races[race], leaders: leadersOf(race, PODIUM, call) };
    }
    return records(player, now);
  },

  grand_reward(call) {
    const { player, form, now } = call;
    const event = SUB_EVENT[form.oneOf('type', SUB_EVENTS)];
    const row = form.row('id', event.rows, 'id');
    requireOffered(call, event.name);
    if (event.name === 'grandGift' && !hasPack(player, now)) refuse(NOT_BOUGHT);
    const reached = event.rows.filter((each) => event.isReached(player, each, now));
    return { rewards: grant(player, rewardsOfRows(event.timed.claimDue(call, 'rows', row.id, reached))) };
  },

  grand_free(call) {
    const name = call.form.oneOf(
      'type',
      configFile.grandFrees.map(({ eventType }) => eventType),
    );
    const [gift] = configFile.grandFrees.filter(({ eventType }) => eventType === name);
    requireOffered(call, name);
    const row = { id: gift.id, goods: rewardsOfRow(gift), isReached: true };
    return { rewards: SUB_EVENT[name].timed.claim(call, 'free', row) };
  },

  grand_rank_show(call) {
    const race = call.form.oneOf('type', RACES);
    requireOffered(call, race);
    keepScores(call);
    return { list: leadersOf(race, RACERS.count + 1, call), myRank: ownRow(race, call) };
  },
};
