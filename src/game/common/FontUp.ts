/** A number that pops up over a unit and floats away: red for a loss, green for a gain. */
import { Component, clamp, easing, type Label, type Node, type Point, type Polygons, tween } from '#engine';
import { type FloatingNumber, hideFontUpItem } from '#game/module/effects/fontUp';

const COLORS = { gain: '#b6f77c', loss: '#ff8478', skill: '#ff7a4d', critical: '#ffc431', onPlate: '#ffffff' };
const SCALES = { start: 0.8, plain: { peak: 1, rest: 0.6 }, strong: { peak: 1.2, rest: 0.8 } };
const RISE = 60;
/** A number on a plate stays as it is until it goes all at once: half faded, it would be neither read nor gone. */
const STAY = { scale: 0.85, seconds: 0.3, leave: 0.07 };
const [POP, SETTLE] = [0.2, 0.1];
/** Of a number on a plate. */
export const LETTERING_SECONDS = POP + SETTLE + STAY.seconds + STAY.leave;
/** Half the height of the plate, its rim, and by how much it is longer than the digits. */
const PLATE = { height: 26, rim: 6, ends: 8, corners: 8 };
/** Of the plate's tail: half its width at the plate, and how far it stands out. */
const TAIL = { width: 12, length: 16 };
const OUTLINE = { bare: { outlineWidth: 7, outlineDrop: 4 }, onPlate: { outlineWidth: 3, outlineDrop: 2 } };
/** From the middle of the tag to the minus sign, and half its width. */
const TAG = { gap: 20, half: 22 };

interface Lettering extends FloatingNumber {
  isCritical?: boolean;
  /** The colour of a plate under the digits; a number that has one stays where it is. */
  plate?: string;
}

/** A bar with round ends, and a tail that points down at `tip`. */
function bubble(halfWidth: number, radius: number, tip: number): Point[][] {
  const end = (side: number) =>
    Array.from({ length: PLATE.corners + 1 }, (_, i) => {
      const angle = (Math.PI * i) / PLATE.corners - Math.PI / 2;
      return { x: side * (halfWidth + radius * Math.cos(angle)), y: side * radius * Math.sin(angle) };
    });
  const [root, grown] = [clamp(tip, -halfWidth, halfWidth), radius - PLATE.height];
  const tail = [
    { x: root - TAIL.width - grown, y: -PLATE.height },
    { x: root + TAIL.width + grown, y: -PLATE.height },
    { x: clamp(tip, root - TAIL.width, root + TAIL.width), y: -PLATE.height - TAIL.length - 1.5 * grown },
  ];
  return [[...end(1), ...end(-1)], tail];
}

export class FontUp extends Component {
  label!: Label;
  skillTip!: Node;
  rim!: Polygons;
  plate!: Polygons;

  #tip = 0;

  /** How far it reaches to the left and to the right of its place. */
  get reach(): [left: number, right: number] {
    const { label, skillTip } = this;
    const plate = this.halfBar + PLATE.height + PLATE.rim;
    const tag = skillTip.active ? TAG.half - skillTip.x : 0;
    return [Math.max(plate - label.node.x, tag), plate + label.node.x];
  }

  /** Again for another number in its place. */
  initItem({ num, pos, isSkill = false, isCritical = false, plate }: Lettering) {
    const { node, label, skillTip } = this;
    const isGain = num >= 0;
    const plain = plate ? COLORS.onPlate : isSkill ? COLORS.skill : COLORS.loss;
    const lossPaint = isCritical && (plate || !isSkill) ? COLORS.critical : plain;
    label.color = isGain ? COLORS.gain : lossPaint;
    Object.assign(label, plate ? OUTLINE.onPlate : OUTLINE.bare);
    label.string = `${isGain ? '+' : ''}${Math.round(num)}`;
    skillTip.active = isSkill && !isGain;
    label.node.x = skillTip.active ? TAG.gap : 0;
    skillTip.x = -label.textWidth / 2;
    this.showPlate(plate);

    const { peak, rest } = isSkill || isCritical ? SCALES.strong : SCALES.plain;
    node.position = pos;
    node.opacity = 255;
    node.scale = SCALES.start;
    node.stopTweens();
    const popped = tween(node).to(POP, { scale: peak }, easing.quadOut);
    const leaving = plate
      ? popped
          .to(SETTLE, { scale: peak * STAY.scale })
          .delay(STAY.seconds)
          .to(STAY.leave, { scale: 0 })
      : popped.to(0.3, { scale: rest }, easing.quadOut).to(0.8, { y: pos.y + RISE, opacity: 0 }, easing.quintOut);
    leaving.call(() => hideFontUpItem(node)).start();
  }

  /** Turns the plate's tail to where its owner is, seen from the number's middle. */
  pointAt(x: number) {
    if (x === this.#tip || !this.plate.node.active) return;
    this.#tip = x;
    this.showPlate(this.plate.color);
  }

  /** Of the plate, without its round ends. */
  private get halfBar() {
    return Math.max(0, this.label.textWidth / 2 + PLATE.ends - PLATE.height / 2);
  }

  private showPlate(paint?: string) {
    const { rim, plate, label, halfBar } = this;
    for (const { node } of [rim, plate]) node.active = Boolean(paint);
    if (!paint) return;
    plate.color = paint;
    plate.outlines = bubble(halfBar, PLATE.height, this.#tip);
    rim.outlines = bubble(halfBar, PLATE.height + PLATE.rim, this.#tip);
    rim.node.x = plate.node.x = label.node.x;
  }
}
