import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { audio, clock } from '#engine';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Track } from '#game/data/tables';
import type { FightScreen } from '#game/fight/FightScreen';
import { keepReport } from '#game/fight/requests/keptReports';
import { sendKeptReports } from '#game/fight/requests/sendKeptReports';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import { wonLog } from '#server/testing/wonLog';
import { atTeamStage, threeTeams } from '#tests/headless/campaign';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import { challengeCurrentStage } from '../home/stage/challenge';

/** Opens a stage of the hard track's first chapter for a player whose three teams are far too strong for it. */
async function arrive(section: number, hardProgress: Record<number, number> = {}) {
  const game = await logIn({
    preset: 'day30',
    stage: { fps: 15 },
    setUp(player) {
      player.barrier.hardTroop = threeTeams(player);
      atTeamStage(Track.Hard, 1, section)(player);
      Object.assign(player.barrier, { hardProgress, hardPets: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 } });
    },
  });
  const { stage } = game;
  await stage.open(ViewType.FightView, { battleType: BATTLE_TYPE.DIFFCULT_BARRIER });
  const see = (name: string) => stage.until(() => stage.shows(name), 200);
  async function tap(name: string) {
    await see(name);
    await stage.play(1.5);
    stage.tap(name);
  }
  return Object.assign(game, { see, tap });
}

test('heroes who have won stay in their team, even if the next fight is broken off; a player who leaves is asked first and loses their win', async () => {
  const game = await arrive(5);
  const { stage, tap, see } = game;
  const winner = game.player.barrier.hardTroop[1][0];
  await tap('FightView/start');
  expect(audio.music).toBe(SoundType.battle_start2);
  await see('anywhere');
  await tap('anywhere');
  await tap(`hero${winner}`);
  expect(stage.toasts.at(-1)).toMatch(/^This hero is forbidden/);
  await tap('step0');
  await stage.play(1);
  expect(stage.shows(`hero${winner}/lock`)).toBe(true);

  await tap('FightView/start');
  await see('exit');
  stage.tap('exit');
  await tap('FightView/back');
  await see('CommonTipView');
  expect(game.player.barrier.hardProgress).toEqual({ 1: 1 });
  await tap('CommonTipView/confirm');
  await game.settle();
  expect([stage.isOpen(ViewType.FightView), game.player.barrier.hardProgress]).toEqual([false, {}]);
});

test('after one tap all fights of this stage and of the next follow, whatever the squad level', async () => {
  const game = await arrive(4);
  for (const row of Data.hardBarriersConfig) row.teamLevel = Data.TeamData.level + 1;
  await game.tap('FightView/start');
  await game.stage.until(() => Data.barrierData.hardLevel === 6, 400);
});

test('a run of fights stops at a lost one', async () => {
  const game = await arrive(4);
  const { stage, line, see } = game;
  const { barrier_hard_fight_end, barrier_hard_fight_show } = ServerMsg;
  await game.tap('FightView/start');
  await stage.until(() => Data.barrierData.hardLevel === 5, 400);
  line.next(barrier_hard_fight_end, { change: (answer) => ({ ...(answer as object), flag: 1 }) });
  await see('lose');
  const fights = line.count(barrier_hard_fight_show);
  await stage.play(5);
  expect([stage.shows('lose'), line.count(barrier_hard_fight_show)]).toEqual([true, fights]);
});

test('a win whose answers are all lost is shown and paid once', async () => {
  const game = await arrive(2);
  const before = game.player.goods.gold;
  game.line.next(ServerMsg.barrier_hard_fight_end, { forGood: 'cutAnswer' });
  await game.tap('FightView/start');
  await game.see('FightView/next');
  expect(game.player.goods.gold - before).toBe(rewardsOfRow(configFile.hardBarrierRewards[1]).gold);
  expect(Data.barrierData.hardLevel).toBe(3);
});

