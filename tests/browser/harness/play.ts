/** The game for one test: closed when the test ends, with a picture of a failure under the test's name. */
import { expect, onTestFinished } from 'vitest';
import { type Game, launchGame, type PlayOptions } from '.';

export async function play(options: PlayOptions = {}): Promise<Game> {
  const game = await launchGame({ name: expect.getState().currentTestName, ...options });
  onTestFinished(async ({ task }) => {
    const picture = task.result?.state === 'fail' && game.shotOfFailure();
    await Promise.resolve(picture).finally(() => game.close());
  });
  return game;
}
