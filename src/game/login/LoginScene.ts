/** The way into the game. It shows one thing at a time: "Tap to Start", the bar, or a retry button. */
import { Component, clock, DESIGN_HEIGHT, type Label, type Node, reportError, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Credentials, Updater } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';
import { prepareDevice } from './prepareDevice';
import { showContact } from './road/contact';
import { LoginFailure } from './road/LoginFailure';
import { LoginFlow } from './road/LoginFlow';
import { selectServer } from './road/servers';
import { runUpdate } from './road/update';
import type { LoadingBar } from './scene/LoadingBar';

/** A host that shows its own sign-in may never answer, so taps count again after this long. */
const TAP_PAUSE_MS = 3000;
/** If the store has not signed the player in after this long, its login buttons are shown. */
const STORE_BUTTONS_SECONDS = 10;
/** How long the message about a failed update stays, so that it can be read. */
const NO_UPDATE_SECONDS = 1.2;
/** The lower end of an error message, from the top of the page. */
const PROBLEM_Y = { overButton: 1120, overStoreButtons: 1010 };

export class LoginScene extends Component {
  bar!: LoadingBar;
  twTips!: Node;
  /** A drawn button; the tap goes to the host's own button over it. */
  authBtn!: Node;
  loginNode!: Node;
  yybLoginNode!: Node;
  problemNode!: Node;
  problem!: Label;
  /** The node that holds all of the above. */
  deck!: Node;

  private loginFlow?: LoginFlow;
  private isLoginRunning = false;
  private tapPause?: number;
  private stopWatching?: () => void;

  onLoad() {
    prepareDevice();
    this.endTapPause();
    this.onResize();
    tween(this.twTips).to(0.5, { opacity: 0 }).to(1, { opacity: 255 }).repeatForever().start();
    EventCenter.onEvent(EventConst.VERTIFY_SUCCESS, this.startGame, this);
  }

  start() {
    Toast.init();
    selectServer(platform.option('server'));
    if (platform.updater) void this.updateFirst(platform.updater);
    else this.startGame();
  }

  update() {
    if (this.isLoginRunning) this.showOnly(this.loginFlow?.isAskingProfile ? this.authBtn : this.bar.node);
  }

  /** On a tall screen the controls stay in the middle of the hill. */
  onResize() {
    this.deck.y = -(this.node.height - DESIGN_HEIGHT) / 4;
  }

  onDestroy() {
    this.stopWatching?.();
    this.loginFlow?.cancel();
    this.endTapPause();
    EventCenter.offOwner(this);
  }

  startGame() {
    const store = platform.agreementStore?.();
    if (store) return void UIView._ins.showView(ViewType.UserAgreeView, LayerType.uiLayer, store);
    // Sign-ins count only from here on: a host that signs in by itself must not skip the update or the agreement.
    this.stopWatching ??= platform.watchSignIn({
      signedIn: (credentials) => this.onSignedIn(credentials),
      failed: () => this.showProblem(i18n.t('LOGIN_FAILED')),
    });
    if (platform.entry === 'atOnce') this.signIn();
    else this.showOnly(this.twTips);
  }

  onClickMainNode() {
    if (!this.twTips.active || this.isLoggingIn) return;
    Global.twLogining = true;
    this.tapPause = clock.setTimeout(() => this.endTapPause(), TAP_PAUSE_MS);
    platform.signIn();
  }

  onClickTwkf() {
    if (this.isLoggingIn) return;
    playClickSound();
    showContact(() => this.isValid && !this.isLoggingIn);
  }

  onclickTwbinding() {
    if (this.isLoggingIn) return;
    playClickSound();
    UIView._ins.showView(ViewType.SettingLoginWayView, LayerType.uiLayer);
  }

  onClickAge() {
    UIView._ins.showView(ViewType.AgeView, LayerType.uiLayer);
  }

  /** Goes on after the last step that succeeded. A host's proof of identity is good for one login only. */
  onClickBtn() {
    playClickSound();
    if (this.loginFlow?.isLoggedIn) void this.runLogin(this.loginFlow);
    else this.startGame();
  }

  private get isLoggingIn() {
    return Global.twLogining || this.isLoginRunning;
  }

  private endTapPause() {
    clock.clear(this.tapPause);
    Global.twLogining = false;
  }

  private async updateFirst(updater: Updater) {
    this.showOnly(this.bar.node);
    const outcome = await runUpdate(updater, this.bar);
    if (!this.isValid) return;
    if (outcome === 'installed') {
      SoundManager._ins.stopMusic();
      updater.restart();
    } else this.scheduleOnce(this.startGame, outcome === 'failed' ? NO_UPDATE_SECONDS : 0);
  }

  private signIn() {
    this.bar.beginLogin();
    this.showOnly(this.bar.node);
    this.scheduleOnce(this.offerStoreLogins, STORE_BUTTONS_SECONDS);
    platform.signIn();
  }

  private offerStoreLogins() {
    this.yybLoginNode.active = !this.isLoginRunning && !this.loginFlow?.isLoggedIn;
  }

  private onSignedIn(credentials: Credentials) {
    if (this.isLoginRunning) return;
    this.loginFlow = new LoginFlow(credentials, this.bar);
    void this.runLogin(this.loginFlow);
  }

  private async runLogin(loginFlow: LoginFlow) {
    this.isLoginRunning = true;
    if (!this.bar.node.active) this.bar.beginLogin();
    this.showOnly(this.bar.node);
    const problem = await loginFlow.run().catch((error) => {
      if (error instanceof LoginFailure) return error.message;
      reportError(error, 'Entering the game');
      return i18n.t('HERO_BUFF_124');
    });
    if (!problem || !this.isValid) return;
    this.isLoginRunning = false;
    this.showProblem(problem);
  }

  private showProblem(message: string) {
    if (this.isLoginRunning) return;
    const hasStoreLogins = this.yybLoginNode.children.length > 0;
    const ownStart = platform.entry === 'onTap' ? this.twTips : hasStoreLogins ? this.yybLoginNode : this.loginNode;
    const control = this.loginFlow?.isLoggedIn ? this.loginNode : ownStart;
    this.endTapPause();
    this.showOnly(control);
    this.problemNode.y = -(control === this.yybLoginNode ? PROBLEM_Y.overStoreButtons : PROBLEM_Y.overButton);
    this.problemNode.active = true;
    this.problem.string = message;
  }

  private showOnly(shown: Node) {
    const all = [this.bar.node, this.twTips, this.authBtn, this.loginNode, this.yybLoginNode];
    for (const node of [...all, this.problemNode]) node.active = node === shown;
  }
}
