/** The chosen page of a running week or month: its poster, the names of its neighbours, and its rows. */
import { Component, type Label, type Node, partsOf, type Ref, refs } from '#engine';
import { EventList, EventPaper, EventTop, GoalRow, PackRow, POSTER_WORDS, Poster } from '#game/common/events';
import type { HostFigure } from '#game/common/HostFigure';
import { lostHeight } from '#game/common/utils/nodes';
import { CandyButton, type Click, FOOT_TOP, List, Note, Page } from '#game/common/widgets';
import { CyclePageType } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseList } from '#game/module/BaseList';
import { Crate } from '../Crate';
import { type PageTab, PageTabCell, TAB } from './CycleActivityToggleItem';
import { CycleBusinessItem } from './CycleBusinessItem';
import { Stall } from './CycleCrystalItem';
import { CycleMonthItem } from './CycleMonthItem';
import { CycleShopItem } from './CycleShopItem';
import { CELLS, getCyclePageTitle, PAGES } from './pages';
import { SwapPage } from './SwapPage';

const TOP = 520;
const FIRST_ROW = TOP + 30;
const FILL_INTERVAL = 0.02;

export class PageArea extends Component {
  tabs!: BaseList<PageTab>;
  /** A list for each kind of cell, in the order of `CELLS`. */
  lists: BaseList[] = [];
  host!: HostFigure;
  title!: Label;
  time!: Label;
  note!: Label;
  notePlate!: Node;
  jump!: Node;
  swap!: Node;

  /** Shows a page. Its rows come one by one, and `onFilled` is called after the last. */
  turnTo(page: number, neighbours: number[], onFilled: () => void) {
    const { list, host, hasJump = false } = PAGES[page] ?? {};
    this.host.show(host);
    i18nUtil.t(this.title, 'COMMON_NULL', { 1: () => getCyclePageTitle(page) });
    this.jump.active = hasJump;
    this.swap.active = page === CyclePageType.HeroChange;
    this.showHead(page, neighbours);
    for (const one of this.lists) one.scrollView.node.active = one === this.listOf(page);
    if (list) this.listOf(page)?.setDataProviderDelay(list.entries(page), false, FILL_INTERVAL, onFilled);
    else onFilled();
  }

  refresh(page: number, neighbours: number[]) {
    this.showHead(page, neighbours);
    this.listOf(page)?.refreshItems(PAGES[page]?.list?.entries(page) ?? []);
  }

  /** Removes all rows, and stops the adding of further ones. */
  empty() {
    for (const list of this.lists) list.deleteAllItems();
  }

  private listOf(page: number) {
    return this.lists.find((_, i) => CELLS[i] === PAGES[page]?.list?.cell);
  }

  private showHead(page: number, neighbours: number[]) {
    const { note, round } = PAGES[page] ?? {};
    this.tabs.refreshItems(
      neighbours.map((cycleType) => ({ cycleType, isCheck: cycleType === page, dot: PAGES[cycleType]?.dot?.() ?? 0 })),
    );
    this.notePlate.active = Boolean(note ?? round);
    if (note) i18nUtil.t(this.note, note);
    if (round) i18nUtil.t(this.note, 'COMMON_NULL', { 1: () => `${i18n.t('HERO_BUFF_345')} ${round().join('/')}` });
  }
}

export function OpenPage({ area, go }: { area: Ref<PageArea>; go: Click }) {
  const own = partsOf(PageArea);
  const lists = refs(BaseList, CELLS.length);
  const rows = { y: FIRST_ROW, active: false };
  return (
    <Page name="openNode">
      <PageArea ref={area} parts={own} lists={lists} />
      <EventTop>
        <Poster
          paint="violet"
          host={own.host}
          top={TOP - 74}
          title={{ label: own.title }}
          time={{ label: own.time, rich: true }}
        >
          <Note name="note" ref={own.notePlate} label={own.note} x={POSTER_WORDS.x} y={324} size={22} max={450} rich />
          <CandyButton
            name="go"
            ref={own.jump}
            x={POSTER_WORDS.x - 95}
            y={354}
            size={[190, 80]}
            text="TASK_GO"
            click={go}
          />
        </Poster>
        <EventPaper y={TOP} />
        <List
          list={own.tabs}
          item={<PageTabCell />}
          x={46}
          y={TOP - TAB.h - 10}
          w={662}
          h={TAB.chosenH + 20}
          left={4}
          top={10}
          spacing={3}
          horizontal
        />
        <SwapPage ref={own.swap} x={36} y={FIRST_ROW} h={FOOT_TOP - 44 - FIRST_ROW - lostHeight()} active={false} />
      </EventTop>
      <EventList {...rows} list={lists[0]} item={<GoalRow Item={CycleMonthItem} />} />
      <EventList {...rows} list={lists[1]} item={<PackRow Item={CycleShopItem} />} />
      <EventList
        {...rows}
        list={lists[2]}
        item={<Crate Item={CycleBusinessItem} w={331} soldFor="diamonds" hasTitle />}
        spacingX={16}
        spacingY={12}
        grid
      />
      <EventList {...rows} list={lists[3]} item={<Stall />} spacingX={15} spacingY={12} grid />
    </Page>
  );
}
