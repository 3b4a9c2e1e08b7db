/** A fight of five against five: its speed without drawing, and how much of a frame it takes in the browser. */
import { fiveAgainstFive, tables } from '#game/battle/rules/fixtures';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { launchChrome } from '#tests/browser/harness/chrome';
import { startSite } from '#tests/browser/harness/site';
import type { Bench } from './battle/page';

const FIGHTS = 500;
const LEAST_SPEED = 300;
const FRAME_MS = 1000 / 60;
const MOST_OF_A_FRAME = 0.5;

function headlessSpeed() {
  const sides = fiveAgainstFive();
  const begin = performance.now();
  let fought = 0;
  for (let seed = 0; seed < FIGHTS; seed++) fought += simulateFight(sides, tables, seed).seconds;
  return (fought * 1000) / (performance.now() - begin);
}

async function frameTimes() {
  const [browser, site] = await Promise.all([launchChrome(), startSite()]);
  try {
    // A small window, since drawing pixels costs a real device's processor nothing.
    const page = await browser.newPage({ viewport: { width: 150, height: 267 } });
    await page.goto(`${site.address}/tests/bench/battle/index.html`);
    await page.waitForFunction('window.bench', undefined, { polling: 100, timeout: 120_000 });
    const times = await page.evaluate(() => (window as unknown as { bench: Bench }).bench.frameTimesOfFight());
    return times.sort((a, b) => a - b);
  } finally {
    await browser.close();
    await site.close();
  }
}

const speed = headlessSpeed();
console.log(`Headless fight: ${Math.round(speed)} × real time (at least ${LEAST_SPEED})`);

const times = await frameTimes();
const mean = times.reduce((sum, ms) => sum + ms) / times.length;
// Only printed, without a limit: the slowest frames include waits for the software renderer and for other processes.
const slow = times[Math.floor(times.length * 0.95)];
const ofFrame = (ms: number) => `${ms.toFixed(1)} ms = ${Math.round((ms / FRAME_MS) * 100)} %`;
console.log(
  `Fight in the browser, of a frame at 60 a second: mean ${ofFrame(mean)} (at most ${MOST_OF_A_FRAME * 100} %), ` +
    `95th percentile ${ofFrame(slow)} (${times.length} frames)`,
);
if (speed < LEAST_SPEED || mean > FRAME_MS * MOST_OF_A_FRAME) process.exitCode = 1;
