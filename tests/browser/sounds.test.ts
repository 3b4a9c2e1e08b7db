import { expect, test } from 'vitest';
import { mp3 } from '../../art/sound/kit/encode';
import { sharedChrome } from './harness/chrome';

const RATE = 44100;
/** A cosine is loudest where the loop starts again, so a gap there would be heard. */
const hum = Float32Array.from({ length: RATE }, (_, i) => 0.5 * Math.cos((2 * Math.PI * 440 * i) / RATE));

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
