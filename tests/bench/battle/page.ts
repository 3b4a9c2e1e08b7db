/** A fight in the browser. A frame is run only when the benchmark asks for it, and is a sixtieth of a second long. */
import { assets, director, inspector, Node, startEngine } from '#engine';
import { Fight } from '#game/battle/rules/Fight';
import { fiveAgainstFive, tables } from '#game/battle/rules/fixtures';
import { BattleField } from '#game/battle/view/BattleField';
import { Scenery } from '#game/common/scenery/Scenery';

const BATTLE_LINE = -73;

const waiting: FrameRequestCallback[] = [];
window.requestAnimationFrame = (callback) => waiting.push(callback);
await startEngine({ assetFolder: '/assets/', background: '#2b1b4d' });
await assets.loadFonts('en');
let time = performance.now();

const root = new Node('Bench');
director.persist(root);
const land = root.addChild(new Node('land'));
land.addComponent(Scenery, { place: 'meadow' });
const field = root.addChild(new Node('field')).addComponent(BattleField, { land });
field.node.y = BATTLE_LINE;
const gl = document.querySelector('canvas')?.getContext('webgl2');

/** Returns the milliseconds that the processor spent on the frame. Waiting for the software renderer is not counted. */
async function frame() {
  do await new Promise((resolve) => setTimeout(resolve));
  while (inspector.isLoading());
  time += 1000 / 60;
  const begin = performance.now();
  for (const callback of waiting.splice(0)) callback(time);
  const spent = performance.now() - begin;
  gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  return spent;
}

async function frameTimesOfFight() {
  const fight = new Fight(fiveAgainstFive(), { tables, seed: 1 });
  field.show(fight);
  for (let warmUp = 0; warmUp < 30; warmUp++) await frame();
  fight.start();
  const times: number[] = [];
  while (!fight.outcome) times.push(await frame());
  return times;
}

const bench = { field, frame, frameTimesOfFight };
export type Bench = typeof bench;
Object.assign(window, { bench });
