/** The way into the game. It shows one thing at a time: the name form, "Tap to Start", the bar, or a retry button. */
import { Component, clock, DESIGN_HEIGHT, type Label, type Node, reportError } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { Credentials } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';
import { prepareDevice } from './prepareDevice';
import { LoginFailure } from './road/LoginFailure';
import { dealServer } from './road/servers';
import { WayIn } from './road/WayIn';
import type { LoadingBar } from './scene/LoadingBar';
import type { NameForm } from './scene/NameForm';

/** A host that shows its own sign-in may never answer, so taps count again after this long. */
const TAP_PAUSE_MS = 3000;
/** A store that has not signed the player in by then gets its buttons. */
const STORE_BUTTONS_SECONDS = 10;
/** Where the message of a failure ends, from the top of the page. */
const PROBLEM_Y = { overForm: 906, overButton: 1120, overStoreButtons: 1010 };

export class LoginScene extends Component {
  bar!: LoadingBar;
  form!: NameForm;
  twTips!: Node;
  loginNode!: Node;
  yybLoginNode!: Node;
  problemNode!: Node;
  problem!: Label;
  /** Holds all of the above. */
  deck!: Node;

  private way?: WayIn;
  private isWalking = false;
  private lastTapTime = Number.NEGATIVE_INFINITY;
  private stopWatching?: () => void;

  onLoad() {
    prepareDevice();
    this.onResize();
    this.form.onSubmit = (name) => this.signIn(name);
    this.form.fill(platform.option('uname') || undefined);
    this.stopWatching = platform.watchSignIn({
      signedIn: (credentials) => this.onSignedIn(credentials),
      failed: () => this.showProblem(i18n.t('LOGIN_FAILED')),
    });
    EventCenter.onEvent(EventConst.VERTIFY_SUCCESS, this.startGame, this);
  }

  start() {
    Toast.init();
    dealServer(platform.option('server'));
    this.startGame();
  }

  /** On a tall screen the controls stay in the middle of the hill. */
  onResize() {
    if (this.deck) this.deck.y = -(this.node.height - DESIGN_HEIGHT) / 4;
  }

  onDestroy() {
    this.stopWatching?.();
    this.way?.abandon();
    EventCenter.offOwner(this);
  }

  startGame() {
    const store = platform.agreementStore?.();
    const name = platform.option('uname');
    if (store) UIView._ins.showView(ViewType.UserAgreeView, LayerType.uiLayer, store);
    else if (platform.entry === 'atOnce' || name) this.signIn(name);
    else this.showOnly(platform.entry === 'byName' ? this.form.node : this.twTips);
  }

  onClickMainNode() {
    if (!this.twTips.active || clock.now() - this.lastTapTime < TAP_PAUSE_MS) return;
    this.lastTapTime = clock.now();
    platform.signIn();
  }

  /** Goes on where the last attempt ended. A host's proof of identity is good for one login only. */
  onClickBtn() {
    playClickSound();
    if (this.way?.isLoggedIn) void this.walk(this.way);
    else this.startGame();
  }

  private signIn(name?: string) {
    this.bar.way = undefined;
    this.showOnly(this.bar.node);
    this.scheduleOnce(this.offerStoreLogins, STORE_BUTTONS_SECONDS);
    platform.signIn(name);
  }

  private offerStoreLogins() {
    this.yybLoginNode.active = !this.isWalking && !this.way?.isLoggedIn;
  }

  private onSignedIn(credentials: Credentials) {
    if (this.isWalking) return;
    this.way = new WayIn(credentials);
    void this.walk(this.way);
  }

  private async walk(way: WayIn) {
    this.isWalking = true;
    this.bar.way = way;
    this.showOnly(this.bar.node);
    const problem = await way.walk().catch((error) => {
      if (error instanceof LoginFailure) return error.message;
      reportError(error, 'Entering the game');
      return i18n.t('HERO_BUFF_124');
    });
    if (!problem || !this.isValid) return;
    this.isWalking = false;
    this.showProblem(problem);
  }

  private showProblem(message: string) {
    if (this.isWalking) return;
    const ownStart = { byName: this.form.node, onTap: this.twTips, atOnce: this.loginNode }[platform.entry];
    const control = this.way?.isLoggedIn ? this.loginNode : ownStart;
    this.lastTapTime = Number.NEGATIVE_INFINITY;
    this.showOnly(control);
    this.offerStoreLogins();
    const hasStoreButtons = this.yybLoginNode.active && this.yybLoginNode.children.length > 0;
    const overButtons = hasStoreButtons ? PROBLEM_Y.overStoreButtons : PROBLEM_Y.overButton;
    this.problemNode.y = -(control === this.form.node ? PROBLEM_Y.overForm : overButtons);
    this.problemNode.active = true;
    this.problem.string = message;
  }

  private showOnly(shown: Node) {
    const all = [this.bar.node, this.form.node, this.twTips, this.loginNode, this.yybLoginNode, this.problemNode];
    for (const node of all) node.active = node === shown;
  }
}
