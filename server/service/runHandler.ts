/** One request of a logged-in player: what fell due, the handler, and the records that both have changed. */
import type { Changes } from '#game/data/records';
import type { DueRecords } from '#game/network/envelope';
import type { Call, Handler } from '../core/Feature';
import { keepers } from '../core/Keeper';
import { trackReads } from '../player/memoized';
import type { Player } from '../player/Player';
import { changedRecords, records } from '../player/records';
import { dropSnapshot, dropSnapshotPart, Snapshot, takeSnapshot } from '../player/Snapshot';
import type { SavedAccount } from '../world/Accounts';
import { settle } from './settle';

/** With `isUnheard` the client may have missed changes, and gets all records. */
export function runHandler(
  handler: Handler,
  request: Call,
  saved: SavedAccount,
  { isUnheard }: { isUnheard: boolean },
): { answer: object; hasChanged: boolean } {
  const { player, now, world, random, push } = request;
  const savedDay = player.day;

  settle(player, now, { world, random, push });
  const isNewDay = player.day > savedDay;
  if (isNewDay) player.dayBegunAt = now;
  const ahead = takeSnapshot(player);
  const isWorldSettled = world.hasChanged;
  const hasSettled = isWorldSettled || !saved.isSaved(ahead);
  const settled = hasSettled && changedRecords(new Snapshot(saved.again()), ahead, request, isWorldSettled);
  const missed = isUnheard ? records(player, now, world) : isNewDay && dailyRecords(request);

  dropSnapshot();
  const own = handler(request) ?? {};
  const { after, followed } = followUp(request, ahead.player);

  const due = { ...missed, ...settled, ...followed };
  const isWorldNew = world.hasChanged;
  const hasChanged = isUnheard || hasSettled || isWorldNew || ahead.changedIn(after).size > 0;
  if (!hasChanged) return { answer: own, hasChanged };
  const changes: Changes = { ...due, ...changedRecords(ahead, after, request, isWorldNew) };
  const dueNow = Object.fromEntries(Object.entries(changes).filter(([key]) => key in due));
  const fellDue: DueRecords = Object.keys(due).length > 0 ? { due: dueNow } : {};
  return { answer: { ...changes, ...own, ...fellDue }, hasChanged };
}

/** What the keepers do after the handler, and the records that this changes. The client may not expect them. */
function followUp(request: Call, before: Player) {
  const { player, world } = request;
  const handled = takeSnapshot(player);
  const worldBefore = world.state;
  const seen = trackReads(player, (part) => dropSnapshotPart(player, part));
  for (const keeper of keepers()) keeper.after?.({ ...request, player: seen }, before);

  const after = takeSnapshot(player);
  const isWorldNew = world.state !== worldBefore;
  const hasFollowed = isWorldNew || handled.changedIn(after).size > 0;
  return { after, followed: hasFollowed && changedRecords(handled, after, request, isWorldNew) };
}

/** Records that follow from the date alone look the same before and after, so a new day brings them all. */
function dailyRecords({ player, now, world }: Call): Changes {
  // The heroes are most of the work, and no day changes them.
  const { heroes: _, illustrate: __, ...others } = records(player, now, world);
  return others;
}
