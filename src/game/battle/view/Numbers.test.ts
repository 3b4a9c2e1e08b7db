/** The numbers of crowded fights with the real skills, measured as they are lettered. */
import { expect, test } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { configFile, tables } from '#config/index';
import { assets, Node } from '#engine';
import { createStage } from '#engine/headless/stage';
import { FontUp } from '#game/common/FontUp';
import { fightHero } from '#game/rules/heroRecord';
import { EDGE } from '../rules/constants';
import { Fight } from '../rules/Fight';
import { side } from '../rules/fixtures';
import { BattleField } from './BattleField';

/** Of a digit with its outline. */
const DIGIT_HEIGHT = 50;
const FAINT = 64;
const FIGHTS: [Figure[], Figure[]][] = [
  [
    ['pail', 'crumb', 'hex', 'cinder', 'boom'],
    ['cluck', 'nap', 'jingles', 'ribbit', 'morel'],
  ],
  [
    ['cluck', 'marina', 'bubbles', 'pepper', 'brr'],
    ['stump', 'pail', 'waddles', 'buzz', 'twig'],
  ],
];

/** Late in the game: blows have six and seven digits. */
function veteran(figure: Figure) {
  const hero = fightHero(configFile, { uuid: FIGURE_IDS[figure], star: 1 }, 1);
  const grown = ['life', 'physicsDamage', 'magicDamage'];
  return {
    ...hero,
    attrs: hero.attrs.map((one) => (grown.includes(one.type) ? { ...one, num: one.num * 8000 } : one)),
  };
}

function boxOf(node: Node, width: number, height: number) {
  return { from: node.toWorld({ x: -width / 2, y: -height / 2 }), to: node.toWorld({ x: width / 2, y: height / 2 }) };
}
type Box = ReturnType<typeof boxOf>;
const overlap = (a: Box, b: Box) =>
  a !== b && a.from.x < b.to.x && b.from.x < a.to.x && a.from.y < b.to.y && b.from.y < a.to.y;

test('at the peaks of a fight numbers keep off each other, off coins, signs and the edges', {
  timeout: 120_000,
}, async () => {
  const stage = createStage({ fps: 30 });
  await assets.loadFonts('en');
  const field = stage.mount(new Node('field')).addComponent(BattleField);
  const frames = { withNumbers: 0, onNumber: 0, onSign: 0 };
  let furthest = 0;
  for (const [mine, other] of FIGHTS) {
    const sides = { mine: side(mine.map(veteran), { pet: 2 }), other: side(other.map(veteran), { pet: 6 }) };
    const fight = new Fight(sides, { tables, seed: 1 });
    field.show(fight);
    fight.start();
    await stage.play(1);
    while (!fight.outcome) {
      stage.step();
      await stage.settle();
      const shown = field.node
        .getComponentsInChildren(FontUp)
        .filter(({ node }) => node.opacity > FAINT && node.parent?.opacity);
      const numbers = shown.map(({ label }) => boxOf(label.node, label.textWidth, DIGIT_HEIGHT));
      for (const { rim } of shown) {
        const ends = rim.outlines.flat().map((point) => field.node.toLocal(rim.node.toWorld(point)).x);
        furthest = Math.max(furthest, ...ends.map(Math.abs));
      }
      const signs = [...stage.findAll('mark'), ...stage.findAll('skill')]
        .filter(({ opacity }) => opacity > FAINT)
        .map((node) => boxOf(node, node.width, node.height));
      const lieOn = (boxes: Box[]) => numbers.some((number) => boxes.some((box) => overlap(number, box)));
      if (numbers.length > 0) frames.withNumbers++;
      if (lieOn(numbers)) frames.onNumber++;
      if (lieOn(signs)) frames.onSign++;
    }
  }
  expect(frames.withNumbers).toBeGreaterThan(300);
  expect(frames.onNumber / frames.withNumbers).toBeLessThan(0.03);
  expect(frames.onSign / frames.withNumbers).toBeLessThan(0.1);
  expect(furthest).toBeLessThan(EDGE + 4);
});

test("an escort's numbers stay under the boss's bar", { timeout: 120_000 }, async () => {
  const stage = createStage({ fps: 30 });
  await assets.loadFonts('en');
  const field = stage.mount(new Node('field')).addComponent(BattleField);
  const troop = (...figures: Figure[]) => side(figures.map(veteran));
  const sides = { mine: troop('pail', 'crumb', 'cinder', 'boom', 'twig'), other: troop('gulp', 'gloop', 'spike') };
  const fight = new Fight(sides, { tables, seed: 1 });
  field.show(fight);
  fight.start();
  await stage.play(2);
  const [bar] = stage.findAll('BloodBar').sort((a, b) => b.scale - a.scale);
  const unit = fight.campOf(2).find(({ heroId }) => heroId !== FIGURE_IDS.gulp);
  let [seen, tooHigh] = [0, 0];
  for (let frame = 0; frame < 90 && unit; frame++) {
    if (frame % 3 === 0) fight.emit({ type: 'number', unit, amount: -777_777, isExtra: true });
    stage.step();
    await stage.settle();
    const { from, to } = boxOf(bar, 96, 20);
    const barAndAbove = { from, to: { x: to.x, y: Number.POSITIVE_INFINITY } };
    for (const { node, label } of field.node.getComponentsInChildren(FontUp)) {
      if (Number(label.string) % 777_777 !== 0 || node.opacity <= FAINT || !node.parent?.opacity) continue;
      seen++;
      if (overlap(boxOf(label.node, label.textWidth, DIGIT_HEIGHT), barAndAbove)) tooHigh++;
    }
  }
  expect(seen).toBeGreaterThan(80);
  expect(tooHigh).toBe(0);
});
