import { afterEach, expect, test, vi } from 'vitest';
import { isReachable, middleOf, ScrollView, seededRandom, touches } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { formatTime } from '#game/i18n/timeFormat';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { type Cell, GirdType, type Grid, isDark, MineTool, VISIBLE_ROWS } from '#game/rules/mining';
import { pick } from '#server/core/dice';
import { sumOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { secondsToEvent } from '#server/testing/eventDates';
import type { Fault } from '#server/testing/FlakyLine';
import { gridOf, openCells } from '#server/testing/mining';
import { goodsUnder, isWritten, textsUnder } from '#tests/checks/promises';
import { logIn } from '#tests/headless/logIn';
import { DEggMineGirdItem } from './DEggMineGirdItem';
import { canClaim } from './pass/progress';
import { Shaft } from './shaft/Shaft';

const { Hoe, Bit, Bomb } = MineTool;
const { Space } = GirdType;

afterEach(() => vi.restoreAllMocks());

async function inTheMine(change?: (player: Player) => void, fps = 60) {
  const game = await logIn({ preset: 'day8', stage: { fps } });
  const { stage, server } = game;
  const sync = async () => {
    Http._ins.refetchState();
    await game.settle();
  };
  stage.time.advance(secondsToEvent('snow', server.now()) * 1000);
  await sync();
  if (change) server.edit('tester', change);
  await sync();
  await stage.open(ViewType.DEggMineView, Data.DEggMineData);
  const board = stage.find('DEggMineView/board');
  const shaft = board.getComponentInParents(Shaft);
  const lock = stage.find('DEggMineView').getChildByName('lock');
  const layers = ['earth', 'rock', 'fog'].map((name) => stage.find(`board/${name}`));
  const typeIn = (layer: number, [row, column]: Cell) => {
    const item = layers[layer].children[row * 6 + column].getComponent(DEggMineGirdItem);
    return item?.body.active && item.body.opacity === 255 ? item.data.type : Space;
  };
  const placeOf = ([row, column]: Cell) => board.toWorld({ x: -250 + 100 * column, y: -56 - 100 * row });
  const buttons = ['Hoe', 'Bit', 'Bomb'].map((name) => middleOf(stage.find(`DEggMineView/${name}`)));
  const seen = (grid: Grid, at: (cell: Cell, code: GirdType) => unknown) =>
    grid.slice(0, VISIBLE_ROWS).map((codes, row) => codes.map((code, column) => at([row, column], code)).join());

  return Object.assign(game, {
    isPlaying: () => lock?.active,
    use(tool: MineTool, cell: Cell) {
      touches.start(tool === Hoe ? placeOf(cell) : buttons[tool]);
      touches.move(placeOf(cell));
      touches.end(placeOf(cell));
    },
    guess: () => shaft?.grid.slice(0, VISIBLE_ROWS),
    expectDrawn(grid: Grid) {
      expect(seen(grid, (cell) => [typeIn(0, cell) || typeIn(1, cell), typeIn(2, cell) !== Space])).toEqual(
        seen(grid, (cell, code) => [code, isDark(grid, cell)]),
      );
    },
    rest: () => stage.until(() => Http._ins.isIdle && !lock?.active, 200),
  });
}

test('over many random digs the board equals the server’s, whether the answer comes before or after the motion', async () => {
  const game = await inTheMine((player) => Object.assign(player.goods, { hoe: 5000, bit: 5000, bomb: 5000 }), 2);
  const random = seededRandom(7);
  let { map } = game.player.mining;
  for (let turn = 0; turn < 2000; turn++) {
    const tool = pick(random, [Hoe, Hoe, Hoe, Hoe, Bit, Bomb]);
    const isLate = random() < 0.3;
    if (isLate) game.line.next(ServerMsg.mining_play, { delay: tool === Hoe ? 2500 : 4500 });
    game.use(tool, pick(random, openCells(map, tool)));
    await game.stage.until(() => !game.isPlaying());
    const guessed = game.guess();
    await game.rest();
    ({ map } = game.player.mining);
    game.expectDrawn(gridOf(map));
    // The client's own result has to be the same, or the board would jump at a late answer.
    expect(guessed).toEqual(gridOf(map).slice(0, VISIBLE_ROWS));
  }
  expect(game.line.count(ServerMsg.mining_play)).toBe(2000);
  expect(game.stage.text('depth')).toBe(`Layer ${map[5].li}`);
  expect(Data.DEggMineData.bomb).toBe(game.player.goods.bomb);
});

test.each<[string, Fault[]]>([
  ['refused', [{ refuse: 1 }]],
  ['never delivered', [{ forGood: 'cutRequest' }]],
  ['taken, but never answered', [{ forGood: 'cutAnswer' }]],
  ['answered with nonsense', [{ change: (data) => ({ ...data, posRewardInfo: 3 }) }]],
])('after a dig that is %s the board is the server’s, and digging goes on', async (_, faults) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const game = await inTheMine();
  game.line.next(ServerMsg.mining_play, ...faults);
  game.use(Bit, [5, 2]);
  await game.rest();
  expect(takeErrors().filter((error) => !error.includes('no readable posRewardInfo'))).toEqual([]);
  const { mining, goods } = game.player;
  game.expectDrawn(gridOf(mining.map));
  expect(game.stage.text('Bit/count')).toBe(String(goods.bit));

  game.use(Hoe, openCells(mining.map, Hoe)[0]);
  await game.rest();
  expect(game.player.mining.hoesUsed).toBe(1);
});

