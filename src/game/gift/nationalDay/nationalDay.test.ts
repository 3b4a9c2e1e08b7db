/** The screens of the holiday event, against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { TREASURE_HUNT, TREASURE_MAP } from '#config/holiday';
import { clock, director } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';

import { addDeed } from '#server/player/deeds';
import type { Player } from '#server/player/Player';
import { secondsToEvent } from '#server/testing/eventDates';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { topUpFill } from './bonus/topUpBar';
import { RingCell } from './lottery/RingCell';
import { runSteps } from './lottery/run';

afterEach(() => vi.restoreAllMocks());

async function openHub(maps: number, change?: (player: Player) => void) {
  const game = await enterMainScene({ preset: 'day3' });
  const { stage } = game;
  const toasts = vi.spyOn(Toast, 'show');
  const sync = async () => {
    Http._ins.refetchState();
    await game.settle();
  };
  const tap = async (name: string) => {
    stage.tap(name);
    await game.settle();
    await stage.play(0.6);
  };
  const closeRewards = async () => {
    await stage.until(() => stage.shows('CommonRewardView/anywhere'), 20);
    await tap('CommonRewardView/anywhere');
  };
  stage.time.jump(secondsToEvent('holiday', clock.now()) * 1000);
  await stage.play(1.1);
  await sync();
  game.server.edit('tester', (player) => {
    player.goods[TREASURE_MAP] = maps;
    change?.(player);
  });
  await sync();
  await tap('btnNational');
  return { game, stage, tap, closeRewards, lastToast: () => toasts.mock.lastCall?.[0] };
}

test.each([
  [1, 2, 'single', 33, 2.4],
  [5, 4, 'single', 47, 3.1],
  [7, 7, 'single', 64, 3.95],
  [15, 2, 'ofTen', 3, 0.15],
  [7, 7, 'ofTen', 32, 1.6],
] as const)('the light runs from cell %i to %i (%s) in %i steps', (start, target, pace, count, seconds) => {
  const steps = runSteps(start, target, 16, pace);
  expect([steps.length, steps[0].cell, steps.at(-1)?.cell]).toEqual([count, start + 1, target]);
  expect(steps.reduce((sum, { wait }) => sum + wait, 0)).toBeCloseTo(seconds);
});

test('the top-up bar reaches the mark of each amount, and ends between two marks for an amount between them', () => {
  const fills = [0, 15, 30, 128, 129].map((paid) => topUpFill(paid, [0, 30, 68, 128]).toFixed(2));
  expect(fills).toEqual(['0.10', '0.23', '0.36', '0.89', '0.90']);
});

test('ten hunts stop on each cell that the server drew, with all input blocked until the rewards', async () => {
  const { stage, tap, closeRewards, game } = await openHub(10);
  const stops = vi.spyOn(RingCell.prototype, 'stop');
  await tap('lottery/ten');
  await tap('tab_1');
  expect([stage.shows('missions'), stage.text('track/score')]).toEqual([false, '0']);
  await closeRewards();
  const cells = stops.mock.contexts.map((cell) => (cell instanceof RingCell ? cell.node.name : ''));
  expect(cells).toHaveLength(10);
  expect(cells[9]).toBe(`cell${game.player.holidayRing.randIdx}`);
  expect([stage.shows(`over_${cells[9]}/light`), stage.text('track/score')]).toEqual([true, '10']);
});

test('a hunt whose animation is skipped shows its reward at once', async () => {
  const { stage, tap, game } = await openHub(1);
  await tap('lottery/skip');
  await tap('lottery/once');
  expect([stage.shows('CommonRewardView/anywhere'), game.player.holidayRing.score]).toEqual([true, 1]);
});

test('after a legendary prize the next hunt waits for the lightning', async () => {
  const { stage, tap, closeRewards, lastToast, game } = await openHub(2, (player) => {
    player.holidayRing.luckyPoint = TREASURE_HUNT.luckLimit;
  });
  await tap('lottery/once');
  await stage.until(() => stage.shows('CommonRewardView/anywhere'), 20);
  stage.tap('CommonRewardView/anywhere');
  await stage.play(0.45);
  expect([stage.shows('lightning'), lastToast()]).toEqual([true, 'Odds of winning increased']);
  await tap('lottery/once');
  expect([game.player.holidayRing.score, stage.shows(`over_cell${Data.PracticeData.keepBottom}/raised`)]).toEqual([
    1,
    true,
  ]);
  const legends = Object.entries(Data.PracticeData.LegendGoods);
  const numbers = legends.map(([, legend]) => Data.practiceLegendGoodsConfig.find(({ id }) => id === legend)?.num);
  expect(legends.map(([cell]) => stage.text(`cell${cell}`))).toEqual(numbers.map(String));
  await tap('lottery/once');
  await closeRewards();
  expect(game.player.holidayRing.score).toBe(2);
});

test('a gift for hunts that is claimed while lightning strikes looks claimed afterwards', async () => {
  const { stage, tap, closeRewards } = await openHub(1, (player) => {
    Object.assign(player.holidayRing, { luckyPoint: TREASURE_HUNT.luckLimit, score: 50 });
  });
  await tap('lottery/once');
  await stage.until(() => stage.shows('CommonRewardView/anywhere'), 20);
  stage.tap('CommonRewardView/anywhere');
  await stage.play(0.45);
  expect(stage.shows('lightning')).toBe(true);
  await tap('gift1/box');
  await closeRewards();
  expect(stage.shows('gift1/got')).toBe(true);
});

test('with too few maps the packs are offered once; after a refused hunt the buttons still work; closing the hub unblocks the input', async () => {
  const { stage, tap, lastToast, game } = await openHub(2);
  Global.isShowNationalGiftView = false;
  await tap('lottery/ten');
  expect(stage.shows('NationalDayGiftView/offer2')).toBe(true);
  await tap('NationalDayGiftView/close');
  await tap('lottery/ten');
  expect([stage.shows('NationalDayGiftView'), lastToast()]).toEqual([false, 'Not enough Treasure Map']);

  game.server.edit('tester', (player) => Object.assign(player.goods, { [TREASURE_MAP]: 0 }));
  await tap('lottery/once');
  game.server.edit('tester', (player) => Object.assign(player.goods, { [TREASURE_MAP]: 2 }));
  await tap('lottery/once');
  expect(game.player.holidayRing.score).toBe(1);
  UIView._ins.destroyView(ViewType.NationalDayView);
  UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
  await stage.play(2);
  await tap('btnNational');
  expect(stage.shows('NationalDayView')).toBe(true);
});

test("the last gift of a round brings the next, which counts from the round's start", async () => {
  const { stage, tap, closeRewards } = await openHub(0, (player) =>
    Object.assign(player.holidayRing, { score: 53, luckyPoint: 7 }),
  );
  expect(stage.text('ring/luck')).toBe(`7/${TREASURE_HUNT.luckLimit}`);
  for (const id of [1, 2, 3, 4, 5]) {
    await tap(`gift${id}/box`);
    await closeRewards();
  }
  expect([stage.text('track/score'), stage.text('gift6/hunts')]).toEqual(['3', '10']);
  await tap('gift10/box');
  expect(stage.text('chestTip')).toBe('1 2 30');
});

test('an online reward counts down to its button and dot; a tap on a reward claims its mission, which moves down', async () => {
  const { stage, tap, closeRewards } = await openHub(0, (player) => addDeed(player, 'arenaFight', 3));
  await tap('tab_2');
  expect(stage.text('online2')).toContain('Online: 5\u00a0min');
  await tap('topUp4/box');
  expect(stage.text('chestTip')).toBe('2 1 100');
  await tap('hideTip');
  for (const name of ['topUp1/claim', 'online1/claim']) {
    await tap(name);
    await closeRewards();
  }
  expect([stage.text('online2/missing'), Data.PracticeData.timeDot]).toEqual([expect.stringMatching(/^04:5/), 0]);
  await stage.play(300);
  expect([stage.shows('online2/claim'), stage.shows('tab_2/red'), Data.PracticeData.timeDot]).toEqual([true, true, 1]);
  await tap('online2/claim');
  await closeRewards();

  await tap('tab_1');
  stage.tap('goal1/reward');
  await closeRewards();
  expect([stage.shows('PreviewGoods'), stage.find('goal1').y < stage.find('goal5').y]).toEqual([false, true]);
});

test('with more rewards than the board has room for, the bar still ends over what was reached', async () => {
  const { stage, tap } = await openHub(0, (player) => addDeed(player, 'payment', 30));
  const [first, ...others] = Data.practiceCostRewardsConfig;
  const more = [7, 8].map((id) => ({ ...first, id, money: 100 * id }));
  Data.practiceCostRewardsConfig = [first, ...others, ...more];
  await tap('tab_2');
  const middleOf = (name: string) => director.scene.toLocal({ x: 0, y: 0 }, stage.find(name)).x;
  expect(Math.abs(middleOf('paid') - middleOf('topUp2/box'))).toBeLessThan(5);
  expect([2, 3, 4].map((id) => stage.shows(`topUp${id}/next`))).toEqual([false, true, false]);
  expect(stage.text('topUp3/missing')).toContain('38');

  updateData({ practice: { ...Data.PracticeData, todayPay: 30.02 } });
  expect(stage.text('topUp3/missing')).toMatch(/37\.98(?!\d)/);
});

test('the event ends under the open hub: a claim is refused with a message, and the button is gone', async () => {
  const { stage, tap, lastToast } = await openHub(0);
  await tap('tab_3');
  stage.time.jump((Data.PracticeData.valid + 1) * 1000);
  await stage.play(2.1);
  await tap('offer1/buy');
  expect([lastToast(), stage.text('packs/timeLeft')]).toEqual(['Event has ended', expect.stringContaining('0d 0h 0m')]);
  await tap('NationalDayView/back');
  expect([stage.shows('BattleView'), stage.shows('btnNational')]).toEqual([true, false]);
});
