/** The lines of a tool's fixed and refined attributes. A tap on a name explains it. */

import { type Label, type Node, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Box, color, Flat, HStack, Icon, Tappable, Text, Title } from '#game/common/widgets';
import { getSmithForgeAttrs } from '#game/data/lookups/smithy';
import type { RefinedAttr } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { getValLab } from '../looks';

const LabColors = ['#84e444', '#81c1f7', '#be8bf5', '#f6cc57', '#f76531'];
export const COLUMNS = { now: 428, next: 596 };

type Valued = [uuid: number, value: number];
export interface FixedEntry {
  now: Valued;
  next?: Valued;
}

abstract class AttributeRow<TData> extends BaseItem<TData> {
  title!: Label;
  value!: Label;

  protected abstract get uuid(): number;

  onData() {
    i18nUtil.t(this.title, getSmithForgeAttrs(this.uuid)?.name ?? `TJP_${this.uuid}`);
  }

  onClickName() {
    const describe = getSmithForgeAttrs(this.uuid)?.describe;
    const tip = { pos: this.title.node.toWorld({ x: -12, y: 14 }), desc: describe ? i18n.t(describe) : '' };
    playClickSound();
    EventCenter.dispatchEvent(EventConst.BLACKSMITH_TOOL_CHECK_PROP_TIP, tip);
  }
}

class BlacksmithToolPropItem extends AttributeRow<FixedEntry> {
  next!: Label;
  stripe!: Node;

  protected get uuid() {
    return this.data.now[0];
  }

  onData() {
    super.onData();
    const written = ([uuid, value]: Partial<Valued> = []) => getValLab(value, getSmithForgeAttrs(uuid ?? 0)?.display);
    this.value.string = written(this.data.now);
    this.next.string = written(this.data.next);
    this.next.color = this.data.next ? color.gain : color.white;
    this.stripe.active = this.itemID % 2 === 1;
  }
}

class BlacksmithToolAdPropItem extends AttributeRow<RefinedAttr> {
  protected get uuid() {
    return this.data.attrUuid;
  }

  onData() {
    super.onData();
    const { attrNum, display, attrQuality } = this.data;
    this.value.string = getValLab(attrNum, display);
    this.title.color = this.value.color = LabColors[attrQuality - 1] ?? color.white;
  }
}

export function FixedRow() {
  const item = partsOf(BlacksmithToolPropItem);
  return (
    <Box w={686} h={62}>
      <BlacksmithToolPropItem parts={item} />
      <Flat ref={item.stripe} w={686} h={62} radius={18} paint="#f6e3b8" />
      <Tappable name="attribute" w={330} h={62} click={[BlacksmithToolPropItem, 'onClickName']}>
        <HStack x={22} y={31} gap={8} anchor="start">
          <Text label={item.title} size={27} paint={color.muted} max={270} strong />
          <Icon icon="info" size={28} />
        </HStack>
      </Tappable>
      <Text label={item.value} x={COLUMNS.now} y={31} size={28} anchor="middle" strong />
      <Title label={item.next} x={COLUMNS.next} y={30} size={29} max={164} />
    </Box>
  );
}

export function RefinedRow() {
  const item = partsOf(BlacksmithToolAdPropItem);
  const letters = { y: 28, edge: 0.1, drop: 0 };
  return (
    <Tappable name="refined" w={299} h={58} click={[BlacksmithToolAdPropItem, 'onClickName']}>
      <BlacksmithToolAdPropItem parts={item} />
      <Flat w={299} h={58} radius={16} paint="#5d3a66" />
      <Title label={item.title} x={14} size={22} anchor="start" max={182} {...letters} />
      <Title label={item.value} x={287} size={23} anchor="end" max={86} {...letters} />
    </Tappable>
  );
}
