/** The publisher's own app and the Android stores' apps: the host shows its login and reports an account token. */
import { clock, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { sdkChannel } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { StoreLogin } from '../adapter';
import { appPayments } from './appPayments';
import { afterHostPause, type NativeHost, parseFromHost } from './host';
import { LOGIN_KEY, NativePlatform } from './NativePlatform';

const LOGIN_PAUSE_MS = 300;

type HostLogin = Partial<Record<'open_id' | 'token' | 'deviceID' | 'yybP' | 'payToken' | 'pf' | 'pfKey', string>>;

export class PublisherPlatform extends NativePlatform {
  readonly entry = 'atOnce';
  readonly payments = appPayments(this.host);

  constructor(host: NativeHost) {
    super(host);
    this.listen({
      loginSuccess: (text) => this.onHostLogin(parseFromHost(text)),
      loginFail: () => afterHostPause(() => this.onHostRefusal()),
      iosLoginSuccess: (open_id, token, deviceID) => {
        this.keepLogin(open_id, token, deviceID);
        if (Global.gameStart) this.onHostLogin({ open_id, token, deviceID });
      },
    });
  }

  agreementStore() {
    const { store } = this;
    const isDue = this.os === 'android' && store !== '' && store !== sdkChannel.waiGuang && !storage.get('UserAgree');
    return isDue ? store : undefined;
  }

  signIn() {
    if (this.os === 'android') {
      this.callApp('gameStart');
      return;
    }
    // The iOS app signs in by itself, before or after this call.
    const record = parseFromHost<HostLogin>(this.host.secrets.get(LOGIN_KEY));
    if (record) this.onHostLogin(record);
    else Global.gameStart = true;
  }

  storeLogins(): StoreLogin[] {
    if (this.store !== sdkChannel.yingYongBao) return [];
    return [
      { textKey: 'LOGIN_WECHAT', signIn: () => this.callApp('yybLogin', 1) },
      { textKey: 'LOGIN_QQ', signIn: () => this.callApp('yybLogin', 2) },
    ];
  }

  bindHostAccount() {
    this.callApp('gameBind:', this.uid);
  }

  changeHostAccount() {
    this.callApp('gameLogout:', this.uid);
  }

  showPrivacy() {
    this.callApp('showPrivacy');
  }

  get store() {
    return this.os === 'ios' ? 'ios_movaro' : this.callApp('getChannel');
  }

  private onHostLogin(record?: HostLogin) {
    clock.setTimeout(() => (record ? this.logInWith(record) : this.onHostRefusal()), LOGIN_PAUSE_MS);
  }

  private onHostRefusal() {
    EventCenter.dispatchEvent(EventConst.MOVARO_LOGIN_FAIL);
    this.watcher?.failed();
  }

  private logInWith(record: HostLogin) {
    const { open_id = '', token = '', deviceID, yybP = '', payToken = '', pf = '', pfKey = '' } = record;
    const { store } = this;
    const isIos = this.os === 'ios';
    const channel = isIos || Global.isONEAPP || store === sdkChannel.waiGuang ? store : 'android_movaro';
    const pack = isIos ? '' : this.callApp('getPackage');
    Global.movaroDeviceID = deviceID ?? Global.movaroDeviceID;
    EventCenter.dispatchEvent(EventConst.MOVARO_LOGIN_SUCESS, record);
    this.watcher?.signedIn({
      fields: { open_id, token, channel, isIos: Number(isIos), yybP, payToken, pf, pfKey, pack },
      hook: { from: store },
      afterLogin: ({ changWei }) => {
        if (store === sdkChannel.changWei) this.callApp('enterGame', JSON.stringify(changWei ?? {}));
        if (store === sdkChannel.waiGuang) this.logRole();
      },
    });
  }

  private logRole() {
    const { zone, uid, name } = Data.PlayerData;
    const role = { sid: zone, roleid: uid, sname: `${zone}服`, rolename: name, level: Data.TeamData.level };
    this.callApp('loginLog', JSON.stringify(role));
  }
}
