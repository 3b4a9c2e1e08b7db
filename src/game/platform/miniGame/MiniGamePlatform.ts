/** The game inside a chat or video app. */

import { Const } from '#game/data/Const';
import { Global } from '#game/data/Global';
import type { OperatingSystem, Profile, ScreenRecorder, Sharing, VideoOutcome } from '../adapter';
import { BasePlatform } from '../BasePlatform';
import { findQQHost, type HostVideo, type MiniGameHost } from './host';
import { launchFields } from './launchFields';
import { MiniGameRecorder } from './MiniGameRecorder';
import { MiniGameSharing } from './MiniGameSharing';
import { QQServices } from './QQServices';

export class MiniGamePlatform extends BasePlatform {
  readonly entry = 'atOnce';
  readonly os: OperatingSystem;
  readonly sharing: Sharing;
  readonly recorder?: ScreenRecorder;
  readonly qq?: QQServices;
  private video?: HostVideo;
  private endVideo?: (outcome: VideoOutcome) => void;

  constructor(private readonly host: MiniGameHost) {
    super();
    const system = host.getSystemInfoSync();
    Global.WxSystemInfo = system;
    this.os = system.platform === 'ios' || system.platform === 'android' ? system.platform : 'other';
    this.sharing = new MiniGameSharing(host);
    const recorder = Global.isTT ? host.getGameRecorderManager?.() : undefined;
    this.recorder = recorder && new MiniGameRecorder(host, recorder);
    const qq = Global.isQQ ? findQQHost() : undefined;
    this.qq = qq && new QQServices(qq);
    host.onShow(({ query, scene }) => {
      Global.loginParams = query;
      Global.Loginscene = scene;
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
      this.video ??= this.createVideo();
      const { video } = this;
      video
        .load()
        .then(() => video.show())
        .catch(() => resolve('failed'));
    });
  }

  exit() {
    this.host.exitMiniProgram({});
  }

  private onHostLogin(code: string) {
    const fields = { code, ...launchFields(this.host.getLaunchOptionsSync()) };
    const wasInvited = fields.shareCode !== '' && !Global.isTT && !Global.NeedShowWXAuth;
    this.watcher?.signedIn({
      fields,
      hook: {},
      askProfile: wasInvited ? () => this.askProfile() : undefined,
      afterLogin: () => {
        Global.NeedShowWXAuth = true;
      },
    });
  }

  /** Hosts hand out the profile only through a button of their own: an unseen one covers the screen. */
  private askProfile() {
    const { screenWidth: width, screenHeight: height } = this.host.getSystemInfoSync();
    const style = { left: 0, top: 0, width, height, backgroundColor: '#00000000' };
    const button = this.host.createUserInfoButton({ type: 'text', text: '', style });
    return new Promise<Profile | undefined>((resolve) => {
      button.onTap(({ userInfo }) => {
        button.destroy();
        resolve(userInfo && { name: userInfo.nickName, headImg: userInfo.avatarUrl });
      });
    });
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
