/** The rules let units stand on one spot and at the very edge. The drawing must not. */
import { expect, test } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { configFile, tables as realTables } from '#config/index';
import { DESIGN_HEIGHT, Node, type Rect, Skeleton } from '#engine';
import { createStage } from '#engine/headless/stage';
import { FontUp } from '#game/common/FontUp';
import { enemyOfStage } from '#game/rules/enemySide';
import { fightHero } from '#game/rules/heroRecord';
import type { Battle } from '../rules/Battle';
import { EDGE } from '../rules/constants';
import { Fight } from '../rules/Fight';
import {
  ARCHER,
  BOMBER,
  fiveAgainstFive,
  GUNNER,
  hero,
  KNIGHT,
  PIERCER,
  side,
  THORN,
  tables,
  VAMPIRE,
} from '../rules/fixtures';
import { Skirmish } from '../rules/Skirmish';
import { BattleField } from './BattleField';
import { OPEN_ROW } from './strolling';

const options = { tables, seed: 1 };
const [FPS, SECONDS] = [20, 40];
/** Two figures this close hide each other's face. */
const INSIDE = { x: 42, y: 60 };
/** How long two figures may overlap, when one passes the other or is thrown against it. */
const LONGEST_OVERLAP = 0.8;
/** Seconds for which the camera stays on the last blow. */
const LAST_BLOW = 0.5;
/** How far an outline may reach over the edge. It is measured as a box, whose corners are empty. */
const CORNER = 30;
/** From the battle line: below the first are the troop's cards, above the second the pets and boards. */
const [CARDS, BOARDS] = [-294, 430];
const TALL = 1624;
/** The opacity below which a number is no longer read. */
const READABLE = 100;
/** Two boxes that only touch at their rims hide nothing. */
const TOUCH = 6;
/** The share of numbers that may be hidden: somebody runs through one, or there is no free place near its figure. */
const HARDLY_ANY = 0.03;
/** Other poses may lift a weapon for a moment. */
const AT_EASE = ['idle', 'prepare', 'walk'];

const STRIP = { figureScale: 0.78, rooms: [OPEN_ROW, [-300, 140] as const] };

const bully = (id: number) => hero(id, { repel: 200, repelResist: 0.9, life: 9000, physicsDamage: 20 });
const cornered = () => ({
  mine: side([KNIGHT, ARCHER, GUNNER, PIERCER, BOMBER]),
  other: side([KNIGHT, VAMPIRE, THORN].map(bully)),
});

const STRENGTH = 3;
/** Real heroes in a stage of the campaign. */
function inChapter(map: number, section: number, ...figures: Figure[]) {
  const stage = configFile.barrierConfig.find((row) => row.map === map && row.largeLevel === section);
  if (!stage) throw new Error(`There is no section ${map}-${section}`);
  const troop = figures.map((figure) =>
    fightHero(configFile, { uuid: FIGURE_IDS[figure], star: 1 }, stage.teamGrade, STRENGTH),
  );
  return new Fight(
    { mine: side(troop, { teamLevel: stage.teamGrade }), other: enemyOfStage(configFile, stage).enemyHeroes },
    { tables: realTables, seed: 1 },
  );
}

/** How far a figure is drawn to either side, whatever it holds, and however it leans. */
function reachOf(figure: Node, field: Node): number {
  const { sideways, heightAboveFeet = 0 } = figure.getComponent(Skeleton) ?? {};
  if (!sideways) return 0;
  const corners = [-sideways.left, sideways.right].flatMap((x) => [0, heightAboveFeet].map((y) => ({ x, y })));
  return Math.max(...corners.map((corner) => Math.abs(field.toLocal(corner, figure).x)));
}

/** Figures that load late breathe and swing at other moments, so a fight would depend on what was loaded before it. */
async function loadFigures(battle: Battle) {
  const stage = createStage();
  stage.mount(new Node('field')).addComponent(BattleField).show(battle);
  await stage.settle();
}

