/**
 * Cuts a fighter out of the crowd like a paper figure: a rim in his side's colour always says whose he is, and for a
 * moment after his blow he stands before white paper, in front of his friends.
 */
import { easing, lerp, Node, Silhouette, type Skeleton } from '#engine';
import { color } from '#game/common/widgets/palette';
import type { Camp } from '../rules/constants';
import { SIDE_PAINT } from './TeamDisc';
import type { UnitView } from './UnitView';

const SECONDS = 0.45;
/** What is left of a flare when somebody else strikes, as a share of its time. */
const DIMMED = 0.12;
/** Of the figure at its blow. */
const GROWTH = 0.08;
/** How far the rim reaches beyond a figure at rest and at its blow, and how much of that is paper then. */
const RIM = { rest: 5, blow: 15, paper: 9 };
/** Further than all lanes are apart. */
const IN_FRONT = 1000;

export class Flare {
  readonly node = new Node('rim');
  private readonly rim: Silhouette;
  private readonly paper: Silhouette;
  private left = 0;

  constructor(camp: Camp, layer: Node) {
    this.rim = this.node.addComponent(Silhouette);
    this.node.color = SIDE_PAINT[camp];
    this.paper = this.node.addChild(new Node('flare')).addComponent(Silhouette);
    this.paper.node.color = color.paper;
    this.paper.node.active = false;
    layer.addChild(this.node);
  }

  /** The factor on the figure's size. */
  get growth(): number {
    return 1 + GROWTH * this.strength;
  }

  /** On the order in which figures are drawn: the latest to strike is seen best. */
  get lead(): number {
    return this.left > SECONDS * DIMMED ? IN_FRONT * (1 + this.left / SECONDS) : 0;
  }

  begin() {
    this.left = SECONDS;
  }

  /** It is another's turn. */
  dim() {
    this.left = Math.min(this.left, SECONDS * DIMMED);
  }

  /** After the figure has been placed. */
  advance(dt: number, { node: figure, scale, unit }: UnitView, skeleton: Skeleton) {
    this.left = Math.max(0, this.left - dt);
    const { node, rim, paper, strength } = this;
    node.active = figure.opacity > 0 && !unit.isDead;
    if (!node.active) return;
    node.position = figure.position;
    node.scaleX = figure.scaleX;
    node.scaleY = figure.scaleY;
    node.angle = figure.angle;
    node.zIndex = figure.zIndex - 0.5;
    skeleton.cutOut(rim, lerp(RIM.rest, RIM.blow, strength) / scale);
    paper.node.active = this.left > 0 && skeleton.cutOut(paper, (RIM.paper * strength) / scale);
  }

  /** 1 at the blow, and then less and less quickly nothing. */
  private get strength(): number {
    return easing.quadOut(this.left / SECONDS);
  }
}
