import { describe, expect, test } from 'vitest';
import { director, Node } from '#engine';
import { createStage } from '#engine/headless/stage';
import {
  PET_SKILL_EFFECT_TYPE,
  PET_SKILL_TARGET,
  PET_SKILL_TRIGGER,
  SKILL_EFFECT_TYPE,
  SKILL_TARGET,
  SKILL_TRIGGER,
} from '#game/data/tables';
import { Fight } from './rules/Fight';
import { record } from './rules/fightRecord';
import { DRAWN_FIGHTS, RECORDED_FIGHTS, type RecordedFight } from './rules/recordedFights';
import { BattleField } from './view/BattleField';

function play({ sides, secondTroop, ...options }: RecordedFight) {
  const fight = new Fight(sides, options);
  const recorded = record(fight);
  fight.start();
  while (!fight.outcome) fight.step();
  if (secondTroop && fight.handOver(secondTroop)) while (!fight.outcome) fight.step();
  return recorded();
}

test.each(RECORDED_FIGHTS.map((fight) => [fight.name, fight] as const))(
  '%s: the fight goes as recorded',
  (_, fight) => {
    expect(play(fight)).toMatchSnapshot();
  },
);

test.each([
  ['skillCfg', 'triggerCondition', SKILL_TRIGGER],
  ['skillCfg', 'effectType', SKILL_EFFECT_TYPE],
  ['skillCfg', 'target', SKILL_TARGET],
  ['petSkillsConfig', 'triggerCondition', PET_SKILL_TRIGGER],
  ['petSkillsConfig', 'effectType', PET_SKILL_EFFECT_TYPE],
  ['petSkillsConfig', 'target', PET_SKILL_TARGET],
] as const)('the recorded fights have skills of every kind: in %s, every %s', (table, field, kinds) => {
  const used = RECORDED_FIGHTS.flatMap(({ tables }) => tables[table].flatMap((row) => row[field]));
  expect(Object.values(kinds).filter((kind) => Number(kind) > 0 && !used.includes(Number(kind)))).toEqual([]);
});

describe.each(DRAWN_FIGHTS.map((fight) => [fight.name, fight] as const))('%s', (_, recordedFight) => {
  test.each([
    { fps: 30, speed: 1 },
    { fps: 60, speed: 1 },
    { fps: 120, speed: 1 },
    { fps: 60, speed: 2 },
    { fps: 17, speed: 2 },
  ])('go the same when drawn at $fps frames a second and speed $speed', async ({ fps, speed }) => {
    const stage = createStage({ fps, seed: fps });
    const fight = new Fight(recordedFight.sides, recordedFight);
    const recorded = record(fight);
    stage.mount(new Node('field')).addComponent(BattleField).show(fight);
    await stage.play(0.3);
    director.timeScale = speed;
    fight.start();
    let frames = 0;
    for (; !fight.outcome; frames++) stage.step();
    await stage.settle();
    expect(recorded()).toBe(play(recordedFight));
    expect(Math.abs((frames / fps) * speed - fight.outcome.seconds)).toBeLessThan(speed / fps + 1 / 60);
  });
});