test.each<[string, () => Battle, number?]>([
  ['five against five', () => new Fight(fiveAgainstFive(), options)],
  ['a troop pushed into its corner', () => new Fight(cornered(), options)],
  ['staffs and brooms against a boss', () => inChapter(1, 15, 'hex', 'morel', 'brr', 'crumb', 'bella')],
  ['staffs and brooms against heroes', () => inChapter(4, 10, 'jingles', 'ribbit', 'cinder', 'spore', 'nap')],
  ['a short fight with a boss', () => inChapter(1, 15, 'nap', 'ladle', 'stump', 'waddles', 'boom')],
  ['the widest boss', () => inChapter(4, 15, 'pail', 'boom', 'brr', 'marina', 'bubbles')],
  ['five against five on a tall phone', () => new Fight(fiveAgainstFive(), options), TALL],
  ['the widest boss on a tall phone', () => inChapter(4, 15, 'pail', 'boom', 'brr', 'marina', 'bubbles'), TALL],
  ['the skirmish', () => new Skirmish([KNIGHT, VAMPIRE, ARCHER, THORN, BOMBER], options)],
])(
  '%s: nobody stays inside another, is cut off at the edge or stands under cards and boards',
  async (_, make, height = DESIGN_HEIGHT) => {
    await loadFigures(make());
    const stage = createStage({ fps: FPS, height });
    const battle = make();
    const field = stage.mount(new Node('field'));
    field.addComponent(BattleField, battle instanceof Skirmish ? STRIP : {}).show(battle);
    await stage.play(1);
    const faults = new Set<string>();
    let overlaps: { node: Node; other: Node; frames: number }[] = [];
    const isStanding = (node: Node) => node.getComponent(Skeleton)?.current !== 'die';
    const fault = (what: string) => faults.add(`${what} at second ${Math.round(battle.seconds)}`);
    const lookForOverlaps = (patience: number) => {
      const figures = stage.findAll('Hero').filter(isStanding);
      const before = overlaps;
      overlaps = [];
      for (const node of figures) {
        for (const other of figures) {
          const isInside = Math.abs(other.x - node.x) < INSIDE.x && Math.abs(other.y - node.y) < INSIDE.y;
          if (other === node || !isInside) continue;
          const frames = (before.find((one) => one.node === node && one.other === other)?.frames ?? 0) + 1;
          overlaps.push({ node, other, frames });
          if (frames > patience * FPS) fault('inside another');
        }
      }
    };
    const lookAtEdges = () => {
      for (const node of stage.findAll('Hero')) {
        const { x, y } = field.toLocal({ x: 0, y: 0 }, node);
        if (battle instanceof Skirmish) {
          const isComing = Math.abs(x) > EDGE + 60 || node.getComponent(Skeleton)?.current === 'walk';
          if (Math.abs(x) > EDGE - 20 && !isComing) fault('at the edge');
        } else {
          if (reachOf(node, field) > EDGE + CORNER) fault('cut off');
          const { current = '', heightAboveFeet = 0 } = node.getComponent(Skeleton) ?? {};
          const top = field.toLocal({ x: 0, y: heightAboveFeet }, node).y;
          const more = (height - DESIGN_HEIGHT) / 2;
          if (y < CARDS - more) fault('under the cards');
          if (top > BOARDS + more && AT_EASE.includes(current)) fault('under the boards');
        }
      }
    };
    if (battle instanceof Fight) {
      lookForOverlaps(0);
      lookAtEdges();
      battle.start();
    }
    await stage.play(1.5);
    const isOver = () => battle instanceof Fight && battle.outcome !== undefined;
    for (let frame = 0, after = 0; frame < SECONDS * FPS && after < LAST_BLOW * FPS; frame++) {
      stage.step();
      if (isOver()) after++;
      else lookForOverlaps(LONGEST_OVERLAP);
      lookAtEdges();
    }
    expect([...faults]).toEqual([]);
  },
);

/** From the chin to the brow, on the screen. */
function faceOf(figure: Node): Rect[] {
  const skeleton = figure.getComponent(Skeleton);
  const chin = skeleton?.bonePosition('head');
  if (!chin || skeleton?.current === 'die') return [];
  const [left, right] = [-20, 20].map((x) => figure.toWorld({ x: chin.x + x, y: chin.y }).x).sort((a, b) => a - b);
  const [bottom, top] = [0, 30].map((y) => figure.toWorld({ x: chin.x, y: chin.y + y }).y);
  return [{ x: left, y: bottom, width: right - left, height: top - bottom }];
}

const isOn = (a: Rect, b: Rect) =>
  Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x) > TOUCH &&
  Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y) > TOUCH;

test.each<[string, () => Fight, number]>([
  ['heroes', () => inChapter(4, 10, 'marina', 'cluck', 'boom', 'bella', 'nibble'), DESIGN_HEIGHT],
  ['heroes on a tall phone', () => inChapter(4, 10, 'marina', 'cluck', 'boom', 'bella', 'nibble'), TALL],
  ['a boss', () => inChapter(5, 15, 'pail', 'boom', 'brr', 'marina', 'bubbles'), DESIGN_HEIGHT],
  ['a boss on a tall phone', () => inChapter(5, 15, 'pail', 'boom', 'brr', 'marina', 'bubbles'), TALL],
])('%s: all numbers are in sight, and hardly any lies on another or on a face', async (_, make, height) => {
  await loadFigures(make());
  const stage = createStage({ fps: FPS, height });
  const fight = make();
  const field = stage.mount(new Node('field'));
  field.addComponent(BattleField).show(fight);
  fight.start();
  const boards = BOARDS + (height - DESIGN_HEIGHT) / 2;
  const count = { all: 0, cutOff: 0, onOthers: 0, onFaces: 0 };
  while (!fight.outcome && fight.seconds < SECONDS) {
    await stage.play(1 / FPS);
    const faces = stage.findAll('Hero').flatMap(faceOf);
    const numbers = stage
      .findAll('fontUp')
      .filter(({ opacity }) => opacity > READABLE)
      .flatMap((node) => node.getComponent(FontUp)?.label.node.worldBox ?? []);
    for (const box of numbers) {
      const { x, y } = field.toLocal({ x: box.x, y: box.y });
      count.all++;
      if (Math.max(-x, x + box.width) > EDGE || y + box.height > boards) count.cutOff++;
      if (numbers.some((other) => other !== box && isOn(box, other))) count.onOthers++;
      if (faces.some((face) => isOn(box, face))) count.onFaces++;
    }
  }
  expect(count.cutOff).toBe(0);
  expect(count.all).toBeGreaterThan(100);
  expect(Math.max(count.onOthers, count.onFaces) / count.all).toBeLessThan(HARDLY_ANY);
});
