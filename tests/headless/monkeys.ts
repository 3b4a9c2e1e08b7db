/**
 * The whole game under random touches, on a bad connection and over midnight. `MONKEY_SEEDS=100-400` runs other seeds
 * than the usual few, which use each of the `STARTS` once, on the last day of the shorter events.
 */
import { afterAll, afterEach, expect, onTestFailed, test, vi } from 'vitest';
import { clock, director } from '#engine';
import { ManualTime } from '#engine/headless/ManualTime';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { chooseLanguage } from '#game/i18n/language';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { endpoints } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { type EventName, secondsToNextDay } from '#server/core/calendar';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { secondsToEvent } from '#server/testing/eventDates';
import type { Fault } from '#server/testing/FlakyLine';
import { withVisitors } from '#server/testing/visitors';
import { expectStoreInStep, homeTexts } from '../checks/inStep';
import { Ledger } from '../checks/Ledger';
import { atTheEnd } from './atTheEnd';
import { atSection } from './campaign';
import { deliverPushes } from './deliverPushes';
import { enterMainScene } from './enterMainScene';
import { addGuildMates } from './guildMates';
import { playOnHost } from './hosts';
import { ACCOUNT, type LoginOptions } from './logIn';
import { Monkey } from './Monkey';
import { type Quarter, quarterOf, seedsOr } from './quarters';
import { silenceConsole } from './silenceConsole';
import { changesWithLogin } from './stalePages';
import { namesOn, TAP_PATHS } from './tapPaths';
import { walkHome } from './walkHome';
import { watchCharges } from './watchCharges';

const SEEDS = seedsOr('66-76');
const TRAIL_LENGTH = 250;
const ROUNDS = 15;
const STEPS_A_ROUND = 40;
/** Other players of the guild act this often. */
const STEPS_A_DEED = 10;
const START_TIME = new ManualTime().now();
/** Monkeys begin on one of this many days from an event's start. The last two are after its end. */
const FESTIVAL_DAYS = 12;
/** The step from one tap path to the next in the list, as neighbours there lead into the same feature. */
const STRIDE = 37;
const MIDNIGHT_ROUND = 8;
const SECONDS_BEFORE_MIDNIGHT = 4;
/** After this long, the numbers have stopped counting up and the pin on the map has arrived. */
const AT_REST_SECONDS = 5;

const CUTS: Fault[] = ['cutRequest', 'cutAnswer', 'cutAnswer', 'garble', 'straggle'];
const SLOW: Fault[] = ['repeat', 'silence', { delay: 300 }, { delay: 1500 }, { delay: 12_000 }];
/** The connection in each round: the share of requests that meet a fault, and the kinds of faults. */
const LINES: [number, Fault[]][] = [
  [0, []],
  [0.4, [...CUTS, ...SLOW]],
  [0.85, CUTS],
  [1, [{ delay: 700 }]],
  [0.3, [...CUTS, { refuse: 40001 }, { refuse: ErrorCode.LoginAgain }]],
];

/** A bad connection garbles the configuration file, too, and the login warns of it. */
const ABOUT_THE_LINE = /configuration file/;

/** These requests would switch to another player than the one whose goods the ledger follows. */
const OTHER_PLAYER = [endpoints.zone_choose, endpoints.zone_delete];
const REFUSED = JSON.stringify({ errcode: 40001, errmsg: 'Not for monkeys.', data: null });

function veteran(player: Player, place: (player: Player) => void, level: number) {
  place(player);
  player.level = level;
  grant(player, { gold: 200_000, exp: 100_000, diamond: 500, hero_302: 9, hero_106: 12, hero_105: 5, hero_408: 3 });
}

/** Enough of everything that a dialog asks for before it opens. */
function stockUp(player: Player) {
  const gear = { blue: 900, purple: 900, yellow: 90, super3: 9, dust1: 900, dust2: 90, substitutionStone: 20 };
  const workshop = { bread: 90, silver: 9000, cast: 900, refresh: 9, speedReel: 9, material3: 30, material4: 30 };
  const tickets = { energy: 60, key1: 5, arenaTicket: 5, drug: 5, petExp: 900, petEgg: 3, jewel: 30, legendScroll: 30 };
  const festival = { year_3: 60, year_5: 60, christmas_7: 60, christmas_4: 60, drumstick: 9, hoe: 20, bomb: 5 };
  grant(player, { ...gear, ...workshop, ...tickets, ...festival, special4: 1, special7: 1, prop1: 3, hang_gold_8: 5 });
  player.artifacts.owned[0].hero = player.heroes[0].uuid;
}

