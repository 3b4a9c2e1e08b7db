/** A tool on its board; the board's colour is its tier. */

import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Icon, LevelTag, Picture, Tappable } from '#game/common/widgets';
import type { ForgeTool } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ChosenRim } from '../parts/ChosenRim';

const BOARD = { w: 164, h: 204 };

export type ToolEntry = ForgeTool & { isChosen: boolean };

export class BlacksmithToolItem extends BaseItem<ToolEntry> {
  board!: Sprite;
  picture!: Sprite;
  level!: Label;
  dot!: Node;
  chosen!: Node;

  onData() {
    const [, tier, level] = this.data.icon;
    this.node.name = `tool${this.itemID + 1}`;
    this.board.path = `images/blacksmith/icons/panel_${tier}`;
    this.picture.path = `images/blacksmith/icons/tool_${this.itemID + 1}_${tier}`;
    i18nUtil.t(this.level, 'COMMON_LV', { 1: level });
    this.dot.active = Boolean(this.data.dot);
    this.chosen.active = this.data.isChosen;
  }

  onClick() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.BLACKSMITH_TOOL_CHECK_ITEM, this.itemID);
  }
}

export function ToolCell() {
  const item = partsOf(BlacksmithToolItem);
  return (
    <Tappable {...BOARD} dot={item.dot} click={[BlacksmithToolItem, 'onClick']}>
      <BlacksmithToolItem parts={item} />
      <ChosenRim ref={item.chosen} {...BOARD} radius={34} />
      <Picture sprite={item.board} {...BOARD} />
      <Icon sprite={item.picture} x={82} y={84} size={124} />
      <LevelTag name="level" label={item.level} x={82} y={BOARD.h - 52} size={27} anchor="middle" />
    </Tappable>
  );
}
