/** Clouds that hide a land not yet reached. */
import { crop } from '../crop';
import { ellipse, flat, oval, puff, put, screen, solid } from './draw';
import { sleeper } from './faces';

const heap = (width, seed) => {
  const d = puff(oval(0, 0, width / 2, width * 0.25, 11, 0.12, seed), 0.57);
  const belly = flat(puff(oval(width * 0.02, width * 0.06, width * 0.4, width * 0.15, 9, 0.1, seed + 3), 0.57), '#eef6fe') +
    flat(puff(oval(-width * 0.03, -width * 0.03, width * 0.42, width * 0.16, 9, 0.1, seed + 5), 0.57), '#ffffff');
  return solid(d, '#ffffff', { cast: [12, 26], tone: '#c6dcf5', rim: '#94b8e2',
    detail: belly + flat(ellipse(-width * 0.24, -width * 0.14, width * 0.05, width * 0.022), '#ffffff') });
};

const rows = 12;
/** Clouds that stay in bed: row and place in the row. */
const sleepy = new Set(['2 2', '9 2']);

/** `open` from 0 (all covered) to 1 (gone): the left half leaves to the left, the right half to the right. */
export function clouds({ open = 0 } = {}) {
  const share = Number(open);
  const drawn = Array.from({ length: rows * 3 }, (_, i) => {
    const [row, place] = [rows - 1 - Math.floor(i / 3), i % 3];
    const x = [96, 664, 378][place] + (row % 2 ? 54 : -44);
    const side = x < screen.width / 2 ? -1 : 1;
    const late = 0.5 * ((row * 5) % 4) * share * (1 - share);
    const face = sleepy.has(`${row} ${place}`) ? put(-10, 34, sleeper('#86a3d6', '#fbcfc9', 1.2)) : '';
    return put(x + side * (share * 1.3 - late * 0.5) * 620, row * 122 - 10 + (place === 2 ? 34 : 0), heap(440 + ((i * 37) % 90), i + 1) + face);
  });
  return crop(drawn.join(''), [0, 0, screen.width, screen.height]);
}
