/** Draws a rig in a moment of one of its animations. */
import { animations } from './motion';
import { place } from './motion/ground';

const round = (value) => Math.round(value * 1000) / 1000;

/** Moments that make good still pictures; a blow is caught as it lands. */
export const poses = {
  idle: ['idle', 0],
  walk: ['walk', 0.14],
  attack: ['attack'],
  skill: ['attack2'],
  victory: ['start', 0.29],
  hurt: ['repel', 0.07],
  dead: ['die', 0.8],
};

export function draw(rig, animation = 'idle', time, shows = () => true) {
  const { move, at = 0 } = animations(rig)[animation];
  const now = move(time ?? at);
  const matrices = place(rig, now);
  return rig.slots
    .filter(({ name }) => shows(name))
    .map(({ name, bone, art, show }) => {
      const content = art[name === 'eyes' ? now.eyes : (now.show?.[name] ?? show)];
      return content ? `<g transform="matrix(${matrices[bone].map(round)})">${content}</g>` : '';
    })
    .join('');
}
