/** Runs before each file of headless tests. Many share the game's modules, so each gets the game as new. */
import '#engine/headless/pixiInNode';
import { afterEach, expect, vi } from 'vitest';

const { takeErrors } = await import('#engine/headless/stage');
const { forgetMissing, takeMissing } = await import('#game/data/missing');
const { BrowserPlatform } = await import('#game/platform/browser/BrowserPlatform');
const { usePlatform } = await import('#game/platform/Platform');
const { openGame } = await import('./openGame');

vi.useRealTimers();
vi.unstubAllEnvs();
vi.unstubAllGlobals();
forgetMissing();
usePlatform(new BrowserPlatform());
await openGame();
takeErrors();

afterEach(() => {
  expect(takeErrors(), 'errors that the engine caught and reported').toEqual([]);
  expect(takeMissing('text'), 'texts that were looked up in vain').toEqual([]);
});
