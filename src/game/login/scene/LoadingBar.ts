/** The bar, the knight who carries its end to the flag, and the status line. It never shows more than has arrived. */
import { Component, type Label, type Node } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { TextValues } from '#game/i18n/wording';
import type { MaskProgress } from '#game/module/MaskProgress';

const STATUS_KEYS = {
  start: 'COMMON_LOAD',
  compare: 'UPDATE_ANALYSIS',
  download: 'UPDATE_DOWNLOADING',
  noUpdate: 'UPDATE_LOAD_FAILED',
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
  proBar!: MaskProgress;
  proLab2!: Label;
  proLab!: Label;
  pointLab!: Label;
  /** Placed from the bar's left end. */
  walker!: Node;
  /** Absent while the host is still asked who is playing. */
  way?: { progress: number; step: keyof typeof STATUS_KEYS; amounts?: TextValues };

  private seconds = 0;
  private statusKey = '';
  private amounts?: TextValues;

  onEnable() {
    this.update(0);
  }

  update(dt: number) {
    this.seconds += dt;
    this.showProgress(dt);
    this.showStatus();
  }

  /** For a scene that ends before the bar could catch up. */
  fill() {
    if (this.way) this.way = { step: this.way.step, progress: 1 };
    this.proBar.Progress = 1;
  }

  private showProgress(dt: number) {
    const arrived = this.way?.progress ?? 0;
    const shown = arrived - Math.max(0, arrived - this.proBar.Progress) * Math.exp(-CATCH_UP * dt);
    this.proBar.Progress = shown;
    this.proLab2.string = `${Math.round(shown * 100)}%`;
    const stride = Math.sin(this.seconds * WALKER.stepsPerSecond * Math.PI);
    this.walker.setPosition(Math.max(WALKER.firstX, shown * this.proBar.node.width), Math.abs(stride) * WALKER.hop);
    this.walker.angle = stride * WALKER.tilt;
  }

  private showStatus() {
    const key = STATUS_KEYS[this.way?.step ?? 'login'];
    const amounts = this.way?.amounts;
    if (key !== this.statusKey || amounts !== this.amounts) i18nUtil.t(this.proLab, key, amounts);
    this.amounts = amounts;
    this.statusKey = key;
    const time = this.seconds % DOTS.round;
    this.pointLab.string = time < DOTS.second ? '.' : time < DOTS.third ? '..' : '...';
  }
}
