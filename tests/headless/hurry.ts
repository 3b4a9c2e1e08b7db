/**
 * A random player who waits for no answer, on a slow line. He pays in each way that `purchases.ts` lists, and in those that
 * he finds from a share of the tap paths. Whatever is taken from him was written where he tapped, and is taken once.
 */
import { afterEach, expect, onTestFailed, test, vi } from 'vitest';
import { clock } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { secondsToNextDay } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { SYNC_PATH } from '#server/service/GameServer';
import type { Fault } from '#server/testing/FlakyLine';
import { belongings } from '../checks/deeds';
import { enterForTaps, followTaps } from './followTaps';
import { plainProtocol } from './logIn';
import { Monkey } from './Monkey';
import { enrich, PURCHASES } from './purchases';
import { type Quarter, quarterOf, seedsOr } from './quarters';
import { silenceConsole } from './silenceConsole';
import { type Account, namesOn, TAP_PATHS } from './tapPaths';
import { watchCharges } from './watchCharges';

/** Late enough to tap again, or to close a page and open it anew, before the answer. */
const LATE = { delay: 3000 };
const LINE: Fault[] = [{ delay: 1500 }, LATE, { forGood: 'cutAnswer' }, { forGood: 'cutAnswer' }];
const SHARE = 0.9;
const STEPS = 80;
/** One of this many tap paths is left to each seed. */
const STRIDE = 8;
/** How many buttons he tries there until one has cost something. */
const TRIES = 25;
/** Every third seed stays over midnight. */
const NIGHT = 3;
const SECONDS_BEFORE_MIDNIGHT = 8;

/** Used up soon, and then asked for in diamonds. */
const FEW = { legendScroll: 13, key1: 2, refresh: 2 };

/** Gives enough for most prices, and uses up what is free at first. */
function prepare(player: Player) {
  enrich(player);
  Object.assign(player.goods, FEW);
  player.pinnacle.freeLeft = 0;
}

interface Case {
  seed: number;
  /** Chooses what happens on the line, and whether the server recognises repeats. */
  lot: number;
  what: string;
  taps: string;
  account?: Account;
  /** Whether the last tap pays. */
  isKnown: boolean;
}

function casesOf(seed: number): Case[] {
  const paths = TAP_PATHS.filter(([, taps], place) => taps.includes(' ') && place % STRIDE === seed % STRIDE);
  return [...PURCHASES, ...paths].map(([what, taps, account], place) => ({
    seed,
    lot: seed * 1001 + place,
    what,
    taps,
    account,
    isKnown: place < PURCHASES.length,
  }));
}

export function testInAHurry(quarter: Quarter) {
  const cases = quarterOf(seedsOr('1').flatMap(casesOf), quarter);

  afterEach(() => vi.restoreAllMocks());

  test.each(cases)(
    'player $seed in a hurry pays what he reads, and once, near $what',
    async ({ seed, lot, taps, account, isKnown }) => {
      silenceConsole();
      usePlatform(new FakePlatform());
      const game = await enterForTaps(seed, {
        ...account,
        stage: { seed, fps: 5 },
        ...(lot % 2 && { changeLogin: plainProtocol }),
        later(player, now) {
          account?.later?.(player, now);
          prepare(player);
        },
      });
      const path = namesOn(taps, game.player);
      await followTaps(game, path.slice(0, -1).join(' '));
      const monkey = new Monkey(game.stage, lot);
      onTestFailed(() => console.info(monkey.trail.join('\n')));
      const surprises = watchCharges(game);
      const answer = game.server.answer.bind(game.server);
      game.server.answer = (request) => {
        monkey.trail.push(`  the server gets ${request.address} ${request.body?.slice(0, 60) ?? ''}`);
        return answer(request);
      };
      if (seed % NIGHT === 0) game.stage.time.jump((secondsToNextDay(clock.now()) - SECONDS_BEFORE_MIDNIGHT) * 1000);
      const purse = belongings(game.player);
      const hasPaid = () =>
        Object.entries(belongings(game.player)).some(([key, count = 0]) => count < (purse[key] ?? 0));
      const way = isKnown ? path : await monkey.findPurchase(hasPaid, TRIES);
      // In a third of the cases, pages come late, too.
      game.line.goBad(SHARE, LINE, lot, lot % 3 ? 'POST' : undefined);
      // The state comes late, but is never lost: without repeats, a login without an answer ends the session.
      for (const path of [SYNC_PATH, ServerMsg.user_login]) game.line.next(path, ...Array<Fault>(STEPS).fill(LATE));
      if (way) await monkey.insistOn(way, STEPS);
      // A purchase that is still under way would lock the shops of the next test.
      game.line.mend();
      await game.settle();
      // Errors are left to the monkeys.
      takeErrors();
      expect(surprises).toEqual([]);
    },
  );
}
