/**
 * What a shooter does between his shots: a spark at his weapon grows until it flies. A blow makes him begin anew, and the
 * spark goes up in dust. Without it, whoever is shot at too often to shoot back would seem to do nothing.
 */
import { Node, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import { HERO_STATE } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import type { AnimationName } from '../rules/unit/figureTimings';
import { EFFECT, type Effects } from './Effects';
import { circle, SIDE_PAINT } from './TeamDisc';
import type { UnitView } from './UnitView';

const WINDING_UP: AnimationName[] = ['start', 'prepare'];
/** It has two thirds of its size after so long. */
const SECONDS = 0.6;
const RADIUS = { rim: 15, core: 10 };
const DUST_SCALE = 0.4;

const isWindingUp = ({ heroState, figure }: BaseHero) =>
  heroState === HERO_STATE.ATTACK && WINDING_UP.includes(figure.animation);

export class Charge {
  readonly node = new Node('charge');
  private seconds = 0;

  constructor(
    private readonly unit: BaseHero,
    layer: Node,
    private readonly dust: Effects,
  ) {
    this.node.addComponent(Polygons, { outlines: [circle(RADIUS.rim)], color: SIDE_PAINT[unit.camp] });
    this.node
      .addChild(new Node('core'))
      .addComponent(Polygons, { outlines: [circle(RADIUS.core)], color: color.paper });
    layer.addChild(this.node);
  }

  advance(dt: number, view: UnitView) {
    const { unit, node } = this;
    if (isWindingUp(unit)) this.seconds += dt;
    else if (this.seconds > 0) {
      if (unit.heroState === HERO_STATE.REPEL) this.dust.play(EFFECT.puff, node.position, { scale: DUST_SCALE });
      this.seconds = 0;
    }
    node.active = this.seconds > 0;
    if (!node.active) return;
    node.position = view.bone('fire');
    node.zIndex = view.node.zIndex + 0.5;
    node.scale = 1 - Math.exp(-this.seconds / SECONDS);
  }
}
