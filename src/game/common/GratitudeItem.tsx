/** A reason for which a player can be reported. The whole row takes the tap. */
import { type Label, type Node, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { Checkbox, type Choice, Row, rowPaint, Tappable, Text } from './widgets';

export const REASON_ROW = { w: 528, h: 80 };

export interface Reason {
  name: string;
  _isChecked: boolean;
}

export class GratitudeItem extends BaseItem<Reason> {
  words!: Label;
  toggle!: Choice;
  lit!: Node;

  override onData() {
    this.node.name = `reason${this.itemID + 1}`;
    i18nUtil.t(this.words, this.data.name);
    this.toggle.chosen = this.lit.active = this.data._isChecked;
  }

  onClickToggle() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.GRATITUDE_VIEW_CHECK, this.itemID);
  }
}

export function ReasonRow() {
  const item = partsOf(GratitudeItem);
  return (
    <Tappable {...REASON_ROW} click={[GratitudeItem, 'onClickToggle']}>
      <GratitudeItem parts={item} />
      <Row {...REASON_ROW} />
      <Row name="chosen" ref={item.lit} {...REASON_ROW} paint={rowPaint.now} />
      <Text label={item.words} x={26} y={37} size={28} max={REASON_ROW.w - 120} strong />
      <Checkbox choice={item.toggle} x={REASON_ROW.w - 76} y={11} />
    </Tappable>
  );
}
