/** Further services of the QQ host. No screen uses them yet. */
import { compareVersion } from '#game/base/version';
import { Global } from '#game/data/Global';

interface Callbacks {
  success?(result: unknown): void;
  fail?(error: unknown): void;
  complete?(): void;
}

interface Rectangle {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface QQHost {
  setUserCloudStorage(options: object): void;
  navigateToMiniProgram(options: object): void;
  createFeedbackButton(options: object): object;
  createGameClubButton(options: object): object;
  showToast(options: object): void;
  setMessageToFriendQuery?(options: object): void;
  onMemoryWarning?(listener: () => void): void;
  triggerGC?(): void;
}

export class QQServices {
  constructor(private readonly host: QQHost) {}

  setUserCloudStorage(KVDataList: { key: string; value: string }[], callbacks?: Callbacks) {
    this.host.setUserCloudStorage({ KVDataList, ...callbacks });
  }

  gameToMiniProgram(appId: string, path = '', extraData = {}, envVersion = '', callbacks?: Callbacks) {
    if (compareVersion(Global.WxSystemInfo?.SDKVersion ?? '0', '2.2.0') < 0) return;
    this.host.navigateToMiniProgram({ appId, path, extraData, envVersion, ...callbacks });
  }

  createFeedbackButton(style: Rectangle) {
    return this.host.createFeedbackButton({ type: 'text', text: '', style });
  }

  createGameClubButton(style: Rectangle) {
    return this.host.createGameClubButton({ icon: 'green', type: 'text', text: '', style });
  }

  showToast(toast: { title: string; icon?: string; image?: string; duration?: number }, callbacks?: Callbacks) {
    this.host.showToast({ ...toast, ...callbacks });
  }

  setMessageToFriendQuery() {
    this.host.setMessageToFriendQuery?.({ shareMessageToFriendScene: 6 });
  }

  onMemoryWarning() {
    this.host.onMemoryWarning?.(() => this.host.triggerGC?.());
  }
}
