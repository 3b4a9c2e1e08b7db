/** A ware in its frame; and the same with its name and attributes beside it. */

import { Component, Label, partsOf, type Ref, refs, type Sprite } from '#engine';
import { At, color, Frame, Icon, type Placed, Text, Title } from '#game/common/widgets';
import type { WareRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { brightInk, getEquipBg, getEquipIcon, paintName, showAttributes } from '../looks';

export class WareCell extends Component {
  frame!: Sprite;
  picture!: Sprite;

  show({ uuid, equipQuality }: WareRow) {
    this.frame.path = getEquipBg(equipQuality);
    this.picture.path = getEquipIcon(uuid);
  }
}

export function WareCellPart({ cell, children, ...at }: Placed & { cell: Ref<WareCell>; size: number }) {
  const own = partsOf(WareCell);
  return (
    <Frame {...at} sprite={own.frame}>
      <WareCell ref={cell} parts={own} />
      <Icon sprite={own.picture} x={62} y={60} size={88} />
      {children}
    </Frame>
  );
}

export class WareSummary extends Component {
  cell!: WareCell;
  title!: Label;
  lines!: Label[];
  /** The name takes the strong colours of a ware fresh from the anvil. */
  isBright = false;

  show(row: WareRow, attributes?: Record<string, number>) {
    this.cell.show(row);
    i18nUtil.t(this.title, row.name);
    if (this.isBright) this.title.color = brightInk(row.equipQuality);
    else paintName(this.title, row.equipQuality);
    showAttributes(this.lines, attributes);
  }
}

/** A ware with its name and its attributes, 146 high and some 600 wide. */
export function WareSummaryPart({
  summary,
  isBright,
  ...at
}: Placed & { summary: Ref<WareSummary>; isBright?: boolean }) {
  const own = partsOf(WareSummary);
  const lines = refs(Label, 2);
  return (
    <At {...at}>
      <WareSummary ref={summary} parts={own} lines={lines} isBright={isBright} />
      <WareCellPart cell={own.cell} size={146} />
      <Title name="wareName" label={own.title} x={168} y={28} size={29} anchor="start" edge={0.22} drop={0} max={420} />
      {lines.map((line, i) => (
        <Text label={line} x={168} y={80 + i * 38} size={25} paint={color.muted} max={280} strong />
      ))}
    </At>
  );
}
