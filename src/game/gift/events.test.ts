/** The screens of the weekly and monthly events, the seven days and the top-up event, against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { configFile as file } from '#config/index';
import { clock, rectsOverlap } from '#engine';
import { Data } from '#game/data/Data';
import { CyclePageType as Page } from '#game/data/tables';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { runOf } from '#server/core/calendar';
import { addDeed } from '#server/player/deeds';
import type { Player } from '#server/player/Player';
import { secondsToCyclePage, secondsToEvent } from '#server/testing/eventDates';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';

afterEach(() => vi.restoreAllMocks());

/** Enters the home screen and lets time pass. `change` sets what the player has done by then. */
async function home(wait: (now: number) => number, change?: (player: Player) => void) {
  const game = await enterMainScene({ preset: 'day3' });
  const { stage } = game;
  const toasts = vi.spyOn(Toast, 'show');
  const sync = async () => {
    Http._ins.refetchState();
    await game.settle();
  };
  const sleep = (seconds: number) => stage.time.jump(seconds * 1000);
  sleep(wait(clock.now()));
  await stage.play(1.1);
  await sync();
  if (change) game.server.edit('tester', change);
  await sync();
  /** Taps a control, and closes the rewards that follow. */
  const tap = async (name: string) => {
    stage.tap(name);
    await game.settle();
    await stage.play(0.6);
    UIView._ins.destroyView(ViewType.CommonRewardView);
    await stage.play(1.2);
  };
  const listed = (prefix: string) =>
    (stage.find(`${prefix}`).parent?.children ?? [])
      .filter((node) => node.active && node.isValid)
      .sort((a, b) => b.y - a.y)
      .map(({ name }) => name);
  return { game, stage, sync, tap, sleep, listed, lastToast: () => toasts.mock.lastCall?.[0] };
}

test.each([
  [Page.CrystalShop, 'weeklyCrystalShopsConfig'],
  [Page.Business, 'weeklyBlackMarketsConfig'],
] as const)(
  'however many goods an offer on page %i has, they stay inside it and beside its button',
  async (page, table) => {
    const { stage, tap } = await home((now) => secondsToCyclePage(page, now));
    const [types, counts] = [Array(9).fill('gold'), Array(9).fill(100)];
    for (const row of Data[table]) {
      Object.assign(row, { rewardType: types, rewardNum: counts, goodsType: types, goodsNum: counts });
    }
    await tap('cycleNode');
    await tap(`page${page}`);
    const [offer, button, goods] = ['offer1', 'offer1/buy', 'offer1/goods'].map((name) => stage.find(name));
    const row = goods.parent?.worldBox ?? goods.worldBox;
    expect(row.x >= offer.worldBox.x && row.x + row.width <= offer.worldBox.x + offer.worldBox.width).toBe(true);
    expect(rectsOverlap(row, button.worldBox)).toBe(false);
  },
);

test('a claimed milestone moves to the end, an open one says what is missing, and a finished round brings the next', async () => {
  const { stage, sync, tap, listed, lastToast, game } = await home(
    (now) => secondsToCyclePage(Page.HeroRecruit, now),
    (player) => addDeed(player, 'summon', 30),
  );
  await tap('cycleNode');
  await tap('goal3/claim');
  expect(lastToast()).toBe('Receive after earning 20 points.');
  await tap('goal2/claim');
  expect(listed('goal1')).toEqual(['goal3', 'goal4', 'goal5', 'goal1', 'goal2']);

  game.server.edit('tester', (player) => addDeed(player, 'summon', 100));
  await sync();
  await tap('goal3/claim');
  expect(stage.text('note')).toContain('2/4');
  expect([listed('goal6')[0], stage.text('goal6/progress')]).toEqual(['goal6', '10/10']);

  expect(stage.text('openNode/timeLeft')).toContain('5d 11h');
  await tap('CycleActivityView/monthly');
  expect(stage.text('openNode/timeLeft')).toContain('12d 11h');
  await tap(`page${Page.ArenaKing}`);
  await tap('openNode/go');
  expect(stage.isOpen(ViewType.ActivityView)).toBe(true);
});

test('the shops check the limit before the price, and send nothing that cannot be paid', async () => {
  const [[trade], [box]] = [file.weeklyCrystalCollects, file.weeklyBlackMarkets];
  const { stage, tap, lastToast, game } = await home(
    (now) => secondsToCyclePage(Page.CrystalCollect, now),
    (player) => Object.assign(player.goods, { crystal: trade.price * trade.limitNum, diamond: box.price }),
  );
  await tap('cycleNode');
  for (let i = 0; i <= trade.limitNum; i++) await tap('offer1/buy');
  expect([lastToast(), game.player.goods.crystal]).toEqual(['Purchase limit reached.', 0]);
  await tap('offer2/buy');
  expect(lastToast()).toBe('Not enough Cryolite');
  await tap(`page${Page.Business}`);
  await tap('offer1/buy');
  expect([stage.shows('DiamondLessView'), game.player.goods.diamond]).toEqual([false, 0]);
  await tap('offer1/buy');
  expect(stage.shows('DiamondLessView')).toBe(true);
});