test('while the fate of a dig is unknown, no other is sent', async () => {
  const game = await inTheMine();
  game.line.next(ServerMsg.mining_play, { refuse: 1 });
  game.line.next(ServerMsg.mining_show, { refuse: 1 });
  game.use(Bit, [5, 2]);
  await game.rest();
  game.use(Hoe, [6, 2]);
  await game.rest();
  expect(game.line.count(ServerMsg.mining_play)).toBe(1);
  game.use(Hoe, [6, 2]);
  await game.rest();
  expect(game.player.mining.hoesUsed).toBe(1);
});

test.each([0, 0.7, 1.3, 2])(
  'when the mine is closed %f s after a bomb was used, the goods arrive and the screen takes touches again',
  async (seconds) => {
    const game = await inTheMine(({ mining }) =>
      Object.assign(mining.map[6].ld, { 1: GirdType.Mine_Diamond, 2: GirdType.Prop_Drill }),
    );
    const { stage } = game;
    const before = Data.PlayerData.diamond;
    game.line.next(ServerMsg.mining_play, { delay: 1000 });
    game.use(Bomb, [5, 2]);
    await stage.play(seconds);
    UIView._ins.destroyView(ViewType.DEggMineView);
    await stage.play(4);
    expect(Data.PlayerData.diamond).toBeGreaterThan(before);
    expect(Data.DEggMineData).toMatchObject({ map: game.player.mining.map, bit: game.player.goods.bit });
    await stage.open(ViewType.DEggMineView, Data.DEggMineData);
    expect(isReachable(stage.find('board'))).toBe(true);
  },
);

test('an impossible dig says why and spends nothing; with the first dig the guiding hand disappears, and its find shows', async () => {
  const game = await inTheMine(({ goods, mining }) => {
    goods.bomb = 0;
    mining.map[6].ld[2] = GirdType.Gift_Star3;
  });
  const { stage } = game;
  const said = vi.spyOn(Toast, 'show');
  game.use(Hoe, [6, 5]);
  game.use(Hoe, [0, 0]);
  game.use(Bit, [6, 2]);
  game.use(Bomb, [0, 0]);
  expect(said.mock.calls.flat()).toEqual(
    ['christma_46', 'christma_44', 'christma_49', 'christma_50'].map((key) => i18n.t(key)),
  );
  expect(stage.shows('DEggFinger')).toBe(true);

  const stars = game.player.goods.christmas_4 ?? 0;
  game.use(Hoe, [6, 2]);
  await stage.until(() => stage.shows('find'));
  expect(stage.text('find')).toBe(`+${(game.player.goods.christmas_4 ?? 0) - stars}`);
  await game.rest();
  expect(game.line.count(ServerMsg.mining_play)).toBe(1);
  expect(stage.shows('DEggFinger')).toBe(false);
  expect(game.player.clientData[Const.DEGG_MINE_FINGER]).toBe(1);
});

