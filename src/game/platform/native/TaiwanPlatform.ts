/** The Taiwan app: four languages, a store account or a guest id, prices from the store, attribution events. */
import { storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { LOGIN_WAY_KEY, type LoginWay } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { Language } from '#game/i18n/wording';
import { storePayments } from './appPayments';
import { guestId } from './guestId';
import { afterHostPause, type NativeHost, parseFromHost, STORE_BILLING } from './host';
import { NativePlatform } from './NativePlatform';

interface Account {
  user?: string;
  idToken?: string;
}

export class TaiwanPlatform extends NativePlatform {
  readonly entry = 'onTap';
  readonly payments = storePayments(this.host);

  constructor(host: NativeHost) {
    super(host);
    Global.lastLogin = (storage.get(LOGIN_WAY_KEY) as LoginWay | null) || 'visitor';
    Global.system_lang = this.os === 'ios' ? this.callApp('getLanguage:', 'login') : this.callApp('getLanguage');
    const soon = (way: LoginWay, account?: Account) => afterHostPause(() => this.logInAs(way, account));
    this.listen({
      twLoginSuccess: (text) => soon('google', parseFromHost(text)),
      twIOSLoginSuccess: (user, idToken) => soon('apple', { user, idToken }),
      twIOSVisitorLogin: (proposal) => soon('visitor', { user: guestId(proposal) }),
      twAndroidBindingSuccess: (text) => {
        const idToken = parseFromHost<Account>(text)?.idToken;
        if (idToken) afterHostPause(() => EventCenter.dispatchEvent(EventConst.TW_ANDROID_BINDING_SUCESS, { idToken }));
      },
      twIOSBindingSuccess: (user, idToken) =>
        afterHostPause(() => EventCenter.dispatchEvent(EventConst.TW_IOS_BINDING_SUCESS, { idToken, user })),
    });
  }

  deviceLanguage(): Language {
    const code = Global.system_lang;
    if (!code) return 'tw';
    if (code.includes('zh')) {
      const isTraditional = this.os === 'ios' ? /Hant|HK/.test(code) : /tw/i.test(this.callApp('getCountry'));
      return isTraditional ? 'tw' : 'zh';
    }
    // "in" is the older code of Indonesian.
    return !code.includes('en') && /id|in/.test(code) ? 'id' : 'en';
  }

  signIn() {
    if (Global.lastLogin === 'apple' || Global.lastLogin === 'google') this.signInWithStore();
    else this.signInAsGuest();
  }

  signInWithStore() {
    if (this.os === 'ios') this.callApp('gameStart:', 'login');
    else this.callApp('gameStart');
  }

  bindStoreAccount() {
    if (this.os === 'ios') this.callApp('bandingApple:', '');
    else this.callApp('bandingGoogle');
  }

  signInAsGuest() {
    this.logInAs('visitor', { user: this.os === 'ios' ? this.keptGuestId() : guestId() });
  }

  queryProducts() {
    Global.shopProductConf = [];
    const keys = JSON.stringify(Data.commodityConfig.map((row) => row.productKey));
    if (this.os === 'ios') {
      this.callApp('queryGoodsInfo:', keys);
      this.callApp('queryHistory:', this.uid);
      return;
    }
    this.host.call(STORE_BILLING, 'getGoodsInfo', keys);
    this.host.call(STORE_BILLING, 'queryHistory');
    this.host.call(STORE_BILLING, 'sendIgnoreOrdersAF', Data.envConf.payNotReportAF ?? '');
    this.host.call(STORE_BILLING, 'sendIgnoreOrdersFB', Data.envConf.payNotReportFB ?? '');
  }

  logAttribution(event: string) {
    this.callApp(this.os === 'ios' ? 'afLog:' : 'afLog', event);
  }

  /** iOS keeps the id outside the app's storage, so that a guest account outlives a reinstall. */
  private keptGuestId() {
    const kept = this.callApp('getRandomUser:', 'login');
    if (kept) return kept;
    const id = guestId();
    this.callApp('saveRandomUser:', id);
    return id;
  }

  private logInAs(way: LoginWay, account?: Account) {
    if (!account) {
      this.watcher?.failed();
      return;
    }
    storage.set(LOGIN_WAY_KEY, way);
    Global.lastLogin = way;
    const { idToken = '', user = '' } = account;
    const login = { idToken, user, guest: Number(way === 'visitor') };
    EventCenter.dispatchEvent(EventConst.TW_LOGIN_SUCESS, login);
    this.watcher?.signedIn({
      fields: { ...login, isIos: Number(this.os === 'ios') },
      hook: {},
      afterLogin: ({ newUser }) => {
        // Only now, as the store may answer so late that the player has gone in as a guest meanwhile.
        Global.isVisitor = way === 'visitor';
        for (const event of newUser ? ['finished_createrole', 'tutorial_start'] : []) this.logAttribution(event);
        this.callApp(this.os === 'ios' ? 'loginSuccess:' : 'gameLogin', this.uid);
      },
    });
  }
}
