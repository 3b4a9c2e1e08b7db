import { afterEach, beforeEach, expect, it } from 'vitest';
import { VIDEO_ENERGY } from '#config/energy';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { platform, usePlatform } from '#game/platform/Platform';
import { isLit } from '#tests/checks/promises';
import { atSection } from '#tests/headless/campaign';
import { enterMainScene, type MainSceneOptions } from '#tests/headless/enterMainScene';

const usualPlatform = platform;
beforeEach(() => usePlatform(new FakePlatform()));
afterEach(() => usePlatform(usualPlatform));

async function open(view: ViewType, options?: MainSceneOptions) {
  const game = await enterMainScene(options);
  await game.stage.open(view);
  await game.stage.play(0.5);
  const tap = async (name: string) => {
    game.stage.tap(name);
    await game.stage.play(0.5);
    await game.settle();
  };
  return Object.assign(game, { tap });
}

it('a video gives stamina, but not during the cool-down; the button is grey when no videos are left', async () => {
  const game = await open(ViewType.EnergyGetView);
  const { energy, videoRemainCnt } = Data.PlayerData;
  await game.tap('EnergyGetView/claim');
  await game.tap('EnergyGetView/claim');
  expect([Data.PlayerData.energy, game.line.count(ServerMsg.energy_add)]).toEqual([energy + VIDEO_ENERGY, 1]);
  expect(game.stage.text('EnergyGetView/left')).toBe(`Limit: ${videoRemainCnt - 1}`);
  const claim = game.stage.find('EnergyGetView/claim');
  expect(isLit(claim)).toBe(false);
  Data.ADCDList[VIDEO_SLOT.energy] = 0;
  await game.stage.play(0.1);
  expect(isLit(claim)).toBe(true);
  updateData({ videoRemainCnt: 0 });
  expect(isLit(claim)).toBe(false);
});

it('after a video the server has granted the gold that the dialog names', async () => {
  const game = await open(ViewType.CoinGetView);
  const { gold } = Data.PlayerData;
  const promised = Number(game.stage.text('CoinGetView/amount').match(/\d+/)?.[0]);
  await game.tap('CoinGetView/claim');
  expect(game.player.goods.gold - gold).toBe(promised);
});

it('after a video the store has the gold that the dialog names', async () => {
  const game = await open(ViewType.CoinGetView);
  const { gold } = Data.PlayerData;
  const promised = Number(game.stage.text('CoinGetView/amount'));
  await game.tap('CoinGetView/claim');
  expect(Data.PlayerData.gold - gold).toBe(promised);
  expect(promised).toBeGreaterThan(0);
});

it('a VIP gets the stamina without a video', async () => {
  const host = usePlatform(new FakePlatform());
  const game = await open(ViewType.EnergyGetView);
  const { energy, videoRemainCnt } = Data.PlayerData;
  Data.VipData.v = 60;
  updateData({ videoRemainCnt });
  await game.tap('EnergyGetView/claim');
  expect([Data.PlayerData.energy - energy, host.calls]).toEqual([VIDEO_ENERGY, []]);
});

it.each([
  ['claim', 1],
  ['double', 2],
])("the task's %s button pays %d times its reward", async (button, factor) => {
  const game = await open(ViewType.BarrierTaskView, { setUp: atSection(1, 7, { taskId: 1 }) });
  const { diamond } = Data.PlayerData;
  const { progress } = Data.barrierData;
  expect(game.stage.text('BarrierTaskView')).toContain(
    `${progress.join('/')} X${Data.barrierTaskConfig[0].displayNum}`,
  );
  await game.tap(`BarrierTaskView/${button}`);
  expect(Data.PlayerData.diamond - diamond).toBe(Data.barrierTaskConfig[0].displayNum * factor);
  expect([Data.barrierData.taskId, game.stage.isOpen(ViewType.BarrierTaskView)]).toEqual([2, false]);
});
