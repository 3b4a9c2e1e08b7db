/** The player's records under the keys by which the client merges them. Each is always whole. */
import { isDeepStrictEqual } from 'node:util';
import type { Changes } from '#game/data/records';
import { backpackRecord } from './backpack';
import { campaignRecord } from './campaign';
import { countOf } from './goods';
import { collection, heroRecords, teamRecord } from './heroes';
import type { Player } from './Player';

/** A feature that comes to keep a record adds its line here: the login and every later answer then carry it. */
export function records(player: Player, _now: number) {
  const count = (key: string) => countOf(player, key);
  const heroes = heroRecords(player);
  return {
    gold: count('gold'),
    diamond: count('diamond'),
    energy: count('energy'),
    abyssCoin: count('abyss'),
    abyssDrug: count('drug'),
    heroExp: count('heroExp'),
    blue: count('blue'),
    purple: count('purple'),
    yellow: count('yellow'),
    super1: count('super1'),
    super2: count('super2'),
    super3: count('super3'),
    super4: count('super4'),
    props: count('props'),
    shop: { shopList: [], epicScroll: count('epicScroll'), legendScroll: count('legendScroll') },
    backpack: backpackRecord(player),
    teamInfo: teamRecord(player),
    heroes,
    heroDot: Number(heroes.some((hero) => hero.dot)),
    illustrate: collection(player),
    illustrateDot: Number(player.collectionIsNew),
    barrierInfo: campaignRecord(player),
  } satisfies Changes;
}

export function changedRecords(before: Player, after: Player, now: number): Changes {
  if (isDeepStrictEqual(before, after)) return {};
  const old: Record<string, unknown> = records(before, now);
  return Object.fromEntries(
    Object.entries(records(after, now)).filter(([key, it]) => !isDeepStrictEqual(old[key], it)),
  );
}
