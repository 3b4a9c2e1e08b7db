/** A login that brings only what the game cannot be played without. All else is empty until a screen asks for it. */
import { expect, test } from 'vitest';
import { takeErrors } from '#engine/headless/stage';
import type { LoginAnswer } from '#game/data/records';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { markAsSeen, type PresetName } from '#server/player/presets';
import { enterMainScene } from './enterMainScene';
import { Monkey } from './Monkey';

function bare({ token, uid, gold, diamond, clientData, newHero, teamInfo, barrierInfo }: LoginAnswer) {
  const { id, map, largeLevel, smallLevel } = barrierInfo;
  return {
    token,
    uid,
    gold,
    diamond,
    clientData,
    newHero: { heroes: newHero.heroes, troop: newHero.troop },
    teamInfo: { level: teamInfo.level },
    barrierInfo: { id, map, largeLevel, smallLevel },
  };
}

test.each<[PresetName, number]>([
  ['day30', 1],
  ['leader', 2],
  ['day3', 3],
])('the preset %s can play after a login that brings only what the game needs', async (preset, seed) => {
  usePlatform(new FakePlatform());
  const game = await enterMainScene({ preset, setUp: markAsSeen, changeLogin: bare, stage: { seed, fps: 10 } });
  const monkey = new Monkey(game.stage, seed);
  for (let steps = 0; steps < 150; steps++) await monkey.step();
  expect(takeErrors(), monkey.trail.join('\n')).toEqual([]);
});
