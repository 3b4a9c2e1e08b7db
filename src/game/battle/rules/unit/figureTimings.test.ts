import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { Node, Skeleton } from '#engine';
import { createStage } from '#engine/headless/stage';
import { getBulletSpine, getHeroSpine, getpetSpine } from '#game/common/utils/assetPaths';
import { FIGURE_REACH, FIGURE_TIMINGS, PET_TIMINGS } from './figureTimings';

const TICK = 0.01;
/** How far the art may differ before the eye notices. The rules use the same times and reaches for all figures. */
const TOLERANCE = { seconds: 0.035, reach: 10 };
/** Taller figures are bosses. Their reach is not compared, since their bodies are wider than the rules know. */
const TALLEST_HERO = 200;

async function skeletonAt(path: string) {
  const stage = createStage();
  const skeleton = stage.mount(new Node()).addComponent(Skeleton, { path, timeScale: 0 });
  await stage.settle();
  return skeleton;
}

const tip = (skeleton: Skeleton, slot: string) => Math.max(...skeleton.polygonOf(slot).map(({ x }) => x));

function firstEvent(skeleton: Skeleton, animation: string) {
  const heard: string[] = [];
  let seconds = 0;
  skeleton.play(animation, { onEvent: (name) => heard.push(name) });
  for (; heard.length === 0 && seconds < 2; seconds += TICK) skeleton.advance(TICK);
  return { name: heard[0], seconds, reach: tip(skeleton, 'weapon_k') };
}

test.each(configFile.heroDetails)('the skeleton of $uuid, $animation, has the timings of the rules', async (row) => {
  const skeleton = await skeletonAt(getHeroSpine(row.uuid, row.animation));
  for (const [animation, { seconds }] of Object.entries(FIGURE_TIMINGS)) {
    expect(skeleton.durationOf(animation), animation).toBeCloseTo(seconds);
  }
  const melee = [
    ['attack', 'hit'],
    ['attack_slow', 'hit'],
  ] as const;
  const ranged = [
    ['attack', 'fire'],
    ['attack2', 'hit'],
  ] as const;
  for (const [animation, cue] of row.attackRange > 0 ? ranged : melee) {
    const { name, seconds, reach } = firstEvent(skeleton, animation);
    expect(name, animation).toBe(cue);
    expect(Math.abs(seconds - (FIGURE_TIMINGS[animation]?.[cue] ?? 0)), animation).toBeLessThan(TOLERANCE.seconds);
    if (cue !== 'hit' || row.heroHeight > TALLEST_HERO) continue;
    expect(Math.abs(reach - 50 - FIGURE_REACH.blow), animation).toBeLessThan(TOLERANCE.reach);
  }
});

test('the skeleton of a pet strikes at the moment that the rules use', async () => {
  const { name, seconds } = firstEvent(await skeletonAt(getpetSpine(configFile.pets[0].petCartoon)), 'atk');
  expect(name).toBe('hit');
  expect(Math.abs(seconds - PET_TIMINGS.hit)).toBeLessThan(TOLERANCE.seconds);
});

test('the skeletons of projectiles have the length that the rules use', async () => {
  for (const { bulletRes } of configFile.heroBullets) {
    expect(tip(await skeletonAt(getBulletSpine(bulletRes)), 'bullet_k') * 2, bulletRes).toBeCloseTo(
      FIGURE_REACH.bulletLength,
    );
  }
});
