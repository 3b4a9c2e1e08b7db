/**
 * A random player who waits for no answer begins at the end of each tap path, on a slow line, and finds more to buy from
 * there. Whatever is taken from him was written where he tapped, and is taken once.
 */
import { afterEach, expect, onTestFailed, test, vi } from 'vitest';
import { clock } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { secondsToNextDay } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import type { Fault } from '#server/testing/FlakyLine';
import { enterForTaps, followTaps } from './followTaps';
import { Monkey } from './Monkey';
import { type Quarter, quarterOf, seedsOr } from './quarters';
import { namesOn, TAP_PATHS } from './tapPaths';
import { watchCharges } from './watchCharges';

/** Slow enough to tap again, or to close a page and open it anew, before the answer. */
const LINE: Fault[] = [{ delay: 1500 }, { delay: 3000 }, { delay: 3000 }, { forGood: 'cutAnswer' }];
const SHARE = 0.8;
const TURNS = 5;
const STEPS_A_TURN = 8;
/** Every third seed stays over midnight. */
const NIGHT = 3;
const SECONDS_BEFORE_MIDNIGHT = 8;

const PURSES = { gold: 90_000, exp: 90_000, diamond: 3000, silver: 900_000, cast: 9000, blue: 900, dust1: 90 };
const TICKETS = { energy: 60, drug: 3, drawing: 60, national1: 60, crystal: 90, arenaCoin: 9000 };
const FESTIVALS = { year_3: 60, year_5: 60, christmas_4: 60, christmas_7: 60 };
/** Used up soon, and then asked for in diamonds. */
const FEW = { legendScroll: 13, key1: 2, refresh: 2 };

/** Gives enough for most prices, and uses up what is free at first. */
function enrich(player: Player) {
  for (const [key, count] of Object.entries({ ...PURSES, ...TICKETS, ...FESTIVALS }))
    player.goods[key] = Math.max(count, player.goods[key] ?? 0);
  Object.assign(player.goods, FEW);
  player.arena.today.changes = 2;
  player.cave.searchesToday = 4;
}

export function testInAHurry(quarter: Quarter) {
  const paths = quarterOf(TAP_PATHS, quarter).filter(([, taps]) => taps.includes(' '));
  const cases = seedsOr('1').flatMap((seed) =>
    paths.map(([endpoint, taps, account]) => ({ seed, endpoint, taps, account })),
  );

  afterEach(() => vi.restoreAllMocks());

  test.each(cases)(
    'player $seed in a hurry pays what he reads, and once, near $endpoint',
    async ({ seed, taps, account }) => {
      for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
      usePlatform(new FakePlatform());
      const game = await enterForTaps(seed, {
        ...account,
        stage: { seed, fps: 5 },
        later(player, now) {
          account?.later?.(player, now);
          enrich(player);
        },
      });
      const path = namesOn(taps, game.player);
      const page = path.slice(0, -1);
      await followTaps(game, page.join(' '));
      const monkey = new Monkey(game.stage, seed);
      onTestFailed(() => console.info(monkey.trail.join('\n')));
      const surprises = watchCharges(game.server, 'tester');
      if (seed % NIGHT === 0) game.stage.time.jump((secondsToNextDay(clock.now()) - SECONDS_BEFORE_MIDNIGHT) * 1000);
      game.line.goBad(SHARE, LINE, seed);
      let way = path;
      for (let turn = 0; turn < TURNS; turn++) {
        const { goods } = game.player;
        await monkey.insistOn(way, STEPS_A_TURN);
        const hasPaid = JSON.stringify(game.player.goods) !== JSON.stringify(goods);
        if (!hasPaid) way = await monkey.wander(page);
      }
      // A purchase that is still under way would lock the shops of the next test.
      game.line.goBad(0);
      await game.settle();
      // Errors are left to the monkeys.
      takeErrors();
      expect(surprises).toEqual([]);
    },
  );
}
