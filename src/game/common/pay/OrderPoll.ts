/** Asks for some seconds whether an order is paid, and has it delivered. An open order is claimed at the next start. */
import { clock } from '#engine';
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { amount, spare } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { encodeContent } from '#game/network/encoding';
import { expecting } from '#game/network/expecting';
import { Http, type SuccessHandler } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';
import { getReward } from './delivery';
import { hideMask, showMask } from './order';

const TICK_MS = 1000;
const GIVE_UP_TICK = 5;
const PAID = 2;

/** Each poll has its own order: an answer that comes after the end of the poll still delivers it, once. */
export class OrderPoll {
  private readonly generation = currentGeneration();
  private timer?: number;
  private ticks = 0;
  private isSettled = false;

  constructor(private readonly orderId: string) {
    showMask('PAY_CHECKING');
    this.timer = clock.setInterval(() => this.tick(), TICK_MS);
  }

  stop() {
    if (this.timer === undefined) return;
    clock.clear(this.timer);
    this.timer = undefined;
    if (isCurrentGeneration(this.generation)) hideMask();
  }

  private tick() {
    if (!isCurrentGeneration(this.generation)) return this.stop();
    if (++this.ticks >= GIVE_UP_TICK) {
      this.stop();
      return Toast.show(i18n.t('PAY_DELAYED'));
    }
    askForStatus(
      encodeContent(this.orderId),
      expecting({ status: spare(amount) }, ({ status }) => this.onStatus(status)),
    );
  }

  /** A payment in the browser may not even have begun, so one answer is enough: each return to the game asks again. */
  private onStatus(status: number) {
    const isInBrowser = Global.isQQ && platform.os === 'ios';
    if (this.isSettled || (status !== PAID && !isInBrowser)) return;
    this.isSettled = true;
    this.stop();
    if (status !== PAID) return;
    if (Global.QQSDKOrder === this.orderId) Global.QQSDKOrder = '';
    getReward(this.orderId);
  }
}

function askForStatus(id: string, onAnswer: SuccessHandler) {
  const http = Http._ins;
  if (Global.isWX) return http.postReq(ServerMsg.pay_check_midas_order, `midasOrderId=${id}`, onAnswer);
  if (Global.isTT) return http.postReq(ServerMsg.pay_check_tt_order, `zijieMiniOrderId=${id}`, onAnswer);
  if (Global.isTTAPP) return http.postReq(ServerMsg.pay_check_movaro_order, `movaroAppOrderId=${id}`, onAnswer);
  if (Global.isONEAPP) return http.postReq(ServerMsg.pay_check_one_order, `oneOrderId=${id}`, onAnswer);
  const isOnIos = platform.os === 'ios';
  const url = isOnIos ? ServerMsg.pay_on_qq_pexa_check_order : ServerMsg.pay_on_qq_midas_check_order;
  http.postReq(url, `orderId=${id}`, onAnswer);
}

let running: OrderPoll | undefined;

/** One poll runs at a time. */
export function checkOrder(orderId: string) {
  running?.stop();
  running = new OrderPoll(orderId);
}
