/** The package of a mini-game, in a page that gives it no more than a chat or video app does. */
import { join } from 'node:path';
import { beforeAll, expect, test } from 'vitest';
import { buildMiniGame } from './harness/miniGame';
import { play } from './harness/play';
import { fightResult, startFight } from './steps';

const FOLDER = 'mini-game';

beforeAll(() => buildMiniGame(join(process.env.TEST_CLIENT_BUILD as string, FOLDER)));

test('a mini-game logs in, fights, and takes a name from the keyboard of its app', async () => {
  const game = await play({ path: `${FOLDER}/`, host: { edition: 'wx' }, language: 'zh' });
  await game.started();
  await startFight(game);
  expect(await fightResult(game)).toBe('win');
  expect(game.problems).toEqual([]);
});
