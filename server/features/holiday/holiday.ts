/** The holiday event: treasure maps from patrols, missions, bonuses and packs, and the hunts that they pay for. */
import { MAPS_AN_HOUR, MISSIONS, TREASURE_HUNT, TREASURE_MAP } from '#config/holiday';
import { configFile } from '#config/index';
import type { PracticeRecord, Rewards } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { deedsToday } from '../../player/deeds';
import { priceOf } from '../../player/events';
import { charge, grant, sumOf } from '../../player/goods';
import { goodsCounts } from '../../player/goodsCounts';
import type { Player } from '../../player/Player';
import { beginDay, countOnline, nextOnlineReward, paidToday, reachedTopUps, secondsOnline } from './bonus';
import { giftRound, HOLIDAY, reachedGifts } from './event';
import { hunt, newRing } from './ring';

const SEEDED_MAPS = 12;
/** The client's count of the time online may be this far ahead of the server's. */
const GRACE_SECONDS = 2;

const PACKS = configFile.practicePackages.map((row) => ({
  id: row.id,
  product: row.buyID[0],
  limit: row.limitNum,
  goods: rewardsOfRow(row),
}));
const FREE_PACKS = PACKS.filter(({ product }) => priceOf(product) <= 0);

/** The event's record without the number of treasure maps, which comes with the player's other goods. */
function practice(player: Player, now: number): Omit<PracticeRecord, 'practicePoint'> {
  const isOpen = HOLIDAY.isOpen(player, now);
  const taken = (list: string) => HOLIDAY.taken(player, list, now);
  const dot = (hasNews: () => boolean) => Number(isOpen && hasNews());
  const done = ({ deed, goal }: (typeof MISSIONS)[number]) => (isOpen ? Math.min(goal, deedsToday(player, deed)) : 0);
  const online = secondsOnline(player, now);
  return {
    valid: secondsUntil(HOLIDAY.run(player, now).endsAt, now),
    ...(isOpen ? { timeValid: Math.floor(online), ...structuredClone(player.holidayRing) } : newRing()),
    round: giftRound(player, now),
    todayPay: isOpen ? paidToday(player) : 0,
    taskProgress: Object.fromEntries(MISSIONS.map((mission) => [mission.id, [done(mission), mission.goal]])),
    scoreGot: taken('gifts'),
    taskGot: taken('missions'),
    timeReward: taken('online'),
    costReward: taken('topUps'),
    buyPackage: taken('packs'),
    scoreDot: dot(() => reachedGifts(player, now).length > 0),
    taskDot: dot(() => MISSIONS.some((mission) => done(mission) >= mission.goal && !taken('missions')[mission.id])),
    timeDot: dot(() => online === nextOnlineReward(player, now)?.time),
    costDot: dot(() => reachedTopUps(player, now).length > 0),
    packageDot: dot(() => FREE_PACKS.some((pack) => HOLIDAY.left(player, 'packs', pack, now) > 0)),
  };
}

export const keeper: Keeper = {
  events: [HOLIDAY],
  opens: ['holiday'],
  start: (now) => ({ holidayRing: newRing(), holidayDay: { beganAt: 0, paidBefore: 0, online: 0, countedAt: now } }),
  seed(player, _d, { now }) {
    HOLIDAY.settle(player, now);
    if (HOLIDAY.isOpen(player, now)) grant(player, { [TREASURE_MAP]: SEEDED_MAPS });
  },
  records: (player, now) => ({ practice: practice(player, now) }),
  newDay: beginDay,
  loggedIn: (player, now) => Object.assign(player.holidayDay, { countedAt: now }),
  left: (player, now) => HOLIDAY.isOpen(player, now) && countOnline(player, now),
  after: ({ player, now }) => HOLIDAY.isOpen(player, now) && countOnline(player, now),
  idleFinds: (player, now): Rewards => (HOLIDAY.isOpen(player, now) ? { [TREASURE_MAP]: MAPS_AN_HOUR } : {}),
  products: PACKS.map((pack) => HOLIDAY.pack('packs', pack.product, pack)),
};

export const handlers: Feature = {
  practice_show: ({ player, now }) => ({ practice: { ...practice(player, now), ...goodsCounts(player).practice } }),

  practice_draw(call) {
    const { player, form, random } = call;
    const count = form.flag('b10') ? 10 : 1;
    HOLIDAY.requireOpen(call);
    charge(player, { [TREASURE_MAP]: TREASURE_HUNT.cost * count });
    const ring = player.holidayRing;
    const raisedBefore = ring.keepBottom;
    const finds = Array.from({ length: count }, () => ({ goods: hunt(ring, random), cell: ring.randIdx }));
    return {
      rewards: grant(player, sumOf(...finds.map(({ goods }) => goods))),
      openOrder: finds.map(({ cell }) => cell),
      flash: Number(ring.keepBottom !== raisedBefore),
    };
  },

  practice_score_got(call) {
    const { player, form, now } = call;
    const row = form.row('id', configFile.practiceScoreRewards, 'id');
    const isReached = row.score <= player.holidayRing.score && row.round === giftRound(player, now);
    return { rewards: HOLIDAY.claim(call, 'gifts', { id: row.id, goods: rewardsOfRow(row), isReached }) };
  },

  practice_time_got(call) {
    const { player, form, now } = call;
    const { id, time, rewardType, rewardNum } = form.row('id', configFile.practiceTimeRewards, 'id');
    const isReached = id === nextOnlineReward(player, now)?.id && secondsOnline(player, now) + GRACE_SECONDS >= time;
    const rewards = HOLIDAY.claim(call, 'online', { id, goods: { [rewardType]: rewardNum }, isReached });
    Object.assign(player.holidayDay, { online: time, countedAt: now });
    return { rewards };
  },

  practice_cost_got(call) {
    const row = call.form.row('id', configFile.practiceCostRewards, 'id');
    const isReached = paidToday(call.player) >= row.money;
    return { rewards: HOLIDAY.claim(call, 'topUps', { id: row.id, goods: rewardsOfRow(row), isReached }) };
  },

  practice_task_got(call) {
    const { player, form } = call;
    const reached = MISSIONS.filter(({ deed, goal }) => deedsToday(player, deed) >= goal);
    const due = HOLIDAY.claimDue(call, 'missions', form.row('id', MISSIONS, 'id').id, reached);
    return { rewards: grant(player, sumOf(...due.map(({ goods }) => goods))) };
  },
};
