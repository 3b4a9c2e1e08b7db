/** A number that pops up over a unit and floats away: red for damage, green for healing, and larger for a skill. */
import { Component, clamp, easing, type Label, type Node, tween } from '#engine';
import { type FloatingNumber, hideFontUpItem } from '#game/module/effects/fontUp';
import { color } from './widgets/palette';

const COLORS = { gain: '#cdf0b0', loss: '#ff8478', skill: '#ff7a4d', ownLoss: '#e0312c' };
const SCALES = { start: 0.8, plain: { peak: 1, rest: 0.6 }, skill: { peak: 1.2, rest: 0.8 } };
const RISE = 60;
/** A longer number is drawn smaller, or it would lie on the neighbours. */
const WIDEST = 140;
/** Healing is drawn smaller, so that damage is read first. */
const GAIN_SIZE = 0.7;
/** The height of a number at scale 1. */
const LINE_HEIGHT = 52;
/** A new number goes above an older one if it starts this much higher. Otherwise it pushes the older one up. */
const CLEARLY_HIGHER = 25;
const SHRINK = 0.8;
/** How far a newer number pushes an older one up in a second. */
const PUSH_SPEED = 1000;
/** From the middle of the tag to the minus sign. */
const TAG_GAP = 20;

/** The numbers over each unit, from the lowest to the highest. */
const columns = new WeakMap<object, FontUp[]>();

export class FontUp extends Component {
  label!: Label;
  skillTip!: Node;
  /** Holds the number and its tag. */
  stack!: Node;
  /** The unit that was hit or healed. */
  over?: object;
  /** The number is drawn no higher than this; not set yet on a new one. */
  ceiling?: number;

  #column: FontUp[] = [];
  #startY = 0;
  #lift = 0;
  /** How far above its own place it is drawn now; not set yet on a new number, which starts at its `goal`. */
  #raised?: number;

  get halfWidth() {
    const { label, skillTip, stack, node } = this;
    return (label.textWidth / 2 + (skillTip.active ? TAG_GAP : 0)) * stack.scale * node.scale;
  }

  get halfHeight() {
    return (LINE_HEIGHT / 2) * this.stack.scale * this.node.scale;
  }

  /** The y of its middle as it is drawn. */
  get height() {
    return this.node.y + this.stack.y * this.node.scale;
  }

  initItem({ num, pos, lift = 0, isSkill = false, over = this, isOurs }: FloatingNumber) {
    const { node, label, skillTip, stack } = this;
    const isGain = num >= 0;
    const hasTag = isSkill && !isGain;
    const isOwnLoss = isOurs && !isGain;
    label.color = isGain ? COLORS.gain : isOwnLoss ? COLORS.ownLoss : isSkill ? COLORS.skill : COLORS.loss;
    label.outlineColor = isOwnLoss ? color.paper : color.ink;
    label.string = `${isGain ? '+' : ''}${Math.round(num)}`;
    label.node.x = hasTag ? TAG_GAP : 0;
    skillTip.active = hasTag;
    skillTip.x = -label.textWidth / 2;
    stack.scale = Math.min(isGain ? GAIN_SIZE : 1, WIDEST / label.textWidth);
    this.#lift = lift;
    this.#startY = pos.y;
    this.over = over;
    this.ceiling = undefined;
    this.#raised = undefined;
    this.joinColumn(over);

    const { peak, rest } = isSkill ? SCALES.skill : SCALES.plain;
    node.position = pos;
    node.opacity = 255;
    node.scale = SCALES.start;
    tween(node)
      .to(0.2, { scale: peak }, easing.quadOut)
      .to(0.3, { scale: rest }, easing.quadOut)
      .to(0.8, { y: pos.y + RISE, opacity: 0 }, easing.quintOut)
      .call(() => hideFontUpItem(node))
      .start();
    this.stack.y = this.goal / node.scale;
  }

  override lateUpdate(dt: number) {
    const { goal, node, stack } = this;
    const step = PUSH_SPEED * dt;
    this.#raised = this.#raised === undefined ? goal : clamp(goal, this.#raised - step, this.#raised + step);
    stack.y = this.#raised / node.scale;
  }

  /** How far above its own place it should be: clear of the numbers below, but under the `ceiling`. */
  private get goal(): number {
    this.makeRoom();
    const above = this.#column.slice(this.#column.indexOf(this) + 1);
    // The more a number has faded, the less room it gets.
    const room = above.reduce((sum, one) => sum + (2 * one.halfHeight * one.node.opacity) / 255, this.halfHeight);
    const highest = (this.ceiling ?? Number.POSITIVE_INFINITY) - room - this.node.y;
    return Math.min(this.#lift, highest);
  }

  override onDisable() {
    const place = this.#column.indexOf(this);
    if (place >= 0) this.#column.splice(place, 1);
    // In the pool it must not keep the unit, and with it the whole fight, in memory.
    this.over = undefined;
  }

  /** Moves up as far as the numbers below need, and returns the upper end of its own room. */
  private makeRoom(): number {
    const { node, halfHeight } = this;
    const below = this.#column[this.#column.indexOf(this) - 1];
    if (below) this.#lift = Math.max(this.#lift, below.makeRoom() + halfHeight - node.y);
    return node.y + this.#lift + halfHeight;
  }

  private joinColumn(over: object) {
    const column = columns.get(over) ?? [];
    columns.set(over, column);
    const above = column.findIndex((other) => other.#startY > this.#startY - CLEARLY_HIGHER);
    column.splice(above < 0 ? column.length : above, 0, this);
    for (const other of column.slice(column.indexOf(this) + 1)) other.stack.scale *= SHRINK;
    this.#column = column;
  }
}
