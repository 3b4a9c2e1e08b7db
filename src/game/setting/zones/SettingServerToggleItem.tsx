/** A tab that lists twenty zones. */
import { type Label, partsOf, type Ref } from '#engine';
import {
  Choice,
  type Click,
  color,
  type Placed,
  rowPaint,
  Slab,
  Tappable,
  Text,
  type Words,
} from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import type { TabRow } from './zoneRows';

export const TAB = { w: 196, h: 80, gap: 12 };

export class SettingServerToggleItem extends BaseItem<TabRow> {
  ServerLabel!: Label;
  choice!: Choice;

  onData() {
    const { start, end, isCheck } = this.data;
    this.node.name = `tab${this.itemID}`;
    i18nUtil.t(this.ServerLabel, 'HERO_BUFF_188', { 1: start, 2: end });
    this.choice.chosen = isCheck;
  }
}

export function ZoneTab({
  choice,
  words,
  children,
  ...at
}: Placed & { click: Click; choice: Ref<Choice>; words: Words }) {
  const own = partsOf(Choice);
  const face = { x: 2.5, y: 2.5, w: TAB.w - 5, h: TAB.h - 5 };
  return (
    <Tappable {...at} w={TAB.w} h={TAB.h}>
      <Slab {...face} ref={own.off} paint={rowPaint.open} cutY={7} deep={color.paperDeep} width={4} ink="#9c7350" />
      <Slab {...face} name="chosen" ref={own.on} paint={color.yellow} cutY={8} />
      <Text {...words} x={TAB.w / 2} y={37} size={25} anchor="middle" max={TAB.w - 24} strong />
      <Choice ref={choice} parts={own} />
      {children}
    </Tappable>
  );
}

export function ZoneTabCell({ click }: { click: Click }) {
  const item = partsOf(SettingServerToggleItem);
  return (
    <ZoneTab click={click} choice={item.choice} words={{ label: item.ServerLabel }}>
      <SettingServerToggleItem parts={item} />
    </ZoneTab>
  );
}
