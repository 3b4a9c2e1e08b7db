/** One request of a logged-in player: what fell due, the handler, and the records that both have changed. */
import type { Changes } from '#game/data/records';
import type { FellDue } from '#game/network/envelope';
import type { Player } from '../player/Player';
import { changedRecords, records } from '../player/records';
import type { Call, Handler } from './Feature';
import { hold, release } from './heldText';
import { keepers } from './Keeper';
import { settle } from './settle';

export function act(handler: Handler, request: Call): { answer: object; hasChanged: boolean } {
  const { player, now, world, random, push } = request;
  const savedDay = player.day;
  const saved = hold(player);
  const changesSince = (before: Player) => changedRecords(before, player, now, world);

  release();
  settle(player, now, { world, random, push });
  const isNewDay = player.day > savedDay;
  if (isNewDay) player.dayBegunAt = now;
  const ahead = hold(player);
  const hasSettled = ahead !== saved || world.hasChanged;
  const due = { ...(isNewDay && dailyRecords(request)), ...(hasSettled && changesSince(JSON.parse(saved))) };

  release();
  const own = handler(request) ?? {};
  const before: Player = JSON.parse(ahead);
  for (const keeper of keepers()) keeper.after?.(request, before);

  const hasChanged = hold(player) !== saved || hasSettled || world.hasChanged;
  if (!hasChanged) return { answer: own, hasChanged };
  const changes: Changes = { ...due, ...changesSince(before) };
  const dueNow = Object.fromEntries(Object.entries(changes).filter(([key]) => key in due));
  const fellDue: FellDue = Object.keys(due).length > 0 ? { due: dueNow } : {};
  return { answer: { ...changes, ...own, ...fellDue }, hasChanged };
}

/** Those that follow from the date alone look the same before and after, so a new day brings them all. */
function dailyRecords({ player, now, world }: Call): Changes {
  // The heroes are most of the work, and no day changes them.
  const { heroes: _, illustrate: __, ...others } = records(player, now, world);
  return others;
}
