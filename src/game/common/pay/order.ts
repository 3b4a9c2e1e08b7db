/** A purchase as it travels to the server, and the mask that stands while the player pays. */

import { i18n } from '#game/i18n/i18n';
import { UIView } from '#game/module/UIView';
import type { Endpoint } from '#game/network/endpoints';
import type { SuccessHandler } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';

export interface PurchaseRequest {
  /** A `productKey` of the commodities. */
  purchaseId: string;
  /** The pack, where one product sells several. */
  id?: number;
  /** The chosen goods. */
  cid?: number[];
}

/** One lock for all buy buttons, so that a double tap makes only one order. */
export const ordering = new RequestLock();

export const orderBody = ({ purchaseId, id = 0, cid = [] }: PurchaseRequest) =>
  `purchaseId=${purchaseId}&id=${id}&cid=[${cid.join(',')}]` as const;

export const showMask = (textKey = 'PAY_PAYING') => UIView._ins.showLoading(i18n.t(textKey));
export const hideMask = () => UIView._ins.hideLoading();

export function createOrder(
  url: Endpoint<ReturnType<typeof orderBody>>,
  request: PurchaseRequest,
  onCreated: SuccessHandler,
) {
  ordering.postReq(url, orderBody(request), onCreated, hideMask);
}
