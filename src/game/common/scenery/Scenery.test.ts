import { describe, expect, test } from 'vitest';
import { assets, Node, type Rect } from '#engine';
import { createStage, takeErrors } from '#engine/headless/stage';
import { BACKDROPS, LANDS, landOf, loadStagePlaces, MAP_PAGES, mapPageOf, type Place } from './places';
import { Scenery } from './Scenery';

async function show(fields: Partial<Scenery>, height?: number) {
  const stage = createStage({ height });
  const scenery = stage.mount(new Node('scenery')).addComponent(Scenery, fields);
  await stage.settle();
  const boxes = (name: string) => stage.findAll(name).map((node) => node.worldBox);
  return { stage, scenery, boxes };
}

/** The stretch that boxes cover from left to right, or nothing if there is a gap between them. */
function covered(boxes: Rect[]) {
  const [first, ...rest] = boxes.toSorted((a, b) => a.x - b.x);
  let right = first.x + first.width;
  for (const box of rest) {
    if (box.x > right + 0.01) return undefined;
    right = box.x + box.width;
  }
  return { left: first.x, right };
}

describe('a land', () => {
  test.each([750, 1210])('fills a span of %i however far the troop has walked', async (span) => {
    const { stage, scenery, boxes } = await show({ place: 'meadow', span });
    for (const walked of [0, 1, 449, 1199.5, 1200, -300, 123_456]) {
      scenery.walked = walked;
      stage.step();
      for (const layer of ['sky', 'far', 'middle', 'ground', 'front']) {
        expect(covered(boxes(layer))?.left).toBeLessThanOrEqual(375 - span / 2);
        expect(covered(boxes(layer))?.right).toBeGreaterThanOrEqual(375 + span / 2);
      }
    }
  });

  test('moves its animated parts along with their layer, and repeats them', async () => {
    const { stage, scenery } = await show({ place: 'meadow' });
    const sailsAt = (walked: number) => {
      scenery.walked = walked;
      stage.step();
      return stage.findAll('sails-0').map((node) => Math.round(node.toWorld().x));
    };
    expect(sailsAt(0)).toContain(612);
    expect(sailsAt(200)).toContain(612 - 200 * 0.55);
    expect(sailsAt(1200 / 0.55)).toContain(612);
  });

  test('turns the sails clockwise and shows one picture of a blinking part at a time', async () => {
    const { stage } = await show({ place: 'meadow' });
    const shown = () => ['sheep-0', 'sheep-1'].filter((name) => stage.find(name).opacity > 0);
    expect(shown()).toEqual(['sheep-0']);
    stage.run(0.5);
    expect(shown()).toEqual(['sheep-1']);
    expect(stage.find('sails-0').parent?.angle).toBeCloseTo(-4.5);
  });

  test('keeps its bushes on the lower edge of a tall screen, also when it is lifted', async () => {
    const { boxes } = await show({ place: 'meadow', lift: 16 }, 1700);
    expect(boxes('front')[0].y).toBeCloseTo(-2);
  });
});

test('until its first place has loaded, a haze covers the whole screen', async () => {
  const stage = createStage({ height: 1700 });
  const node = stage.mount(new Node('scenery'));
  node.addComponent(Scenery, { place: 'heroes' });
  for (const y of [-300, 300]) {
    node.y = y;
    const corners = [0, 750].flatMap((x) => [0, 1700].map((top) => ({ x, y: top })));
    expect(corners.every((corner) => stage.find('haze').containsWorldPoint(corner))).toBe(true);
  }
  await stage.settle();
  expect(['haze', 'hall'].filter((name) => stage.shows(name))).toEqual(['hall']);
});

test('the place set last is shown, and the old one stays until then', async () => {
  const { stage, scenery } = await show({ place: 'heroes' });
  scenery.place = 'swamp';
  scenery.place = 'heroes';
  scenery.place = 'map-1';
  stage.step();
  expect(stage.shows('hall')).toBe(true);
  await stage.play(0.1);
  expect(['hall', 'sky', 'page-1'].filter((name) => stage.shows(name))).toEqual(['page-1']);
});

test('a place that does not load is reported and leaves the old one', async () => {
  const { stage, scenery } = await show({ place: 'heroes' });
  scenery.place = 'nowhere' as Place;
  await stage.play(0.1);
  expect(takeErrors()).toEqual([expect.stringContaining('nowhere')]);
  expect(stage.shows('hall')).toBe(true);
});

test('every land and chapter number of the configuration has a place that exists', async () => {
  expect([302, 1, 8, 9, 0, Number.NaN].map(landOf)).toEqual([
    'forest@dusk',
    'meadow',
    'islands',
    'meadow',
    LANDS.at(-1),
    'meadow',
  ]);
  expect([0, 1, 4, 5].map((chapter) => mapPageOf(chapter))).toEqual(['map-4', 'map-1', 'map-4', 'map-1@sunset']);
  createStage();
  expect([...LANDS, ...MAP_PAGES, ...BACKDROPS].filter((place) => !assets.has(`data/scenery/${place}`))).toEqual([]);
  const stages = await loadStagePlaces(6, 10);
  expect(stages).toHaveLength(10);
  expect(stages[0].y).toBeLessThan(-500);
  expect(stages[9]).toMatchObject({ stage: 10, kind: 'boss', y: expect.toSatisfy((y: number) => y > 450) });
});
