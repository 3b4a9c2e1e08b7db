/** Rewarded videos and shares, counted daily for each place. The server believes the client, also about the waits. */
import type { PrivilegeKind } from '#game/data/tables';
import { dayOf } from '../core/calendar';
import { refuse } from '../core/Refusal';
import { addDeed } from './deeds';
import type { Player } from './Player';
import { privilege } from './privileges';

const PER_DAY = 2;

const NONE_LEFT = {
  en: 'No videos left for this today.',
  zh: '今日观看次数已用完',
  tw: '今日觀看次數已用完',
  id: 'Jatah video hari ini sudah habis.',
};

export interface VideoPlace {
  /** The place's name in saves. */
  name: string;
  perDay?: number;
  /** The privilege that adds to `perDay`. */
  more?: PrivilegeKind;
}

/** Counts a watched video, or refuses the request if none is left today. */
export function watchVideo(player: Player, place: VideoPlace, now: number) {
  if (videosLeft(player, place, now) === 0) refuse(NONE_LEFT);
  const day = Math.max(dayOf(now), player.videos[place.name]?.day ?? 0);
  player.videos[place.name] = { day, count: watchedToday(player, place, now) + 1 };
  addDeed(player, 'video');
}

export function videosLeft(player: Player, place: VideoPlace, now: number): number {
  const perDay = (place.perDay ?? PER_DAY) + (place.more ? privilege(player, place.more) : 0);
  return Math.max(0, perDay - watchedToday(player, place, now));
}

function watchedToday(player: Player, { name }: VideoPlace, now: number) {
  const last = player.videos[name];
  return last && last.day >= dayOf(now) ? last.count : 0;
}
