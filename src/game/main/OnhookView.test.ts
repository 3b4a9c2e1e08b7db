import { afterEach, describe, expect, it } from 'vitest';
import { hangupFrontShows, IDLE, idleProduction } from '#config/idle';
import { START } from '#config/start';
import { CommonRewardItem } from '#game/common/cells';
import { Data } from '#game/data/Data';
import { Track } from '#game/data/tables';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { platform, usePlatform } from '#game/platform/Platform';
import { secondsToNextDay } from '#server/core/calendar';
import { enterMainScene } from '#tests/headless/enterMainScene';

const HOURLY = idleProduction(Track.Normal, 1);
const usualPlatform = platform;
afterEach(() => usePlatform(usualPlatform));

/** Opens the chest after an hour on patrol. */
async function openChest(diamond = START.diamond) {
  const game = await enterMainScene({
    setUp(player) {
      player.idleSince -= 3_600_000;
      player.goods.diamond = diamond;
    },
  });
  /** Taps a control, and waits for the requests and screens that follow. */
  const tap = async (name: string, times = 1) => {
    const button = game.stage.find(name);
    for (let i = 0; i < times; i++) game.stage.tap(button);
    await game.stage.play(0.7);
  };
  await tap('BattleView/chest');
  return Object.assign(game, { tap });
}

it('the idle chest shows the income of an hour, and pays it once on a double tap', async () => {
  const game = await openChest();
  const { stage, line } = game;
  expect(stage.text('OnhookView/time')).toMatch(/^01:00:0\d$/);
  expect(['goldRate', 'expRate'].map((name) => stage.text(name))).toEqual([
    `${HOURLY.gold}/hour`,
    `${HOURLY.exp}/hour`,
  ]);
  expect(stage.findAll('earned')).toHaveLength(3);
  await game.tap('collect', 2);
  expect([line.count(ServerMsg.hangup_rewards_got), stage.isOpen(ViewType.OnhookView)]).toEqual([1, false]);
  expect(game.player.goods.gold).toBeGreaterThanOrEqual(START.gold + HOURLY.gold);
  expect([stage.text('MenuNode/gold'), stage.findAll('flyingIcon').length]).toEqual([`${START.gold}`, 2]);
  expect(stage.shows('burstCoin')).toBe(true);
  expect(Data.PlayerData.hangup_time).toBeLessThan(2);
  await stage.play(1.5);
  expect(stage.text('MenuNode/gold')).toBe(`${game.player.goods.gold}`);
});

it('collecting idle income works again after a refusal once the page has been reopened', async () => {
  const game = await openChest();
  game.line.next(ServerMsg.hangup_rewards_got, { refuse: 40001 });
  await game.tap('collect', 2);
  expect([Data.PlayerData.gold, game.line.count(ServerMsg.hangup_rewards_got)]).toEqual([START.gold, 1]);
  for (const name of ['OnhookView/close', 'BattleView/chest', 'collect']) await game.tap(name);
  expect(Data.PlayerData.gold).toBeGreaterThan(START.gold);
});

it('the idle chest shows the share of a bonus right after the same goods, with a badge', async () => {
  const { stage } = await enterMainScene();
  const rewards = { exp: 4, 'vld@gold': 3, 'vip@gold': 2, gold: 1, goldVip: 9, diamond: 0 };
  await stage.open(ViewType.OnhookView, { hangTime: 0, rewards, production: [0, 0] });
  stage.run(1);
  const cells = stage.findAll('earned').sort((a, b) => a.toWorld().x - b.toWorld().x);
  expect(cells.map((cell) => stage.text(cell).replace(/\s/g, ''))).toEqual(['1', '2VIP', '3V+', '4']);
});

