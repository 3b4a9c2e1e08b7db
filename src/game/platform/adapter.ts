/** Everything in which the editions differ. Each kind of host has one adapter; the game knows only this interface. */
import type { Language } from '#game/i18n/wording';

export interface PlatformAdapter {
  readonly os: OperatingSystem;
  /** Runs inside the game's own Android or iOS app. */
  readonly isNative: boolean;
  /** Absent where the edition has one language only, simplified Chinese. */
  deviceLanguage?(): Language;
  /** An option of the page's address; only a browser has them. */
  option(name: string): string | undefined;

  /** What begins a login: a typed name, a tap on the screen, or nothing at all. */
  readonly entry: 'byName' | 'onTap' | 'atOnce';
  /** The store whose user agreement the player must accept before `signIn`, if there is one. */
  agreementStore?(): string | undefined;
  /** Asks the host who is playing. A host may answer late, twice or never, so the answer goes to the watcher. */
  signIn(name?: string): void;
  /** Absent where there are no guest accounts. */
  signInAsGuest?(): void;
  /** Gives the function that ends the watch. */
  watchSignIn(watcher: SignInWatcher): () => void;
  /** Logins of a store among which the player chooses when the host does not sign in by itself. */
  storeLogins?(): StoreLogin[];

  /** Fills `Global.shopProductConf`, at once or a little later. */
  queryProducts(): void;
  showVideo(): Promise<VideoOutcome>;
  /** The second video route of the apps. */
  showVideoTolvek?(): Promise<VideoOutcome>;
  /** Absent where nothing can be shared. */
  readonly sharing?: Sharing;
  /** Absent where the host cannot record the screen. */
  readonly recorder?: ScreenRecorder;
  /** Gives the function that ends the watch. */
  watchBackKey(onPressed: () => void): () => void;
  rateApp(): void;
  logAttribution(event: string): void;
  /** Loads the game anew and signs the same player in. Only a page needs it: it never fetches failed code twice. */
  restart?(): void;
  exit(): void;
}

export type OperatingSystem = 'ios' | 'android' | 'other';

export interface SignInWatcher {
  signedIn(credentials: Credentials): void;
  failed(): void;
}

/** How a channel proves to the game server who is playing. */
export interface Credentials {
  /** The fields of the login request, in the order sent, not yet escaped. */
  fields: Record<string, string | number>;
  /** Present when the entry server is asked for the game server first; `from` names the channel. */
  hook?: { from?: string };
  /** Tells the host about the player, once the login answer is in the store. */
  afterLogin?(answer: { newUser?: unknown; changWei?: unknown }): void;
  /** Present when a new player is asked for the name and picture that the host knows. */
  askProfile?(): Promise<Profile | undefined>;
}

export interface Profile {
  name: string;
  headImg: string;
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

export interface ScreenRecorder {
  watch(watcher: { started(): void; stopped(videoPath: string): void; failed(error: unknown): void }): void;
  start(maxSeconds: number): void;
  stop(): void;
  share(videoPath: string): Promise<'shared' | 'tooShort' | 'failed'>;
}
