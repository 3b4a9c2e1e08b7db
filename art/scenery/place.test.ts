import { expect, test } from 'vitest';
import type { SceneryData } from '#game/common/scenery/sceneryData';
import type { Bundle } from '../pack/bundle';
import { render, svg } from '../style';
import { inside, overscan, put, screen } from './draw';
import { layers, movers, placeNames } from './place';

test.each(placeNames)('every mover of %s has a name of its own and lies on a layer', (place) => {
  const parts = movers(place);
  expect(new Set(parts.map(({ name }) => name)).size).toBe(parts.length);
  expect(layers(place).map(({ name }) => name)).toEqual(expect.arrayContaining(parts.map(({ layer }) => layer)));
});

const bundles = import.meta.glob<Bundle>('../bundles/scenery-*.ts', { eager: true, import: 'default' });

test.each(Object.entries(bundles))(
  'the layers of %s leave no hole on the tallest screen',
  (_, { pictures = {}, data = {} }) => {
    const scenery = Object.values(data)[0]() as SceneryData;
    // Pages of the map go on in their neighbours.
    const beyond = scenery.stages ? 0 : overscan;
    const drawn = scenery.layers.map(({ picture, top }) => {
      const { width, height, draw } = pictures[picture];
      return put(0, top + beyond, inside(`M0 0H${width}V${height}H0Z`, draw()));
    });
    const { pixels } = render(svg(scenery.repeat ?? screen.width, screen.height + 2 * beyond, drawn.join('')), 0.5);
    expect(pixels.filter((alpha, at) => at % 4 === 3 && alpha < 250).length).toBe(0);
  },
);
