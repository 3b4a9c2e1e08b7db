/** One request of a logged-in player: what fell due, the handler, and the records that both have changed. */
import { isDeepStrictEqual } from 'node:util';
import type { FellDue } from '#game/network/envelope';
import type { Player } from '../player/Player';
import { type Records, records } from '../player/records';
import type { Call, Handler } from './Feature';
import { hold, release } from './heldText';
import { keepers } from './Keeper';
import { settle } from './settle';

/** They are large, no day changes them, and they hold no part of the player's state. */
const HERO_LISTS = ['heroes', 'illustrate'];

export function act(handler: Handler, request: Call): { answer: object; hasChanged: boolean } {
  const { player, now, world, random, push } = request;
  const saved = hold(player);
  const savedDay = player.day;
  const shown = imprint(records(player, now, world));
  release(player);

  settle(player, now, { world, random, push });
  const isNewDay = player.day > savedDay;
  if (isNewDay) player.dayBegunAt = now;
  const ahead = hold(player);
  const isUntouched = ahead === saved && !world.hasChanged;
  const settled = isUntouched ? shown : imprint(records(player, now, world));
  // Records that follow from the date alone look the same before and after, so a new day brings them all.
  const daily = isNewDay ? [...settled.keys()].filter((key) => !HERO_LISTS.includes(key)) : [];
  const dueKeys = [...new Set([...daily, ...changedKeys(shown, settled)])];

  release(player);
  const own = handler(request) ?? {};
  const before: Player = JSON.parse(ahead);
  for (const keeper of keepers()) keeper.after?.(request, before);

  const hasChanged = hold(player) !== saved || !isUntouched || world.hasChanged;
  if (!hasChanged) return { answer: own, hasChanged };
  const current = records(player, now, world);
  const sent = new Set([...dueKeys, ...changedKeys(settled, imprint(current))]);
  const changes = Object.fromEntries(Object.entries(current).filter(([key]) => sent.has(key)));
  const due = Object.fromEntries(Object.entries(changes).filter(([key]) => dueKeys.includes(key)));
  const fellDue: FellDue = dueKeys.length > 0 ? { due } : {};
  return { answer: { ...changes, ...own, ...fellDue }, hasChanged };
}

type Imprint = Map<string, unknown>;

/** The records as they are now. As texts, because a keeper may hand out the very state that is about to change. */
function imprint(all: Records): Imprint {
  const entries = Object.entries(all);
  return new Map(entries.map(([key, record]) => [key, HERO_LISTS.includes(key) ? record : JSON.stringify(record)]));
}

function changedKeys(before: Imprint, after: Imprint): string[] {
  if (before === after) return [];
  return [...after.keys()].filter((key) => !isDeepStrictEqual(before.get(key), after.get(key)));
}
