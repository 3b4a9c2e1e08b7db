import type { SkeletonData } from '@esotericsoftware/spine-core';
import { expect, test } from 'vitest';
import { cast } from './index';
import { speed } from './motion/walk';
import { lengthOf, load, sample } from './playback';
import { rig } from './rig';
import { shape } from './shape';
import { exportSkeleton } from './spine';
import type { Rig } from './types';

/** The least and most seconds of every animation that the game plays. */
const lengths = {
  idle: [0.5, 3],
  idle_slow: [0.5, 4],
  walk: [0.3, 1],
  walk_slow: [0.5, 2],
  init: [0, 0.2],
  attack: [0.6, 0.8],
  attack_slow: [0.9, 1.3],
  start: [0.3, 1.2],
  prepare: [0.3, 1.2],
  attack2: [1, 1.3],
  attack2_slow: [1.5, 1.9],
  repel: [0.25, 0.35],
  die: [0.7, 0.9],
  appear: [0.3, 1],
};

function expectWithin(value: number, [low, high]: number[], what: string) {
  expect(value, what).toBeGreaterThanOrEqual(low);
  expect(value, what).toBeLessThanOrEqual(high);
}

/** The lowest painted point at the end of the fall, y up. */
function restingHeight(data: SkeletonData, body: Rig) {
  const lying = sample(data, 'die', lengthOf(data, 'die'));
  const heights = body.slots.flatMap(({ name, bone, art }) => {
    const { c, d, worldY } = lying.bone(bone);
    const hull = shape(art[lying.shownIn(name) ?? ''])?.hull ?? [];
    return hull.map(([x, y]) => ((c * x - d * y) * body.size) / 2 + worldY);
  });
  return Math.min(...heights);
}

/** How fast the foot on the ground moves back. Unless the figure moves forward as fast, the foot slides. */
function soleSpeed(data: SkeletonData, body: Rig, walk: string) {
  const length = lengthOf(data, walk);
  const sole = (time: number) => {
    const { b, worldX } = sample(data, walk, time).bone('leg_f');
    return worldX - b * 23 * body.size;
  };
  return (sole(length * 0.1) - sole(length * 0.4)) / (length * 0.3);
}

function expectEvents(data: SkeletonData, body: Rig, name: string) {
  const length = lengthOf(data, name);
  const { events } = sample(data, name, length);
  const event = body.melee || name.startsWith('attack2') ? 'hit' : 'fire';
  expect(
    events.map((one) => one.name),
    name,
  ).toEqual(name.startsWith('attack') ? [event] : []);
  if (name === 'attack') expectWithin(events[0].time, body.melee ? [0.25, 0.35] : [0.1, 0.15], 'moment of the attack');

  const moment = sample(data, name, events[0]?.time ?? length / 2);
  const ahead = body.class === 'boss' ? body.front : 0;
  expectWithin(
    moment.reachOf('weapon_k'),
    events[0]?.name === 'hit' ? [ahead + 85, ahead + 100] : [0, 45],
    `reach in ${name}`,
  );
  if (events[0]?.name === 'fire') expect(moment.bone('fire').worldX, `muzzle in ${name}`).toBeGreaterThan(15);
}

test.each(cast)('the skeleton of $id has the bones, timings and reach that fights need', (recipe) => {
  const body = rig(recipe);
  const files = exportSkeleton(recipe.id, body, 1);
  const data = load(files);

  const shield = recipe.type === 'biped' && recipe.shield ? ['crusader_shield01'] : [];
  for (const name of ['root', 'body', 'foot', 'hit', 'fire', 'head', 'weapon_01', ...shield]) {
    expect(data.findBone(name) && data.findSlot(name), name).toBeTruthy();
  }
  for (const [name, range] of Object.entries(lengths)) {
    expectWithin(lengthOf(data, name), range, `length of ${name}`);
    expectEvents(data, body, name);
  }
  for (const loop of ['idle', 'idle_slow', 'walk', 'walk_slow', 'prepare']) {
    const [first, last] = [0, lengthOf(data, loop)].map((time) => sample(data, loop, time).bone('head').worldY);
    expect(Math.abs(first - last), `jump at the end of ${loop}`).toBeLessThan(1);
  }
  for (const [walk, pace] of recipe.type === 'biped' ? Object.entries(speed) : []) {
    expectWithin(soleSpeed(data, body, walk) / pace, [0.9, 1.1], `feet in ${walk}`);
  }
  expectWithin(restingHeight(data, body), [-8, 4], 'height at which it lies');
  if (recipe.kind === 'pet') expect(sample(data, 'atk', lengthOf(data, 'atk')).events).toMatchObject([{ name: 'hit' }]);
});
