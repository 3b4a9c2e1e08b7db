/** The status line, the bar, and the knight who carries its end to the flag. */
import { Component, type Label, type Node, random } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { TextValues } from '#game/i18n/wording';
import type { MaskProgress } from '#game/module/MaskProgress';

/** The status texts of a login, shown one after the other; the last one stays. */
const LOGIN_KEYS = ['SHOP_FUFEI49', 'SHOP_FUFEI50', 'SHOP_FUFEI51'];
const SECONDS_EACH = 2;
/** While the remaining time is unknown, the bar grows by one or two of these shares at each step. */
const WAITING = { share: 0.0005, stepSeconds: 0.01 };
/** The seconds at which the second and the third dot appear, and after which the dots start again. */
const DOTS = { second: 0.3, third: 0.6, round: 1.1 };
const WALKER = { firstX: 30, stepsPerSecond: 5, hop: 5, tilt: 4 };

export class LoadingBar extends Component {
  proBar!: MaskProgress;
  proLab2!: Label;
  proLab!: Label;
  pointLab!: Label;
  /** The knight, placed from the bar's left end. */
  walker!: Node;

  private seconds = 0;

  get progress() {
    return this.proBar.Progress;
  }
  set progress(share) {
    this.proBar.Progress = Math.min(1, share);
    this.proLab2.string = `${Math.floor(this.progress * 100)}%`;
  }

  update(dt: number) {
    this.seconds += dt;
    const stride = Math.sin(this.seconds * WALKER.stepsPerSecond * Math.PI);
    this.walker.setPosition(
      Math.max(WALKER.firstX, this.progress * this.proBar.node.width),
      Math.abs(stride) * WALKER.hop,
    );
    this.walker.angle = stride * WALKER.tilt;
    const time = this.seconds % DOTS.round;
    this.pointLab.string = time < DOTS.second ? '.' : time < DOTS.third ? '..' : '...';
  }

  tell(key: string, values?: TextValues) {
    i18nUtil.t(this.proLab, key, values);
  }

  beginLogin() {
    this.unscheduleAll();
    this.progress = 0;
    this.tell('COMMON_LOAD');
    for (const [turn, key] of LOGIN_KEYS.entries()) this.scheduleOnce(() => this.tell(key), turn * SECONDS_EACH);
  }

  /** Moves the bar on slowly until `fill` is called. A bar that is full before that starts again. */
  wait() {
    this.schedule(this.creep, WAITING.stepSeconds);
  }

  fill() {
    this.unschedule(this.creep);
    this.progress = 1;
  }

  private creep() {
    this.progress = this.progress < 1 ? this.progress + WAITING.share * random.int(1, 2) : 0;
  }
}