test('no other screen opens under a fight that is slow to open', async () => {
  const { stage, line } = await enterMainScene({ preset: 'day30', setUp: atTeamStage(Track.Hard, 1, 5) });
  line.next(ServerMsg.barrier_clear_record, { delay: 2000 });
  challengeCurrentStage();
  await stage.play(1);
  stage.tap('BattleView/challenge');
  await stage.until(() => stage.isOpen(ViewType.FightView));
  expect(stage.isOpen(ViewType.BarrierView)).toBe(false);
});

test.each([
  ['before the next attempt resets the section', undefined, 1],
  ['without a next attempt if the player goes on to another tab meanwhile', 'MenuNode/btn_card', 0],
])('a win that the server does not know yet is sent %s', async (_, next, clearings) => {
  const { stage, line, settle } = await enterMainScene({ preset: 'day30', setUp: atTeamStage(Track.Hard, 1, 5) });
  keepReport({ url: ServerMsg.barrier_hard_fight_end, body: 'win=true&small=1&check={}&map=1&section=5' });
  line.next(ServerMsg.barrier_hard_fight_end, { delay: 1000 });
  challengeCurrentStage();
  if (next) stage.tap(next);
  await stage.play(0.5);
  expect(line.count(ServerMsg.barrier_clear_record)).toBe(0);
  await settle();
  expect(line.count(ServerMsg.barrier_clear_record)).toBe(clearings);
});

test.each([
  ['still kept', () => {}],
  ['just being sent', sendKeptReports],
])('a win that ends the chapter and is %s leads to no further fight', async (_, prepare) => {
  const game = await arrive(15, { 1: 1, 2: 1 });
  await game.see('FightView/start');
  const { enemy } = game.stage.view<FightScreen>(ViewType.FightView).bout ?? {};
  UIView._ins.destroyView(ViewType.FightView);
  await game.stage.open(ViewType.BattleView);
  game.server.edit('tester', (player) => {
    player.fights = [{ since: clock.now() - 60_000, heroes: player.barrier.hardTroop[3] }];
  });
  const check = JSON.stringify(wonLog(enemy?.enemyHeroes.heroes ?? []));
  keepReport({ url: ServerMsg.barrier_hard_fight_end, body: `win=true&small=3&check=${check}` });
  prepare();
  challengeCurrentStage();
  await game.settle();
  await game.stage.play(1);
  expect([Data.barrierData.next, game.stage.isOpen(ViewType.FightView)]).toEqual([1, false]);
});

test.each([
  ['asks first', { 1: 1 }],
  ['closes the fight', { 1: 1, 2: 1 }],
])('while a win is being booked, the back key %s; won before: %j', async (_, won) => {
  const game = await arrive(15, won);
  const isLast = Object.keys(won).length === 2;
  game.line.next(ServerMsg.barrier_hard_fight_end, { delay: 5000 });
  await game.tap('FightView/start');
  await game.stage.until(() => game.line.count(ServerMsg.barrier_hard_fight_end), 200);
  UIView._ins.onBackPressed();
  await game.stage.play(0.5);
  expect([game.stage.isOpen(ViewType.CommonTipView), game.stage.isOpen(ViewType.FightView)]).toEqual([
    !isLast,
    !isLast,
  ]);
});

test('teams that are still being saved are there when the player leaves and comes back', async () => {
  const game = await arrive(1);
  const { stage, line, tap } = game;
  const [taken] = game.player.barrier.hardTroop[1];
  await tap(`hero${taken}`);
  line.next(ServerMsg.barrier_update_troop, { delay: 3000 });
  await tap('FightView/start');
  await tap('confirm');
  await stage.play(0.5);
  stage.tap('FightView/back');
  await stage.open(ViewType.FightView, { battleType: BATTLE_TYPE.DIFFCULT_BARRIER });
  await game.settle();
  expect(game.player.barrier.hardTroop[1]).toContain(0);
  expect(Data.DiffcultFightTeamTroop[0]).toEqual(game.player.barrier.hardTroop[1]);
});
