/** A piece that is cut in nine must look the same all along its stretched part. */
import assert from 'node:assert/strict';
import test from 'node:test';
import { Resvg } from '@resvg/resvg-js';
import { svg } from '../style';
import { slices } from './kit';

for (const [name, [w, h, margins, draw]] of Object.entries(slices).filter(([, [, , cuts]]) => cuts)) {
  test(`${name} can be stretched`, () => {
    const { pixels } = new Resvg(svg(w, h, draw())).render();
    const [left, top, right, bottom] = margins;
    const pixel = (x, y) => pixels.subarray((y * w + x) * 4, (y * w + x) * 4 + 4).join();
    assert.ok(left + right < w && top + bottom <= h, 'margins leave nothing to stretch');
    for (let y = 0; y < h; y++) for (let x = left; x < w - right; x++) assert.equal(pixel(x, y), pixel(left, y), `column ${x}, row ${y}`);
    for (let x = 0; x < w; x++) for (let y = top; y < h - bottom; y++) assert.equal(pixel(x, y), pixel(x, top), `row ${y}, column ${x}`);
  });
}
