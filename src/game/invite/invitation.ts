/** The share that asks somebody to come and play. Its outcome is of no use here: whoever comes is counted by the server. */
import { ShareManager } from '#game/common/ShareManager';
import { tgaLog } from '#game/network/analytics';

export function sendInvitation() {
  // The analytics know the field under this spelling.
  tgaLog('invite', { inivte_num: 1 });
  ShareManager._ins.share(undefined, undefined, undefined, undefined, undefined, true);
}
