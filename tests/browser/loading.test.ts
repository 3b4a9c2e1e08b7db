/** What the way in may weigh, and how the running game takes files that a bad line holds back. */
import { expect, test } from 'vitest';
import { LANGUAGES } from '#game/i18n/wording';
import type { Game } from './harness';
import { play } from './harness/play';
import { BUDGET, total, traffic } from './harness/traffic';
import { logInAs } from './steps';

const listed = (sizes: Map<string, number>) => [...sizes].map((entry) => entry.join(' ')).join('\n');

test.each(LANGUAGES)('the first screen and the home screen keep their budgets in %s', async (language) => {
  const game = await play({ language, stopAtLogin: true });
  const first = await traffic(game);
  expect(total(first), listed(first)).toBeLessThan(BUDGET.firstScreen);

  await logInAs(game, 'tester');
  await game.see('BattleView/challenge');
  await game.until(async () => [...(await traffic(game)).keys()].some((path) => path.includes('audio/beijing')));
  const home = await traffic(game);
  expect(total(home), listed(home)).toBeLessThan(BUDGET.home);
  expect(game.problems).toEqual([]);
});

/** The paths of the pictures and figures under a node that should show and don't. */
const blanksUnder = (game: Game, name: string) =>
  game.page.evaluate((top) => {
    type Node = NonNullable<ReturnType<typeof window.game.find>>;
    const blanks = (node: Node): string[] => {
      if (!node.active) return [];
      const own = ['Sprite', 'Skeleton'].flatMap((kind) => {
        const visual = node.getComponent(kind) as { path?: string; drawing?: object } | null;
        return visual?.path && !visual.drawing ? [visual.path] : [];
      });
      return [...own, ...node.children.flatMap(blanks)];
    };
    const node = window.game.find(top);
    if (!node) throw new Error(`There is no ${top}`);
    return blanks(node);
  }, name);

test('a screen opens on a cut line, the player is told, and its art appears when the line is back', async () => {
  const game = await play();
  await game.page.route(/\/(code|assets)\//, (route) => route.abort('connectionreset'));
  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp');
  await game.see('Toast', /did not arrive/);
  expect(await blanksUnder(game, 'HeroView')).not.toEqual([]);

  await game.page.unrouteAll();
  await game.until(async () => (await blanksUnder(game, 'HeroView')).length === 0, 'all art shows');
});

test('a stalled download holds up neither its screen nor the next, and is fetched anew', async () => {
  const game = await play();
  await game.page.route('**/pages/hero-0.*', () => {}, { times: 1 });
  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp', undefined, 7000);
  expect(await blanksUnder(game, 'HeroView')).not.toEqual([]);
  await game.tap('MenuNode/btn_battle');
  await game.see('BattleView/challenge');

  await game.tap('MenuNode/btn_card');
  await game.see('HeroView/levelUp');
  await game.until(async () => (await blanksUnder(game, 'HeroView')).length === 0, 'all art shows');
});
