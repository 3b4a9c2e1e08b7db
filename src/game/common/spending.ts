/** The check before every button whose price or goods change with each purchase: levels, stars, tickets, draws, restocks. */

import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';

/**
 * After a lost answer the server may be a step ahead of the screen, and would charge the price of the step after the
 * one that is shown, or sell what lies in that place now. So nothing is bought until the state has come again.
 */
export function confirmPricesAreCurrent() {
  if (Http._ins.isInStep) return true;
  Toast.show(i18n.t('ERROR_2'));
  Http._ins.refetchState();
  return false;
}
