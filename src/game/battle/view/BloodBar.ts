/** The health bar over a unit: five segments, red when low, and a shield bar above. It only shows; the unit counts. */
import { Component, clamp, type Sprite } from '#engine';

const LOW_SHARE = 0.4;
const FADE_SECONDS = 0.15;
const FRAMES = { normal: 'images/battle/health', low: 'images/battle/health-low' };

export class BloodBar extends Component {
  bloodNodeArr!: Sprite[];
  extraBar!: Sprite;

  #extraTotal = 0;
  #extra = 0;
  #health = Number.POSITIVE_INFINITY;
  #visibleFor = 0;

  /** Says whether health or shield have gone down. A shield that has grown is a new one, and shown full. */
  updateBlood(health: number, total: number, shield: number): boolean {
    const hasLost = health < Math.min(this.#health, total) || shield < this.#extra;
    this.#health = health;
    const share = health > 0 ? health / total : 0;
    this.bloodNodeArr.forEach((segment, index, { length }) => {
      segment.path = share < LOW_SHARE ? FRAMES.low : FRAMES.normal;
      segment.node.scaleX = clamp(share * length - index, 0, 1);
    });
    if (shield > this.#extra) this.#extraTotal = shield;
    this.#extra = Math.max(0, shield);
    const extraNode = this.extraBar.node.parent;
    if (extraNode) extraNode.active = shield > 0;
    if (shield > 0) this.extraBar.node.scaleX = shield / this.#extraTotal;
    return hasLost;
  }

  showFor(seconds: number) {
    this.#visibleFor = seconds + FADE_SECONDS;
  }

  /** By the fight's time, which may stand still. */
  advance(dt: number) {
    this.#visibleFor = Math.max(0, this.#visibleFor - dt);
    this.node.active = this.#visibleFor > 0;
    this.node.opacity = 255 * Math.min(1, this.#visibleFor / FADE_SECONDS);
  }
}