test('when a week ends while the screen is open, at any hour, the next one is shown', async () => {
  const { game, stage, sync, tap, sleep, listed, lastToast } = await home((now) =>
    secondsToCyclePage(Page.HeroRecruit, now),
  );
  await tap('cycleNode');
  sleep((runOf('cyclePages', clock.now()).endsAt - clock.now()) / 1000);
  await stage.play(7);
  expect([stage.shows('goal1'), stage.shows('item_1'), stage.shows('item_3')]).toEqual([false, false, true]);
  await tap('item_3');
  expect(lastToast()).toBe('Event starts in 23h 59m');

  sleep(Data.WeeklyActivityData.valid);
  await stage.play(7);
  await tap(`page${Page.Artifact}`);
  expect(stage.text('goal1/description')).toBe('Make 2 artifact wishes');
  game.server.edit('tester', (player) => addDeed(player, 'wish', 100));
  await sync();
  await tap('goal1/claim');
  expect([stage.text('note'), listed('goal6')[0]]).toEqual([expect.stringContaining('2/4'), 'goal6']);

  Data.WeeklyActivityData.valid = Data.MonthlyActivityData.valid = 0;
  await stage.play(3);
  expect([Data.WeeklyActivityData.valid, Data.MonthlyActivityData.valid]).not.toContain(0);
});

test('the top-up event stays open at its end, where a claim is refused with a message', async () => {
  const { game, stage, sync, tap, sleep, lastToast } = await home(
    (now) => secondsToEvent('topUp', now),
    (player) => addDeed(player, 'payment', 30),
  );
  await tap('btnAccrued');
  expect(stage.text('timeLeft/time')).toBe('6 day(s) 12 hour(s)');
  await tap('goal2/claim');
  expect([1, 2, 3].map((id) => stage.shows(`goal${id}/isClaimed`))).toEqual([true, true, false]);
  game.server.edit('tester', (player) => addDeed(player, 'payment', 70));
  await sync();
  sleep(Data.PaymentData.countdown + 1);
  await stage.play(2.1);
  await tap('goal3/claim');
  expect([lastToast(), stage.text('timeLeft/time')]).toEqual(['Event has ended', '0h 0m']);
  await tap('AccruedView/back');
  expect(stage.shows('btnAccrued')).toBe(false);
});

test('the seven days open on the first unfinished day; a claim adds its points, and later days stay locked', async () => {
  const { game, stage, tap, listed, lastToast } = await home(
    () => 0,
    (player) => {
      addDeed(player, 'summon', 5);
      // With the next claim the points reach the first prize exactly.
      const claimed = { tasks: { 11: 1, 15: 1, 21: 1 }, prizes: {} };
      for (const taken of Object.values(player.rounds.seven?.taken ?? {})) Object.assign(taken, claimed);
    },
  );
  await tap('sevenDaysNode');
  expect(listed('task14')).toEqual(['task12', 'task14', 'task13', 'task11', 'task15']);
  const before = Object.values(Data.sevenDayConfig)
    .flat()
    .reduce((sum, row) => sum + (row && [11, 15, 21].includes(row.id) ? row.score : 0), 0);
  expect(stage.text('points/total')).toBe(String(before));
  expect(stage.text('task14')).toContain('+10');
  const isTold = (id: number, score: number) => isWritten(score, textsUnder(stage.find(`prize${id}`)));
  expect(Data.sevenDayTaskScoreRewardsConfig.filter(({ id, score }) => !isTold(id, score))).toEqual([]);
  await tap('task14/action');
  expect([Number(stage.text('points/total')), stage.shows('task14/stamp')]).toEqual([before + 20, true]);
  await tap('prize1/take');
  expect([stage.shows('prize1/taken'), stage.shows('PreviewGoods')]).toEqual([true, false]);
  await tap('tab_4');
  expect([lastToast(), stage.shows('task13')]).toEqual(['Unlock on Day 4 Login', true]);
  await tap('task13/action');
  expect([stage.shows('SevenDaysView'), stage.shows('OnhookView')]).toEqual([false, true]);

  UIView._ins.destroyView(ViewType.OnhookView);
  game.server.edit('tester', ({ rounds }) => {
    for (const { tasks } of Object.values(rounds.seven?.taken ?? {})) Object.assign(tasks, { 12: 1, 13: 1, 14: 1 });
  });
  await tap('sevenDaysNode');
  expect(listed('task22')).toContain('task21');
});
