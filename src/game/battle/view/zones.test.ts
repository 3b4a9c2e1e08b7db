import { expect, test } from 'vitest';
import { ringAround } from './zones';

const figure = (byRules: number, drawn: number) => ({
  unit: { location: { x: byRules, y: 0 } },
  place: { x: drawn, y: 0 },
});

test('a ring is drawn around exactly the figures that the rules have in it, even if they are drawn further away', () => {
  const figures = [figure(-325, -330), figure(-200, -260), figure(-190, -190), figure(-150, -60), figure(0, 30)];
  const { middle, width } = ringAround(-180, 60, figures);
  const isHeld = figures.map(({ place }) => Math.abs(place.x - middle.x) < width / 2);
  expect(isHeld).toEqual([false, true, true, true, false]);
});