test('a due pickaxe is asked for each second until it comes, but not while an answer is on its way', async () => {
  const game = await inTheMine((player) => Object.assign(player.goods, { hoe: 3 }));
  await game.stage.play(1.1);
  expect(game.stage.text('nextHoe')).toBe(formatTime(Data.DEggMineData.hoeRemainSecond * 1000, true, true));
  game.line.next(ServerMsg.mining_show, { refuse: 1 }, { delay: 5000 });
  game.stage.time.advance(Data.DEggMineData.hoeRemainSecond * 1000);
  Data.DEggMineData.hoeRemainSecond = 0;
  await game.stage.play(8);
  expect(game.stage.text('hoes')).toBe('4/20');
  expect(game.line.count(ServerMsg.mining_show)).toBe(2);
});

test('on a slow line both rewards of a pass level can be claimed right after each other', async () => {
  const game = await inTheMine(({ mining }) => Object.assign(mining, { grade: 1, hasLuxury: true }));
  const { stage, line } = game;
  stage.tap('DEggMineView/pass');
  await stage.play(1.5);
  line.next(ServerMsg.mining_pass_reward, { delay: 3000 });
  for (const track of ['free', 'luxury', 'free']) stage.tap(`level1/${track}`);
  await game.settle();
  const { freeReward, specialReward } = Data.DEggMineData;
  expect([freeReward, specialReward, stage.toasts]).toEqual([{ 1: 1 }, { 1: 1 }, []]);
});

test('a level of the pass whose purchase was not answered is there after a new login, which leaves the mine out', async () => {
  const game = await inTheMine();
  game.server.edit('tester', ({ mining }) => {
    mining.grade = 1;
  });
  EventCenter.dispatchEvent(EventConst.STATE_RESYNCED);
  await game.settle();
  expect(Data.DEggMineData.grade).toBe(1);
});

test('a level bought on the pass, even if asked for twice, shows in its row, in the diamonds and on the bar under the board', async () => {
  const game = await inTheMine(({ goods, mining }) => {
    goods.diamond = 500;
    mining.hoesUsed = 1;
  });
  const { stage } = game;
  expect(stage.text('DEggMineView/progress')).toBe('Use 2 Pickaxe(s)');
  for (const name of ['DEggMineView/pass', 'level1/buyLevel']) {
    stage.tap(name);
    await stage.play(1.5);
  }
  expect(isWritten(Data.miningConstsConfig.bpDiamonPurchase, textsUnder(stage.find('CommonTipView')))).toBe(true);
  game.line.next(ServerMsg.mining_upgrade, { delay: 3000 });
  stage.tap('CommonTipView/confirm');
  await stage.play(1);
  // The player asks for the same level again, and confirms it when the first answer has come.
  stage.tap('level1/buyLevel');
  await game.settle();
  await stage.play(1);
  stage.tap('CommonTipView/confirm');
  await stage.play(1.5);
  expect(stage.text('DEggMineBPView/grade')).toBe('1');
  for (const { level, freeRewards, specialRewards } of Data.miningPassRewardsConfig.slice(0, 5)) {
    const [free, luxury] = [freeRewards, specialRewards].map((rewards) => Object.entries(rewards)[0]);
    expect(goodsUnder(stage.find(`level${level}`))).toEqual([free.join(' '), luxury.join(' ')]);
    expect(textsUnder(stage.find(`level${level}`))).toContain(String(level));
  }
  expect([1, 2, 3].map((level) => stage.shows(`level${level}/buyLevel`))).toEqual([false, true, false]);
  expect(stage.text('DEggMineBPView/diamond')).toBe(String(500 - Data.miningConstsConfig.bpDiamonPurchase));
  expect(stage.text('DEggMineView/progress')).toBe('Claim');
  stage.tap('DEggMineBPView/chest');
  await stage.play(1);
  expect(stage.text('DEggMineBPAddView')).toContain('50～200');
  UIView._ins.destroyView(ViewType.DEggMineBPAddView);
  stage.tap('DEggMineBPView/unlock');
  await stage.play(1);
  const luxury = sumOf(...Data.miningPassRewardsConfig.map(({ specialRewards }) => specialRewards));
  expect(stage.text('DEggMineBPUnlockView')).toContain(Object.values(luxury).join(' '));
});

