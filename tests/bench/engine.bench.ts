/** The engine against bare PixiJS, what an idle frame allocates, and what scenes leave behind. */
import { launchChrome } from '../browser/harness/chrome';
import { startSite } from '../browser/harness/site';
import type { measure } from './engine/page';

const browser = await launchChrome(['--js-flags=--expose-gc', '--enable-precise-memory-info']);
const site = await startSite();
try {
  const page = await browser.newPage();
  await page.goto(`${site.address}/tests/bench/engine/index.html`);
  await page.waitForFunction('window.measure');
  const { moving, idleBytes, leftBehind } = await page.evaluate<Awaited<ReturnType<typeof measure>>>('measure()');
  const times = (bare: number) => (moving.engine / bare).toFixed(2);
  console.log(`2,000 moving nodes take ${moving.engine.toFixed(2)} ms a frame:`);
  console.log(`  ${times(moving.sameTree)} times the same tree in bare PixiJS (aim: 1.3)`);
  console.log(`  ${times(moving.loneSprites)} times as many sprites without a container around each`);
  console.log(`An idle frame allocates ${idleBytes.toFixed(0)} bytes (one boxed number, such as its dt, is 12)`);
  console.log('Left behind by 200 visits to a scene (aim: nothing):', leftBehind);
} finally {
  await browser.close();
  await site.close();
}
