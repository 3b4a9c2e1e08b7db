/** The screens of the perks hub and of a new zone, against the real server. */
import { afterEach, expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { clock, type Node } from '#engine';
import { findActive, isReachable } from '#engine/locate';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getPayCfgByPid } from '#game/data/lookups/purchases';
import { BaseList } from '#game/module/BaseList';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import type { Player } from '#server/player/Player';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { inReach } from '#tests/headless/Monkey';
import { NewZoneBuyView } from '../newZone/NewZoneBuyView';
import { columnAt } from '../newZone/NewZoneDateView';

afterEach(() => vi.restoreAllMocks());

async function home(setUp?: (player: Player) => void) {
  const game = await enterMainScene({ preset: 'day3', setUp });
  const { stage } = game;
  /** Taps each control, and closes the rewards that follow. */
  const tap = async (...names: string[]) => {
    for (const name of names) {
      stage.tap(name);
      await game.settle();
      await stage.play(0.8);
      UIView._ins.destroyView(ViewType.CommonRewardView);
      await stage.play(1.2);
    }
  };
  const beside = (name: string, turn: (node: Node) => number) =>
    (stage.find(name).parent?.children ?? [])
      .filter((node) => node.active && node.isValid)
      .sort((a, b) => turn(a) - turn(b))
      .map((node) => node.name);
  return { game, stage, tap, beside };
}

test('the Carnival opens on its next day, builds only a few cells, and says which level is missing', async () => {
  const { game, stage, tap } = await home(({ perks }) => Object.assign(perks.draws, { count: 700 }));
  await tap('btnPerks');
  const day = stage.find('carnival/day701');
  expect(day.toWorld().x).toBeGreaterThan(0);
  expect(day.toWorld().x).toBeLessThan(750);
  expect(stage.find('carnival/days').getComponent(BaseList)?.items.length).toBeLessThan(20);
  expect(stage.find('carnival/unlockTip').active).toBe(true);

  // The player's level is enough for the day before, but not for the next one.
  const [before, next] = Data.welfareDrawsConfig.slice(9);
  game.server.edit('tester', (player) => {
    player.perks.draws.count = before.id;
    player.level = before.claimNum;
  });
  Http._ins.refetchState();
  await game.settle();
  expect(stage.text('carnival/unlockTip')).toContain(String(next.claimNum));
  const drawn = Data.welfareDrawsConfig.reduce((sum, { id, showNum = 0 }) => sum + (id <= before.id ? showNum : 0), 0);
  expect(stage.text('carnival/progress')).toContain(` ${drawn}/`);
});

test('the daily gifts open at the week that the player is in', async () => {
  const { stage, tap } = await home(({ perks }) => {
    Object.assign(perks.signs, { count: 8, last: 0 });
    for (const { id } of configFile.welfareLevels) perks.levelGot[id] = 1;
  });
  await tap('btnPerks', 'tab_welfareSign');
  expect(isReachable(stage.find('dailyGift/day9'))).toBe(true);
  expect([8, 9, 10].map((day) => stage.shows(`dailyGift/day${day}/isReady`))).toEqual([false, true, false]);
  expect(stage.shows('tab_welfareLevel/red'), 'a privilege level has a gift').toBe(true);
});

test('an ended page has no tab, claimed levels move to the end, and a hub closed while loading blocks nothing', async () => {
  const { stage, tap, beside } = await home((player) => {
    player.level = 14;
    player.perks.signs.count = 28;
    player.perks.levelGot = {};
  });
  await tap('btnPerks', 'tab_welfareLevel', 'growth/row1/claim');
  expect(beside('tab_welfareDraw', ({ x }) => x)).toEqual([
    'tab_welfareDraw',
    'tab_welfareLevel',
    'tab_welfarePurchase',
  ]);
  expect(beside('growth/row3', ({ y }) => -y).slice(0, 2)).toEqual(['row3', 'row4']);
  expect(stage.text('growth/row3/claim')).toBe('Incomplete');

  stage.tap('tab_welfarePurchase');
  UIView._ins.destroyView(ViewType.PerksView);
  await UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
  await stage.play(1);
  await tap('BtnNewZone');
  expect(UIView._ins.isShow(ViewType.NewZoneView)).toBe(true);
});

