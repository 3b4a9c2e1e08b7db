/** Everything in which the editions differ. Each kind of host has one adapter; the game knows only this interface. */
import type { Language } from '#game/i18n/wording';
import type { Payments } from './payments';

export interface PlatformAdapter {
  readonly os: OperatingSystem;
  /** Runs inside the game's own Android or iOS app. */
  readonly isNative: boolean;
  /**
   * How far down the host's own button in the upper right corner reaches, as a share of the screen's height. Absent where
   * there is none.
   */
  readonly menuBottom?: number;
  /** English if the host does not tell the language. */
  deviceLanguage(): Language;
  /** An option of the page's address; only a browser has them. */
  option(name: string): string | undefined;

  /** What begins a login: a tap on the screen, or nothing at all. */
  readonly entry: 'onTap' | 'atOnce';
  /** The store whose user agreement the player must accept before `signIn`, if there is one. */
  agreementStore?(): string | undefined;
  /** Asks the host who is playing. A host may answer late, twice or never, so the answer goes to the watcher. */
  signIn(): void;
  /** Absent where there are no guest accounts. */
  signInAsGuest?(): void;
  /** Gives the function that ends the watch. */
  watchSignIn(watcher: SignInWatcher): () => void;
  /** The store logins from which the player chooses if the host does not sign in by itself. */
  storeLogins?(): StoreLogin[];
  /** Starts the sign-in with the store's account, whichever way was used last. */
  signInWithStore?(): void;
  /** The host answers with `TW_IOS_BINDING_SUCESS` or `TW_ANDROID_BINDING_SUCESS`, or never. */
  bindStoreAccount?(): void;
  /** The host's own account pages, in the publisher's app on iOS. */
  bindHostAccount?(): void;
  changeHostAccount?(): void;

  /** The channel that an Android app reports: "xiaomi", "uc", "yingYongBao" … */
  readonly store?: string;
  /** Opens the page in the system's browser. */
  openPage?(address: string): void;
  /** The host's own privacy page. */
  showPrivacy?(): void;
  /** Absent in a browser. `announce` is called where the game must say that it copied; some hosts say so themselves. */
  copyText?(text: string, announce: () => void): void;
  /** An invisible button of the host, for hosts that hand out the profile only at a tap on one of their own. */
  createProfileButton?(box: ScreenBox, onProfile: (profile: Profile) => void): HostButton;
  /** Asks for permission to read the profile, unless the player was asked before. "refused": he said no earlier. */
  requestProfile?(): Promise<Profile | 'refused' | undefined>;
  /** Opens the settings in which the player can take a refusal back. */
  openHostSettings?(): void;
  /** An invisible button of the host that opens a conversation with the customer service. */
  createContactButton?(box: ScreenBox): HostButton;
  /** Who gets the text that is confirmed on the host's own keyboard; only the last caller does. */
  setInputCallback?(onText: (text: string) => void): void;
  openGroupProfile?(groupId: string): void;
  /** Asks for a shortcut on the phone's home screen; calls back only when it is there. */
  saveAppToDesktop?(onAdded: () => void): void;

  /** Fills `Global.shopProductConf`, at once or a little later. */
  queryProducts(): void;
  /** Absent where nothing can be bought. */
  readonly payments?: Payments;
  showVideo(): Promise<VideoOutcome>;
  /** Another way to show a video, which only the apps have. */
  showVideoTolvek?(): Promise<VideoOutcome>;
  /** Absent where nothing can be shared. */
  readonly sharing?: Sharing;
  /** The host's own object, on the two chat apps that list a player's friends. */
  apiWindow?(): FriendHost;
  /** Absent where the host cannot record the screen. */
  readonly recorder?: ScreenRecorder;
  /** Gives the function that ends the watch. */
  watchBackKey(onPressed: () => void): () => void;
  /** Hears of each return from another app, on mini-games. Gives the function that ends the watch. */
  watchForeground(onReturn: () => void): () => void;
  /** Watches for the rest of the run. A later call adds another watcher. */
  watchHost(watcher: HostWatcher): void;
  /** Tells QQ's channel on iOS how the player stands; `power` is the formatted total. */
  reportRole?(event: RoleEvent, power: string): void;
  /** Absent where the host brings new versions by itself. */
  readonly updater?: Updater;
  rateApp(): void;
  logAttribution(event: string): void;
  /** Loads the game anew and signs the same player in. Only pages need it: they never fetch a failed script twice. */
  restart?(): void;
  exit(): void;
}

