/** The check that a button makes before it pays, unless it cannot pay twice anyway. */

import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/**
 * After a lost answer the server may have sold already what the screen still offers. The next tap would pay for it again,
 * or at the price of the step after it. So nothing is bought until the state has come again.
 */
export function confirmPricesAreCurrent() {
  if (Http._ins.isSure) return true;
  Toast.show(i18n.t('ERROR_2'));
  if (Http._ins.speaksExtensions) Http._ins.refetchState();
  // On the plain protocol the state is fetched after the next answer, so any request will do.
  else Http._ins.getReq(ServerMsg.vip_show_vip, '', undefined, undefined, { quiet: true, once: true });
  return false;
}
