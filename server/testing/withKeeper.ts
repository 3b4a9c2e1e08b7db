/** Adds a keeper to the real ones for the length of a test. */
import { onTestFinished } from 'vitest';
import '../features';
import { type Keeper, keepers, useKeepers } from '../core/Keeper';

export function withKeeper(keeper: Keeper) {
  const real = keepers();
  useKeepers([...real, keeper]);
  onTestFinished(() => useKeepers(real));
}
