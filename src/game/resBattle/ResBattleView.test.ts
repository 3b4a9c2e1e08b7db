import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { updateData } from '#game/data/merge';
import type { Enemy } from '#game/data/records';
import { TRIALS, Trial } from '#game/data/tables/trials';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { secondsToNextDay, weekdayOf } from '#server/core/calendar';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { atSection } from '#tests/headless/campaign';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import type { ResBarrierView } from './ResBarrierView';
import { getActiveIsUnlock, getActiveSwitchConfig, resBattleRed } from './trials';

async function hub(trials: { won: Record<number, number>; used: Record<number, number> }) {
  const game = await logIn({
    setUp(player) {
      atSection(3, 1)(player);
      Object.assign(player, { level: 30 });
    },
  });
  game.server.edit('tester', (player) => Object.assign(player, { trials }));
  Object.assign(Data.FamData, game.records.fam);
  await game.stage.open(ViewType.ResBattleView);
  return game;
}

const strongPlayer = (begin = logIn) =>
  begin({ preset: 'day8', stage: { fps: 15 }, setUp: ({ trials }) => Object.assign(trials, { won: {} }) });

test('a locked trial says what unlocks it, and only free tries light the red dot', async () => {
  const { stage } = await hub({ won: {}, used: { 1: 1, 3: 1 } });
  expect([stage.text('trial4/why'), stage.text('trial1/cost')]).toEqual([
    'Clear Stage 3-8 to unlock',
    expect.stringContaining('x1'),
  ]);
  stage.tap('trial4');
  await stage.play(1);
  // A trial unlocks when the stage that its row names is won, not when it is reached.
  const { unlockCondition } = getActiveSwitchConfig(Trial.Dust);
  const isUnlocked = (next: number) => {
    Object.assign(Data.barrierData, getBarrierCfgById(unlockCondition), { next });
    return getActiveIsUnlock(Trial.Dust);
  };
  expect([0, 1].map(isUnlocked)).toEqual([false, true]);
  expect([stage.isOpen(ViewType.ResBarrierView), resBattleRed()]).toEqual([false, true]);
  expect([1, 2].map((trial) => stage.shows(`trial${trial}/red`))).toEqual([false, true]);
  Data.FamData.free[Trial.Exp] = 1;
  expect(resBattleRed()).toBe(false);
});

test.each([
  ['the first that is not won', 1, ['challenge']],
  ['one above the team level', 6, ['lock']],
  ['one for just the team level', 6, ['challenge'], configFile.famGold[6].unlockGrade],
  ['the last of all, once it is won', configFile.famGold.length, ['sweep'], 180],
  ['one that is won, but above the team level', configFile.famGold.length, ['lock', 'sweep']],
])('the stage screen opens on %s', async (_, won, shown, level = 30) => {
  const { stage } = await hub({ won: { 1: won }, used: {} });
  Data.TeamData.level = level;
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  expect(['challenge', 'lock', 'sweep'].filter((name) => stage.shows(`ResBarrierView/${name}`))).toEqual(shown);
});

test('the stage screen shows what each kind of goods is paid', async () => {
  const { stage } = await hub({ won: { [Trial.Iron]: 8 }, used: {} });
  await stage.open(ViewType.ResBarrierView, Trial.Iron);
  const { num } = configFile.famIron[8];
  const texts = textsUnder(stage.find('ResBarrierView'));
  expect(new Set(num).size).toBeGreaterThan(1);
  expect(num.filter((one) => !isWritten(one, texts))).toEqual([]);
});

test('many rewards of a difficulty stay on the page', async () => {
  const { stage } = await hub({ won: {}, used: {} });
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  stage.view<ResBarrierView>(ViewType.ResBarrierView).listContent.setData(Array(6).fill({ icon: 'gold', num: 1 }));
  await stage.play(0.2);
  expect(stage.find('ResBarrierView/bonus').worldBox.x).toBeGreaterThan(0);
});

test('an unknown enemy leaves a gap in the preview', async () => {
  const { stage, line } = await hub({ won: {}, used: {} });
  line.next(ServerMsg.fam_fight_show, {
    change: ({ enemyHeroes, ...rest }: Enemy) => {
      const [boss, second, ...others] = enemyHeroes.heroes;
      return { ...rest, enemyHeroes: { ...enemyHeroes, heroes: [boss, { ...second, uuid: 99999 }, ...others] } };
    },
  });
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  stage.tap('ResBarrierView/preview');
  await stage.play(1);
  const { places } = stage.view<ResBarrierView>(ViewType.ResBarrierView).lineup;
  expect(places.slice(0, 3).map(({ node }) => node.active)).toEqual([true, false, true]);
});

