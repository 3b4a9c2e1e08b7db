/** What only the QQ host offers. */
import { compareVersion } from '#game/base/version';
import { Global } from '#game/data/Global';
import type { ButtonStyle } from './host';

interface Callbacks {
  success?(result: unknown): void;
  fail?(error: unknown): void;
  complete?(): void;
}

export interface QQHost {
  openGroupProfile(options: { groupId: string } & Callbacks): void;
  saveAppToDesktop(options: Callbacks): void;
  getOpenDataContext(): { postMessage(message: object): void };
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
  constructor(
    private readonly host: QQHost,
    private readonly onTooOld: () => void,
  ) {}

  openGroupProfile(groupId: string, callbacks?: Callbacks) {
    if (this.isAtLeast('1.4.7')) this.host.openGroupProfile({ groupId, ...callbacks });
  }

  saveAppToDesktop(callbacks: Callbacks) {
    if (this.isAtLeast('1.7.1')) this.host.saveAppToDesktop(callbacks);
  }

  getOpenDataContext() {
    return this.host.getOpenDataContext();
  }

  setUserCloudStorage(KVDataList: { key: string; value: string }[], callbacks?: Callbacks) {
    this.host.setUserCloudStorage({ KVDataList, ...callbacks });
  }

  gameToMiniProgram(appId: string, path = '', extraData = {}, envVersion = '', callbacks?: Callbacks) {
    if (!this.isAtLeast('2.2.0')) return;
    this.host.navigateToMiniProgram({ appId, path, extraData, envVersion, ...callbacks });
  }

  createFeedbackButton(style: ButtonStyle) {
    return this.host.createFeedbackButton({ type: 'text', text: '', style });
  }

  createGameClubButton(style: ButtonStyle) {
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

  private isAtLeast(version: string) {
    const isNewEnough = compareVersion(Global.WxSystemInfo?.SDKVersion ?? '0', version) >= 0;
    if (!isNewEnough) this.onTooOld();
    return isNewEnough;
  }
}
