/** A hero's figure that strolls to and fro. It is no battle unit: it has no stats and fights nobody. */
import { Component, Node, type Point, random, Skeleton, screen, tween } from '#engine';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { EFFECT } from './Effects';
import { dressFigure, WALK_SPEED } from './figure';

const SCREEN_MARGIN = 50;
const PAUSE_SECONDS = [3, 8] as const;
const SMOKE_SCALE = 0.45;

export interface WalkData {
  heroId: number;
  heroPos?: Point;
  spineScale?: number;
  /** The least and the greatest x in the parent's space; the screen's width when left out. */
  moveRange?: readonly number[];
  moveSpeed?: number;
  isHideSmoke?: boolean;
}

export class WalkHero extends Component {
  #skeleton?: Skeleton;
  #smoke?: Skeleton;
  #data?: WalkData;

  /** May be called again with another hero, who sets out from where the last one stands. */
  initData(data: WalkData) {
    this.#data = data;
    this.node.stopTweens();
    if (data.heroPos) this.node.position = data.heroPos;
    const row = getHeroInfoById(data.heroId);
    if (!row) return this.leave();
    this.#skeleton ??= this.node.addChild(new Node('walk')).addComponent(Skeleton);
    this.#skeleton.node.scale = data.spineScale ?? 1;
    const skeleton = this.#skeleton;
    dressFigure(skeleton, row, this.node);
    skeleton.whenReady(() => this.#data === data && this.move(skeleton, data));
  }

  /** Removes only its own parts: the screen may have hung a name over the figure. */
  private leave() {
    for (const part of ['walk', 'fire']) this.node.getChildByName(part)?.destroy();
    this.#skeleton = this.#smoke = undefined;
  }

  private move(skeleton: Skeleton, data: WalkData) {
    const { spineScale = 1, moveSpeed = WALK_SPEED, moveRange = [] } = data;
    const [least, greatest] = moveRange.length >= 2 ? moveRange : this.screenRange();
    const x = random.between(least, greatest);
    skeleton.node.scale = spineScale;
    if (x < this.node.x) skeleton.node.scaleX *= -1;
    skeleton.timeScale = moveSpeed / spineScale / WALK_SPEED;
    skeleton.play('walk', { loop: true });
    if (data.isHideSmoke) this.hideSmoke();
    else this.showSmoke(skeleton.node);
    tween(this.node)
      .to(Math.abs(x - this.node.x) / moveSpeed, { x })
      .call(() => {
        skeleton.timeScale = 1;
        skeleton.play('idle', { loop: true });
        this.hideSmoke();
      })
      .delay(random.int(...PAUSE_SECONDS))
      .call(() => this.move(skeleton, data))
      .start();
  }

  private showSmoke(figure: Node) {
    this.#smoke ??= figure
      .addChild(new Node('smoke'))
      .addComponent(Skeleton, { path: EFFECT.dust, animation: 'animation' });
    Object.assign(this.#smoke.node, { active: true, x: -20, scale: SMOKE_SCALE, zIndex: -1 });
  }

  private hideSmoke() {
    if (this.#smoke) this.#smoke.node.active = false;
  }

  private screenRange() {
    return [SCREEN_MARGIN, screen.width - SCREEN_MARGIN].map((x) => this.node.parent?.toLocal({ x, y: 0 }).x ?? x);
  }
}
