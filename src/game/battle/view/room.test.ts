/** The rules let units stand on one spot and at the very edge. The drawing must not. */
import { expect, test } from 'vitest';
import { Node, Skeleton } from '#engine';
import { createStage } from '#engine/headless/stage';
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
/** Somebody may pass somebody, or be thrown against him. */
const LONGEST_OVERLAP = 0.8;

const STRIP = { figureScale: 0.78, rooms: [OPEN_ROW, [-300, 140] as const] };

const bully = (id: number) => hero(id, { repel: 200, repelResist: 0.9, life: 9000, physicsDamage: 20 });
const cornered = () => ({
  mine: side([KNIGHT, ARCHER, GUNNER, PIERCER, BOMBER]),
  other: side([KNIGHT, VAMPIRE, THORN].map(bully)),
});

test.each<[string, () => Battle]>([
  ['five against five', () => new Fight(fiveAgainstFive(), options)],
  ['a troop pushed into its corner', () => new Fight(cornered(), options)],
  ['the skirmish', () => new Skirmish([KNIGHT, VAMPIRE, ARCHER, THORN, BOMBER], options)],
])('%s: nobody stays inside another or at the edge', { timeout: 60_000 }, async (_, make) => {
  const stage = createStage({ fps: FPS });
  const battle = make();
  const field = stage.mount(new Node('field'));
  field.addComponent(BattleField, battle instanceof Skirmish ? STRIP : {}).show(battle);
  await stage.play(1);
  const faults = new Set<string>();
  let overlaps: { node: Node; other: Node; frames: number }[] = [];
  const look = (patience: number) => {
    const figures = stage.findAll('Hero').filter((node) => node.getComponent(Skeleton)?.current !== 'die');
    const before = overlaps;
    overlaps = [];
    for (const node of figures) {
      const { x, y } = node;
      for (const other of figures) {
        if (other === node || Math.abs(other.x - x) >= INSIDE.x || Math.abs(other.y - y) >= INSIDE.y) continue;
        const frames = (before.find((one) => one.node === node && one.other === other)?.frames ?? 0) + 1;
        overlaps.push({ node, other, frames });
        if (frames > patience * FPS) faults.add(`inside another at second ${Math.round(battle.seconds)}`);
      }
      const isComing =
        battle instanceof Skirmish && (Math.abs(x) > EDGE + 60 || node.getComponent(Skeleton)?.current === 'walk');
      const seenAt = field.toLocal({ x: 0, y: 0 }, node).x;
      if (Math.abs(seenAt) > EDGE - 20 && !isComing) faults.add(`at the edge at second ${Math.round(battle.seconds)}`);
    }
  };
  if (battle instanceof Fight) {
    look(0);
    battle.start();
  }
  await stage.play(1.5);
  for (let frame = 0; frame < SECONDS * FPS && !(battle instanceof Fight && battle.outcome); frame++) {
    stage.step();
    look(LONGEST_OVERLAP);
  }
  expect([...faults]).toEqual([]);
});
