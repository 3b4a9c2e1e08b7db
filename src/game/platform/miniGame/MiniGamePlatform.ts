/** The game inside a chat or video app. */

import { Const } from '#game/data/Const';
import { Global } from '#game/data/Global';
import type {
  OperatingSystem,
  PlatformAdapter,
  RoleEvent,
  ScreenBox,
  ScreenRecorder,
  Sharing,
  VideoOutcome,
} from '../adapter';
import { BasePlatform } from '../BasePlatform';
import { endGame, findQQHost, type HostVideo, type MiniGameHost } from './host';
import { launchFields } from './launchFields';
import { MiniGameProfile } from './MiniGameProfile';
import { MiniGameRecorder } from './MiniGameRecorder';
import { MiniGameSharing } from './MiniGameSharing';
import { miniGamePayments } from './miniGamePayments';
import { QQChannel } from './QQChannel';
import { QQServices } from './QQServices';

/** Where the host's own button ends on phones, as a share of the screen's height, for a host that does not tell. */
const USUAL_MENU_BOTTOM = 0.11;

export class MiniGamePlatform extends BasePlatform {
  readonly entry = 'atOnce';
  readonly os: OperatingSystem;
  readonly menuBottom: number;
  readonly sharing: Sharing;
  readonly recorder?: ScreenRecorder;
  readonly qq?: QQServices;
  readonly channel?: QQChannel;
  readonly payments: PlatformAdapter['payments'];
  readonly createProfileButton: PlatformAdapter['createProfileButton'];
  readonly requestProfile: PlatformAdapter['requestProfile'];
  readonly apiWindow: PlatformAdapter['apiWindow'];
  private readonly profile: MiniGameProfile;
  private onKeyboardText?: (text: string) => void;
  private video?: HostVideo;
  private endVideo?: (outcome: VideoOutcome) => void;

  constructor(private readonly host: MiniGameHost) {
    super();
    const system = host.getSystemInfoSync();
    Global.WxSystemInfo = system;
    this.os = system.platform === 'ios' || system.platform === 'android' ? system.platform : 'other';
    const menu = host.getMenuButtonBoundingClientRect?.() ?? host.getMenuButtonLayout?.();
    this.menuBottom = menu ? menu.bottom / system.windowHeight : USUAL_MENU_BOTTOM;
    this.sharing = new MiniGameSharing(host);
    const recorder = Global.isTT ? host.getGameRecorderManager?.() : undefined;
    this.recorder = recorder && new MiniGameRecorder(host, recorder);
    const qq = Global.isQQ ? findQQHost() : undefined;
    this.qq = qq && new QQServices(qq, () => this.hostWatcher.onTooOld?.());
    this.channel = qq && this.os === 'ios' ? QQChannel.open() : undefined;
    this.payments = miniGamePayments(host, this.channel?.qqSDK);

    this.profile = new MiniGameProfile(host);
    if (Global.isTT) {
      this.requestProfile = () => this.profile.request();
      host.onKeyboardComplete(({ value }) => this.onKeyboardText?.(value));
    } else {
      this.apiWindow = () => host;
      this.createProfileButton = (box, onProfile) =>
        this.profile.createButton(box, (profile) => profile && onProfile(profile));
    }

    host.onShow(({ query, scene }) => {
      Global.loginParams = query;
      Global.Loginscene = scene;
      for (const onReturn of this.foregroundWatchers) onReturn();
    });
    const updates = host.getUpdateManager?.();
    updates?.onUpdateReady(() => updates.applyUpdate());
  }

  signIn() {
    this.host.login({ success: ({ code }) => this.onHostLogin(code), fail: () => this.watcher?.failed() });
  }

  showVideo() {
    return new Promise<VideoOutcome>((resolve) => {
      this.endVideo = resolve;
      // While a video loads slowly, the player may ask again: then only the last request shows it.
      this.playVideo(() => this.endVideo === resolve).catch(() => resolve('failed'));
    });
  }

  openHostSettings() {
    this.host.openSetting({ fail: (error) => console.warn("The host's settings did not open:", error) });
  }

  createContactButton(box: ScreenBox) {
    return this.profile.createContactButton(box);
  }

  setInputCallback(onText: (text: string) => void) {
    this.onKeyboardText = onText;
  }

  /** Only QQ needs `announce`: the other two hosts show a message of their own. */
  copyText(text: string, announce: () => void) {
    this.host.setClipboardData({ data: text, success: Global.isQQ ? () => announce() : undefined });
  }

  openGroupProfile(groupId: string) {
    this.qq?.openGroupProfile(groupId);
  }

  saveAppToDesktop(onAdded: () => void) {
    this.qq?.saveAppToDesktop({ success: () => onAdded() });
  }

  reportRole(event: RoleEvent, power: string) {
    this.channel?.reportRole(event, power);
  }

  exit() {
    endGame(this.host);
  }

  private onHostLogin(code: string) {
    const fields = { code, ...launchFields(this.host.getLaunchOptionsSync()) };
    const wasInvited = fields.shareCode !== '' && !Global.isTT && !Global.NeedShowWXAuth;
    this.watcher?.signedIn({
      fields,
      hook: {},
      beforeLogin: () => this.channel?.logIn(),
      askProfile: wasInvited ? () => this.profile.askAtTap() : undefined,
      afterLogin: () => {
        Global.NeedShowWXAuth = true;
      },
    });
  }

  private async playVideo(isStillWanted: () => boolean) {
    this.video ??= this.createVideo();
    await this.video.load();
    if (isStillWanted()) await this.video.show();
  }

  /** Made once: a host keeps one video object and would call the listeners of every earlier video again. */
  private createVideo() {
    const adUnitId = Global.isQQ ? Const.AD_REWARD_QQ : Global.isTT ? Const.AD_REWARD_TT : Const.AD_REWARD;
    const video = this.host.createRewardedVideoAd({ adUnitId });
    video.onClose((result) => this.endVideo?.(!result || result.isEnded ? 'watched' : 'closedEarly'));
    video.onError(() => this.endVideo?.('failed'));
    return video;
  }
}
