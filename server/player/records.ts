/** The player's records under the keys by which the client merges them. Each is always whole. */
import type { Changes, Hero } from '#game/data/records';
import { isRecord } from '#game/data/shapes';
import { keepers } from '../core/Keeper';
import type { World } from '../world/World';
import { backpackRecord } from './backpack';
import { campaignRecord } from './campaign';
import { collection, heroRecords, teamRecord } from './heroes';
import type { Player } from './Player';
import { purses } from './purses';
import { unusedRecords } from './unused';

export type Records = Changes & ReturnType<typeof ownRecords> & ReturnType<typeof purses>;

/**
 * A handler that wants to send a record although it has not changed takes it from here: `records(…).shop`.
 * They may hold parts of the player's state, so they are for sending, not for keeping.
 */
export function records(player: Player, now: number, world: World): Records {
  const shares = keepers().map((keeper) => keeper.records?.(player, now, world) ?? {});
  return layered(unusedRecords, ownRecords(player), ...shares, purses(player));
}

/** Only the bag and what the features bring. It spares the heroes, which are most of the work. */
export function lightRecords(player: Player, now: number, world: World): Changes {
  const shares = keepers().map((keeper) => keeper.records?.(player, now, world) ?? {});
  return layered({ backpack: backpackRecord(player) }, ...shares);
}

function ownRecords(player: Player) {
  // Sent as they are: while the list is the same one, nobody has to compare it.
  const heroes = heroRecords(player) as Hero[];
  return {
    backpack: backpackRecord(player),
    teamInfo: teamRecord(player),
    heroes,
    heroDot: Number(heroes.some((hero) => hero.dot)),
    illustrate: collection(player) as Hero[],
    illustrateDot: Number(player.collectionIsNew),
    barrierInfo: campaignRecord(player),
  } satisfies Changes;
}

/** Later layers win. Of a record they replace only the fields that they have. */
export function layered<Whole>(...layers: object[]): Whole {
  const whole: Record<string, unknown> = {};
  for (const layer of layers) {
    for (const [key, value] of Object.entries(layer)) {
      const below = whole[key];
      whole[key] = isRecord(below) && isRecord(value) ? { ...below, ...value } : value;
    }
  }
  return whole as Whole;
}
