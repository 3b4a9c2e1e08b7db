/** The player's records under the keys by which the client merges them. Each is always whole. */
import type { Changes, Hero } from '#game/data/records';
import { isRecord } from '#game/data/shapes';
import type { Call } from '../core/Feature';
import { keepers } from '../core/Keeper';
import type { World } from '../world/World';
import { backpackRecord } from './backpack';
import { campaignRecord } from './campaign';
import { goodsCounts } from './goodsCounts';
import { allHeroRecords, heroRecords, teamRecord } from './heroes';
import { trackReads } from './memoized';
import type { Player } from './Player';
import type { Snapshot } from './Snapshot';
import { unusedRecords } from './unused';

type OwnRecords = ReturnType<typeof ownRecords> & ReturnType<typeof heroLists>;
export type Records = Changes & OwnRecords & ReturnType<typeof goodsCounts>;

type Source = (player: Player, now: number, world: World) => object;

/** Each source gives some records, or some fields of one. Later ones win. */
const sources = (): Source[] => [
  () => unusedRecords,
  ownRecords,
  heroLists,
  ...keepers().flatMap((keeper) => keeper.records ?? []),
  goodsCounts,
];

/** All records of a player. They may hold parts of the player's state, so they are for sending, not for keeping. */
export const records = (player: Player, now: number, world: World): Records =>
  mergeLayers(...sources().map((source) => source(player, now, world)));

/**
 * The records that differ from those of `before`, another state of the same player at the same moment. Every source is
 * called for the present state, but for the other state only if it has read something that differs.
 */
export function changedRecords(
  before: Snapshot,
  after: Snapshot,
  { player, now, world }: Moment,
  isWorldNew: boolean,
): Changes {
  const parts = before.changedIn(after);
  let touched = false;
  let readsWorld = false;
  const seenPlayer = trackReads(player, (part) => (touched ||= parts.has(part)));
  const seenWorld = new Proxy(world, {
    get(target, key) {
      readsWorld = true;
      return Reflect.get(target, key);
    },
  });

  const changed = new Set<string>();
  const shares = sources().map((source) => {
    touched = readsWorld = false;
    const share = source(seenPlayer, now, seenWorld) as Share;
    // The world's earlier state is gone, so everything that depends on a changed world is sent.
    const isNew = readsWorld && isWorldNew;
    if (!isNew && !touched) return share;
    const old = (isNew ? {} : source(before.player, now, world)) as Share;
    for (const key of Object.keys({ ...old, ...share })) if (isNew || !isSame(old[key], share[key])) changed.add(key);
    return share;
  });
  const changes = shares.map((share) => {
    const keys = [...changed].filter((key) => Object.hasOwn(share, key));
    return Object.fromEntries(keys.map((key) => [key, share[key]]));
  });
  return mergeLayers(...changes);
}

type Share = Record<string, unknown>;
type Moment = Pick<Call, 'player' | 'now' | 'world'>;

const isSame = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);

/** Only the bag, the features' records and the counts of goods, for handlers that send records of several features. */
export function lightRecords(player: Player, now: number, world: World): Changes {
  const shares = keepers().map((keeper) => keeper.records?.(player, now, world) ?? {});
  return mergeLayers({ backpack: backpackRecord(player) }, ...shares, goodsCounts(player));
}

const ownRecords = (player: Player) =>
  ({
    backpack: backpackRecord(player),
    teamInfo: teamRecord(player),
    illustrateDot: Number(player.collectionIsNew),
    barrierInfo: campaignRecord(player),
    seenDay: player.day,
  }) satisfies Changes;

function heroLists(player: Player) {
  const heroes = heroRecords(player) as Hero[];
  return {
    heroes,
    heroDot: Number(heroes.some((hero) => hero.dot)),
    illustrate: allHeroRecords(player) as Hero[],
  } satisfies Changes;
}

/** Later layers win. Of a record they replace only the fields that they have. */
export function mergeLayers<Whole>(...layers: object[]): Whole {
  const whole: Record<string, unknown> = {};
  for (const layer of layers) {
    for (const [key, value] of Object.entries(layer)) {
      const below = whole[key];
      whole[key] = isRecord(below) && isRecord(value) ? Object.assign({}, below, value) : value;
    }
  }
  return whole as Whole;
}
