import assert from 'node:assert';
import test from 'node:test';
import { backdrops } from './backdrops';
import { lands } from './lands';
import { pages } from './map';
import { layers, movers } from './place';

test('an engine can play every mover from its data alone', () => {
  for (const place of [...Object.keys(lands), ...Object.keys(backdrops), ...Object.keys(pages)]) {
    const parts = movers(place);
    const known = layers(place, { still: false }).map(({ name }) => name);
    assert.strictEqual(new Set(parts.map(({ name }) => name)).size, parts.length, `${place}: two movers share a name`);
    for (const part of parts) {
      assert.ok(known.includes(part.layer), `${place}: ${part.name} lies on no layer`);
      assert.deepEqual(JSON.parse(JSON.stringify(part)), part, `${place}: ${part.name} is not plain data`);
    }
  }
});
