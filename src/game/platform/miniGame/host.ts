/** The few calls that the game makes on a mini-game host. Not every host has the optional ones. */

import { Global } from '#game/data/Global';
import type { FriendHost } from '../adapter';
import type { QQHost } from './QQServices';

export interface Launch {
  query?: Record<string, string | undefined>;
  scene?: number;
}

export interface Report<Result = unknown> {
  success?(result: Result): void;
  fail?(error: { errNo?: number }): void;
}

export interface UserInfo {
  userInfo?: { nickName: string; avatarUrl: string };
}

/** In the host's screen units. */
export interface ButtonStyle {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface ButtonOptions {
  type: 'text' | 'image';
  text?: string;
  image?: string;
  style: ButtonStyle;
}

export interface HostVideo {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
  onError(listener: (error: unknown) => void): void;
}

export interface HostRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStart(listener: () => void): void;
  onStop(listener: (result: { videoPath: string }) => void): void;
  onError(listener: (error: unknown) => void): void;
}

/** Each host has only some of these. */
export interface PayingHost {
  requestMidasPayment?(options: Report & Record<string, unknown>): void;
  requestGamePayment?(options: Report & Record<string, unknown>): void;
  openCustomerServiceConversation?(options: { sendMessagePath: string } & Record<string, unknown>): void;
}

export interface MiniGameHost extends PayingHost, FriendHost {
  login(report: Report<{ code: string }>): void;
  getLaunchOptionsSync(): Launch;
  getSystemInfoSync(): { platform: string; SDKVersion: string; windowWidth: number; windowHeight: number };
  /** The host's own button, which lies over the game in the upper right corner. ByteDance has the second call. */
  getMenuButtonBoundingClientRect?(): { bottom: number };
  getMenuButtonLayout?(): { bottom: number };
  getUpdateManager?(): { onUpdateReady(listener: () => void): void; applyUpdate(): void };
  onShow(listener: (launch: Launch) => void): void;
  createUserInfoButton(options: ButtonOptions): { onTap(listener: (result: UserInfo) => void): void; destroy(): void };
  createContactButton?(options: ButtonOptions): { destroy(): void };
  getSetting(report: Report<{ authSetting: Record<string, boolean | undefined> }>): void;
  openSetting(report: Report): void;
  authorize(options: { scope: string } & Report<{ data?: Record<string, string> }>): void;
  getUserInfo(report: Report<UserInfo>): void;
  setClipboardData(options: { data: string } & Report): void;
  onKeyboardComplete(listener: (result: { value: string }) => void): void;
  createRewardedVideoAd(options: { adUnitId: string }): HostVideo;
  showShareMenu(options: object): void;
  onShareAppMessage(content: () => object): void;
  onShareMessageToFriend?(listener: (result: unknown) => void): void;
  shareAppMessage(content: Report & Record<string, unknown>): void;
  showModal(options: { title: string; content: string; confirmText: string } & Report<{ confirm: boolean }>): void;
  getGameRecorderManager?(): HostRecorder;
  exitMiniProgram?(options: { isFullExit: true }): void;
}

/** ByteDance would only hide the game, and bring it back as it was. */
export const endGame = (host: MiniGameHost) => host.exitMiniProgram?.({ isFullExit: true });

export const findQQHost = () => (globalThis as { qq?: QQHost }).qq;

export function findMiniGameHost(): MiniGameHost | undefined {
  const hosts = globalThis as Partial<Record<'wx' | 'qq' | 'tt', MiniGameHost>>;
  if (Global.isWX) return hosts.wx;
  if (Global.isQQ) return hosts.qq;
  return Global.isTT ? hosts.tt : undefined;
}