export type OperatingSystem = 'ios' | 'android' | 'other';

export interface SignInWatcher {
  signedIn(credentials: Credentials): void;
  failed(): void;
}

/** What a host says of its own accord, at any time. */
export interface HostWatcher {
  onSignedOut?(): void;
  /** The host's version lacks what was asked of it. */
  onTooOld?(): void;
  onAdRevenue?(ad: { revenue: string | number; adUnit: string }): void;
  /** The host's payment screen is gone, with or without a payment. */
  onPaymentClosed?(): void;
  onPaymentLog?(message: string): void;
  /** Called only in the publisher's and the stores' apps. */
  onPaid?(): void;
  onGooglePaid?(purchaseJson: string): void;
  onGoogleConsumed?(purchase: { originalJson: unknown; signature: string }): void;
  onApplePaid?(order: string, receipt: string): void;
}

export type RoleEvent = 'creatRole' | 'enterGame' | 'updateRole';

export interface Updater {
  /** `defaultServer` counts where the app's package names none. After a failure the installed version is whole. */
  run(defaultServer: string, watcher: UpdateWatcher): Promise<UpdateOutcome>;
  /** An installed update runs only after this. */
  restart(): void;
}

export interface UpdateWatcher {
  onComparing(): void;
  onDownloading(doneBytes: number, totalBytes: number): void;
}

export type UpdateOutcome = 'current' | 'installed' | 'failed';

/** How a channel proves to the game server who is playing. */
export interface Credentials {
  /** The fields of the login request, in the order sent, not yet escaped. */
  fields: Record<string, string | number>;
  /** Present when the entry server is asked for the game server first; `from` names the channel. */
  hook?: { from?: string };
  /** Called once the game server is known. */
  beforeLogin?(): void;
  /** Tells the host about the player, once the login answer is in the store. */
  afterLogin?(answer: { newUser?: unknown; changWei?: unknown }): void;
  /** Present when a new player is asked for the name and picture that the host knows. */
  askProfile?(): Promise<Profile | undefined>;
}

export interface Profile {
  name: string;
  headImg: string;
}

/** From the upper left corner, in shares of the screen's width and height. */
export interface ScreenBox {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** It lies over the game, whatever the game shows, until it is destroyed. */
export interface HostButton {
  destroy(): void;
}

export interface StoreLogin {
  textKey: string;
  signIn(): void;
}

export type VideoOutcome = 'watched' | 'closedEarly' | 'failed';

export interface ShareContent {
  title: string;
  imageUrl: string;
  query: string;
}

export interface Sharing {
  /** Whether shares that the game starts earn rewards here. */
  readonly isRewarded: boolean;
  /** Sets what a share from the host's own menu carries. */
  offerInMenu(content: ShareContent): void;
  /** Ends when the player is back in the game. No host says whether anything was sent. */
  open(content: ShareContent): Promise<void>;
  /** The host's own dialog; true when confirmed. */
  ask(question: { title: string; message: string; confirm: string }): Promise<boolean>;
}

/** What a chat app offers for the list of the player's friends. */
export interface FriendHost {
  getOpenDataContext(): OpenDataContext;
  getSystemInfoSync(): { windowWidth: number; windowHeight: number };
  authorize(options: { scope: string; success(): void; fail(): void }): void;
  downloadFile(options: {
    url: string;
    fileType: string;
    success(result: { tempFilePath: string }): void;
    fail(error: unknown): void;
  }): void;
}

/** The separate program that alone may see the player's friends: see `src/openDataContext`. */
export interface OpenDataContext {
  /** It draws here. The game sets the size. */
  canvas: HTMLCanvasElement;
  postMessage(message: OpenDataMessage): void;
}

export type OpenDataMessage =
  | { viewType: 'invite' | 'updateInvite'; data: FriendListFields }
  | { viewType: 'inviteMark'; data: { myOpenId: string } }
  | { viewType: 'closeInvite'; data: object };

/** The list's box is in design units, its middle counted from the screen's, y up. */
export interface FriendListFields {
  width: number;
  height: number;
  x: number;
  y: number;
  emptyStr: string;
  shareGet: number;
  btnStr: string;
  descArr: string[];
  myOpenId: string;
  shareImg: string;
}

export interface ScreenRecorder {
  watch(watcher: { started(): void; stopped(videoPath: string): void; failed(error: unknown): void }): void;
  start(maxSeconds: number): void;
  stop(): void;
  share(videoPath: string): Promise<'shared' | 'tooShort' | 'failed'>;
}
