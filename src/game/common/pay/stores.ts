/** The Taiwan edition's purchases: the store takes the money, and its proof goes to the server, which delivers. */

import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { findRow } from '#game/data/lookups/rows';
import { loadList, saveList } from '#game/data/savedLists';
import { currentGeneration } from '#game/data/session';
import { anything, fits, isGiven, listOf, recordWith, refine, text } from '#game/data/shapes';
import { encodeContent } from '#game/network/encoding';
import { ErrorCode } from '#game/network/envelope';
import { expecting } from '#game/network/expecting';
import { Http, type RequestArguments } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { parseFromHost } from '#game/platform/native/host';
import { platform } from '#game/platform/Platform';
import type { StorePayments } from '#game/platform/payments';
import { DELIVERY, refreshPaySuccess } from './delivery';
import { createOrder, hideMask, orderBody, ordering, type PurchaseRequest, showMask } from './order';

interface GooglePurchase {
  /** The store's purchase data: a JSON text, or with some hosts a record. The server gets it as it came. */
  originalJson: unknown;
  signature: string;
}

const googlePurchase = recordWith<GooglePurchase>({ originalJson: refine(anything, isGiven), signature: text });

/** The login in which the player last went to the store. */
let lastVisit: number | undefined;

export function payInStore(store: StorePayments, request: PurchaseRequest) {
  const pay = () => store.pay(request.purchaseId);
  lastVisit = currentGeneration();
  showMask('TIPS_1');
  if (platform.os === 'ios') createOrder(ServerMsg.pay_on_apple_create_order, request, pay);
  else ordering.getReq(ServerMsg.pay_on_google_can_pay, orderBody(request), pay, hideMask);
}

export function googleCreateOrder(store: StorePayments, purchaseJson: string) {
  const purchase = parseFromHost(purchaseJson);
  if (!fits(googlePurchase, purchase)) return hideMask();
  report(ServerMsg.pay_on_google_create_order, proofOf(purchase), () => store.googleCreateOrderOver(), hideMask);
}

/** The store never reports a consumed purchase again, so the device keeps it until the server has delivered it. */
export function googleCreateDispatch(purchase: GooglePurchase) {
  hideMask();
  const key = keptKey();
  const others = () => loadList(key, googlePurchase).filter(({ signature }) => signature !== purchase.signature);
  const forget = () => saveList(key, others());
  saveList(key, [...others(), purchase]);
  const onDelivered = expecting(DELIVERY, (answer) => {
    forget();
    refreshPaySuccess(answer);
  });
  report(ServerMsg.pay_on_google_dispatch, proofOf(purchase), onDelivered, (refusal) => {
    if (Http._ins.wasGrantedBefore(refusal)) forget();
  });
}

export function dispatchKeptPurchases() {
  for (const purchase of loadList(keptKey(), googlePurchase)) googleCreateDispatch(purchase);
}

/** Until the server has delivered it the transaction stays open, and the store reports it again at each login. */
export function twIosDispatch(store: StorePayments, order: string, receipt: string) {
  hideMask();
  const onDelivered = expecting(DELIVERY, (answer) => {
    refreshPaySuccess(answer);
    store.dispatchOver(order);
    const product = findRow(Global.shopProductConf, { productKey: order });
    if (product && !isUnreported(order)) store.afPayLog(product);
  });
  const body = `order=${encodeContent(order)}&receipt=${encodeContent(receipt)}` as const;
  report(ServerMsg.pay_on_apple_dispatch, body, onDelivered, (refusal) => {
    // Most likely it was delivered before, and while it stays open the product cannot be bought again.
    if (refusal?.errcode === ErrorCode.Silent) store.dispatchOver(order);
  });
}

/** Until the player goes to the store, all reports are of old purchases. He is not told if these are refused again. */
function report<Form extends string>(...[url, body, success, error]: RequestArguments<Form>) {
  Http._ins.postReq<Form>(url, body, success, error, { quiet: lastVisit !== currentGeneration() });
}

function isUnreported(productKey: string) {
  const keys = parseFromHost(Data.envConf.payNotReportAF);
  return fits(listOf(text), keys) && keys.includes(productKey);
}

const proofOf = ({ originalJson, signature }: GooglePurchase) =>
  `data=${encodeContent(JSON.stringify(originalJson))}&sign=${encodeContent(signature)}` as const;

const keptKey = () => `consumedPurchases_${Data.PlayerData.uid}`;