test('a preview that comes late does not open for another difficulty', async () => {
  const { stage, line, settle } = await hub({ won: { 1: 2 }, used: {} });
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  line.next(ServerMsg.fam_fight_show, { delay: 1000 });
  stage.tap('ResBarrierView/preview');
  await stage.play(0.4);
  stage.tap('ResBarrierView/left');
  await settle();
  await stage.play(0.4);
  expect(stage.shows('enemies')).toBe(false);
});

test('without a try the key pack opens; on a new day any answer brings the free try back to the open screens', async () => {
  const game = await hub({ won: { 1: 1 }, used: { 1: 1 } });
  const { stage } = game;
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  stage.tap('ResBarrierView/challenge');
  await stage.until(() => stage.isOpen(ViewType.ResBuyView));
  stage.step(Data.FamData.valid + 1);
  Http._ins.postReq(ServerMsg.illustrate_dot, '');
  await stage.until(() => stage.shows('ResBarrierView/free'));
});

test('without a free try the last key opens the fight', async () => {
  const { stage } = await hub({ won: { 1: 1 }, used: { 1: 1 } });
  Data.FamData.key1 = 1;
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  stage.tap('ResBarrierView/challenge');
  await stage.until(() => stage.isOpen(ViewType.FightView));
  expect(stage.text('FightView/plaque')).toMatch(/^Difficulty ?2$/);
});

test('while a sweep may take the last try no fight begins, not even on a page that was opened anew', async () => {
  const { stage, line } = await hub({ won: { 1: 1 }, used: {} });
  line.next(ServerMsg.fam_sweep, { delay: 3000 });
  for (const taps of [['left', 'sweep'], ['challenge']]) {
    await stage.open(ViewType.ResBarrierView, Trial.Gold);
    for (const name of taps) stage.tap(`ResBarrierView/${name}`);
    await stage.play(1);
    expect([Http._ins.isAsking(ServerMsg.fam_sweep), stage.isOpen(ViewType.FightView)]).toEqual([true, false]);
    UIView._ins.destroyView(ViewType.ResBarrierView);
  }
});

test('free tries that come back in the middle of the day are asked for by the open hub', async () => {
  const { stage, line } = await hub({ won: {}, used: {} });
  const { valid } = Data.FamData;
  updateData({ fam: { ...Data.FamData, valid: 2 } });
  await stage.play(20);
  expect([line.count(ServerMsg.fam_show), Data.FamData.valid > valid / 2]).toEqual([1, true]);
});

test('a trial that shuts at midnight can still be won from the editor that was left open', async () => {
  const game = await strongPlayer();
  const { stage, line } = game;
  const today = weekdayOf(stage.time.now());
  const trial = TRIALS.find((one) => {
    const { openTime } = getActiveSwitchConfig(one);
    return openTime.includes(today + 1) && !openTime.includes(((today + 1) % 7) + 1);
  });
  await stage.open(ViewType.FightView, {
    battleType: BATTLE_TYPE.RES_BATTLE,
    act: trial,
    curNum: 1,
    map: 7,
  });
  await stage.play(3);
  stage.time.jump(secondsToNextDay(stage.time.now()) * 1000);
  stage.tap('FightView/start');
  await stage.until(() => line.count(ServerMsg.fam_fight_end) > 0, 200);
  await game.settle();
  expect(game.player.trials.won).toEqual({ [Number(trial)]: 1 });
});

test('bought keys are counted on the open hub', async () => {
  const { stage } = await hub({ won: {}, used: {} });
  const before = Data.FamData.key1;
  await stage.open(ViewType.ResBuyView);
  stage.tap('ResBuyView/buy');
  await stage.play(3);
  expect([Data.FamData.key1, Number(stage.text('ResBattleView/key1'))]).toEqual([before + 3, before + 3]);
});

test('a win whose report was lost is sent again from the hub, and takes one try', async () => {
  const game = await strongPlayer(enterMainScene);
  const { stage, line } = game;
  await stage.open(ViewType.ResBattleView);
  await stage.open(ViewType.FightView, {
    battleType: BATTLE_TYPE.RES_BATTLE,
    act: Trial.Gold,
    curNum: 1,
    map: 7,
  });
  // Cuts both the fight's own report and the first time that home sends it again.
  line.next(ServerMsg.fam_fight_end, { forGood: 'cutRequest' }, { forGood: 'cutRequest' });
  await stage.play(2);
  stage.tap('FightView/start');
  await stage.until(() => line.count(ServerMsg.fam_fight_end) > 0, 200);
  UIView._ins.onBackPressed();
  await stage.until(() => stage.shows('trial1/cost'), 200);
  await game.settle();
  expect(game.player.trials).toEqual({ won: { 1: 1 }, used: { 1: 1 } });
});
