/** The game for one test: closed when the test ends, with a picture of a failure under the test's name. */
import { expect, onTestFinished } from 'vitest';
import { type Game, launchGame, type PlayOptions } from '.';
import { sharedChrome } from './chrome';

export async function play(options: PlayOptions = {}): Promise<Game> {
  const name = expect.getState().currentTestName;
  const game = await launchGame({ name, browser: await sharedChrome(), ...options });
  onTestFinished(async ({ task }) => {
    const picture = task.result?.state === 'fail' && game.shotOfFailure();
    await Promise.resolve(picture).finally(() => game.close());
  });
  return game;
}
