/** Waits for a load that can be done without, but not for longer than that. */
import { clock } from '#engine';

export async function awaitAtMost(ms: number, load: Promise<unknown>) {
  let timeout: number | undefined;
  const patience = new Promise<void>((resolve) => {
    timeout = clock.setTimeout(resolve, ms);
  });
  await Promise.race([load, patience]);
  clock.clear(timeout);
}
