/** The record of the invitations. `updateData` does not know it: the screens store it themselves. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { inviteInfo as record } from '#game/data/playerShapes';
import type { InviteInfo } from '#game/data/records';
import { optional } from '#game/data/shapes';

/** An answer may leave the record out if nothing in it has changed. */
export const inviteInfo = optional(record);

export function storeInviteInfo(info: InviteInfo | undefined) {
  if (!info) return;
  Data.PlayerData.inviteInfo = info;
  EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
}