test('sub-events that share a page show their own progress, and the Taiwan edition shows top-ups tenfold', async () => {
  const { stage, tap } = await home();
  await tap('BtnNewZone');
  expect(stage.text('race/row4/reached')).toBe('4/5');
  await tap('tab_grandThrone');
  expect(stage.text('race/row1/reached')).toBe(`${(Data.TowerData.layer ?? 0) - 1}/15`);
  // The last stage of the fourth chapter is still to be won.
  Data.barrierData.next = 0;
  await tap('tab_grandThrough');
  expect(stage.text('race/row4/reached')).toBe('3/5');

  await tap('tab_grandStrong', 'goals/freeGift');
  expect([stage.text('goals/goal1/description'), stage.text('goals/goal1/progress')]).toEqual([
    'Own 3 heroes with 2+ stars',
    '3/3',
  ]);
  expect(stage.find('goals/freeGift/asleep').active).toBe(true);
  expect(Global.isTW).toBe(true);
  Data.NewZoneData.rechargeInfo.payment = 8.98;
  await tap('tab_grandRecharge');
  expect(stage.text('goals/goal1/description')).toBe('Reach a top-up total of 60');
  expect(stage.text('goals/goal1/progress')).toBe('89.8/60');
  expect(() => stage.tap('goals/freeGift/asleep')).toThrow();

  await tap('tab_grandGift', 'luxury/unlock', 'NewZoneBuyView/buy');
  const { day } = Data.NewZoneData.giftInfo;
  expect([day, day + 1].map((one) => stage.shows(`luxury/day${one}/claim`))).toEqual([true, false]);
});

test("a racer's chest holds what his place is paid in that race, and his head on the podium opens his card", async () => {
  const { stage, tap } = await home();
  const prizes = [Data.grandThroughRanksConfig, Data.grandPowerRanksConfig, Data.grandThroneRanksConfig];
  for (const [race, rows] of prizes.entries())
    for (const row of rows) Object.assign(row, { rewardType: ['diamond'], rewardNum: [race + 1] });
  await tap('BtnNewZone');
  const tips: string[] = [];
  for (const race of ['grandThrough', 'grandPower', 'grandThrone']) {
    if (race !== 'grandThrough') await tap(`tab_${race}`);
    await tap('race/ranking', 'own/chest');
    if (race === 'grandThrough') expect(stage.text('own/score')).toMatch(new RegExp(`^${Data.barrierData.map}-`));
    tips.push(`${stage.text('NewZoneRankView/title')}: ${stage.text('chestTip')}`);
    UIView._ins.destroyView(ViewType.NewZoneRankView);
  }
  expect(tips).toEqual(['Chapter Ranking: 1', 'Power Ranking: 2', 'Tower Ranking: 3']);

  const second = stage.text('race/podium2/name');
  await tap('race/podium2');
  expect(stage.text('ArenaPlayerInfoView')).toContain(second);
});

test("the calendar's dates run over the end of a month", async () => {
  const { stage, tap } = await home();
  await tap('BtnNewZone');
  Data.NewZoneData.zoneCreateDate = [2027, 1, 30];
  vi.spyOn(clock, 'now').mockReturnValue(new Date(2027, 1, 3, 9).getTime());
  await tap('NewZoneView/calendar');
  expect([1, 2, 6].map((c) => stage.text(`date${c}`))).toEqual(['1/31', '2/1', '2/5']);
  expect(stage.find('NewZoneDateView/today').x).toBe(columnAt(4) + 48);
  expect(stage.find('bar2')).toMatchObject({ x: -234, width: columnAt(6) + 234 });
});

test('when the festival ends under its open dialog, the pack is not sold and the tabs go', async () => {
  const { game, stage, tap } = await home();
  const toasts = vi.spyOn(Toast, 'show');
  vi.spyOn(Global, 'isTW', 'get').mockReturnValue(false);
  await tap('BtnNewZone', 'tab_grandGift', 'luxury/unlock');
  const price = String(getPayCfgByPid(NewZoneBuyView.BuyId)?.commodityPrice);
  expect([stage.text('luxury/unlock'), stage.text('NewZoneBuyView/buy')]).toEqual([
    expect.stringContaining(price),
    expect.stringContaining(price),
  ]);
  stage.time.jump(5 * 24 * 3_600_000);
  await stage.play(1.1);
  await tap('NewZoneBuyView/buy');
  expect(toasts.mock.lastCall?.[0]).toBe('Event has ended');
  Http._ins.refetchState();
  await game.settle();
  await tap('NewZoneBuyView/close');
  expect(stage.find('NewZoneView/rail').children).toEqual([]);
});

test.each([
  [Const.UNLOCK_GIFT_WELFARE, 'btnPerks', 'perksFinger'],
  [Const.UNLOCK_NEW_ZONE, 'BtnNewZone', 'newZoneFinger'],
])('unlock %i is announced, and a hand points at %s until it is tapped', async (mark, entry, hand) => {
  const { game, stage, tap } = await home(({ clientData }) => delete clientData[mark]);
  await stage.until(() => UIView._ins.isShow(ViewType.UnlockView));
  await stage.play(2);
  await stage.until(() => inReach(entry) && findActive(hand));
  await tap(entry);
  UIView._ins.onBackPressed();
  await stage.play(1);
  expect([findActive(hand), game.player.clientData[mark]]).toEqual([null, 1]);
});
