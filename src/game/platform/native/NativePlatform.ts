/** What the Android and iOS apps of all channels share. */
import { clock } from '#engine';
import { Data } from '#game/data/Data';
import type { VideoOutcome } from '../adapter';
import { BasePlatform } from '../BasePlatform';
import { ACTIVITY, APP_CONTROLLER, answerHost, type NativeHost } from './host';

/** The host answers while its own screen is still closing; the game reacts once it is in front again. */
export const HOST_PAUSE_MS = 100;

export abstract class NativePlatform extends BasePlatform {
  readonly isNative = true;
  readonly os: NativeHost['os'];
  private endVideo?: (outcome: VideoOutcome) => void;

  constructor(protected readonly host: NativeHost) {
    super();
    this.os = host.os;
    answerHost({
      videoSuccess: () => this.onVideoEnd('watched'),
      videoFail: () => this.onVideoEnd('failed'),
      onBackPressed: () => this.onBackKey?.(),
    });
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

  exit() {
    this.host.exit();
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
    if (end) clock.setTimeout(() => end(outcome), HOST_PAUSE_MS);
  }
}
