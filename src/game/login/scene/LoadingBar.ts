/** The bar, the knight who carries its end to the flag, and the status line. It never shows more than has arrived. */
import { Component, type Label, type Node, type ProgressBar } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { Step, WayIn } from '../road/WayIn';

const STATUS_KEYS: Record<Step, string> = {
  login: 'SHOP_FUFEI51',
  profile: 'LOGIN_AUTHORISE',
  resources: 'SHOP_FUFEI49',
  scene: 'SHOP_FUFEI50',
};
/** How briskly the bar catches up with what has arrived, per second. */
const CATCH_UP = 12;
/** When the second and the third dot appear, and when all begins anew, in seconds. */
const DOTS = { second: 0.3, third: 0.6, round: 1.1 };
const WALKER = { firstX: 30, stepsPerSecond: 5, hop: 5, tilt: 4 };

export class LoadingBar extends Component {
  proBar!: ProgressBar;
  proLab2!: Label;
  proLab!: Label;
  pointLab!: Label;
  /** Placed from the bar's left end. */
  walker!: Node;
  /** Absent while the host is still asked who is playing. */
  way?: Pick<WayIn, 'progress' | 'step'>;

  private seconds = 0;
  private statusKey = '';

  onEnable() {
    this.update(0);
  }

  update(dt: number) {
    this.seconds += dt;
    this.showProgress(dt);
    this.showStatus();
  }

  private showProgress(dt: number) {
    const arrived = this.way?.progress ?? 0;
    const shown = arrived - Math.max(0, arrived - this.proBar.progress) * Math.exp(-CATCH_UP * dt);
    this.proBar.progress = shown;
    this.proLab2.string = `${Math.round(shown * 100)}%`;
    const stride = Math.sin(this.seconds * WALKER.stepsPerSecond * Math.PI);
    this.walker.setPosition(Math.max(WALKER.firstX, shown * this.proBar.node.width), Math.abs(stride) * WALKER.hop);
    this.walker.angle = stride * WALKER.tilt;
  }

  private showStatus() {
    const key = STATUS_KEYS[this.way?.step ?? 'login'];
    if (key !== this.statusKey) i18nUtil.t(this.proLab, key);
    this.statusKey = key;
    const time = this.seconds % DOTS.round;
    this.pointLab.string = time < DOTS.second ? '.' : time < DOTS.third ? '..' : '...';
  }
}
