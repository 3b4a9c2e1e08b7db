/** The flags of the build's edition, and values that remain when the player logs in again. */
import type { Language, LoginWay } from './Const';
import { type Edition, isSettingOn, readEdition } from './settings';

const edition = readEdition();

export const editionFlags = (name: Edition) => ({
  isQQ: name === 'qq',
  isWX: name === 'wx',
  isTT: name === 'tt',
  isTTAPP: name === 'ttapp',
  isONEAPP: name === 'oneapp',
  isTW: name === 'tw',
});
const flags = editionFlags(edition);

/** A product as the platform's store reports it. */
export interface StoreProduct {
  productKey: string;
  formattedPrice: string;
  /** Millionths of the currency unit; on iOS the price itself. */
  priceAmountMicros: number;
  priceCurrencyCode?: string;
}

export class Global {
  static version = 'v3.0.6';
  static language: Language = edition === 'tw' ? 'tw' : 'zh';
  static isQQ = flags.isQQ;
  static isWX = flags.isWX;
  static isTT = flags.isTT;
  static isTTAPP = flags.isTTAPP;
  static isONEAPP = flags.isONEAPP;
  static isTW = flags.isTW;
  /** Requests and answers travel encrypted. */
  static isEncryp = isSettingOn('ENCRYPT');
  /** The build is being reviewed by an app store: the ways to purchases are hidden. */
  static isAudit = false;
  static guideVersion = 2;
  /** False while a rewarded video plays. */
  static isSoundOn = true;
  static isNotchMobile = false;
  static system_lang = '';
  static QQSDKDebug = false;

  // The device and its services. Times are milliseconds.
  static stageWidth = 0;
  static stageHeight = 0;
  static WxSystemInfo: { SDKVersion: string } | null = null;
  static videoCoolingTime = 0;
  static lastSelectVideoType = '';
  static socketReconnectTimes = 0;
  static SocketItem: { close(): void; renew(): void } | null = null;
  static shopProductConf: StoreProduct[] = [];

  // Logins of the editions.
  static gameStart = false;
  static movaroDeviceID: string | number = -1;
  static twLogining = false;
  static isVisitor = false;
  static lastLogin: LoginWay | '' = '';
  static NeedShowWXAuth = false;
  /** Query and scene number of a mini-game's last return to the foreground. */
  static loginParams?: Record<string, string | undefined>;
  static Loginscene?: number;
  static QQSDKLoginData: { extension?: string } = {};
  static QQSDKOrder = '';

  // Attribution values of a mini-game's launch.
  static clue_token = '';
  static ad_id = '';
  static creative_id = '';
  static advertiser_id = '';
  static request_id = '';
  static gdt_vid = '';
  static project_id = '';
  static promotion_id = '';
  static mid1 = '';
  static mid2 = '';
  static mid3 = '';
  static mid4 = '';
  static mid5 = '';

  // Values that one screen leaves for another.
  static MainSceneOpen = false;
  /** Where rewards fly to. */
  static MainBagPoint: { x: number; y: number } | null = null;
  static BattleViewIsShowRight = true;
  static IsGiftShow = false;
  static IsBattleEnd = false;
  static GuideStoped = false;
  static EquipUnlockFinger = false;
  static ArtUnlockGuide = false;
  static ArtUnlockGuideStep = 0;
  static arenaData = { rank: 1, type: 0 };
  static SelectEliteLevel = 1;
  static mineActData = { pos: null as number | null, name: '', scrollY: 0 };
  static NationalSignTime = -1;
  static isShowNationalGiftView = false;
  static NYBossAct = true;
}
