/** The home screen sends fight reports of other modes that a reload or a dead line has kept back. */
import { expect, test } from 'vitest';
import { ELITE_STAGES } from '#config/elite';
import { clock } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ENEMY } from '#game/data/recordShapes';
import type { Enemy } from '#game/data/records';
import { nextGeneration } from '#game/data/session';
import { Trial } from '#game/data/tables/trials';
import { END_FIELDS, endReport } from '#game/fight/requests/endReport';
import { keepReport, keptReports } from '#game/fight/requests/keptReports';
import { type OpenArguments, UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Fault } from '#server/testing/FlakyLine';
import { wonLog } from '#server/testing/wonLog';
import { expectStoreInStep } from '#tests/checks/inStep';
import { atSection } from '#tests/headless/campaign';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { enterForTaps, followTaps } from '#tests/headless/followTaps';
import { plainProtocol } from '#tests/headless/logIn';
import { Monkey } from '#tests/headless/Monkey';
import { openGame } from '#tests/headless/openGame';
import { TAP_PATHS } from '#tests/headless/tapPaths';
import { walkHome } from '#tests/headless/walkHome';

const FAULT = { refuse: ErrorCode.Fault };

/** Keeps the report of a won fight on the device without sending it. */
const keep = (url: string, body: string) =>
  endReport({ url, fields: END_FIELDS, isOpen: () => true }, { win: true, body });

