/** What a player has done, as lifetime counters. A feature reports its deeds, and need not know who counts them. */
import type { Player } from './Player';

/** Some deeds are reported with a `detail`, and then counted by it too. The comment behind the deed says what it is. */
export const DEEDS = [
  'login',
  'idleClaim',
  'quickPatrol',
  'fight',
  'stageWon',
  'levelUp',
  'starUp',
  'video',
  'share',
  'summon', // 'basic' or 'heroic'
  'heroGained', // the quality; cards count too
  'wish',
  'equipUp',
  'shopBuy',
  'trial',
  'abyssFloor',
  'abyssClear',
  'caveLoot',
  'arenaFight', // 'won' or 'lost'
  'pinnacleFight',
  'hatch',
  'guildSign',
  'forge', // the quality
  'order',
  'dailyTask',
  'statuePoints',
  'bossDamage',
  'drumstick',
  'golem',
  'festivalDraw',
  'payment', // counted in ¥
] as const;
export type Deed = (typeof DEEDS)[number];

type Detail = string | number;

/** The counters at some moment, as `markDeeds` copies them. Later counts are compared with them. */
export type DeedMark = Record<string, number>;

const keyOf = (deed: Deed, detail?: Detail) => (detail === undefined ? deed : `${deed}:${detail}`);

export function addDeed(player: Player, deed: Deed, count = 1, detail?: Detail) {
  if (!(count >= 0 && Number.isFinite(count))) throw new Error(`${count} is not a count of "${deed}".`);
  for (const key of new Set([deed, keyOf(deed, detail)])) player.deeds[key] = (player.deeds[key] ?? 0) + count;
}

export const markDeeds = (player: Player): DeedMark => ({ ...player.deeds });

/** How often the deed was done since the mark; without a detail, of all kinds together. */
export function deedsSince(player: Player, mark: DeedMark, deed: Deed, detail?: Detail): number {
  const key = keyOf(deed, detail);
  return (player.deeds[key] ?? 0) - (mark[key] ?? 0);
}

export const deedsEver = (player: Player, deed: Deed, detail?: Detail) => deedsSince(player, {}, deed, detail);

export const deedsToday = (player: Player, deed: Deed, detail?: Detail) =>
  deedsSince(player, player.deedsBefore.today, deed, detail);

export const deedsThisWeek = (player: Player, deed: Deed, detail?: Detail) =>
  deedsSince(player, player.deedsBefore.thisWeek, deed, detail);
