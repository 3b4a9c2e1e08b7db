/** What the Android and iOS apps of all channels share. */
import { Data } from '#game/data/Data';
import type { VideoOutcome } from '../adapter';
import { BasePlatform } from '../BasePlatform';
import { HotUpdate } from '../update/HotUpdate';
import {
  ACTIVITY,
  APP_CONTROLLER,
  afterHostPause,
  type HostCallbacks,
  type NativeHost,
  parseFromHost,
  setHostCallbacks,
} from './host';
import { purchaseCallbacks } from './purchaseCallbacks';

/** Each edition answers some of these. An app may call any, and must not meet a missing function. */
const ACCOUNT_CALLBACKS = [
  'initSuccess',
  'loginSuccess',
  'loginFail',
  'twLoginSuccess',
  'twIOSLoginSuccess',
  'twIOSVisitorLogin',
  'twAndroidBindingSuccess',
  'twIOSBindingSuccess',
];

/** The account that the publisher's iOS app has reported last. */
export const LOGIN_KEY = 'gameStartData';

export abstract class NativePlatform extends BasePlatform {
  readonly isNative = true;
  readonly os: NativeHost['os'];
  readonly updater: HotUpdate;
  private endVideo?: (outcome: VideoOutcome) => void;

  constructor(protected readonly host: NativeHost) {
    super();
    this.os = host.os;
    this.updater = new HotUpdate(host);
  }

  showVideo() {
    return new Promise<VideoOutcome>((resolve) => {
      this.endVideo = resolve;
      if (this.os === 'ios') this.callApp('showVideo:', this.uid);
      else this.callApp('showVideo', this.uid, true);
    });
  }

  showVideoTolvek() {
    if (this.os === 'ios') return this.showVideo();
    return new Promise<VideoOutcome>((resolve) => {
      this.endVideo = resolve;
      this.callApp('showVideoTolvek', this.uid);
    });
  }

  rateApp() {
    if (this.os === 'ios') this.callApp('ratingApp:', this.uid);
    else this.callApp('ratingApp');
  }

  openPage(address: string) {
    this.host.openUrl(address);
  }

  copyText(text: string, announce: () => void) {
    announce();
    this.callApp(this.os === 'ios' ? 'copyText:' : 'copyText', text);
  }

  exit() {
    this.host.exit();
  }

  /** Installs the edition's own callbacks beside those of all apps. */
  protected listen(own: HostCallbacks) {
    setHostCallbacks({
      ...Object.fromEntries(ACCOUNT_CALLBACKS.map((name) => [name, () => console.debug(`The app called ${name}`)])),
      ...purchaseCallbacks(this.hostWatcher),
      videoSuccess: () => this.onVideoEnd('watched'),
      videoFail: () => this.onVideoEnd('failed'),
      adRevenue: (...values) => this.onAdRevenue(values),
      iosLoginSuccess: (...login) => this.keepLogin(...login),
      movaroIosChangeAccount: (...login) => {
        this.keepLogin(...login);
        this.hostWatcher.onSignedOut?.();
      },
      logoutSuccess: () => this.hostWatcher.onSignedOut?.(),
      onBackPressed: () => this.onBackKey?.(),
      ...own,
    });
  }

  protected keepLogin(open_id?: string, token?: string, deviceID?: string) {
    this.host.secrets.set(LOGIN_KEY, JSON.stringify({ open_id, token, deviceID }));
  }

  protected get uid() {
    return String(Data.PlayerData.uid);
  }

  /** Calls the app controller on iOS, the activity on Android. */
  protected callApp(method: string, ...values: (string | number | boolean)[]) {
    return this.host.call(this.os === 'ios' ? APP_CONTROLLER : ACTIVITY, method, ...values) ?? '';
  }

  private onVideoEnd(outcome: VideoOutcome) {
    const end = this.endVideo;
    this.endVideo = undefined;
    if (end) afterHostPause(() => end(outcome));
  }

  /** iOS passes revenue, country, network and unit one by one; Android passes one JSON text. */
  private onAdRevenue([first, , , adUnitId]: string[]) {
    const ad =
      this.os === 'ios' ? { revenue: first, adUnitId } : parseFromHost<{ revenue: number; adUnitId: string }>(first);
    if (ad) this.hostWatcher.onAdRevenue?.({ revenue: ad.revenue, adUnit: ad.adUnitId });
  }
}
