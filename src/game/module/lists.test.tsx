import { beforeEach, describe, expect, it } from 'vitest';
import { type Component, type ComponentClass, type Node, rectsOverlap, ScrollView } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { BaseContent } from './BaseContent';
import { BaseItem } from './BaseItem';
import { BaseList, ListLayoutType } from './BaseList';
import { ExBaseList, VerticalDirection } from './ExBaseList';

let stage: Stage;
let draws: number;

interface Entry {
  id: number;
  height?: number;
}

class Row extends BaseItem<Entry> {
  appearances = 0;

  onData() {
    draws++;
    if (this.isAppearing) this.appearances++;
    if (this.data.height) this.node.height = this.data.height;
  }
}

const entries = (count: number, height?: (id: number) => number) =>
  Array.from({ length: count }, (_, id) => ({ id, height: height?.(id) }));
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const rowOf = (node: Node) => node.getComponent(Row) as Row;
const template = () => (
  <node name="row" width={100} height={100}>
    <Row />
  </node>
);

/** A view of 600 × 1000 with cells of 100 × 100. */
function mountList<T extends Component>(Type: ComponentClass<T>, fields: Partial<T> = {}) {
  const content = <node name="content" />;
  const view = stage.mount(<node name="view" width={600} height={1000} />);
  view.addChild(content);
  const scrollView = view.addComponent(ScrollView, { content });
  const holder = Type === (ExBaseList as unknown) ? { content } : {};
  return view.addComponent(Type, { ...fields, ...holder, scrollView, item: template() });
}

/** The ids in sight, from the top left to the bottom right. */
function inSight() {
  const rows = stage.findAll('row').filter((row) => rectsOverlap(row.worldBox, stage.find('view').worldBox));
  return rows.sort((a, b) => b.y - a.y || a.x - b.x).map((row) => rowOf(row).data.id);
}

beforeEach(() => {
  stage = createStage();
  draws = 0;
});

describe('BaseList', () => {
  const grid = { layoutType: ListLayoutType.GIRD, spacingX: 10, spacingY: 10 };

  it('scrolls 10,000 entries at the cost of 20', () => {
    const list = mountList(BaseList<Entry>);
    list.setDataProvider(entries(10_000));
    const nodes = [...list.content.children];
    expect([nodes.length, draws]).toEqual([19, 19]);

    const seen = new Set<number>();
    for (let y = 0; y < list.content.height; y += 900) {
      list.scrollView.scrollToOffset({ y });
      stage.step();
      for (const id of inSight()) seen.add(id);
    }
    expect([seen.size, draws]).toEqual([10_000, 10_000]);

    draws = 0;
    list.scrollToIndex(5000);
    stage.run(1);
    expect([inSight(), draws]).toEqual([range(4999, 5009), 19]);
    expect(list.content.children.every((node) => nodes.includes(node))).toBe(true);
  });

  it.each<[string, Partial<BaseList<Entry>>, number[]]>([
    ['a column', { top: 20, bottom: 30 }, range(194, 202)],
    ['a row', { layoutType: ListLayoutType.HORIZONTAL, left: 20 }, range(197, 202)],
    ['a grid', grid, range(155, 202)],
    ['a sideways grid', { ...grid, startAxisIsHorizontal: false }, range(153, 202)],
  ])('%s shows its end and, scrolled back, its start', (_, fields, atEnd) => {
    const list = mountList(BaseList<Entry>, fields);
    list.setDataProvider(entries(203));
    const atStart = inSight();
    list.scrollToIndex(9999);
    expect(inSight().sort((a, b) => a - b)).toEqual(atEnd);
    list.scrollToIndex(-5, 0.3);
    stage.run(0.4);
    expect([atStart[0], inSight()]).toEqual([0, atStart]);
  });

  it.each([
    [{ left: 0, spacingX: 0 }, 7, 60],
    [{ left: 0, spacingX: 10 }, 7, 50],
    [{ left: 210, spacingX: 100 }, 7, 10],
    [{ left: 0, spacingX: 10 }, 52, 55],
  ])('a grid with %o pads %i entries to %i', (fields, count, padded) => {
    const list = mountList(BaseList<Entry>, { ...grid, ...fields });
    expect(list.getOnceScrollPageItemCnt(entries(count), true)).toBe(padded);
  });

  it('keeps the view when it is refreshed, and clamps it when the list got shorter', () => {
    const list = mountList(BaseList<Entry>, { top: 20 });
    const shown = entries(100);
    list.setDataProvider(shown);
    list.scrollToIndex(50);
    const node = list.getItemByIndex(55);
    draws = 0;
    list.refreshItems(shown);
    expect([list.getScrollViewOffset().y, draws, list.getItemByIndex(55) === node]).toEqual([5510, 19, true]);
    expect([list.getFirstShowItemIndex(), list.getItemByIndex(0)]).toEqual([50, null]);

    shown.length = 30;
    list.refreshItems(shown);
    expect([list.getScrollViewOffset().y, inSight().at(-1)]).toEqual([2310, 29]);
    list.refreshItems([]);
    expect([list.items, inSight()]).toEqual([[], []]);
  });

  it('shows the new entries of a refresh also where it is scrolled to later', () => {
    const list = mountList(BaseList<Entry>);
    list.setDataProvider(entries(100));
    list.refreshItems(entries(100).map(({ id }) => ({ id: id + 1000 })));
    list.scrollToIndex(50);
    expect(inSight()).toEqual(range(1049, 1059));
  });

  it('is built item by item, and each item appears only once', () => {
    const list = mountList(BaseList<Entry>);
    let isDone = false;
    list.setDataProviderDelay(entries(12), false, 0, () => {
      isDone = true;
    });
    stage.run(0.52);
    expect([list.items.length, isDone]).toEqual([11, false]);
    stage.run(0.05);
    list.refreshItems(entries(12));
    expect([isDone, list.items.map((node) => rowOf(node).appearances)]).toEqual([true, Array(12).fill(1)]);
  });

  it('drops the items still to come when it is built again, and reports the end once', () => {
    const list = mountList(BaseList<Entry>);
    let endings = 0;
    list.setDataProviderDelay(entries(6), false, 0, () => endings++);
    stage.run(0.12);
    list.setDataProvider(entries(2));
    stage.run(1);
    expect([list.items.length, endings]).toEqual([2, 1]);
  });
});

