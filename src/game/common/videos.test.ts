import { expect, it, vi } from 'vitest';
import { audio, clock, random } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { nextGeneration } from '#game/data/session';
import type { Sharing } from '#game/platform/adapter';
import { FakePlatform } from '#game/platform/FakePlatform';
import type { MiniGameHost } from '#game/platform/miniGame/host';
import { MiniGamePlatform } from '#game/platform/miniGame/MiniGamePlatform';
import { TaiwanPlatform } from '#game/platform/native/TaiwanPlatform';
import { usePlatform } from '#game/platform/Platform';
import { callFromApp, fakeApp } from '#game/platform/standIn/fakeApp';
import { logIn } from '#tests/headless/logIn';
import { openGame } from '#tests/headless/openGame';
import { AdManager } from './AdManager';
import { ShareManager } from './ShareManager';
import { claimByVideo, type VideoClaim } from './videoClaim';

/** A mini-game whose player shares once for each of these times, and is away for that time, in milliseconds. */
async function miniGame(...awayMs: number[]) {
  const stage = await openGame();
  const sharing = {
    isRewarded: true,
    offerInMenu() {},
    open: async () => stage.time.advance(awayMs.shift() ?? 0),
    ask: vi.fn(async () => awayMs.length > 0),
  } satisfies Sharing;
  return { stage, sharing, host: usePlatform(Object.assign(new FakePlatform(), { sharing })) };
}

it("an app's video is rewarded once, however often the host reports it, and the next one has to wait", async () => {
  const stage = await openGame();
  const call = vi.fn();
  usePlatform(new TaiwanPlatform(fakeApp('android', call)));
  Data.constConfig.videoInterval = 30;
  const earned = vi.fn();
  const videos = () => call.mock.calls.filter(([, method]) => method === 'showVideo').length;

  AdManager._ins.showVideo(earned);
  for (const _ of [1, 2]) {
    callFromApp('videoSuccess');
    await stage.play(0.2);
  }
  expect(earned.mock.calls).toEqual([[{ video: true }]]);

  stage.run(29);
  AdManager._ins.showVideo(earned);
  expect([stage.toasts, videos()]).toEqual([['Video Cooldown: 1s'], 1]);
  stage.run(1);
  AdManager._ins.showVideo(earned);
  expect(videos()).toBe(2);
  stage.run(10);
});

it.each([
  ['watched', [[{ video: true }]], 0],
  ['closedEarly', [], 0],
  ['failed', [[{ share: true }]], 1],
] as const)("a mini-game's video that was %s ends with the sound back on", async (outcome, results, failures) => {
  const { stage, host } = await miniGame(5000);
  const pause = vi.spyOn(audio, 'pauseMusic');
  random.use(() => 0.9);
  host.videoOutcome = outcome;
  const [earned, failed] = [vi.fn(), vi.fn()];
  AdManager._ins.showVideo(earned, failed);
  await stage.settle();
  expect([earned.mock.calls, failed.mock.calls.length, Global.isSoundOn]).toEqual([results, failures, true]);
  expect(pause).toHaveBeenCalled();
});

it('a mini-game whose host offers no videos says so, and its sound comes back', async () => {
  const stage = await openGame();
  const host: Partial<MiniGameHost> = {
    getSystemInfoSync: () => ({ platform: 'ios', SDKVersion: '1.9.0', windowWidth: 375, windowHeight: 667 }),
    onShow() {},
  };
  usePlatform(new MiniGamePlatform(host as MiniGameHost));
  const failed = vi.fn();
  AdManager._ins.showVideo(() => {}, failed);
  await stage.settle();
  expect([failed.mock.calls.length, Global.isSoundOn, stage.toasts]).toEqual([1, true, ['No video could be loaded.']]);
});

it('a video that loads so slowly that the player asks again is shown once, and earns the reward', async () => {
  const stage = await openGame();
  const [show, onClose] = [vi.fn(async () => {}), vi.fn<(listener: () => void) => void>()];
  const load = () => new Promise<void>((loaded) => clock.setTimeout(loaded, 12_000));
  const host: Partial<MiniGameHost> = {
    getSystemInfoSync: () => ({ platform: 'android', SDKVersion: '3.0.0', windowWidth: 375, windowHeight: 667 }),
    onShow() {},
    createRewardedVideoAd: () => ({ load, show, onClose, onError() {} }),
  };
  usePlatform(new MiniGamePlatform(host as MiniGameHost));
  const earned = vi.fn();
  for (let taps = 0; taps < 2; taps++) {
    AdManager._ins.showVideo(earned);
    await stage.play(11);
  }
  await stage.play(2);
  for (const [close] of onClose.mock.calls) close();
  await stage.settle();
  expect([show.mock.calls.length, earned.mock.calls]).toEqual([1, [[{ video: true }]]]);
});

it.each<[string, number, Partial<VideoClaim>, videos: number, claims: number]>([
  ['a player watches a video for it', 0, { left: 1 }, 1, 1],
  ['a VIP need not', 60, { left: 1 }, 0, 1],
  ['nobody needs to where it is free', 0, { isFree: true }, 0, 1],
  ['not even a VIP gets more than the day allows', 60, { left: 0 }, 0, 0],
  ['nor before the wait is over', 60, { slot: 1 }, 0, 0],
])('a claim that costs a video: %s', async (_, vipSeconds, claim, videos, claims) => {
  const host = usePlatform(new FakePlatform());
  const { settle } = await logIn();
  Data.VipData.v = vipSeconds;
  Data.ADCDList[1] = 5;
  const send = vi.fn();
  claimByVideo({ videoType: 'test', ...claim }, send);
  await settle();
  expect([host.calls.length, send.mock.calls.length]).toEqual([videos, claims]);
});

it('a video that ends under another login earns nothing', async () => {
  const { stage } = await miniGame();
  const earned = vi.fn();
  AdManager._ins.showVideo(earned);
  nextGeneration();
  await stage.settle();
  expect(earned).not.toHaveBeenCalled();
});

it.each([
  { away: [1799, 500], draw: 0.9, asked: 2, counts: false },
  { away: [1800, 2000], draw: 0.9, asked: 1, counts: true },
  { away: [2500], draw: 0.3, asked: 0, counts: true },
  { away: [2500], draw: 0.29, asked: 1, counts: false },
])(
  'a share after which the player is back in $away ms counts: $counts (random draw: $draw)',
  async ({ away, draw, asked, counts }) => {
    const { stage, sharing } = await miniGame(...away);
    random.use(() => draw);
    const earned = vi.fn();
    new ShareManager().share(undefined, undefined, undefined, earned);
    await stage.settle();
    expect([sharing.ask.mock.calls.length, earned.mock.calls.length]).toEqual([asked, Number(counts)]);
  },
);
