/** The tour of the screens, on tables that name nine kinds of goods in every reward. */
import { afterEach, expect, test, vi } from 'vitest';
import { Button, DESIGN_HEIGHT, DESIGN_WIDTH, type Node, rectsOverlap } from '#engine';
import { Data } from '#game/data/Data';
import { isRecord } from '#game/data/shapes';
import { BaseContent } from '#game/module/BaseContent';
import { UIView } from '#game/module/UIView';
import { startTour, stopsByFile } from './TourGame';

const NINE_KINDS = ['gold', 'diamond', 'blue', 'purple', 'yellow', 'energy', 'heroExp', 'props', 'petEgg'];
/** The columns that name the goods of a reward, each with the column of their amounts. */
const GOODS_COLUMNS = Object.entries({
  rewardType: 'rewardNum',
  dayRewardType: 'dayRewardNum',
  highRewardType: 'highRewardNum',
  additionalType: 'additionalNum',
  goodsType: 'goodsNum',
  type: 'num',
  box: 'boxNum',
});
/** This screen opens from a free place in a pack, and nine kinds leave none free. */
const OUT_OF_REACH = /RewardSelView/;
const PAGE = { x: 0, y: 0, width: DESIGN_WIDTH, height: DESIGN_HEIGHT };

function nameNineKinds() {
  for (const table of Object.values(Data)) {
    const rows = Array.isArray(table) ? table.filter(isRecord) : [];
    for (const [kinds, amounts] of GOODS_COLUMNS) {
      // Where every reward is of one kind, the screen has a place for just one.
      if (!rows.some(({ [kinds]: goods }) => Array.isArray(goods) && goods.length > 1)) continue;
      for (const row of rows) Object.assign(row, { [kinds]: NINE_KINDS, [amounts]: NINE_KINDS.map(() => 1234) });
    }
  }
}

function longRowsInSight() {
  const screens = [...UIView._ins.winMap.values()];
  const rows = screens.flatMap((screen) => screen.getComponentsInChildren(BaseContent)).map(({ node }) => node);
  const isLong = (row: Node) => row.children.filter(({ active }) => active).length >= NINE_KINDS.length;
  return rows.filter((row) => row.activeInHierarchy && isLong(row) && rectsOverlap(row.worldBox, PAGE));
}

/** The buttons on the same paper that lie under the row, and not just beside it. */
function buttonsUnder(row: Node) {
  const { x, y, width, height } = row.worldBox;
  const inner = { x: x + 1, y: y + 1, width: width - 2, height: height - 2 };
  const buttons = row.parent?.parent?.getComponentsInChildren(Button).map(({ node }) => node) ?? [];
  return buttons
    .filter(({ name, activeInHierarchy }) => activeInHierarchy && /^(claim|buy|challenge|go)$/.test(name))
    .filter(({ worldBox }) => rectsOverlap(inner, worldBox))
    .map(({ name }) => name);
}

afterEach(() => vi.restoreAllMocks());

test.each(stopsByFile)('nine kinds stay on the page, and clear of the buttons: %s', async (_, stops) => {
  for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const { tour } = await startTour({ prepare: nameNineKinds });
  for (const [stop, steps] of Object.entries(stops)) {
    if (OUT_OF_REACH.test(stop) || (await tour.arrive(steps)) === 'fight') continue;
    for (const row of longRowsInSight()) {
      const { x, width } = row.worldBox;
      expect.soft(Math.round(x), stop).toBeGreaterThanOrEqual(0);
      expect.soft(Math.round(x + width), stop).toBeLessThanOrEqual(DESIGN_WIDTH);
      expect.soft(buttonsUnder(row), stop).toEqual([]);
    }
  }
});
