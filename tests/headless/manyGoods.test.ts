/** The tour of the screens where they need the most room: with nine kinds of goods, great amounts and wide names. */
import { expect, test } from 'vitest';
import { Button, DESIGN_HEIGHT, DESIGN_WIDTH, Label, Mask, type Node, rectsOverlap } from '#engine';
import { Data } from '#game/data/Data';
import { isRecord } from '#game/data/shapes';
import { BaseContent } from '#game/module/BaseContent';
import { UIView } from '#game/module/UIView';
import { LONGEST_NAME } from '#game/rules/playerName';
import { changeAnswers } from './changeAnswers';
import { silenceConsole } from './silenceConsole';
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

/** What grows all the time in a player's life, in records and rankings. */
const GROWING = /^(gold|diamond|blue|purple|yellow|silver|cast|crystal|drumstick|hoe|\w+Coin|power|p|medal|strength)$/;
const GREAT_AMOUNT = 9_876_543_210;
const WIDE_NAME = 'W'.repeat(LONGEST_NAME);

function widen(data: unknown, key = ''): unknown {
  // The record of the trials has difficulties under the names of goods.
  if (key === 'fam') return data;
  if (Array.isArray(data)) return data.map((part) => widen(part));
  if (isRecord(data)) return Object.fromEntries(Object.entries(data).map(([name, part]) => [name, widen(part, name)]));
  if (typeof data === 'number') return GROWING.test(key) ? GREAT_AMOUNT : data;
  return typeof data === 'string' && /^(name|n|crops)$/.test(key) ? WIDE_NAME : data;
}

/** The labels that are as large as their texts, without those in a window that scrolls. */
function textsInSight() {
  const screen = [...UIView._ins.winMap.values()].findLast((node) => node.activeInHierarchy);
  const isClipped = (node: Node | null): boolean =>
    node !== null && (Boolean(node.getComponent(Mask)) || isClipped(node.parent));
  return (screen?.getComponentsInChildren(Label) ?? [])
    .filter(
      ({ node, overflow, string }) =>
        node.activeInHierarchy && overflow === 'none' && string && rectsOverlap(node.worldBox, PAGE),
    )
    .map(({ node, string }) => ({ node, string, isClipped: isClipped(node) }));
}

/** The letters of a line, without the room above and below them. */
function lettersOf({ worldBox: { x, y, width, height } }: Node) {
  return { x: x + 2, y: y + height * 0.25, width: width - 4, height: height * 0.5 };
}

/** Texts that say nothing sensible, leave the page or cover a text beside them. */
function badTexts() {
  const texts = textsInSight();
  const isBeside = (one: Node, other: Node) => one !== other && one.parent?.parent === other.parent?.parent;
  return texts
    .filter(({ node, string, isClipped }) => {
      const { x, width } = node.worldBox;
      const leaves = !isClipped && (x < -1 || x + width > DESIGN_WIDTH + 1);
      const covers = texts.some(
        (other) => isBeside(node, other.node) && rectsOverlap(lettersOf(node), lettersOf(other.node)),
      );
      return /undefined|NaN|Infinity|\[object/.test(String(string)) || leaves || covers;
    })
    .map(({ node, string }) => `${node.path}: ${string}`);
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

test.each(stopsByFile)('goods and texts have their room, and the buttons stay clear: %s', async (_, stops) => {
  silenceConsole();
  const { tour } = await startTour({
    prepare() {
      nameNineKinds();
      changeAnswers((_, data) => widen(data));
    },
  });
  for (const [stop, steps] of Object.entries(stops)) {
    if (OUT_OF_REACH.test(stop) || (await tour.arrive(steps)) === 'fight') continue;
    expect.soft(badTexts(), stop).toEqual([]);
    for (const row of longRowsInSight()) {
      const { x, width } = row.worldBox;
      expect.soft(Math.round(x), stop).toBeGreaterThanOrEqual(0);
      expect.soft(Math.round(x + width), stop).toBeLessThanOrEqual(DESIGN_WIDTH);
      expect.soft(buttonsUnder(row), stop).toEqual([]);
    }
  }
});
