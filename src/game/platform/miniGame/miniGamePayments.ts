/** The payment calls of the three mini-game hosts. */
import { compareVersion } from '#game/base/version';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import type { MiniGamePayments } from '../payments';
import type { PayingHost } from './host';
import type { ChannelSdk } from './QQChannel';

const CONVERSATION_SINCE = '2.0.3';
const FINISH_IN_BROWSER = 2;

const COINS = ['mode', 'env', 'currencyType', 'platform', 'buyQuantity', 'zoneId'];
const FIELDS = {
  wx: [...COINS, 'offerId'],
  qq: ['prepayId', 'starCurrency', 'setEnv'],
  tt: [...COINS, 'customId', 'extraInfo'],
};

export function miniGamePayments(host: PayingHost, sdk?: Pick<ChannelSdk, 'toPay'>): MiniGamePayments {
  const fields = FIELDS[Global.isWX ? 'wx' : Global.isQQ ? 'qq' : 'tt'];
  return {
    kind: 'miniGame',
    pay: (request) =>
      new Promise((resolve) => {
        const values = Object.fromEntries(fields.map((name) => [name, request[name]]));
        const call = Global.isTT ? 'requestGamePayment' : 'requestMidasPayment';
        if (host[call]) host[call]({ ...values, success: () => resolve(true), fail: () => resolve(false) });
        else resolve(false);
      }),
    canOpenConversation: () => compareVersion(Global.WxSystemInfo?.SDKVersion ?? '0', CONVERSATION_SINCE) >= 0,
    openConversation: (sendMessagePath) =>
      host.openCustomerServiceConversation?.({
        sessionFrom: 'pay',
        showMessageCard: true,
        sendMessageTitle: '',
        sendMessagePath,
        sendMessageImg: setting('PAY_CARD_PICTURE'),
      }),
    toPay: (record) =>
      new Promise((resolve) => {
        if (!sdk) return resolve(undefined);
        sdk.toPay(record, (code, link) => resolve(code === FINISH_IN_BROWSER ? link : undefined));
      }),
  };
}