describe('ExBaseList', () => {
  const uneven = (id: number) => (id < 6 ? 400 : 40 + (id % 5) * 30);

  /** Neighbours lie exactly one gap apart and cover the view. */
  function expectSeamless(list: ExBaseList<Entry>) {
    const boxes = list.items.map((node) => node.worldBox).sort((a, b) => a.y - b.y);
    const gaps = boxes.slice(1).map((box, i) => Math.round(box.y - boxes[i].y - boxes[i].height));
    expect(new Set(gaps)).toEqual(new Set([10]));
    const view = stage.find('view').worldBox;
    const highest = boxes[boxes.length - 1];
    expect(boxes[0].y - view.y).toBeLessThanOrEqual(10);
    expect(view.y + view.height - highest.y - highest.height).toBeLessThanOrEqual(10);
  }

  it.each([VerticalDirection.TOP_TO_BOTTOM, VerticalDirection.BOTTOM_TO_TOP])(
    'leaves no gap when flung to its end and back, direction %i',
    (verticalDirection) => {
      const list = mountList(ExBaseList<Entry>, { spacing: 10, verticalDirection });
      list.setDataProvider(entries(200, uneven));
      const atStart = inSight();
      const step = verticalDirection === VerticalDirection.TOP_TO_BOTTOM ? 700 : -700;
      const fling = (by: number) => {
        for (let frame = 0; frame < 50; frame++) {
          list.scrollView.scrollToOffset({ y: list.scrollView.offset.y + by });
          stage.step();
          expectSeamless(list);
        }
      };
      fling(step);
      expect(inSight()).toContain(199);
      expect(list.items.length).toBeLessThan(20);
      fling(-step);
      expect(inSight()).toEqual(atStart);
    },
  );

  it('builds two screens of entries at first, can scroll beyond them, and stays there when they are replaced', () => {
    const list = mountList(ExBaseList<Entry>, { spacing: 10 });
    list.setDataProvider(entries(40, () => 150));
    expect([list.items.length, list.content.height]).toEqual([13, 2080]);
    list.scrollToIndex(25);
    expect(inSight()).toEqual(range(25, 31));
    list.replaceAll(entries(41, () => 150));
    expect(inSight()).toEqual(range(25, 31));
  });

  it('shows a new message at the bottom, but does not move older ones that are being read', () => {
    const list = mountList(ExBaseList<Entry>, { verticalDirection: VerticalDirection.BOTTOM_TO_TOP });
    const old = entries(60).reverse();
    list.setDataProvider(old);
    list.replaceAll([{ id: 60 }, ...old]);
    expect(inSight().at(-1)).toBe(60);
    list.scrollToIndex(30);
    const before = inSight();
    list.replaceAll([{ id: 61 }, { id: 60 }, ...old]);
    expect(inSight()).toEqual(before);
  });

  it('keeps the newest message of a short chat at the bottom', () => {
    const list = mountList(ExBaseList<Entry>, { verticalDirection: VerticalDirection.BOTTOM_TO_TOP });
    list.replaceAll(entries(3), 1000);
    expect([inSight(), list.items[0].worldBox.y]).toEqual([[2, 1, 0], stage.find('view').worldBox.y]);
  });
});

it.each([
  ['BaseList', BaseList<Entry>],
  ['ExBaseList', ExBaseList<Entry>],
])('a fling goes on when its %s gets other entries', (_, Type) => {
  const list = mountList<BaseList<Entry> | ExBaseList<Entry>>(Type);
  list.setDataProvider(entries(100));
  stage.drag('view', { x: 0, y: 300 }, 0.1);
  const { y } = list.scrollView.offset;
  list.replaceAll(entries(99));
  stage.run(1);
  expect(list.scrollView.offset.y).toBeGreaterThan(y + 500);
});

describe('BaseContent', () => {
  const mountCells = () => stage.mount(<node />).addComponent(BaseContent<Entry>, { item: template() });
  const shownIds = () => stage.findAll('row').map((row) => rowOf(row).data.id);

  it('reuses its children, and brings only the missing ones with a delay', () => {
    const cells = mountCells();
    cells.setData(entries(3));
    cells.setData(entries(1));
    expect(shownIds()).toEqual([0]);
    cells.setData(entries(5), 0.1);
    expect(shownIds()).toEqual([0, 1, 2]);
    stage.run(0.35);
    expect(shownIds()).toEqual([0, 1, 2, 3]);
    stage.run(0.1);
    expect([cells.node.children.length, cells._items.length]).toEqual([5, 5]);
  });

  it('shrinks out and pops in to full size, even when one interrupts the other', () => {
    const cells = mountCells();
    const ended: string[] = [];
    cells.setData(entries(4));
    cells.actBaseListShow(false, 0, () => ended.push('out'));
    stage.run(0.22);
    cells.actBaseListShow(true, 0.5, () => ended.push('in'));
    stage.run(0.77);
    expect(ended).toEqual([]);
    stage.run(0.04);
    expect([ended, stage.findAll('row').map((row) => row.scale)]).toEqual([['in'], [1, 1, 1, 1]]);
  });
});
