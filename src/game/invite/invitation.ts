/** Invites friends by a share. Its result is ignored, as the server counts the players who come. */
import { ShareManager } from '#game/common/ShareManager';
import { tgaLog } from '#game/network/analytics';

export function sendInvitation() {
  // The analytics know the field under this spelling.
  tgaLog('invite', { inivte_num: 1 });
  ShareManager._ins.share(undefined, undefined, undefined, undefined, undefined, true);
}
