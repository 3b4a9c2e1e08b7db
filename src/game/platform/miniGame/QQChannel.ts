/** The channel's own SDK, through which QQ on iOS signs in a second time, reports roles and pays. */
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import type { RoleEvent } from '../adapter';

const DONE = 1;

export interface ChannelSdk {
  toLogin(callback: (code: number, data: typeof Global.QQSDKLoginData) => void): void;
  toPay(record: Record<string, string>, callback: (code: number, link: string) => void): void;
  uploadRole(kind: RoleEvent, role: Record<string, string>, callback: (code: number, message: string) => void): void;
}

type SdkOptions = Record<'channelType' | 'appID' | 'channelID' | 'debugType', string>;

export class QQChannel {
  constructor(readonly qqSDK: ChannelSdk) {}

  /** The SDK is shipped beside the game, and is on the global scope before the game's scripts load. */
  static open() {
    const { PexaMiniSDK } = globalThis as { PexaMiniSDK?: new (options: SdkOptions) => ChannelSdk };
    if (!PexaMiniSDK) return void console.warn("The channel's kit is missing");
    const ids = { appID: setting('QQ_SDK_APP_ID'), channelID: setting('QQ_SDK_CHANNEL_ID') };
    return new QQChannel(new PexaMiniSDK({ channelType: 'qq', ...ids, debugType: Global.QQSDKDebug ? '1' : '0' }));
  }

  /** Nothing waits for the answer: only a purchase reads it. */
  logIn() {
    this.qqSDK.toLogin((code, data) => {
      if (code === DONE) Global.QQSDKLoginData = data;
    });
  }

  reportRole(kind: RoleEvent, rolePower: string) {
    const { uid, name, zone } = Data.PlayerData;
    const isNew = kind === 'creatRole';
    const role = {
      roleVip: String(isNew ? 0 : (Data.VipData.valdorLevel ?? 0)),
      roleID: String(uid),
      roleName: name,
      rolePower,
      roleLevel: String(isNew ? 1 : Data.TeamData.level),
      serverID: String(zone),
      serverName: i18n.t('KF_JDC_53', { 1: zone }),
    };
    this.qqSDK.uploadRole(kind, role, (code, message) => console.debug('Role report:', kind, code, message));
  }
}
