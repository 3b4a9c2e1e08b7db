/** The festivals' screens against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { jumpToMatch } from '#game/common/jumps';
import { getPriceById, getPriceLabById } from '#game/common/utils/prices';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { FestivalTheme } from '#game/data/records';
import { PrizeDisplay } from '#game/data/tables';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { handlePush } from '#game/network/pushes';
import type { NewYearGetView } from '#game/newYear/NewYearGetView';
import type { NewYearMainView } from '#game/newYear/NewYearMainView';
import type { NewYearSignView } from '#game/newYear/NewYearSignView';
import type { NewYearWishView } from '#game/newYear/NewYearWishView';
import { secondsToNextDay } from '#server/core/calendar';
import { sumOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { secondsToEvent } from '#server/testing/eventDates';
import { goodsInRow, goodsUnder, pricesOn, textsUnder } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { prizesOf } from './draw';
import { festivalRows } from './record';

afterEach(() => vi.restoreAllMocks());

/** Seconds until a button that has taken another's place accepts a tap. */
const TO_SEE_IT = 0.4;

/** Opens the hub a minute before that day ends. */
async function hub(theme: FestivalTheme, day: number, change?: (player: Player) => void) {
  const game = await enterMainScene({ preset: 'day8' });
  const { stage } = game;
  const toasts = vi.spyOn(Toast, 'show');
  const pass = async (seconds: number) => {
    await game.settle();
    await stage.play(seconds);
    await game.settle();
  };
  const tap = async (...names: string[]) => {
    for (const name of names) {
      stage.tap(name);
      await pass(0.7);
    }
  };
  stage.time.jump(secondsToEvent(theme, clock.now(), day) * 1000);
  stage.time.jump((secondsToNextDay(clock.now()) - 60) * 1000);
  await pass(1.1);
  Http._ins.refetchState();
  await pass(0.1);
  if (change) game.server.edit('tester', change);
  Http._ins.refetchState();
  await pass(0.1);
  await tap('btnSnow');
  return { game, stage, tap, pass, lastToast: () => toasts.mock.lastCall?.[0] };
}
const isShown = (view: ViewType) => UIView._ins.isShow(view);

type Promised = [row: string, goods: string[], texts: (string | number)[]];

/** What the rows of the festival's lists and of its pass have to show: goods with their counts, and further texts. */
function promisedByTables(): Promised[] {
  const { exchangeGot, saleGot } = Data.DEggData;
  return [
    ...festivalRows(Data.snowSignConfig).map(
      ({ day, rewardType, rewardNum }): Promised => [`day${day}`, goodsInRow(rewardType, rewardNum), [`Day ${day}`]],
    ),
    ...festivalRows(Data.snowExchangesConfig).map(
      ({ id, useHat, exchange, rewardType, rewardNum, limit }): Promised => [
        `trade${id}`,
        goodsInRow(rewardType, rewardNum),
        [
          ...useHat.map((goods, slot) => `${getGoodsNum(goods)}/${exchange[slot]}`),
          `Limit: ${limit - (exchangeGot?.[id] ?? 0)}`,
        ],
      ],
    ),
    ...festivalRows(Data.snowSalesConfig).map(
      ({ id, rewardType, rewardNum, limitNum, buyID }): Promised => [
        `offer${id}`,
        goodsInRow(rewardType, rewardNum),
        [`Limit: ${limitNum - (saleGot?.[id] ?? 0)}`, getPriceById(buyID[0]) ? getPriceLabById(buyID[0]) : 'Free'],
      ],
    ),
    ...Data.snowBattlePassesConfig.map(
      ({ level, freeRewardType, freeRewardNum, payRewardType, payRewardNum }): Promised => [
        `level${level}`,
        goodsInRow([freeRewardType, payRewardType], [freeRewardNum, payRewardNum]),
        [level],
      ],
    ),
  ];
}

