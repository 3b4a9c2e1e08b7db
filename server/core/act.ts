/** One request of a logged-in player: what fell due, the handler, and the records that both have changed. */
import { isDeepStrictEqual } from 'node:util';
import type { FellDue } from '#game/network/envelope';
import { changedKeys, records } from '../player/records';
import type { Call, Handler } from './Feature';
import { keepers } from './Keeper';
import { settle } from './settle';

/** They are large, and no day changes them. */
const TIMELESS = ['heroes', 'illustrate'];

export function act(handler: Handler, call: Call): { answer: object; hasChanged: boolean } {
  const { player, now, world, random, push } = call;
  const saved = structuredClone(player);
  const shown = records(saved, now, world);

  settle(player, now, { world, random, push });
  const isUntouched = isDeepStrictEqual(player, saved) && !world.hasChanged;
  const before = isUntouched ? saved : structuredClone(player);
  const settled = isUntouched ? shown : records(before, now, world);
  // Records that follow from the date alone look the same before and after, so a new day brings them all.
  const daily = player.day > saved.day ? Object.keys(settled).filter((key) => !TIMELESS.includes(key)) : [];
  const dueKeys = [...new Set([...daily, ...changedKeys(shown, settled)])];

  const own = handler(call) ?? {};
  for (const keeper of keepers()) keeper.after?.(call, before);

  const hasChanged = !isUntouched || !isDeepStrictEqual(player, saved) || world.hasChanged;
  if (!hasChanged) return { answer: own, hasChanged };
  const current = records(player, now, world);
  const sent = new Set([...dueKeys, ...changedKeys(settled, current)]);
  const changes = Object.fromEntries(Object.entries(current).filter(([key]) => sent.has(key)));
  const due = Object.fromEntries(Object.entries(changes).filter(([key]) => dueKeys.includes(key)));
  const fellDue: FellDue = dueKeys.length > 0 ? { due } : {};
  return { answer: { ...changes, ...own, ...fellDue }, hasChanged };
}
