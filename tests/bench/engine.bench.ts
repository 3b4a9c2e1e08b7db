/** Compares the engine with bare PixiJS, and measures what an idle frame allocates and what scenes leave in memory. */
import { launchChrome } from '../browser/harness/chrome';
import { startSite } from '../browser/harness/site';
import { judge } from './aims';
import type { measure } from './engine/page';

const MOST_OVER_PIXI = 1.3;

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
  console.log(`  ${spread((times) => times.engine / times.sameTree)} times the same tree in bare PixiJS`);
  console.log(`  ${spread((times) => times.engine / times.loneSprites)} times as many sprites without containers`);
  console.log(`A step of a still page allocates ${idleBytes.toFixed(0)} bytes, drawing not counted`);
  const overPixi = moving.map((times) => times.engine / times.sameTree).sort((a, b) => a - b);
  judge('The engine against bare PixiJS', overPixi[overPixi.length >> 1], MOST_OVER_PIXI, 'times');
  console.log('Left behind by 200 visits to a made-up scene (aim: nothing; real screens: the memory benchmark):');
  console.log(leftBehind);
  if (Object.values(leftBehind).some((count) => count > 0)) process.exitCode = 1;
} finally {
  await browser.close();
  await site.close();
}