test('at midnight the open sign-in shows the next day, and after the last day the battles are closed', async () => {
  const { stage, tap, pass, lastToast } = await hub('snow', 9);
  expect([isShown(ViewType.BattleView), stage.shows('DEggMainView/map/title')]).toEqual([false, true]);
  expect(stage.text('DEggMainView/timeLeft')).toBe('Ends in:  0d 01h');
  await tap('DEggMainView/sign');
  expect(Data.DEggData.signCnt).toBe(10);
  await pass(62);
  await pass(1.1);
  expect(Data.DEggData).toMatchObject({ signCnt: 11, battleCountDown: 0 });
  expect(stage.text('DEggMainView/timeLeft')).toBe('Countdown to reward collection:  1d 23h');
  await tap('DEggSignView/close', 'DEggMainView/map');
  expect([lastToast(), stage.shows('DEggMainView/map/title')]).toEqual(['Event has ended', false]);
  jumpToMatch();
  await pass(0.5);
  expect([isShown(ViewType.DEggMainView), isShown(ViewType.BattleView)]).toEqual([false, true]);
});

function expectPromised({ stage }: Awaited<ReturnType<typeof hub>>) {
  const inSight = promisedByTables().filter(([row]) => stage.shows(row));
  for (const [row, goods, texts] of inSight) {
    expect(goodsUnder(stage.find(row)), row).toEqual(goods);
    expect(textsUnder(stage.find(row)), row).toEqual(expect.arrayContaining(texts.map(String)));
  }
  return inSight.length;
}

test.each([
  ['snow', ['DEggMainView/sign', 'DEggMainView/exchange', 'DEggMainView/reindeer']],
  ['island', ['wish', 'sign', 'exchange', 'packs'].map((place) => `NewYearMainView/${place}`)],
] as const)(
  'after the battles of the %s festival, what was won there can still be spent, and each row tells its goods, price and limit',
  async (theme, places) => {
    const game = await hub(theme, 10);
    const { tap, pass, lastToast } = game;
    expect(Data.DEggData.battleCountDown).toBe(0);
    asEdition('wx');
    Object.assign(Data.DEggData, { exchangeGot: { 2: 1 }, saleGot: { 3: 1 } });
    for (const place of places) {
      await tap(place);
      if (!/reindeer|wish/.test(place)) expect(expectPromised(game)).toBeGreaterThan(5);
      UIView._ins.onBackPressed();
      await pass(0.5);
    }
    expect(lastToast()).toBeUndefined();
  },
);

test("the sign-in page opens at today's present, not at the claimed ones, and the next one shows its time", async () => {
  const { stage, tap } = await hub('island', 10);
  Object.assign(Data.DEggData, { signCnt: 10, signGot: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1, 8: 1, 9: 1 } });
  await tap('NewYearMainView/sign');
  const list = UIView._ins.getViewComponent<NewYearSignView>(ViewType.NewYearSignView)?.list;
  const [today, end] = [list?.getOffsetOfIndex(9).y ?? 0, list?.scrollView.maxOffset.y ?? 0];
  expect(list?.getScrollViewOffset().y).toBe(Math.min(today, end));
  expect(end).toBeGreaterThan(0);

  // The present of a missed day waits.
  Object.assign(Data.DEggData.signGot ?? {}, { 3: 0 });
  UIView._ins.getViewComponent<NewYearSignView>(ViewType.NewYearSignView)?.onOpen();
  expect(list?.getScrollViewOffset().y).toBe(list?.getOffsetOfIndex(2).y);

  Data.DEggData.signCnt = 5;
  UIView._ins.getViewComponent<NewYearSignView>(ViewType.NewYearSignView)?.onOpen();
  expect([5, 6, 7].map((day) => stage.shows(`day${day}/tomorrow`))).toEqual([false, true, false]);
});