test("the ranking shows each player's depth; each prize names its ranks, and the player's own is marked", async () => {
  const { stage } = await inTheMine();
  const myRank = { rank: 10, u: 1, h: 302, n: 'Ann', g: 7, p: 1, t: [], s: [], e: [], score: 31 };
  const other = { ...myRank, rank: 4, u: 2, n: 'Bob', g: 9, score: 52 };
  await stage.open(ViewType.DEggMineRankView, { list: [other], myRank });
  const daysLeft = Math.floor(Data.DEggMineData.miningCountDown / 86_400);
  expect(stage.text('DEggMineRankView/remain')).toContain(` ${daysLeft}D`);
  expect(['ranks', 'own'].map((name) => stage.text(`DEggMineRankView/${name}`))).toEqual([
    '4 9 Bob 52 Floor',
    'My Rank 10 7 Ann 31 Floor',
  ]);
  stage.tap('DEggMineRankView/tab1');
  await stage.play(0.5);
  for (const { ranking, rewardNum } of Data.miningRankRewardsConfig.slice(3, 5))
    expect(stage.text(`prizes/from${ranking[0]}`)).toBe([ranking.join('-'), ...rewardNum].join(' '));
  expect([3, 4, 11].map((first) => stage.shows(`prizes/from${first}/own`))).toEqual([false, true, false]);
});

test('a chest of many kinds can be scrolled', async () => {
  const { stage } = await inTheMine();
  const [chestRow] = Data.miningCircleBoxsConfig;
  Data.miningCircleBoxsConfig = Array.from({ length: 16 }, () => chestRow);
  await stage.open(ViewType.DEggMineBPAddView);
  await stage.play(0.5);
  const [{ content, viewport }] = stage.find('DEggMineBPAddView').getComponentsInChildren(ScrollView);
  expect(content.height).toBeGreaterThan(viewport.height);
});

test("the pass opens at the player's level, unless a lower one has something to take", async () => {
  const game = await inTheMine((player) => Object.assign(player.mining, { grade: 20 }));
  const { stage } = game;
  const claimed = Object.fromEntries(Data.miningPassRewardsConfig.slice(0, 20).map(({ id }) => [id, 1]));
  const inView: number[] = [];
  for (const freeReward of [claimed, { ...claimed, 9: 0 }]) {
    Object.assign(Data.DEggMineData, { freeReward, circleHoeCount: 7 });
    await stage.open(ViewType.DEggMineBPView);
    await stage.play(0.5);
    expect(stage.text('chest/count')).toBe(`7/${Data.miningConstsConfig.loopBox}`);
    inView.push(...[1, 9, 20].filter((level) => stage.shows(`level${level}/free`)));
    UIView._ins.destroyView(ViewType.DEggMineBPView);
  }
  expect(inView).toEqual([20, 9]);
});

test('at a pass level without a free reward only the luxury one shows, and nothing waits to be claimed', async () => {
  const { stage } = await inTheMine((player) => Object.assign(player.mining, { grade: 1 }));
  expect(canClaim()).toBe(true);
  Data.miningPassRewardsConfig[0].freeRewards = {};
  await stage.open(ViewType.DEggMineBPView);
  await stage.play(0.5);
  expect(['free', 'luxury'].map((track) => stage.shows(`level1/${track}`))).toEqual([false, true]);
  expect(canClaim()).toBe(false);
});
