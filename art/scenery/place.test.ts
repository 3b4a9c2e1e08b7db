import { expect, test } from 'vitest';
import { BACKDROPS, LANDS, MAP_PAGES } from '#game/common/scenery/places';
import type { SceneryData } from '#game/common/scenery/sceneryData';
import { render, svg } from '../style';
import { inside, overscan, put, screen } from './draw';
import { layers, movers, placeNames } from './place';
import { placeBundle } from './placeBundle';

test.each(placeNames)('every mover of %s has a name of its own and lies on a layer', (place) => {
  const parts = movers(place);
  expect(new Set(parts.map(({ name }) => name)).size).toBe(parts.length);
  expect(layers(place).map(({ name }) => name)).toEqual(expect.arrayContaining(parts.map(({ layer }) => layer)));
});

test.each([
  ...[...LANDS, ...BACKDROPS].map((place) => ({ place, beyond: overscan })),
  ...MAP_PAGES.map((place) => ({ place, beyond: 0 })),
])('the layers of $place leave no hole, up to $beyond beyond the page', ({ place, beyond }) => {
  const { pictures = {}, data = {} } = placeBundle(place);
  const scenery = data[`data/scenery/${place}`]() as SceneryData;
  const drawn = scenery.layers.map(({ picture, top }) => {
    const { width, height, draw } = pictures[picture];
    return put(0, top + beyond, inside(`M0 0H${width}V${height}H0Z`, draw()));
  });
  const { pixels } = render(svg(scenery.repeat ?? screen.width, screen.height + 2 * beyond, drawn.join('')), 0.5);
  expect(pixels.filter((alpha, at) => at % 4 === 3 && alpha < 250).length).toBe(0);
});
