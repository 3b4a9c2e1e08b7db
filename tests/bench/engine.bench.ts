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
  const spread = (figure: (times: (typeof moving)[number]) => number) => {
    const sorted = moving.map(figure).sort((a, b) => a - b);
    const [least, median, most] = [0, sorted.length >> 1, sorted.length - 1].map((at) => sorted[at].toFixed(2));
    return `${median} (${least} to ${most})`;
  };
  console.log(`2,000 moving nodes take ${spread((times) => times.engine)} ms a frame:`);
  console.log(`  ${spread((times) => times.engine / times.sameTree)} times the same tree in bare PixiJS (aim: 1.3)`);
  console.log(`  ${spread((times) => times.engine / times.loneSprites)} times as many sprites without containers`);
  console.log(`An idle frame allocates ${idleBytes.toFixed(0)} bytes (one boxed number, such as its dt, is 12)`);
  console.log('Left behind by 200 visits to a scene (aim: nothing):', leftBehind);
} finally {
  await browser.close();
  await site.close();
}
