/** A number that pops up over a unit and floats away: red for a loss, larger and with a tag for a skill's, green for a gain. */
import { Component, easing, type Label, type Node, tween } from '#engine';
import { type FloatingNumber, hideFontUpItem } from '#game/module/effects/fontUp';

const COLORS = { gain: '#cdf0b0', loss: '#ff8478', skill: '#ff7a4d' };
/** How far it reaches to either side when it is at its largest. */
const REACH = { plain: 76, skill: 114 };
const SCALES = { start: 0.8, plain: { peak: 1, rest: 0.6 }, skill: { peak: 1.2, rest: 0.8 } };
const RISE = 60;
/** A longer number is drawn smaller, or it would lie on the neighbours. */
const WIDEST = 140;
/** Healing is read after the blows. */
const GAIN_SIZE = 0.7;
/** What comes after it over the same head lifts it so far, as it is drawn at scale 1 and as it rests, and makes it smaller. */
const LIFT = { drawn: 52, atRest: 30, size: 0.85, seconds: 0.1 };
/** From the middle of the tag to the minus sign. */
const TAG_GAP = 20;

export class FontUp extends Component {
  label!: Label;
  skillTip!: Node;
  /** Holds all that is seen. */
  stack!: Node;

  #over?: object;
  #height = 0;
  #lift = 0;
  #size = 1;

  get reach() {
    return this.skillTip.active ? REACH.skill : REACH.plain;
  }

  initItem({ num, pos, isSkill = false, over }: FloatingNumber) {
    const { node, label, skillTip, stack } = this;
    const others = over && node.parent ? node.parent.children.flatMap((one) => one.getComponent(FontUp) ?? []) : [];
    for (const other of others) if (other !== this && other.#over === over) other.makeRoom(pos.y);
    this.#over = over;
    this.#height = pos.y;
    this.#lift = 0;
    stack.stopTweens();
    stack.y = 0;
    const isGain = num >= 0;
    const hasTag = isSkill && !isGain;
    label.color = isGain ? COLORS.gain : isSkill ? COLORS.skill : COLORS.loss;
    label.string = `${isGain ? '+' : ''}${Math.round(num)}`;
    label.node.x = hasTag ? TAG_GAP : 0;
    skillTip.active = hasTag;
    skillTip.x = -label.textWidth / 2;
    this.#size = Math.min(isGain ? GAIN_SIZE : 1, WIDEST / label.textWidth);
    stack.scale = this.#size;

    const { peak, rest } = isSkill ? SCALES.skill : SCALES.plain;
    node.position = pos;
    node.opacity = 255;
    node.scale = SCALES.start;
    tween(node)
      .to(0.2, { scale: peak }, easing.quadOut)
      .to(0.3, { scale: rest }, easing.quadOut)
      .to(0.8, { y: pos.y + RISE, opacity: 0 }, easing.quintOut)
      .call(() => this.end())
      .start();
  }

  private end() {
    this.#over = undefined;
    hideFontUpItem(this.node);
  }

  private makeRoom(height: number) {
    if (this.#height < height) return;
    this.#height += LIFT.atRest;
    this.#lift += LIFT.drawn * this.#size;
    this.#size *= LIFT.size;
    tween(this.stack).to(LIFT.seconds, { y: this.#lift, scale: this.#size }).start();
  }
}
