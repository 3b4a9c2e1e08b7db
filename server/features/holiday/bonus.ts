/** What the holiday event counts each day: the time online and the money paid. */
import { configFile } from '#config/index';
import { rewardsOfRow } from '#game/rules/rewards';
import { deedsEver } from '../../player/deeds';
import { sumOf } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { HOLIDAY } from './event';

declare module '../../player/Player' {
  interface FeatureState {
    holidayDay: {
      /** When the day's first request came. */
      beganAt: number;
      paidBefore: number;
      /** The seconds online up to `countedAt`. */
      online: number;
      countedAt: number;
    };
  }
}

const UNCLAIMED = {
  title: { en: 'Your top-up rewards', zh: '你的充值奖励', tw: '你的儲值獎勵', id: 'Hadiah isi ulangmu' },
  content: {
    en: 'The day ended before you opened these holiday boxes. Here they are.',
    zh: '这些假期礼包你当天没来得及领取，现在补发给你。',
    tw: '這些假期禮包你當天沒來得及領取，現在補發給你。',
    id: 'Hari berganti sebelum kotak liburan ini kamu buka. Silakan, ini untukmu.',
  },
};

export const paidToday = (player: Player) => deedsEver(player, 'payment') - player.holidayDay.paidBefore;

export function reachedTopUps(player: Player, at: number) {
  const taken = HOLIDAY.taken(player, 'topUps', at);
  return configFile.practiceCostRewards.filter(({ id, money }) => money <= paidToday(player) && !taken[id]);
}

/** Begins a new day. The last day's top-up rewards that were reached and not claimed come by mail. */
export function beginDay(player: Player, now: number) {
  const { beganAt } = player.holidayDay;
  const wasOpen = beganAt > 0 && HOLIDAY.isOpen(player, beganAt);
  const owed = wasOpen ? reachedTopUps(player, beganAt).filter(({ money }) => money > 0) : [];
  if (owed.length > 0) sendMail(player, { ...UNCLAIMED, rewards: sumOf(...owed.map(rewardsOfRow)) }, now);
  player.holidayDay = { beganAt: now, paidBefore: deedsEver(player, 'payment'), online: 0, countedAt: now };
}

export function nextOnlineReward(player: Player, now: number) {
  const taken = HOLIDAY.taken(player, 'online', now);
  return configFile.practiceTimeRewards.find(({ id }) => !taken[id]);
}

/** The time online runs from a login until the player leaves. It stops at each reward until that is claimed. */
export function secondsOnline(player: Player, now: number) {
  const { online, countedAt } = player.holidayDay;
  return Math.min(online + Math.max(0, now - countedAt) / 1000, nextOnlineReward(player, now)?.time ?? online);
}

/** Saves the time online so far. Otherwise a new login would drop it together with the time away. */
export function countOnline(player: Player, now: number) {
  const online = secondsOnline(player, now);
  if (online > player.holidayDay.online) Object.assign(player.holidayDay, { online, countedAt: now });
}
