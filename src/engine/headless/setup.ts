/** Runs before each file of unit tests. */
import './pixiInNode';
import { afterEach, expect } from 'vitest';

const { takeErrors } = await import('./stage');

afterEach(() => {
  expect(takeErrors(), 'errors that the engine caught and reported').toEqual([]);
});
