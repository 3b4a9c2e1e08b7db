/** Records the screen and posts the clip in the host's video app. */
import { setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import type { ScreenRecorder } from '../adapter';
import type { HostRecorder, MiniGameHost } from './host';

const ERROR_TOO_SHORT = 21105;

export class MiniGameRecorder implements ScreenRecorder {
  private watcher?: Parameters<ScreenRecorder['watch']>[0];

  constructor(
    private readonly host: MiniGameHost,
    private readonly recorder: HostRecorder,
  ) {
    recorder.onStart(() => this.watcher?.started());
    recorder.onStop(({ videoPath }) => this.watcher?.stopped(videoPath));
    recorder.onError((error) => this.watcher?.failed(error));
  }

  /** Replaces the last watcher, whose button went with its screen. */
  watch(watcher: Parameters<ScreenRecorder['watch']>[0]) {
    this.watcher = watcher;
  }

  start(maxSeconds: number) {
    this.recorder.start({ duration: maxSeconds });
  }

  stop() {
    this.recorder.stop();
  }

  share(videoPath: string): ReturnType<ScreenRecorder['share']> {
    const title = i18n.t('GAME_TITLE');
    return new Promise((resolve) => {
      this.host.shareAppMessage({
        channel: 'video',
        query: '',
        templateId: setting('SHARE_TEMPLATE'),
        title,
        desc: i18n.t('GAME_SLOGAN'),
        // The newer name of the topics, and the older one.
        extra: { videoPath, hashtag_list: [title], videoTopics: [title] },
        success() {
          console.debug('分享视频成功');
          resolve('shared');
        },
        fail({ errNo }) {
          console.debug('分享视频失败', errNo);
          resolve(errNo === ERROR_TOO_SHORT ? 'tooShort' : 'failed');
        },
      });
    });
  }
}
