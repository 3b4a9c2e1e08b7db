/** Shows one step: dims all but its control, puts the hand on it, and lets only that be touched. */
import {
  Button,
  Component,
  DESIGN_HEIGHT,
  DESIGN_WIDTH,
  type HollowOut,
  isUncovered,
  middleOf,
  type Node,
  type Point,
  type Rect,
  screen,
  type TouchEvent,
  targetsAt,
} from '#engine';
import { refuseTap } from '#game/module/effects/motions';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { GuidePerson } from './GuidePerson';
import type { StepRecord } from './GuideProxy';
import { narratorY } from './narratorY';

/** The seconds before a tap counts, so that a player who taps fast still sees the step. */
const SKIP_DELAY = { talking: 0.5, silent: 0.2 };
const HOLE = { seconds: 0.2, padding: 30, feather: 60 };
/** The distance that the narrator keeps from the control. */
const CLEARANCE = 20;
/** For a control further right than this, the hand is mirrored. */
const RIGHT_EDGE = 0.4 * DESIGN_WIDTH;

export class Spotlight extends Component {
  shade!: HollowOut;
  person!: GuidePerson;
  finger!: Node;
  /** Takes every touch that `admitsTouch` does not let through. */
  gate!: Node;
  /** Lies over the control once a tap counts. It notices a touch, but lets the control have it. */
  cover!: Node;
  onTapped?: () => void;

  /** What is shown: a control to tap, or the wait for a tap anywhere. */
  private aim?: Node | 'anywhere';
  private middle?: Point;
  private delay = 0;
  private isLookingThrough = false;

  override onLoad() {
    this.cover.swallowsTouch = false;
    this.cover.on('touchend', this.onCoverTouched, this);
    this.gate.on('touchend', this.onGateTouched, this);
    // The narrator's place depends on the screen's height.
    this.node.on('resize', () => {
      this.middle = undefined;
    });
    this.rest({ holdsTouches: true });
  }

  override update(dt: number) {
    this.delay -= dt;
    this.cover.active = this.middle !== undefined && this.delay <= 0;
  }

  override admitsTouch() {
    return !this.isLookingThrough;
  }

  /** Whether a tap would reach the node if the overlay were not there. */
  uncovers(node: Node) {
    return this.lookThrough(() => isUncovered(node));
  }

  letsThrough(point: Point) {
    return this.cover.active && this.cover.containsWorldPoint(point);
  }

  isAt(target: Node) {
    return this.aim === target;
  }

  /** Points at a control. Called in every frame of a step, since the control may move. */
  pointAt(target: Node, record: StepRecord, step: number) {
    const isNew = target !== this.aim;
    if (isNew) this.begin(target, record.Desc === undefined ? SKIP_DELAY.silent : SKIP_DELAY.talking);
    const middle = this.node.toLocal(middleOf(target));
    if (this.middle && Math.hypot(middle.x - this.middle.x, middle.y - this.middle.y) < 1) return;
    this.middle = middle;

    const { width, height } = target.worldBox;
    Object.assign(this.cover, middle, { width, height });
    Object.assign(this.finger, middle, { scaleX: middle.x > RIGHT_EDGE ? -1 : 1, active: true });
    this.shade.node.active = !record.undimmed;
    this.shade.circleTo(HOLE.seconds, middle, width / 2 + (record.ExRect ?? 0) + HOLE.padding, HOLE.feather);
    const { Desc, PersonPos = 0 } = record;
    if (Desc === undefined) return;
    this.person.node.y = narratorY((PersonPos * screen.height) / DESIGN_HEIGHT, this.boxOf(target));
    if (isNew) this.person.say(step, Desc);
  }

  awaitTap() {
    if (this.aim !== 'anywhere') this.begin('anywhere', SKIP_DELAY.silent);
  }

  rest({ holdsTouches }: { holdsTouches: boolean }) {
    this.aim = undefined;
    this.middle = undefined;
    for (const node of [this.shade.node, this.person.node, this.finger, this.cover]) node.active = false;
    this.gate.active = holdsTouches;
  }

  private boxOf(node: Node): Rect {
    const { width, height } = node.worldBox;
    const { x, y } = this.node.toLocal(middleOf(node));
    const [w, h] = [width + 2 * CLEARANCE, height + 2 * CLEARANCE];
    return { x: x - w / 2, y: y - h / 2, width: w, height: h };
  }

  private begin(aim: Node | 'anywhere', delay: number) {
    this.rest({ holdsTouches: true });
    this.shade.nodeSize();
    this.aim = aim;
    this.delay = delay;
  }

  /** Called just before the control gets the end of the touch: a button that is still pressed is about to act. */
  private onCoverTouched() {
    const { aim } = this;
    if (!aim || aim === 'anywhere') return;
    if (aim.getComponentsInChildren(Button).some(({ isPressed }) => isPressed)) this.onTapped?.();
  }

  /** After a tap beside the control, the hand and whatever was tapped shake, and all but the control is dimmed. */
  private onGateTouched({ location }: TouchEvent) {
    if (this.delay > 0 || !this.aim) return;
    if (this.aim === 'anywhere') return this.onTapped?.();
    const [tapped] = this.lookThrough(() => targetsAt(location));
    SoundManager._ins.playEffect(SoundType.notice);
    this.shade.node.active = true;
    refuseTap(this.finger);
    if (tapped?.getComponent(Button)) refuseTap(tapped);
  }

  private lookThrough<Sight>(look: () => Sight) {
    this.isLookingThrough = true;
    const sight = look();
    this.isLookingThrough = false;
    return sight;
  }
}

/** Blocks all touches but those on the step's control. */
export class TouchBlocker extends Component {
  spotlight!: Spotlight;

  override admitsTouch(point: Point) {
    return !this.spotlight.letsThrough(point);
  }
}
