/** The steps from a signed-in player to the main scene. After a failure, `run` goes on with the step that failed. */
import { clock, director, storage } from '#engine';
import { takeHostProfile } from '#game/common/hostProfile';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { LoginAnswer } from '#game/data/records';
import { initFontUpPool } from '#game/module/effects/fontUp';
import { LayerType } from '#game/module/LayerType';
import { applySoundOptions } from '#game/module/sound/soundOptions';
import { UIView } from '#game/module/UIView';
import { HOME_VIEWS, ViewType } from '#game/module/ViewType';
import type { Credentials } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';
import type { LoadingBar } from '../scene/LoadingBar';
import { loadConfiguration } from './configuration';
import { loadOwnMap, startHomeLoads } from './homeAssets';
import { LoginFailure } from './LoginFailure';
import { logIn } from './logIn';

/** How long the login waits for the store to name its prices. */
const PRICE_WAIT = { checks: 15, pauseMs: 100 };
/** The share of the bar that the home screen's assets fill. The rest is left for the steps after them. */
const ASSETS_SHARE = 0.5;

/** Kept for the next attempt: the browser does not fetch a failed script again, so only a restart can help then. */
let haveAssetsFailed = false;

export class LoginFlow {
  /** True while the host asks for the player's profile, with an unseen button over the whole screen. */
  isAskingProfile = false;
  private answer?: LoginAnswer;
  private hasTables = false;
  private isAbandoned = false;

  constructor(
    private readonly credentials: Credentials,
    private readonly bar: Pick<LoadingBar, 'progress' | 'wait' | 'fill'>,
  ) {}

  get isLoggedIn() {
    return this.answer !== undefined;
  }

  async run() {
    const isRetry = haveAssetsFailed;
    // The login's request goes first, since a browser opens only a few connections to a server.
    const loggedIn = this.logIn();
    const assetsCame = this.loadAssets();
    const steps = [
      () => loggedIn,
      () => this.loadTables(),
      async () => (await assetsCame) || this.onAssetsMissing({ isRetry }),
      () => this.bar.wait(),
      () => this.prepareViews(),
      () => this.bar.fill(),
      () => this.awaitPrices(),
      () => this.enter(),
    ];
    for (const step of steps) if (!this.isAbandoned) await step();
  }

  /** Called when the login scene closes, so that a login that is still under way does not open the game. */
  cancel() {
    this.isAbandoned = true;
  }

  private async logIn() {
    if (this.answer) return;
    this.answer = await logIn(this.credentials);
    if (!this.answer.newUser || !this.credentials.askProfile) return;
    this.isAskingProfile = true;
    const profile = await this.credentials.askProfile();
    this.isAskingProfile = false;
    if (profile) takeHostProfile(profile);
  }

  private async loadTables() {
    if (this.hasTables) return;
    await loadConfiguration(this.answer?.configUrl ?? '');
    this.hasTables = true;
    // `prepareViews` requests the map again, and reports a failure.
    loadOwnMap().catch(() => {});
    platform.queryProducts();
  }

  /**
   * Loads home's assets, and returns whether all have come. It never rejects, as nothing awaits it during the login.
   */
  private async loadAssets() {
    const loads = startHomeLoads();
    let come = 0;
    const advance = () => {
      this.bar.progress = (ASSETS_SHARE * ++come) / loads.length;
    };
    for (const load of loads) load.then(advance, () => {});
    const results = await Promise.allSettled(loads);
    const failed = results.find((result) => result.status === 'rejected');
    if (failed) console.warn('The home screen did not load:', failed.reason);
    haveAssetsFailed = failed !== undefined;
    return !failed;
  }

  private async onAssetsMissing({ isRetry }: { isRetry: boolean }) {
    if (!isRetry || !platform.restart) throw new LoginFailure('LOGIN_NO_ASSETS');
    // This fails if the server cannot be reached. A restart would then end on the browser's error page.
    await loadConfiguration(this.answer?.configUrl ?? '');
    this.cancel();
    platform.restart();
  }

  private async prepareViews() {
    await loadOwnMap().catch((error) => {
      console.warn('The map did not load:', error);
      throw new LoginFailure('LOGIN_NO_ASSETS');
    });
    applySoundOptions();
    initFontUpPool();
    for (const view of HOME_VIEWS) await UIView._ins.preloadView(view, LayerType.uiLayer);
  }

  private async awaitPrices() {
    if (!Global.isTW || !platform.isNative) return;
    for (let check = 0; check < PRICE_WAIT.checks && Global.shopProductConf.length === 0; check++) {
      await new Promise<void>((resolve) => clock.setTimeout(resolve, PRICE_WAIT.pauseMs));
    }
  }

  /** Opens the main scene. Where an agreement is due, its screen does so once the player has accepted. */
  private async enter() {
    if (this.answer?.newUser) platform.reportRole?.('creatRole', '0');
    const hasAgreed = !this.answer?.newUser && storage.get(`UserAgree_${Data.envConf.qqPrivateVersion}`);
    if (Global.isQQ && platform.sharing && !hasAgreed)
      await UIView._ins.showView(ViewType.UserAgreeView, LayerType.uiLayer);
    else await director.loadScene('MainScene');
  }
}
