/** The game for one test: closed when the test ends, with a picture of every step under the test's name. */
import { expect, onTestFinished } from 'vitest';
import { type Game, launchGame, type PlayOptions } from '.';

export async function play(options: PlayOptions = {}): Promise<Game> {
  const game = await launchGame({ name: expect.getState().currentTestName, ...options });
  onTestFinished(() => game.close());
  return game;
}
