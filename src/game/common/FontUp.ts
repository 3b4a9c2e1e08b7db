/** A number that pops up over a unit and floats away: red for a loss, larger and with a tag for a skill's, green for a gain. */
import { Component, easing, type Label, type Node, tween } from '#engine';
import { type FloatingNumber, hideFontUpItem } from '#game/module/effects/fontUp';

const COLORS = { gain: '#b6f77c', loss: '#ff8478', skill: '#ff7a4d' };
const SCALES = { start: 0.8, plain: { peak: 1, rest: 0.6 }, skill: { peak: 1.2, rest: 0.8 } };
const RISE = 60;
/** From the middle of the tag to the minus sign. */
const TAG_GAP = 20;

export class FontUp extends Component {
  label!: Label;
  skillTip!: Node;

  initItem({ num, pos, isSkill = false }: FloatingNumber) {
    const { node, label, skillTip } = this;
    const isGain = num >= 0;
    const hasTag = isSkill && !isGain;
    label.color = isGain ? COLORS.gain : isSkill ? COLORS.skill : COLORS.loss;
    label.string = `${isGain ? '+' : ''}${Math.round(num)}`;
    label.node.x = hasTag ? TAG_GAP : 0;
    skillTip.active = hasTag;
    skillTip.x = -label.textWidth / 2;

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
  }
}
