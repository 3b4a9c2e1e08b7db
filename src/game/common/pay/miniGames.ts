/** How a purchase works inside the three mini-game hosts. */
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getPayCfgByPid } from '#game/data/lookups/purchases';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { anyRecord, text } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';
import type { MiniGamePayments } from '#game/platform/payments';
import { getPriceById } from '../utils/prices';
import { getTempScore } from '../utils/wordedLookups';
import { checkOrder } from './OrderPoll';
import { coverOpening, createOrder, hideMask, type PurchaseRequest, showMask } from './order';

export function payInMiniGame(host: MiniGamePayments, request: PurchaseRequest) {
  if (platform.os !== 'ios') payInHost(host, request);
  else if (Global.isWX) payInConversation(host, request);
  else if (Global.isQQ) payThroughChannel(host, request);
  else Toast.show(i18n.t('PAY_NOT_ON_IOS'));
}

function payInHost(host: MiniGamePayments, request: PurchaseRequest) {
  const pay = (orderId: string, clientRequest: Record<string, unknown>) =>
    afterHost(host.pay(clientRequest), (isPaid) => (isPaid ? checkOrder(orderId) : Toast.show(i18n.t('PAY_FAILED'))));
  showMask();
  if (Global.isTT) {
    const fields = { zijieMiniOrderId: text, clientRequest: anyRecord };
    const onCreated = expecting(fields, (order) => pay(order.zijieMiniOrderId, order.clientRequest));
    return createOrder(ServerMsg.pay_create_tt_order, request, onCreated);
  }
  const fields = { midasOrderId: text, clientRequest: anyRecord };
  const onCreated = expecting(fields, (order) => pay(order.midasOrderId, order.clientRequest));
  createOrder(
    Global.isWX ? ServerMsg.pay_create_midas_order : ServerMsg.pay_on_qq_midas_create_order,
    request,
    onCreated,
  );
}

/** The card stays in a chat, so it carries no login: its ticket is an order's id, good only for paying that order. */
function payInConversation(host: MiniGamePayments, request: PurchaseRequest) {
  if (!host.canOpenConversation()) return Toast.show(i18n.t('PAY_HOST_TOO_OLD'));
  const { purchaseId, id = 0, cid = [] } = request;
  const onCreated = expecting({ midasOrderId: text }, ({ midasOrderId: Authorization }) => {
    const price = getPriceById(purchaseId);
    coverOpening();
    host.openConversation(JSON.stringify({ purchaseId, id, price, Authorization, version: Global.version, cid }));
  });
  createOrder(ServerMsg.pay_create_midas_order, request, onCreated);
}

function payThroughChannel(host: MiniGamePayments, request: PurchaseRequest) {
  const onCreated = expecting({ midasOrderId: text }, ({ midasOrderId }) =>
    afterHost(host.toPay(paymentRecord(request, midasOrderId)), (link) => link && offerLink(link, midasOrderId)),
  );
  showMask();
  createOrder(ServerMsg.pay_on_qq_pexa_create_order, request, onCreated);
}

function paymentRecord({ purchaseId }: PurchaseRequest, cpOrderID: string) {
  const row = getPayCfgByPid(purchaseId);
  const productName = row ? i18n.t(row.key) : purchaseId;
  const { uid, name, zone } = Data.PlayerData;
  return {
    productDesc: productName,
    productName,
    productID: purchaseId,
    extension: Global.QQSDKLoginData.extension ?? '',
    money: String(row?.commodityPrice ?? 0),
    rolePower: getTempScore(),
    roleID: String(uid),
    roleName: name,
    roleVip: String(Data.VipData.valdorLevel ?? 0),
    roleLevel: String(Data.TeamData.level),
    serverName: i18n.t('KF_JDC_53', { 1: zone }),
    serverID: String(zone),
    cpOrderID,
  };
}

function offerLink(link: string, orderId: string) {
  const onCopied = () => {
    Toast.show(i18n.t('PAY_LINK_COPIED'));
    Global.QQSDKOrder = orderId;
  };
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
    winType: 1,
    title: () => i18n.t('PAY_TITLE'),
    des: () => i18n.t('PAY_IN_BROWSER'),
    btn: () => i18n.t('PAY_COPY_LINK'),
    endFunc: () => platform.copyText?.(link, onCopied),
  });
}

/** Passes the host's answer on, but not after a new login: the earlier account claims its goods at its next start. */
async function afterHost<Outcome>(answer: Promise<Outcome>, then: (outcome: Outcome) => void) {
  const generation = currentGeneration();
  const outcome = await answer;
  if (!isCurrentGeneration(generation)) return;
  hideMask();
  then(outcome);
}
