/** A number that pops up over a unit and floats away: red for a loss, green for a gain. */
import { Component, easing, type Label, type Node, tween } from '#engine';
import { type FloatingNumber, hideFontUpItem } from '#game/module/effects/fontUp';

const COLORS = { gain: '#b6f77c', loss: '#ff8478', skill: '#ff7a4d', critical: '#ffc431' };
const SCALES = { start: 0.8, plain: { peak: 1, rest: 0.6 }, strong: { peak: 1.2, rest: 0.8 } };
const RISE = 60;
/** From the middle of the tag to the minus sign. */
const TAG_GAP = 20;

interface Lettering extends FloatingNumber {
  isCritical?: boolean;
  /** Of a loss. */
  paint?: string;
}

export class FontUp extends Component {
  label!: Label;
  skillTip!: Node;

  /** Again for another number in its place. */
  initItem({ num, pos, isSkill = false, isCritical = false, paint }: Lettering) {
    const { node, label, skillTip } = this;
    const isGain = num >= 0;
    const lossPaint = paint ?? (isSkill ? COLORS.skill : isCritical ? COLORS.critical : COLORS.loss);
    label.color = isGain ? COLORS.gain : lossPaint;
    label.string = `${isGain ? '+' : ''}${Math.round(num)}`;
    skillTip.active = isSkill && !isGain;
    label.node.x = skillTip.active ? TAG_GAP : 0;
    skillTip.x = -label.textWidth / 2;

    const { peak, rest } = isSkill || isCritical ? SCALES.strong : SCALES.plain;
    node.position = pos;
    node.opacity = 255;
    node.scale = SCALES.start;
    node.stopTweens();
    tween(node)
      .to(0.2, { scale: peak }, easing.quadOut)
      .to(0.3, { scale: rest }, easing.quadOut)
      .to(0.8, { y: pos.y + RISE, opacity: 0 }, easing.quintOut)
      .call(() => hideFontUpItem(node))
      .start();
  }
}