test('a draw is paid once however fast the taps come, and its page is up to date after further draws', async () => {
  const { game, stage, tap, pass, lastToast } = await hub('island', 1, (player) => {
    player.goods.year_3 = 21;
  });
  await tap('NewYearMainView/wish');
  const prizes = [PrizeDisplay.Grand, PrizeDisplay.Small].flatMap(prizesOf);
  expect(goodsUnder(stage.find('NewYearWishView'))).toEqual(
    goodsInRow(
      prizes.map(({ rewardType }) => rewardType),
      prizes.map(({ rewardNum }) => rewardNum),
    ),
  );
  const prices = festivalRows(Data.snowDrawCostsConfig).map(({ deerFeedNum }) => String(deerFeedNum));
  expect(['one', 'ten'].flatMap((name) => pricesOn(stage.find(`NewYearWishView/${name}`)))).toEqual(prices);
  const dealOut = async () => {
    await stage.until(() => {
      if (isShown(ViewType.ShopHighQView) || isShown(ViewType.ShopArtifactHighQView)) UIView._ins.onBackPressed();
      return stage.shows('again');
    });
    await pass(TO_SEE_IT);
  };
  const page = UIView._ins.getViewComponent<NewYearWishView>(ViewType.NewYearWishView);
  page?.onClickOne();
  page?.onClickOne();
  await dealOut();
  expect(game.player.goods.year_3).toBe(20);
  await tap('btnClose', 'ten');
  await dealOut();
  const drawn = stage.view<NewYearGetView>(ViewType.NewYearGetView).data.rewards;
  expect(stage.text('NewYearGetView')).toContain(
    Object.values(drawn)
      .map((count) => `x${count}`)
      .join(' '),
  );
  expect(pricesOn(stage.find('again'))).toEqual(prices.slice(1));
  expect(stage.text('NewYearGetView/hint')).toContain(String(50 - (Data.DEggData.drawCnt ?? 0)));
  await tap('again');
  await dealOut();
  await tap('btnClose');
  expect(game.player.goods.year_3).toBe(0);
  expect(stage.text('NewYearWishView/hint')).toContain(String(50 - (Data.DEggData.drawCnt ?? 0)));
  await tap('ten');
  expect(lastToast()).toBe('Insufficient Pray Stone');
  Object.assign(Data.DEggData, { big1: 1, big2: 0 });
  page?.initUI();
  expect([1, 2].map((prize) => stage.shows(`grand${prize}/got`))).toEqual([true, false]);
  expect(stage.shows('NewYearWishView/hint')).toBe(true);
  await tap('NewYearWishView/help');
  expect(['rate1/left', 'rate2/left'].map((name) => stage.text(name))).toEqual([' (Limit: 0)', ' (Limit: 2)']);
  expect([1, 2, 3, 4].map((prize) => stage.text(`rate${prize}/rate`))).toEqual(
    Data.snowDrawsConfig.slice(0, 4).map(({ icon1 }) => icon1),
  );
});

test('a trade for two kinds of goods needs enough of each, and no more', async () => {
  const { game, tap, pass, lastToast } = await hub('island', 1);
  await tap('NewYearMainView/exchange');
  const trade = festivalRows(Data.snowExchangesConfig).find(({ useHat }) => useHat.length > 1);
  const [[token, diamond], [tokens, diamonds]] = [trade?.useHat ?? [], trade?.exchange ?? []];
  const left: unknown[] = [];
  for (const missing of [1, 0]) {
    game.server.edit('tester', ({ goods }) => Object.assign(goods, { [token]: tokens, [diamond]: diamonds - missing }));
    Http._ins.refetchState();
    await pass(0.5);
    await tap(`trade${trade?.id}/trade`);
    left.push(game.player.goods[token]);
  }
  expect([left, lastToast()]).toEqual([[tokens, 0], 'Insufficient props']);
});

test("the quests tell their points and progress, and change to the daily ones when the festival's countdown ends", async () => {
  const { stage, tap, pass } = await hub('island', 1);
  Data.DEggData.valid = 20;
  UIView._ins.getViewComponent<NewYearMainView>(ViewType.NewYearMainView)?.onOpen();
  Object.assign(Data.DEggData.rabbitTCondition ?? {}, { [Data.snowTotalTasksConfig[0].taskCond]: 3 });
  await tap('NewYearMainView/pass', 'NewYearBPView/tasks', 'achievements');
  for (const { id, rewardIntegral, taskNum, taskCond } of Data.snowTotalTasksConfig.slice(0, 5)) {
    const done = Data.DEggData.rabbitTCondition?.[taskCond] ?? 0;
    expect(textsUnder(stage.find(`task${id}`))).toEqual(
      expect.arrayContaining([String(rewardIntegral), `${done}/${taskNum[0]}`]),
    );
  }
  expect(stage.text('NewYearBPTaskView')).toContain('Challenge Golem 10 times 3/10');
  expect(textsUnder(stage.find('NewYearBPTaskView'))).toContain(`x${Data.constConfig.rabbitIntegral}`);
  expect(stage.shows('NewYearBPTaskView/refresh')).toBe(false);
  await pass(20);
  expect(stage.shows('NewYearBPTaskView/refresh')).toBe(true);

  const [, done] = Data.snowTotalTasksConfig;
  handlePush(JSON.stringify({ type: 'rabbit', content: JSON.stringify({ type: 't', id: done.id }) }));
  await stage.until(() => stage.shows('NewYearTaskComplete'));
  expect(textsUnder(stage.find('NewYearTaskComplete'))).toContain(String(done.rewardIntegral));
});

