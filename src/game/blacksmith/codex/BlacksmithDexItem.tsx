/** A group of the codex: a look at the place whose wares it collects, and how many are found. */
import { type Label, Mask, type Node, partsOf, type Sprite } from '#engine';
import { Bar, type BarLook, Box, Flat, Icon, Picture, Slab, Tag, Tappable, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { CodexSetRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { ViewType } from '#game/module/ViewType';
import { isFound, isUnseen, openScreen, waresIn } from '../state';

export interface CodexGroup {
  type: number;
  sets: CodexSetRow[];
}

const BANNER = { w: 702, h: 186 };

export class BlacksmithDexItem extends BaseItem<CodexGroup> {
  banner!: Sprite;
  icon!: Sprite;
  title!: Label;
  bar!: MaskProgress;
  barLook!: BarLook;
  count!: Label;
  fresh!: Node;

  onData() {
    const { type, sets } = this.data;
    const wares = waresIn(sets);
    const found = wares.filter(isFound).length;
    this.node.name = `group${type}`;
    this.banner.path = `images/blacksmith/dex_banner_${type}`;
    this.icon.path = `images/blacksmith/images/dex_icon_${type}`;
    i18nUtil.t(this.title, Data.smithiesConfig[type - 2]?.name ?? 'TJP_123');
    this.bar.Progress = found / Math.max(1, wares.length);
    this.barLook.paint = found === wares.length ? 'green' : 'yellow';
    this.count.string = `${found}/${wares.length}`;
    this.fresh.active = wares.some(isUnseen);
  }

  onClick() {
    playClickSound();
    openScreen(ViewType.BlacksmithDexListView, this.data);
  }
}

export function GroupCell() {
  const item = partsOf(BlacksmithDexItem);
  const window = { x: 3, y: 3, w: BANNER.w - 6, h: BANNER.h - 12 };
  return (
    <Tappable {...BANNER} click={[BlacksmithDexItem, 'onClick']}>
      <BlacksmithDexItem parts={item} />
      <Slab {...BANNER} paint="#c58a4e" radius={36} width={6} />
      <Box {...window}>
        <Mask radius={32} />
        <Picture sprite={item.banner} w={window.w} h={window.h} />
      </Box>
      <Flat {...window} radius={32} line={4} />
      <Icon sprite={item.icon} x={84} y={88} size={116} />
      <Title label={item.title} x={160} y={66} size={35} anchor="start" max={256} />
      <Bar bar={item.bar} look={item.barLook} label={item.count} x={158} y={98} w={230} h={42} />
      <Tag name="new" ref={item.fresh} text="PIC_15" x={646} y={12} scale={1.2} turn={6} />
    </Tappable>
  );
}
