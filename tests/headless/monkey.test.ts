/** The whole game under random touches on a bad line. `MONKEY_SEEDS=100-400` runs other seeds than the usual few. */
import { afterEach, expect, onTestFailed, test, vi } from 'vitest';
import { director } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { chooseLanguage } from '#game/i18n/language';
import { endpoints } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import type { PresetName } from '#server/player/presets';
import type { Fault } from '#server/testing/Line';
import { expectStoreInStep, homeTexts } from '../checks/inStep';
import { Ledger } from '../checks/Ledger';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';
import { Monkey } from './Monkey';
import { walkHome } from './walkHome';

const [FIRST_SEED, LAST_SEED = FIRST_SEED] = (process.env.MONKEY_SEEDS ?? '1-6').split('-').map(Number);
const SEEDS = Array.from({ length: LAST_SEED - FIRST_SEED + 1 }, (_, index) => FIRST_SEED + index);
const TRAIL_LENGTH = 250;
const ROUNDS = 5;
const STEPS_A_ROUND = 120;
/** By then numbers have rolled and the pin has walked. */
const AT_REST_SECONDS = 5;

const CUTS: Fault[] = ['cutRequest', 'cutAnswer', 'cutAnswer', 'garble', 'straggle'];
const SLOW: Fault[] = ['repeat', 'silence', { delay: 300 }, { delay: 1500 }, { delay: 12_000 }];
/** A round's line: the share of requests that meet a fault, and the faults. */
const LINES: [number, Fault[]][] = [
  [0, []],
  [0.4, [...CUTS, ...SLOW]],
  [0.85, CUTS],
  [1, [{ delay: 700 }]],
  [0.3, [...CUTS, { refuse: 40001 }, { refuse: ErrorCode.LoginAgain }]],
];

/** The line garbles this file too, and the login says so. */
const ABOUT_THE_LINE = /configuration file/;

/** These would put another player in the place of the one whose books are kept. */
const OTHER_PLAYER = [endpoints.zone_choose, endpoints.zone_delete];
const REFUSED = JSON.stringify({ errcode: 40001, errmsg: 'Not for monkeys.', data: null });

function veteran(player: Player, level: number) {
  player.level = level;
  grant(player, { gold: 200_000, exp: 100_000, diamond: 500, hero_302: 9, hero_106: 12, hero_105: 5, hero_408: 3 });
}

/** Past the tutorial; the end of a chapter, before and after its boss; the end of the track; a new account; day 3. */
const STARTS: [PresetName, ...((player: Player) => void)[]][] = [
  ['guided'],
  ['guided', atSection(1, 15), (player) => veteran(player, 28)],
  ['guided', atSection(1, 15, { next: 1 }), (player) => veteran(player, 14)],
  ['day8', atSection(8, 15, { full: 0 }), (player) => veteran(player, 119)],
  ['new'],
  ['day3'],
];

vi.setConfig({ testTimeout: 240_000 });
afterEach(() => vi.restoreAllMocks());

test.each(SEEDS)('monkey %i breaks nothing, is never locked in, and loses or doubles nothing', async (seed) => {
  const warnings: string[] = [];
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation((text) => ABOUT_THE_LINE.test(text) || warnings.push(text));
  // The legal texts come from the page's own host, which a headless game does not have.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('Terms'));
  usePlatform(Object.assign(new FakePlatform(), { options: { uname: 'tester' } }));
  const [preset, ...changes] = STARTS[seed % STARTS.length];
  const game = await enterMainScene({
    preset,
    stage: { seed, fps: 10 },
    setUp(player) {
      for (const change of changes) change(player);
    },
  });
  const { stage, line } = game;
  const ledger = new Ledger(game.server, 'tester');
  const monkey = new Monkey(stage, seed);
  const answer = game.server.answer.bind(game.server);
  game.server.answer = (request) => {
    monkey.trail.push(`  the server gets ${request.address} ${request.body?.slice(0, 60) ?? ''}`);
    return OTHER_PLAYER.some((path) => request.address.includes(path)) ? REFUSED : answer(request);
  };
  onTestFailed(() =>
    console.info(`The last of ${monkey.trail.length} steps:\n${monkey.trail.slice(-TRAIL_LENGTH).join('\n')}`),
  );

  for (let round = 0; round < ROUNDS; round++) {
    line.goBad(...LINES[(seed + round) % LINES.length], seed);
    for (let step = 0; step < STEPS_A_ROUND; step++) {
      await monkey.step();
      expect([...takeErrors(), ...warnings]).toEqual([]);
      if (!stage.shows('speed')) expect(director.timeScale).toBe(1);
    }
    await walkHome(game, monkey);
    await chooseLanguage('en');
    await stage.play(AT_REST_SECONDS);
    expectStoreInStep(Data, game);
    for (const [name, text] of Object.entries(homeTexts(game.player))) expect(stage.text(name), name).toBe(text);
  }
  ledger.expectEachBookedOnce();
  expect(game.serverLog.filter((text) => /^(Fault|No feature)/.test(text))).toEqual([]);
});
