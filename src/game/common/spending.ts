/** The check for buttons whose price or goods change with each purchase: levels, stars, tickets, draws, restocks. */

import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/**
 * After a lost answer the server may be a step ahead of the screen, and would charge the price of the step after the
 * one that is shown, or sell what lies in that place now. So nothing is bought until the state has come again.
 */
export function confirmPricesAreCurrent() {
  if (Http._ins.isSure) return true;
  Toast.show(i18n.t('ERROR_2'));
  if (Http._ins.speaksExtensions) Http._ins.refetchState();
  // On the plain protocol the state is fetched after the next answer, so any request will do.
  else Http._ins.getReq(ServerMsg.vip_show_vip, '', undefined, undefined, { quiet: true, once: true });
  return false;
}