test('the pass opens a level at its last point and previews what is locked, and the daily tasks that "Go" opens stay open', async () => {
  const festival = await hub('island', 1, (player) => {
    player.islandPass.points = Data.snowBattlePassesConfig[0].taskIntegral;
  });
  const { game, stage, tap, pass } = festival;
  await tap('NewYearMainView/pass', 'level1/luxury');
  expect([isShown(ViewType.PreviewGoods), stage.text('NewYearBPView/score')]).toEqual([true, '0/60']);
  const daysLeft = Math.floor((Data.DEggData.battleCountDown ?? 0) / 86_400);
  expect(stage.text('NewYearBPView')).toMatch(new RegExp(`Time Remaining: +${daysLeft}D`));
  expect(stage.text('NewYearBPView/grade')).toBe('1');
  expect(expectPromised(festival)).toBeGreaterThan(5);
  expect([stage.shows('level1/luxury/locked'), stage.shows('level1/free/locked')]).toEqual([true, false]);
  UIView._ins.destroyView(ViewType.PreviewGoods);
  await tap('level1/free');
  expect(['free', 'luxury'].map((track) => stage.shows(`level1/${track}/taken`))).toEqual([true, false]);
  UIView._ins.destroyView(ViewType.CommonRewardView);

  await tap('NewYearBPView/unlock');
  const luxury = sumOf(...Data.snowBattlePassesConfig.map((row) => ({ [row.payRewardType]: row.payRewardNum })));
  expect(stage.text('NewYearBPUnlockView')).toContain(Object.values(luxury).join(' '));
  expect(stage.text('NewYearBPUnlockView')).toContain(`x${Data.constConfig.rabbitIntegral}`);
  UIView._ins.destroyView(ViewType.NewYearBPUnlockView);

  await UIView._ins.preloadView(ViewType.TaskView, LayerType.uiLayer);
  await game.settle();
  await tap('NewYearBPView/tasks', 'task1/claim');
  expect([stage.shows('point'), stage.text('NewYearBPView/score')], 'its points fly').toEqual([true, '10/60']);
  expect(stage.find('task1').y).toBeLessThan(stage.find('task6').y);
  await tap('achievements');
  expect(stage.shows('task1/stamp'), 'a daily claim is none of the achievements').toBe(false);
  await tap('daily');
  await pass(TO_SEE_IT);
  await tap('task2/go');
  const views = [ViewType.TaskView, ViewType.NewYearBPTaskView, ViewType.NewYearBPView, ViewType.NewYearMainView];
  expect(views.map(isShown)).toEqual([true, false, false, false]);
});

test.each([
  ['snow', 'DEggMainView/mine', ViewType.DEggMineView, ViewType.DEggMainView],
  ['island', 'NewYearMainView/boss', ViewType.NewYearBossView, ViewType.NewYearMainView],
] as const)('in the %s festival, back leads from the game to the hub, then home', async (theme, way, board, own) => {
  const { tap, pass } = await hub(theme, 1);
  const shown = () => [board, own, ViewType.BattleView].map(isShown);
  await tap(way);
  expect(shown()).toEqual([true, true, false]);
  UIView._ins.destroyView(board);
  await pass(0.5);
  expect(shown()).toEqual([false, true, false]);
  UIView._ins.onBackPressed();
  await pass(0.5);
  expect(shown()).toEqual([false, false, true]);
});
