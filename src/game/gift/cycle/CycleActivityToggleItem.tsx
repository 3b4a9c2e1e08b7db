/** The tab of one page, on the upper edge of the sheet. */
import { type Button, Label, Mask, type Node, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { At, Box, type Choice, RedDot, Tab } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { getCyclePageTitle } from './pages';

/** The size of a tab. The chosen one is higher, so that it overlaps the sheet. */
export const TAB = { w: 160, h: 78, chosenH: 106 };

export interface PageTab {
  cycleType: number;
  isCheck: boolean;
  dot: number;
}

export class CycleActivityToggleItem extends BaseItem<PageTab> {
  button!: Button;
  choice!: Choice;
  dot!: Node;
  window!: Node;

  onData() {
    const { cycleType, isCheck, dot } = this.data;
    this.node.name = `page${cycleType}`;
    this.button.interactable = !isCheck;
    this.choice.chosen = isCheck;
    this.dot.active = Boolean(dot);
    this.window.height = isCheck ? TAB.chosenH : TAB.h;
    for (const title of this.node.getComponentsInChildren(Label)) {
      i18nUtil.t(title, 'COMMON_NULL', { 1: () => getCyclePageTitle(cycleType) });
    }
  }

  onClickToggle() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.data.cycleType);
  }
}

export function PageTabCell() {
  const item = partsOf(CycleActivityToggleItem);
  return (
    <Box w={TAB.w} h={TAB.chosenH}>
      <CycleActivityToggleItem parts={item} />
      <At ref={item.window} width={TAB.w} height={TAB.h} anchorX={0} anchorY={1}>
        <Mask />
        <Tab w={TAB.w} button={item.button} choice={item.choice} click={[CycleActivityToggleItem, 'onClickToggle']} />
      </At>
      <RedDot ref={item.dot} x={TAB.w - 16} y={14} />
    </Box>
  );
}
