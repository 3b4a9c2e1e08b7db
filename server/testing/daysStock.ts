/** Finds requests that sell what each day draws anew, and that no keeper names under `daysStock`. */
import { isDeepStrictEqual } from 'node:util';
import { seededRandom } from '#engine/core/random';
import type { EndpointKey } from '#game/network/endpoints';
import { DAY_MS } from '../core/calendar';
import { keepers } from '../core/Keeper';
import type { Player } from '../player/Player';
import { GameServer } from '../service/GameServer';
import { settle } from '../service/settle';
import { FIRST_NOON } from './eventDates';

type Part = [feature: string, part: string];

let drawn: Part[] | undefined;

const partOf = (player: Player, [feature, part]: Part) => Object(Reflect.get(player, feature))[part];

/**
 * The parts of a player that come out differently when the same day begins with other random numbers. Letters may
 * differ too, but are not for sale.
 */
function drawnAnew(): Part[] {
  const server = new GameServer({ now: () => FIRST_NOON });
  server.seed('customer', 'day8');
  let parts: Part[] = [];
  server.edit('customer', (player, context) => {
    const [one, other] = [1, 2].map((seed) => {
      const tomorrow = structuredClone(player);
      settle(tomorrow, server.now() + DAY_MS, { ...context, random: seededRandom(seed) });
      return tomorrow;
    });
    const { mailbox: _, ...stocked } = one;
    const all = Object.entries(stocked).flatMap(([key, state]) =>
      Object.keys(Object(state)).map((part): Part => [key, part]),
    );
    parts = all.filter((part) => !isDeepStrictEqual(partOf(one, part), partOf(other, part)));
  });
  return parts;
}

/** The day's stock that the request has sold from, if no keeper names the request under `daysStock`. */
export function unguardedSale(endpoint: EndpointKey, before: Player, after: Player): string | undefined {
  if (before.uid !== after.uid || before.day !== after.day || keepers().some(({ daysStock }) => daysStock?.[endpoint]))
    return;
  drawn ??= drawnAnew();
  const sold = drawn.find((part) => {
    const stock = partOf(before, part);
    // A feature that has just opened is stocked by whatever request comes next.
    return Object.keys(Object(stock)).length > 0 && !isDeepStrictEqual(stock, partOf(after, part));
  });
  return sold?.join('.');
}
