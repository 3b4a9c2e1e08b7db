/** Clouds that hide a land not yet reached, as a skeleton: they close from both sides, hold, and part again. */
import { type Piece, pack, pieceOf, printPage } from '../figures/atlas';
import { roundTo } from '../figures/numbers';
import type { SkeletonFiles } from '../pack/bundle';
import { ellipse, flat, oval, puff, put, screen, solid } from './draw';
import { sleeper } from './faces';

const SECONDS = { close: 0.7, hold: 2.4, open: 0.9 };
const WIDTH = 480;
const KINDS = 4;
const DENSITY = 1;
/** Rows from the lowest up; there are enough of them for the tallest screen. */
const rows = Array.from({ length: 16 }, (_, i) => 13 - i);
/** Clouds with a sleeping face: row and place in the row. */
const sleepy = new Set(['2 2', '9 2']);

function heap(seed: number) {
  const outline = (x: number, y: number, rx: number, ry: number, count: number, wobble: number, roll: number) =>
    puff(oval(WIDTH * x, WIDTH * y, WIDTH * rx, WIDTH * ry, count, wobble, seed + roll), 0.57);
  return solid(outline(0, 0, 0.5, 0.25, 11, 0.12, 0), '#ffffff', {
    cast: [12, 26],
    tone: '#c6dcf5',
    rim: '#94b8e2',
    detail:
      flat(outline(0.02, 0.06, 0.4, 0.15, 9, 0.1, 3), '#eef6fe') +
      flat(outline(-0.03, -0.03, 0.42, 0.16, 9, 0.1, 5), '#ffffff') +
      flat(ellipse(-WIDTH * 0.24, -WIDTH * 0.14, WIDTH * 0.05, WIDTH * 0.022), '#ffffff'),
  });
}

/** Clouds, placed around the middle of the screen, y up. `late` is how long each waits, as a share of the movement. */
const heaps = rows.flatMap((row, line) =>
  [96, 664, 378].map((left, place) => {
    const i = line * 3 + place;
    const x = left + (row % 2 ? 54 : -44) - screen.width / 2;
    return {
      name: `cloud${i}`,
      x,
      y: screen.height / 2 - (row * 122 - 10 + (place === 2 ? 34 : 0)),
      size: roundTo((450 + ((i * 37) % 80)) / WIDTH),
      away: Math.sign(x) * (screen.width / 2 + WIDTH * 0.66) - x,
      late: (line % 4) * 0.08,
      kind: sleepy.has(`${row} ${place}`) ? KINDS : i % KINDS,
    };
  }),
);
type Heap = (typeof heaps)[number];

/** Keys of a soft move along x. */
function glide(times: number[], values: number[]) {
  return times.map((time, i) => {
    const middle = roundTo((time + times[i + 1]) / 2);
    const curve = i + 1 < times.length ? [middle, values[i], middle, values[i + 1]] : undefined;
    return { time: roundTo(time), value: values[i], curve };
  });
}

const animation = (keys: (heap: Heap) => ReturnType<typeof glide>) => ({
  bones: Object.fromEntries(heaps.map((one) => [one.name, { translatex: keys(one) }])),
});

export function chapterClouds(): SkeletonFiles {
  const drawings = Array.from({ length: KINDS }, (_, i) => heap(i + 1));
  drawings.push(drawings[0] + put(-10, 50, sleeper('#86a3d6', '#fbcfc9', 1.2)));
  const pieces = drawings.flatMap((content, i) => pieceOf(`heap${i}`, content, DENSITY) ?? []);
  const page = pack(pieces, 2048);
  if (!page) throw new Error('The clouds are too large for one page');
  const region = ({ name, box: { x, y, width, height } }: Piece) => ({
    [name]: { x: x + width / 2, y: -y - height / 2, width, height },
  });
  const { close, hold, open } = SECONDS;
  const json = {
    skeleton: { hash: 'next_map', spine: '4.3.00' },
    bones: [
      { name: 'root' },
      ...heaps.map(({ name, x, y, size }) => ({ name, parent: 'root', x, y, scaleX: size, scaleY: size })),
    ],
    slots: heaps.map(({ name, kind }) => ({ name, bone: name, attachment: pieces[kind].name })),
    skins: [
      { name: 'default', attachments: Object.fromEntries(heaps.map(({ name, kind }) => [name, region(pieces[kind])])) },
    ],
    animations: {
      animation1: animation(({ away, late }) => glide([0, close * (1 - late)], [away, 0])),
      animation2: animation(({ late }) => glide([0, hold / 2, hold], [0, late > 0.1 ? 10 : -10, 0])),
      animation3: animation(({ away, late }) => glide([open * late, open], [0, away])),
    },
  };
  return { json: JSON.stringify(json), ...printPage('next_map', page, DENSITY) };
}