describe('a quick patrol', () => {
  it('costs its diamonds once on a double tap, and is not sold to one who has too few', async () => {
    const [first, second] = IDLE.quickPrices;
    const game = await openChest(first + second - 1);
    await game.tap('quick');
    await game.tap('byDiamonds', 2);
    const gold = START.gold + HOURLY.gold * IDLE.quickHours;
    expect(Data.PlayerData).toMatchObject({ gold, diamond: second - 1 });
    await game.tap('CommonRewardView/anywhere');

    await game.tap('quick');
    expect(
      ['diamonds', 'byDiamonds', 'remaining'].map((name) => game.stage.text(`OnhookTipQuickView/${name}`)),
    ).toEqual([String(second - 1), String(second), `(Limit remaining today: ${IDLE.quickPerDay - 1} )`]);
    await game.tap('byDiamonds');
    expect(game.stage.isOpen(ViewType.DiamondLessView)).toBe(true);
    expect(game.line.count(ServerMsg.hangup_rewards_quick_got)).toBe(1);
  });

  it('by video has a cool-down, unless the video failed; a VIP needs no video', async () => {
    const host = usePlatform(new FakePlatform());
    const game = await openChest();
    const { stage, tap } = game;
    const patrolByVideo = async () => {
      await tap('quick');
      await tap('byVideo');
      return game.player.quickPatrols.made;
    };
    host.videoOutcome = 'failed';
    expect(await patrolByVideo()).toBe(0);
    host.videoOutcome = 'watched';
    expect(await patrolByVideo()).toBe(1);
    await tap('CommonRewardView/anywhere');

    expect(await patrolByVideo()).toBe(1);
    expect(stage.text('byVideo/cooldown')).toContain(String(Data.RefreshCDList[0]));
    expect(stage.toasts.at(-1)).toBe('On Cooldown');
    Data.VipData.v = 999;
    stage.time.jump(Data.constConfig.videoInterval * 1000);
    stage.run(1);
    expect([stage.shows('byVideo/cooldown'), stage.shows('byVideo/vip')]).toEqual([false, true]);
    await tap('byVideo');
    expect([game.player.quickPatrols.made, host.calls]).toEqual([2, ['showVideo', 'showVideo']]);
  });

  it("is refused when the day's limit is used up, until the next day, also on a page that stays open", async () => {
    const game = await openChest(9999);
    for (let made = 0; made < IDLE.quickPerDay; made++) {
      for (const name of ['quick', 'byDiamonds', 'CommonRewardView/anywhere']) await game.tap(name);
    }
    for (const name of ['quick', 'byDiamonds', 'OnhookTipQuickView/close']) await game.tap(name);
    expect(game.stage.toasts).toEqual(['No enough chances']);
    game.stage.time.jump(secondsToNextDay(game.server.now()) * 1000);
    await game.tap('quick');
    expect(game.stage.text('OnhookTipQuickView/remaining')).toContain(`: ${IDLE.quickPerDay} `);
  });
});

it('the preview lists the drops of both chapters; a tap on a drop explains it, a tap elsewhere closes the preview', async () => {
  const { stage, tap } = await openChest();
  await tap('preview');
  const [{ nowProp, nextProp, nextPropPromote }] = hangupFrontShows;
  const goodsIn = (chapter: string) =>
    stage.findAll(`${chapter}/find`).map((find) => find.getComponentsInChildren(CommonRewardItem)[0].data.icon);
  expect([goodsIn('now'), goodsIn('next')]).toEqual([nowProp, nextProp]);
  expect(stage.findAll('better')).toHaveLength(nextPropPromote.filter(Boolean).length);
  await tap('now/find');
  expect([stage.isOpen(ViewType.PreviewGoods), stage.isOpen(ViewType.OnhookPreviewView)]).toEqual([true, true]);
  stage.view<{ close(): void }>(ViewType.PreviewGoods).close();
  stage.tap('OnhookPreviewView/next');
  await stage.play(0.7);
  expect(stage.isOpen(ViewType.OnhookPreviewView)).toBe(false);
});
