/** Figures for the sample pictures, to judge sizes and contrast; a land must leave the stage to them. */
import { heroes, monsters, portrait } from '../figures/index';

/** Feet of a troop: two in front, three behind; the foes stand mirrored. */
const places = [[292, 742], [274, 926], [176, 650], [84, 800], [128, 968]];
const size = 0.6;

export function company(turn) {
  const row = places.flatMap(([x, y], i) => [
    { y, x, who: heroes[(i + turn * 5) % heroes.length], pose: i ? 'idle' : 'attack' },
    { y, x: 750 - x, who: monsters[(i + turn * 3) % monsters.length], flip: true, pose: 'idle' },
  ]);
  return row
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, who, flip, pose }) =>
      `<ellipse cx="${x}" cy="${y}" rx="54" ry="13" fill="#5a3a52" fill-opacity=".22"/><g transform="translate(${x} ${y}) scale(${flip ? -size : size} ${size})">${portrait(who, { pose })}</g>`
    )
    .join('');
}
