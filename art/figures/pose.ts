/** Draws a rig in a moment of one of its animations. */
import { animations } from './motion';
import { boneMatrices } from './motion/ground';
import { roundTo } from './numbers';
import type { Rig } from './types';

/** Without a `time` the picture shows the moment when the blow lands. */
interface Moment {
  animation: string;
  time?: number;
}

/** Moments that make good still pictures. */
export const poses = {
  idle: { animation: 'idle' },
  walk: { animation: 'walk', time: 0.14 },
  attack: { animation: 'attack' },
  skill: { animation: 'attack2' },
  victory: { animation: 'start', time: 0.29 },
  hurt: { animation: 'repel', time: 0.07 },
  dead: { animation: 'die', time: 0.8 },
} satisfies Record<string, Moment>;

export function draw(rig: Rig, { animation, time }: Moment, hiddenSlots: string[] = []) {
  const { move, event } = animations(rig)[animation];
  const now = move(time ?? event?.time ?? 0);
  const matrices = boneMatrices(rig, now);
  return rig.slots
    .filter(({ name }) => !hiddenSlots.includes(name))
    .map(({ name, bone, art, show }) => {
      const content = art[name === 'eyes' ? now.eyes : (now.show[name] ?? show)];
      return content ? `<g transform="matrix(${matrices[bone].map((value) => roundTo(value, 3))})">${content}</g>` : '';
    })
    .join('');
}
