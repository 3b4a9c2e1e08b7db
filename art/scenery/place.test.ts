import { expect, test } from 'vitest';
import type { SceneryData } from '#game/common/scenery/sceneryData';
import { drawPicture } from '../pack/bitmap';
import type { Bundle } from '../pack/bundle';
import { overscan, screen } from './draw';
import { layers, movers, placeNames } from './place';

test.each(placeNames)('every moving part of %s has a name of its own and lies on a layer', (place) => {
  const parts = movers(place);
  expect(new Set(parts.map(({ name }) => name)).size).toBe(parts.length);
  expect(layers(place).map(({ name }) => name)).toEqual(expect.arrayContaining(parts.map(({ layer }) => layer)));
});

const bundles = import.meta.glob<Bundle>('../bundles/scenery-*.ts', { eager: true, import: 'default' });

test.each(Object.entries(bundles))(
  'the layers of %s leave no hole on the tallest screen',
  (_, { pictures = {}, data = {} }) => {
    const scenery = Object.values(data)[0]() as SceneryData;
    // The pages of the map continue on their neighbours, so only other places need a margin.
    const beyond = scenery.road ? 0 : overscan;
    const width = scenery.repeat ?? screen.width;
    const covered = new Uint8Array(width * (screen.height + 2 * beyond));
    for (const { picture, top } of scenery.layers) {
      const { pixels } = drawPicture({ ...pictures[picture], density: 1 });
      const start = (top + beyond) * width;
      for (let i = 0; i < pixels.length / 4; i++) if (pixels[i * 4 + 3] > 250) covered[start + i] = 1;
    }
    expect(covered.indexOf(0)).toBe(-1);
  },
);
