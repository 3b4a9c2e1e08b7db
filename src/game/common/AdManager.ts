/** Plays a rewarded video on every channel and tells the caller whether the reward is earned. */
import { audio, clock } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { movaroLog } from '#game/network/analytics';
import type { VideoOutcome } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';
import { ShareManager } from './ShareManager';

/** The time after which the loading mask goes away, even if the host never answers. */
const LOADING_CAP_MS = 10_000;

/** How the reward was earned; the reward request says so with `useVideo=true` or `share=true`. */
export interface VideoResult {
  video?: true;
  share?: true;
}

type OnEarned = (result: VideoResult) => void;

type VideoRoute = () => Promise<VideoOutcome>;

export class AdManager {
  static readonly _ins = new AdManager();

  private loadingCap?: number;

  /**
   * Neither callback runs when no new video is due yet, or when it is closed early. In a mini-game, the player may
   * share instead after `fail`, which calls `success` too.
   */
  showVideo(success: OnEarned, fail?: () => void) {
    if (platform.isNative) this.showInApp(success, fail);
    else if (platform.sharing) this.showInMiniGame(success, fail);
    else this.showInBrowser(success, fail);
  }

  /** Shows the video in another way, which only the apps have. */
  showVideoTolvek(success: OnEarned, fail?: () => void) {
    const route = platform.showVideoTolvek?.bind(platform);
    if (route) this.showInApp(success, fail, route);
  }

  stopSound() {
    Global.isSoundOn = false;
    audio.pauseMusic();
    audio.stopAllEffects();
  }

  resumeSound() {
    Global.isSoundOn = true;
    audio.resumeMusic();
  }

  private showInBrowser(success: OnEarned, fail?: () => void) {
    this.play((outcome) => {
      Toast.show(i18n.t(outcome === 'watched' ? 'VIDEO_FREE' : 'VIDEO_NONE'));
      if (outcome === 'watched') success({ video: true });
      else fail?.();
    });
  }

  private showInApp(success: OnEarned, fail?: () => void, route?: VideoRoute) {
    const waitSeconds = Data.constConfig.videoInterval - Math.floor((clock.now() - Global.videoCoolingTime) / 1000);
    if (Global.videoCoolingTime !== 0 && waitSeconds > 0) {
      Toast.show(i18n.t('VIDEO_COOLING', { 1: waitSeconds }));
      return;
    }
    this.play((outcome) => {
      if (outcome === 'watched') {
        Global.videoCoolingTime = clock.now();
        success({ video: true });
      } else {
        Toast.show(i18n.t('VIDEO_FAIL'));
        fail?.();
      }
    }, route);
  }

  private showInMiniGame(success: OnEarned, fail?: () => void) {
    const log = (event: string) => movaroLog(event, { open_id: Data.PlayerData.openId });
    this.stopSound();
    log('advertisement_click');
    this.play((outcome) => {
      if (outcome === 'watched') {
        log('advertisement_complete');
        success({ video: true });
      } else if (outcome === 'closedEarly') {
        log('advertisement_close');
        Toast.show(i18n.t('VIDEO_CLOSED_EARLY'));
      } else {
        fail?.();
        Toast.show(i18n.t('VIDEO_NONE'));
        ShareManager._ins.share(undefined, undefined, undefined, () => success({ share: true }));
      }
    });
  }

  private async play(onEnd: (outcome: VideoOutcome) => void, route: VideoRoute = () => platform.showVideo()) {
    const generation = currentGeneration();
    this.lowerMask();
    UIView._ins.showLoading(i18n.t('COMMON_LOADING_VIDEO'));
    this.loadingCap = clock.setTimeout(() => this.lowerMask(), LOADING_CAP_MS);
    const outcome = await route();
    this.lowerMask();
    if (!Global.isSoundOn) this.resumeSound();
    // A reward earned under one login is not claimed for the next.
    if (isCurrentGeneration(generation)) onEnd(outcome);
  }

  private lowerMask() {
    if (this.loadingCap === undefined) return;
    clock.clear(this.loadingCap);
    this.loadingCap = undefined;
    UIView._ins.hideLoading();
  }
}
