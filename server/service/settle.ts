/** Brings a player up to the present, ahead of a login or a request. */

import { dayOf, startOfDay, weekOf } from '../core/calendar';
import type { Context } from '../core/Feature';
import { type Keeper, keepers } from '../core/Keeper';
import { addDeed } from '../player/deeds';
import { sendMail } from '../player/mail';
import type { Player } from '../player/Player';
import type { Letter } from '../world/World';

export function settle(player: Player, now: number, context: Context) {
  // Days only move on: a clock that is set back and forth resets nothing twice.
  if (dayOf(now) > player.day) beginDay(player, now, context);
  for (const letter of context.world.takeLetters(player.uid)) deliver(player, letter, now);
  for (const keeper of keepers()) keeper.catchUp?.(player, now, context);
}

function beginDay(player: Player, now: number, context: Context) {
  const today = dayOf(now);
  const isNewWeek = weekOf(now) > weekOf(startOfDay(player.day));
  player.day = today;
  player.deedsBefore.today = { ...player.deeds };
  if (isNewWeek) player.deedsBefore.thisWeek = { ...player.deeds };

  for (const keeper of keepers()) {
    if (isNewWeek) keeper.newWeek?.(player, now, context);
    keeper.newDay?.(player, now, context);
  }
  addDeed(player, 'login');
}

function deliver<Kind extends Letter['kind']>(player: Player, { kind, content }: Letter<Kind>, now: number) {
  const receivers: Keeper['receive'][] = [{ mail: sendMail }, ...keepers().map(({ receive }) => receive)];
  for (const receive of receivers) receive?.[kind]?.(player, content, now);
}
