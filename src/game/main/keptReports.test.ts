/** Home sends what a reload or a dead line has kept of another mode's fight. */
import { expect, test, vi } from 'vitest';
import { ELITE_STAGES } from '#config/elite';
import { clock } from '#engine';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ENEMY } from '#game/data/recordShapes';
import { nextGeneration } from '#game/data/session';
import { Trial } from '#game/data/tables/trials';
import { END_FIELDS, endReport } from '#game/fight/requests/endReport';
import type { OpenArguments } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ErrorCode } from '#game/network/envelope';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { wonLog } from '#server/testing/wonLog';
import { atSection } from '#tests/headless/campaign';
import { enterMainScene } from '#tests/headless/enterMainScene';

vi.setConfig({ testTimeout: 60_000 });

const FAULT = { refuse: ErrorCode.Fault };

/** The last blow has fallen, and nothing is sent. */
const keep = (url: string, body: string) =>
  endReport({ url, fields: END_FIELDS, isOpen: () => true }, { win: true, body });

test('a kept win is booked from home once, though the server fails at it first: then it rests until the next login', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    setUp(player) {
      const fight = { since: clock.now() - 60_000, heroes: player.troop };
      Object.assign(player.elite, { met: {}, openedBoxes: [], start: { fight, isRepeatable: true } });
    },
  });
  const [cleared] = ELITE_STAGES[0].threeStarsCondition;
  const onShown = expecting(ENEMY, ({ enemyHeroes }) => {
    const check = JSON.stringify(wonLog(enemyHeroes.heroes));
    keep(ServerMsg.counterpart_fight_end, `win=true&id=1&star=1&check=${check}&con=[${cleared}]`);
    Http._ins.refetchState();
  });
  const sent = () => game.line.count(ServerMsg.counterpart_fight_end);
  game.line.next(ServerMsg.counterpart_fight_end, FAULT);
  Http._ins.getReq(ServerMsg.counterpart_fight_show, 'id=1', onShown);
  await game.stage.until(() => sent() === 1);
  Http._ins.refetchState();
  await game.stage.play(3);
  expect([sent(), game.stage.toasts]).toEqual([1, []]);

  nextGeneration();
  Http._ins.refetchState();
  await game.stage.until(() => Data.CounterpartData.totalStar === 1);
  Http._ins.refetchState();
  await game.stage.play(3);
  expect(sent()).toBe(2);
});

test('one that was booked before the reload is sent after the login, and dropped without a word', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    prepare: () => void keep(ServerMsg.tower_fight_finish, 'win=true&type=1&id=1&check={}'),
  });
  await game.stage.play(1);
  expect(game.line.count(ServerMsg.tower_fight_finish)).toBe(1);
  Http._ins.refetchState();
  await game.stage.play(3);
  expect([game.line.count(ServerMsg.tower_fight_finish), game.stage.toasts]).toEqual([1, []]);
});

test('a stage won without a line, and refused by a fault after it, is paid ahead of the next fight elsewhere', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    stage: { fps: 15 },
    setUp: atSection(3, 2),
  });
  const { stage, line } = game;
  const see = (name: string) => stage.until(() => stage.shows(name), 120);
  async function fight(...data: OpenArguments<typeof ViewType.FightView>) {
    await stage.open(ViewType.FightView, ...data);
    await stage.until(() => !stage.shows('startBanner') && stage.shows('start'), 120);
    await stage.play(1);
    stage.tap('start');
    await see('speed');
  }
  const { barrier, trials } = game.player;
  const [id, difficulty] = [barrier.id, Number(trials.won[Trial.Gold]) + 1];
  await fight();
  line.down = true;
  await see('trouble/leave');
  await stage.play(0.6);
  stage.tap('trouble/leave');
  line.mend();
  line.next(ServerMsg.barrier_end, FAULT);
  await stage.until(() => !Http._ins.isInStep);
  await game.settle();
  await stage.play(3);
  expect(game.player.barrier.id).toBe(id);

  await fight({ battleType: BATTLE_TYPE.RES_BATTLE, act: Trial.Gold, curNum: difficulty, map: 1 });
  expect(game.player.barrier.id).toBe(id + 1);
  await see('win');
  expect([game.player.trials.won[Trial.Gold], Data.barrierData.id]).toEqual([difficulty, id + 1]);
});
