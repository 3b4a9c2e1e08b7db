/** What the game relies on, checked with the official runtime. */
import assert from 'node:assert/strict';
import { speed } from './motion/walk';
import { reach, sample } from './runtime';
import { shape } from './shape';

const bones = ['root', 'body', 'foot', 'hit', 'fire', 'head', 'weapon_01'];
const lengths = {
  idle: [0.5, 3], idle_slow: [0.5, 4], walk: [0.3, 1], walk_slow: [0.5, 2], init: [0, 0.2], attack: [0.6, 0.8], attack_slow: [0.9, 1.3],
  start: [0.3, 1.2], prepare: [0.3, 1.2], attack2: [1, 1.3], repel: [0.25, 0.35], die: [0.7, 0.9], appear: [0.3, 1],
};
const between = (value, [low, high], what) => assert.ok(value >= low && value <= high, `${what}: ${value} is not within ${low} to ${high}`);

/** Lowest painted point of the slots whose art is in the rig, y up. */
function bottom(skeleton, rig, skip = []) {
  const scale = rig.size / 2;
  return Math.min(...skeleton.slots.flatMap((slot) => {
    const part = rig.slots.find(({ name }) => name === slot.data.name);
    const shown = slot.appliedPose.attachment;
    if (!part || !shown || skip.includes(part.name)) return [];
    const { c, d, worldY } = slot.bone.appliedPose;
    return shape(part.art[shown.name]).hull.map(([x, y]) => c * x * scale - d * y * scale + worldY);
  }));
}

/** How fast the sole of the leg that carries goes back: as fast as the figure goes forward, or it slides. */
function slide(played, rig, name, length) {
  const sole = (time) => {
    const { b, worldX } = sample(played, name, time).skeleton.findBone('leg_f').appliedPose;
    return worldX - b * 23 * rig.size;
  };
  return (sole(length * 0.1) - sole(length * 0.4)) / (length * 0.3);
}

export function prove(recipe, rig, played) {
  const { data } = played;
  for (const name of [...bones, ...(recipe.shield ? ['crusader_shield01'] : [])]) {
    assert.ok(data.findBone(name) && data.findSlot(name), `${recipe.id} lacks ${name}`);
  }
  const ahead = recipe.kind === 'boss' ? rig.front : 0;
  for (const [name, length] of Object.entries(lengths)) {
    const animation = data.findAnimation(name);
    const what = `${recipe.id} ${name}`;
    assert.ok(animation, `${recipe.id} lacks ${name}`);
    between(animation.duration, length, what);
    const { events, skeleton } = sample(played, name, animation.duration);
    const expected = name.startsWith('attack') ? [rig.melee ? 'hit' : 'fire'] : [];
    assert.deepEqual(events.map((event) => event.name), expected, what);
    if (name === 'attack') between(events[0].time, rig.melee ? [0.25, 0.35] : [0.1, 0.15], `${what} event`);
    if (/idle|walk|prepare/.test(name)) {
      const ends = [0, animation.duration].map((time) => sample(played, name, time).skeleton.findBone('head').appliedPose.worldY);
      assert.ok(Math.abs(ends[0] - ends[1]) < 1, `${what} jumps at its end`);
    }
    if (name in speed && recipe.type === 'biped') between(slide(played, rig, name, animation.duration), [speed[name] * 0.9, speed[name] * 1.1], `${what} speed`);
    if (name === 'die') between(bottom(skeleton, rig), [-8, 4], `${what} ground`);
    if (expected[0] === 'fire') {
      const muzzle = sample(played, name, events[0].time).skeleton.findBone('fire').appliedPose.worldX;
      assert.ok(muzzle > 15, `${what} shoots from ${muzzle}`);
    }
    if (expected[0] === 'hit') between(reach(sample(played, name, events[0].time).skeleton), [ahead + 85, ahead + 100], `${what} reach`);
    else between(reach(sample(played, name, animation.duration / 2).skeleton), [0, 45], `${what} reach`);
  }
}
