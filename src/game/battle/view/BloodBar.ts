/** The health bar over a unit: five segments, red when low, and a shield bar above. */
import { Component, clamp, type Sprite } from '#engine';
import { CAMP, type Camp } from '../rules/constants';

const LOW_SHARE = 0.4;
const FADE_SECONDS = 0.15;
const FRAMES = { normal: 'images/battle/health', low: 'images/battle/health-low' };
const RIMS = { [CAMP.MINE]: 'images/battle/health-frame-mine', [CAMP.OTHER]: 'images/battle/health-frame-other' };

export class BloodBar extends Component {
  rim!: Sprite;
  bloodNodeArr!: Sprite[];
  extraBar!: Sprite;

  #extraTotal = 0;
  #visibleFor = 0;

  showSide(camp: Camp) {
    this.rim.path = RIMS[camp];
  }

  updateBlood(health: number, total: number, shield: number) {
    const share = health > 0 ? health / total : 0;
    this.bloodNodeArr.forEach((segment, index, { length }) => {
      segment.path = share < LOW_SHARE ? FRAMES.low : FRAMES.normal;
      segment.node.scaleX = clamp(share * length - index, 0, 1);
    });
    this.showShield(shield);
  }

  /** A new shield takes the place of what was left, and is shown full. */
  addExtraBlood(points: number) {
    this.#extraTotal = points;
    this.showShield(points);
  }

  show(seconds: number) {
    this.#visibleFor = seconds;
  }

  /** `dt` is in the fight's time, which stands still in a pause. */
  advance(dt: number) {
    this.#visibleFor = Math.max(0, this.#visibleFor - dt);
    this.node.active = this.#visibleFor > 0;
    this.node.opacity = 255 * Math.min(1, this.#visibleFor / FADE_SECONDS);
  }

  private showShield(points: number) {
    const extraNode = this.extraBar.node.parent;
    if (extraNode) extraNode.active = points > 0;
    if (points > 0) this.extraBar.node.scaleX = points / Math.max(points, this.#extraTotal);
  }
}
