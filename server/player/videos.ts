/** Rewarded videos and shares. The client is believed; each place that offers one has its own daily count and wait. */
import { configFile } from '#config/index';
import type { VideoWaits } from '#game/data/records';
import type { PrivilegeKind } from '#game/data/tables';
import { dayOf } from '../core/calendar';
import { keepers } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { did } from './deeds';
import type { Player } from './Player';
import { privilege } from './privileges';

const PER_DAY = 2;
/** The client counts the wait on a beat of its own, which may be this much ahead. */
export const LEEWAY_SECONDS = 2;

const NONE_LEFT = {
  en: 'No videos left for this today.',
  zh: '今日观看次数已用完',
  tw: '今日觀看次數已用完',
  id: 'Jatah video hari ini sudah habis.',
};
export const COOLING_DOWN = {
  en: 'This is still on cooldown.',
  zh: '冷却中，请稍后再试',
  tw: '冷卻中，請稍後再試',
  id: 'Masih dalam masa tunggu.',
};

export interface VideoPlace {
  /** Saves hold it. */
  name: string;
  perDay?: number;
  /** The privilege that adds to it. */
  more?: PrivilegeKind;
  /** Seconds; `videoInterval` unless given. */
  cooldown?: number;
  /** The client's counters of the wait, by list. A keeper names the place under `videoPlaces`, and a login sets them. */
  counters?: { [List in keyof VideoWaits]?: number };
}

/** Counts one, or refuses the request. */
export function watchVideo(player: Player, place: VideoPlace, now: number) {
  if (videosLeft(player, place, now) === 0) refuse(NONE_LEFT);
  startWait(player, place, now).count++;
  did(player, 'video');
}

/** Refuses the request during the last wait. A claim that takes no video has it too. */
export function startWait(player: Player, place: VideoPlace, now: number) {
  if (videoCooldown(player, place, now) > LEEWAY_SECONDS) refuse(COOLING_DOWN);
  const day = Math.max(dayOf(now), player.videos[place.name]?.day ?? 0);
  const turn = { day, count: watchedToday(player, place, now), at: now };
  player.videos[place.name] = turn;
  return turn;
}

export function videosLeft(player: Player, place: VideoPlace, now: number): number {
  const perDay = (place.perDay ?? PER_DAY) + (place.more ? privilege(player, place.more) : 0);
  return Math.max(0, perDay - watchedToday(player, place, now));
}

/** Seconds. A clock that was set back ends the wait: else it would last as much longer. */
export function videoCooldown(player: Player, place: VideoPlace, now: number): number {
  const passed = Math.floor((now - (player.videos[place.name]?.at ?? 0)) / 1000);
  return passed < 0 ? 0 : Math.max(0, (place.cooldown ?? configFile.constConfig.videoInterval) - passed);
}

/** The client's own counters do not outlive a reload. */
export function videoWaits(player: Player, now: number): VideoWaits {
  const waits: VideoWaits = { ADCDList: {}, RefreshCDList: {} };
  for (const place of keepers().flatMap((keeper) => keeper.videoPlaces ?? [])) {
    const seconds = videoCooldown(player, place, now);
    for (const list of ['ADCDList', 'RefreshCDList'] as const) {
      const slot = place.counters?.[list];
      if (slot !== undefined && seconds > (waits[list][slot] ?? 0)) waits[list][slot] = seconds;
    }
  }
  return waits;
}

function watchedToday(player: Player, { name }: VideoPlace, now: number) {
  const last = player.videos[name];
  return last && last.day >= dayOf(now) ? last.count : 0;
}
