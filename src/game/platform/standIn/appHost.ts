/** Stands in for the Android and iOS apps. It signs in at once, and asks where a player would have a choice. */
import { clock, storage } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { keepEarlyAnswers, type NativeHost } from '../native/host';
import { AppFiles } from './AppFiles';
import { appDownloader } from './appDownloader';
import { appCheckout, storeCheckout } from './checkout';
import type { Device } from './Device';
import { callFromApp } from './fakeApp';
import { ask, copy, leave } from './panel';

const DEVICE_ID = 'stand-in-device';
const AD = { revenue: 0.01, countryCode: 'TW', networkName: 'stand-in', adUnitId: 'rewarded' };

type Methods = Record<string, (value: string) => string | undefined | Promise<void>>;

export function appHost(device: Device): NativeHost {
  keepEarlyAnswers();
  const files = new AppFiles();
  const methods = methodsOf(device);
  if (device.os === 'ios' && !Global.isTW) answer('iosLoginSuccess', device.account, 'token', DEVICE_ID);
  document.addEventListener('keydown', ({ key, repeat }) => key === 'Escape' && !repeat && answer('onBackPressed'));

  return {
    os: device.os,
    files,
    downloader: appDownloader(files),
    secrets: {
      get: (key) => storage.get(`standIn.secret.${key}`) ?? undefined,
      set: (key, value) => storage.set(`standIn.secret.${key}`, value),
    },
    call(_className, method, ...values) {
      device.note(method, ...values);
      // iOS has most methods under the same name, with a colon.
      const result = methods[method.replace(/:$/, '')]?.(String(values[0]));
      return typeof result === 'string' ? result : undefined;
    },
    openUrl(address) {
      device.note('openUrl', address);
      window.open(address, '_blank', 'noopener');
    },
    restart: () => location.reload(),
    exit: leave,
  };
}

function methodsOf({ os, account, options }: Device): Methods {
  const isIos = os === 'ios';
  const storeAccount = { user: account, idToken: `${account}.token` };
  const signIn = () => {
    if (!Global.isTW)
      return answer('loginSuccess', JSON.stringify({ open_id: account, token: 'token', deviceID: DEVICE_ID }));
    if (isIos) return answer('twIOSLoginSuccess', account, storeAccount.idToken);
    return answer('twLoginSuccess', JSON.stringify(storeAccount));
  };
  const showVideo = async () => {
    if ((await ask('a video.', ['Watch it', 'There is none'])) !== 'Watch it') return answer('videoFail', '');
    answer('videoSuccess', '');
    answer('adRevenue', ...(isIos ? Object.values(AD).map(String) : [JSON.stringify(AD)]));
  };
  const nameProducts = () => answer('resProductConf', JSON.stringify(products()));

  return {
    getLanguage: () => options.lang ?? navigator.language,
    getCountry: () => navigator.language.split('-')[1] ?? '',
    getChannel: () => options.store ?? setting('STAND_IN_STORE', Global.isONEAPP ? 'huawei' : ''),
    getPackage: () => 'com.example.game',
    gameStart: signIn,
    yybLogin: signIn,
    getRandomUser: () => storage.get('standIn.guest') ?? '',
    saveRandomUser: (id) => void storage.set('standIn.guest', id),
    bandingGoogle: () => answer('twAndroidBindingSuccess', JSON.stringify({ idToken: storeAccount.idToken })),
    bandingApple: () => answer('twIOSBindingSuccess', account, storeAccount.idToken),
    gameBind: async () => void (await ask("the publisher's account page.", ['Back'])),
    async gameLogout() {
      const next = await ask('play as whom?', [account, `${account}2`]);
      answer('movaroIosChangeAccount', next, 'token', DEVICE_ID);
    },
    showPrivacy: async () => void (await ask("the publisher's privacy page.", ['Back'])),
    copyText: (text) => void copy(text),
    showVideo,
    showVideoTolvek: showVideo,
    getGoodsInfo: nameProducts,
    queryGoodsInfo: nameProducts,
    ...(Global.isTW ? storeCheckout(os, answer) : appCheckout(answer)),
  };

  function products() {
    return Data.commodityConfig.map(({ productKey, commodityPrice }) => ({
      productKey,
      formattedPrice: `$${commodityPrice.toFixed(2)}`,
      priceAmountMicros: isIos ? commodityPrice : Math.round(commodityPrice * 1_000_000),
      priceCurrencyCode: 'USD',
    }));
  }
}

/** An app never answers within the call. */
function answer(callback: string, ...values: string[]): undefined {
  clock.setTimeout(() => callFromApp(callback, ...values), 0);
}
