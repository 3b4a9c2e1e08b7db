/** The record of the invitations. `updateData` does not know it: the screens store it themselves. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { InviteInfo } from '#game/data/records';
import { amount, listOf, mapOf, mark, recordWith, text, textOrNumber } from '#game/data/shapes';

export const inviteInfo = recordWith<InviteInfo>({
  totalNum: amount,
  gotInfo: mapOf(mark),
  invitedList: listOf(recordWith({ headImg: textOrNumber, name: text })),
  inviteDot: mark,
});

export function storeInviteInfo(info: InviteInfo | undefined) {
  if (!info) return;
  Data.PlayerData.inviteInfo = info;
  EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
}