type Account = Pick<LoginOptions, 'preset' | 'setUp'>;

/** These take turns in the events: somebody after a month, and somebody who has reached the end of everything. */
const VETERANS: Account[] = [
  { preset: 'day30', setUp: stockUp },
  { preset: 'new', setUp: atTheEnd },
];

const STARTS: (Account | { event: EventName })[] = [
  { event: 'island' },
  { event: 'snow' },
  { preset: 'guided', setUp: withVisitors },
  { preset: 'new' },
  { event: 'holiday' },
  // At the end of a chapter, before and after its boss.
  { preset: 'guided', setUp: (player) => veteran(player, atSection(1, 15), 28) },
  { preset: 'guided', setUp: (player) => veteran(player, atSection(1, 15, { next: 1 }), 14) },
  { event: 'topUp' },
  { preset: 'leader', setUp: stockUp },
  { preset: 'day3' },
  // At the end of the track.
  { preset: 'day8', setUp: (player) => veteran(player, atSection(8, 15, { full: 0 }), 119) },
];

export function testWithMonkeys(quarter: Quarter) {
  const seeds = quarterOf(SEEDS, quarter);
  // With a single seed, only one of the four test files has a monkey.
  if (seeds.length === 0) return test.skip('none of the seeds falls to this file');
  const unseen = new Set<ViewType>(Object.values(ViewType));

  afterEach(() => vi.restoreAllMocks());
  afterAll(() => {
    if (process.env.MONKEY_SEEDS) console.info(`These screens never opened: ${[...unseen].join(' ')}`);
  });

  test.each(seeds)('monkey %i breaks nothing, is never locked in, and loses or doubles nothing', async (seed) => {
    const warnings: string[] = [];
    silenceConsole(['debug']);
    vi.spyOn(console, 'warn').mockImplementation((text) => ABOUT_THE_LINE.test(text) || warnings.push(text));
    // The legal texts come from the page's own host, and an app's version from its updates' server.
    vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"version":"3.0.6"}'));
    usePlatform(Object.assign(new FakePlatform(), { options: { uname: ACCOUNT } }));
    const start = STARTS[seed % STARTS.length];
    const [event, account] = 'event' in start ? [start.event, VETERANS[seed % 2]] : (['month', start] as const);
    const day = Math.floor(seed / STARTS.length) % FESTIVAL_DAYS;
    const now = START_TIME + secondsToEvent(event, START_TIME, day) * 1000;
    const game = await enterMainScene({
      ...account,
      stage: { seed, fps: 10, now },
      prepare: ({ stage }) => playOnHost(seed, stage),
    });
    const { stage, line } = game;
    deliverPushes(game);
    const letOthersAct = addGuildMates(game, seed);
    const ledger = new Ledger(game.server, ACCOUNT);
    const surprises = watchCharges(game);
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
      const [, path] = TAP_PATHS[((seed * ROUNDS + round) * STRIDE) % TAP_PATHS.length];
      await monkey.follow(namesOn(path, game.player));
      const badness = (seed + round) % LINES.length;
      line.goBad(...LINES[badness], seed);
      if (round === MIDNIGHT_ROUND)
        stage.time.advance((secondsToNextDay(clock.now()) - SECONDS_BEFORE_MIDNIGHT) * 1000);
      for (let step = 0; step < STEPS_A_ROUND; step++) {
        if (step % STEPS_A_DEED === 0) letOthersAct();
        await monkey.step();
        for (const path of UIView._ins.winMap.keys()) unseen.delete(path);
        expect([...takeErrors(), ...warnings]).toEqual([]);
        if (!stage.shows('speed')) expect(director.timeScale).toBe(1);
      }
      await walkHome(game, monkey);
      // Any answer brings what time alone has changed, as at midnight, or says that a late login has ended the session.
      Http._ins.getReq(ServerMsg.backpack_show, '');
      await walkHome(game, monkey);
      await chooseLanguage('en');
      await stage.play(AT_REST_SECONDS);
      expectStoreInStep(Data, game);
      for (const [name, text] of Object.entries(homeTexts(game.player))) expect(stage.text(name), name).toBe(text);
      expect(surprises).toEqual([]);
      if (badness === 0) expect(await changesWithLogin(game, monkey)).toEqual([]);
    }
    ledger.expectEachBookedOnce();
    expect(game.serverLog.filter((text) => /^(Fault|No feature)/.test(text))).toEqual([]);
  });
}
