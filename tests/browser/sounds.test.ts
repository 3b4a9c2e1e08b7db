import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { mp3 } from '../../art/sound/kit/encode';
import { sharedChrome } from './harness/chrome';
import { play } from './harness/play';

const RATE = 44100;
/** A cosine is loudest where the loop starts again, so a gap there would be heard. */
const hum = Float32Array.from({ length: RATE }, (_, i) => 0.5 * Math.cos((2 * Math.PI * 440 * i) / RATE));

declare global {
  interface Window {
    /** One for each sound that was sent to the loudspeakers. */
    ears: AnalyserNode[];
  }
}

/** Listens at the loudspeakers of a browser that allows no sound before the first touch. */
const listen = (page: Page) =>
  page.addInitScript(() => {
    window.ears = [];
    const { connect } = AudioNode.prototype;
    AudioNode.prototype.connect = function (...values: unknown[]) {
      if (values[0] instanceof AudioDestinationNode) {
        // It remembers the last 0.7 seconds.
        const ear = new AnalyserNode(this.context, { fftSize: 32768 });
        window.ears.push(ear);
        Reflect.apply(connect, this, [ear]);
      }
      return Reflect.apply(connect, this, values);
    };
    // Chrome takes the test's own calls for touches.
    let isTouched = false;
    addEventListener('touchend', () => (isTouched = true), true);
    window.AudioContext = class extends AudioContext {
      constructor() {
        super();
        void this.suspend();
      }
      override async resume() {
        if (isTouched) await super.resume();
      }
    };
  });

test('from the first tap on, the melody and the sound of the tap are heard', async () => {
  const game = await play({ beforeLoad: listen });
  const loudNow = () =>
    game.page.evaluate(() => {
      const wave = new Float32Array(32768);
      return window.ears.flatMap((ear, index) => {
        ear.getFloatTimeDomainData(wave);
        return wave.some((height) => Math.abs(height) > 0.01) ? index : [];
      });
    });
  await game.tap('MenuNode/btn_card');
  const heard = new Set<number>();
  await game.until(async () => {
    for (const sound of await loudNow()) heard.add(sound);
    return heard.size === 2;
  }, 'two sounds have been heard');
});

test('a packed sound loop repeats without a gap or a tick', async () => {
  const file = await mp3([hum], { quality: 4, loop: true });
  const page = await (await sharedChrome()).newPage();
  const decoded = await page.evaluate(async (base64) => {
    const { buffer } = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
    return [...(await new OfflineAudioContext(1, 1, 44100).decodeAudioData(buffer)).getChannelData(0)];
  }, file.toString('base64'));
  await page.close();
  expect(decoded.length).toBe(hum.length);
  const strays = decoded.map((x, i) => Math.abs(x - hum[i]));
  expect(Math.max(...strays.slice(0, 100), ...strays.slice(-100))).toBeLessThan(0.02);
});
