/** A purchase as it travels to the server, and the mask that stands while the player pays. */

import { clock } from '#engine';
import { currentGeneration } from '#game/data/session';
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

/** When the mask goes away by itself: some hosts never answer, as when a parent has to approve the purchase first. */
const MASK_CAP_MS = 30_000;
const HOST_OPENING_MS = 2000;
let maskCap: number | undefined;

/** The login in which the player is paying. */
let payingIn: number | undefined;

/** The mask alone doesn't keep a second order away: other rewards may open and remove it, or a finger was down before. */
export const isPaying = () => ordering.locked || payingIn === currentGeneration();

export function showMask(textKey = 'PAY_PAYING', capMs = MASK_CAP_MS) {
  UIView._ins.showLoading(i18n.t(textKey));
  payingIn = currentGeneration();
  clock.clear(maskCap);
  maskCap = clock.setTimeout(hideMask, capMs);
}

/** Stands only until the host has opened its page: another tap before that would order again. */
export const coverOpening = () => showMask(undefined, HOST_OPENING_MS);

export function hideMask() {
  clock.clear(maskCap);
  payingIn = undefined;
  UIView._ins.hideLoading();
}

export function createOrder(
  url: Endpoint<ReturnType<typeof orderBody>>,
  request: PurchaseRequest,
  onCreated: SuccessHandler,
) {
  ordering.postReq(url, orderBody(request), onCreated, hideMask);
}