test('a kept win that meets a server fault is sent again after the next login, and booked once', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    setUp(player) {
      const fight = { since: clock.now() - 60_000, heroes: player.troop };
      Object.assign(player.elite, { met: {}, openedBoxes: [], starts: { 1: { fight, isRepeatable: true } } });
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

test('when too many reports are kept, the oldest are dropped', async () => {
  await openGame();
  const ids = Array.from({ length: 12 }, (_, win) => `win=true&id=${win}`);
  for (const body of ids) keepReport({ url: ServerMsg.barrier_end, body });
  expect(keptReports().map(({ body }) => body)).toEqual(ids.slice(2));
});

test('whoever has to log in again during a fight, with an elite win still to be reported, causes no error', async () => {
  const { stage } = await enterMainScene({ preset: 'day3' });
  await stage.open(ViewType.FightView);
  keepReport({ url: ServerMsg.counterpart_fight_end, body: 'win=true&id=1&con=[99]' });
  Http._ins.reLogin();
  expect(takeErrors()).toEqual([]);
});

test('kept reports that were booked before a reload are sent after the login, and dropped silently', async () => {
  const urls = [ServerMsg.tower_fight_finish, ServerMsg.fam_fight_end, ServerMsg.barrier_end];
  const game = await enterMainScene({
    preset: 'day3',
    prepare() {
      for (const url of urls) keep(url, 'win=true&type=1&act=1&id=1&check={}');
    },
  });
  await game.settle();
  Http._ins.refetchState();
  await game.stage.play(3);
  expect([urls.map((url) => game.line.count(url)), game.stage.toasts, keptReports()]).toEqual([[1, 1, 1], [], []]);
});

test('a win that is reported in vain twice, and then booked without an answer, shows all the same', async () => {
  const [, taps, account] = TAP_PATHS.find(([endpoint]) => endpoint === 'barrier_end') ?? [];
  const game = await enterForTaps(1, account);
  const { stage, line } = game;
  line.next(ServerMsg.barrier_end, { forGood: 'cutRequest' }, { forGood: 'cutRequest' }, { forGood: 'cutAnswer' });
  await followTaps(game, String(taps));
  await stage.until(() => stage.shows('trouble'), 200);
  stage.tap('trouble/leave');
  await stage.until(() => keptReports().length === 0, 90);
  await stage.play(1);
  expectStoreInStep(Data, game);
});

test.each<[EndpointKey, Fault, number]>([
  ['arena_fight_end', 'cutAnswer', 1],
  ['arena_fight_end', 'cutRequest', 1],
  // A floor that is not cleared doesn't prove that the win was not booked: a new round may have begun.
  ['abyss_fight_end', 'cutRequest', 1],
  ['barrier_end', 'cutAnswer', 1],
  ['barrier_end', 'cutRequest', 2],
  ['tower_fight_finish', 'cutRequest', 2],
])('a server that may book repeats gets %s again only if it was not booked: %s', async (end, fault, times) => {
  const [, taps, account] = TAP_PATHS.find(([endpoint]) => endpoint === end) ?? [];
  const game = await enterForTaps(1, { ...account, changeLogin: plainProtocol });
  const { stage, line } = game;
  line.next(endpoints[end], fault);
  await followTaps(game, String(taps));
  await stage.until(() => line.count(endpoints[end]), 200);
  await stage.until(() => stage.shows('trouble') || stage.shows('win'));
  expect(stage.shows('trouble/retry')).toBe(false);
  await walkHome(game, new Monkey(stage, 1));
  await stage.play(40);
  expect([line.count(endpoints[end]), keptReports()]).toEqual([times, []]);
  expectStoreInStep(Data, game);
});

test.each<[EndpointKey, number]>([
  ['arena_fight_end', ErrorCode.Silent],
  ['barrier_end', ErrorCode.Refused],
  // This stage had been won before.
  ['counterpart_fight_end', ErrorCode.Refused],
])('a server that may book repeats refuses %s with %i: no win shows, no login is repeated', async (end, refuse) => {
  const [, taps, account] = TAP_PATHS.find(([endpoint]) => endpoint === end) ?? [];
  const game = await enterForTaps(1, { ...account, changeLogin: plainProtocol });
  const { stage, line } = game;
  line.next(endpoints[end], { refuse });
  await followTaps(game, String(taps));
  await stage.until(() => stage.shows('trouble') || stage.shows('win'), 200);
  await stage.play(1);
  expect([stage.shows('win'), line.count(ServerMsg.user_login)]).toEqual([false, 1]);
});

test('a stage won offline whose report then met a server fault is paid before the next fight in another mode', async () => {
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

test('a fight that is begun while the last report is under way waits until that one has arrived', async () => {
  const game = await enterMainScene({ preset: 'day3', stage: { fps: 15 }, setUp: atSection(3, 2) });
  const { stage, line } = game;
  const { id } = game.player.barrier;
  await stage.open(ViewType.FightView);
  await stage.until(() => !stage.shows('startBanner') && stage.shows('start'), 120);
  await stage.play(1);
  stage.tap('start');
  line.next(ServerMsg.barrier_end, { forGood: 'cutRequest' });
  await stage.until(() => line.count(ServerMsg.barrier_end), 200);
  UIView._ins.destroyView(ViewType.FightView);
  await stage.open(ViewType.FightView);
  await stage.until(() => line.count(ServerMsg.barrier_show) === 2, 200);
  await game.settle();
  expect([line.sent.at(-2)?.path, Data.barrierData.id]).toEqual([ServerMsg.barrier_end, id + 1]);
});

test('wins of several modes that were kept together are all paid after a login, even on the next day', async () => {
  const game = await enterMainScene({
    preset: 'day3',
    setUp(player) {
      atSection(4, 14)(player);
      Object.assign(player, { level: 200, trials: { won: {}, used: {} } });
      player.elite.met = {};
    },
  });
  const { stage, player: before } = game;
  async function ask(key: EndpointKey, form = '') {
    const answers: unknown[] = [];
    const url: string = ServerMsg[key];
    Http._ins.postReq<string>(url, form, (answer) => answers.push(answer));
    await game.settle();
    return answers[0] as Enemy;
  }
  const main = `troop=[${before.troop}]&pt={"1":0}`;
  const both = `troop=${JSON.stringify({ 1: before.troop, 2: [0, 0, 0, 0, 0] })}&pt={"1":0,"2":0}`;
  const floor = Number(before.tower.cleared[0]) + 1;
  const [star] = ELITE_STAGES[0].threeStarsCondition;
  const modes: [EndpointKey, string?][][] = [
    [['barrier_show'], ['fight_update', main], ['barrier_end', `id=${before.barrier.id}`]],
    [
      ['fam_fight_show', 'act=1&id=1'],
      ['fight_update', main],
      ['fam_fight_end', 'act=1&id=1'],
    ],
    [
      ['tower_fight_show', 'type=1'],
      ['fight_update', main],
      ['tower_fight_start', 'type=1'],
      ['tower_fight_finish', `type=1&id=${floor}`],
    ],
    [
      ['counterpart_fight_show', 'id=1'],
      ['counterpart_fight_start', both],
      ['counterpart_fight_end', `id=1&star=1&con=[${star}]`],
    ],
    [['arena_fight_show'], ['arena_fight_cost'], ['arena_fight_end', `bld={"${before.troop[0]}":1}&ebd={}`]],
  ];
  for (const [show, ...requests] of modes) {
    const { enemyHeroes } = await ask(...show);
    const [end, report] = requests.pop() ?? show;
    for (const request of requests) await ask(...request);
    stage.time.jump(60_000);
    keep(ServerMsg[end], `win=true&${report}&check=${JSON.stringify(wonLog(enemyHeroes.heroes))}`);
  }

  stage.time.jump(24 * 3_600_000);
  nextGeneration();
  Http._ins.refetchState();
  await stage.until(() => keptReports().length === 0, 60);
  const { barrier, trials, tower, elite, arena } = game.player;
  const booked = [barrier.id, trials.won[Trial.Gold], tower.cleared[0], elite.met[1]];
  expect(booked).toEqual([before.barrier.id + 1, 1, floor, [star]]);
  expect(arena.score).toBeGreaterThan(before.arena.score);
});
