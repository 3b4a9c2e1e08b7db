/** A tower's floor, its sign, and the weather around it. */
import { at, box, disc, each, fill, soft, solid, stroke } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { color, shade } from '../../style';
import type { TowerColours } from './colours';

/** A floor is a beam with its name, a room with a board for the guards, and a shelf with the rewards. */
const FLOOR = { w: 650, h: 290, pillar: 44, beam: 40, board: 196 };
const ROOM = { left: FLOOR.pillar, w: FLOOR.w - FLOOR.pillar * 2 };

/** The tower's top, 120 high. Its foot is at 0,0. */
export const turret = ({ roof, mark }: TowerColours) =>
  solid(soft([-34, 0, -29, -66, 29, -66, 34, 0], 5), '#f4e6cf', { cut: 8, width: 5.5 }) +
  solid(box(-37, -76, 74, 19, 6), '#fff5de', { cut: 4, width: 5.5 }) +
  solid(soft([-43, -74, 0, -122, 43, -74], 6), roof, { cut: 9, rim: 4, width: 5.5 }) +
  iconAt(mark, 0, -32, 46);

/** The beam reaches 12 out at either side. */
export function storey({ wall, pillar, shelf }: TowerColours, light: 'lit' | 'dim') {
  const { w, h, beam, board } = FLOOR;
  const band = (top: number, height: number, paint: string) =>
    fill(`M${ROOM.left} ${top}h${ROOM.w}v${height}h${-ROOM.w}Z`, paint);
  const side = (x: number) =>
    solid(box(x, 0, FLOOR.pillar, h + 12, 2), pillar, { cut: 8, cutY: 0, rim: 5, width: 5 }) +
    each([76, 146, 216], (y, i) => stroke(`M${x + (i % 2 ? 8 : 18)} ${y}h18`, shade(pillar, 0.3), 4));
  const glass = light === 'dim' ? '#8fb7e6' : '#bfe9ff';
  const arch = (x: number) =>
    solid(`M${x - 31} 172V104A31 34 0 0 1 ${x + 31} 104V172Z`, glass, { cut: 0, width: 4, ink: shade(wall, 0.4) }) +
    stroke(`M${x} 72V172M${x - 30} 126H${x + 30}`, shade(wall, 0.3), 4);
  return (
    band(0, h, light === 'dim' ? shade(wall, 0.08) : wall) +
    band(beam, 12, shade(wall, 0.18)) +
    each([ROOM.left + 90, w / 2, w - ROOM.left - 90], arch) +
    band(board, h - board, shelf) +
    band(h - 10, 10, shade(shelf, 0.25)) +
    solid(box(ROOM.left - 4, board - 8, ROOM.w + 8, 18, 5), '#ffe2a6', { cut: 0, cutY: 6, width: 4.5 }) +
    each([0, w - FLOOR.pillar], side) +
    solid(box(-9, 0, w + 18, beam, 9), pillar, { cut: 0, cutY: 9, rim: 4, width: 5.5 })
  );
}

const { yellow, red, blue, green } = color;

export const bunting = () =>
  each([yellow, red, blue, green, yellow, red, blue], (paint, i) =>
    at(i * 76, 0, fill(soft([0, 0, 38, 2, 20, 32], 3), paint)),
  );

const BANK = [
  [30, 168, 58],
  [112, 184, 54],
  [200, 170, 60],
  [296, 188, 56],
  [384, 172, 60],
  [470, 188, 54],
  [556, 170, 58],
  [630, 184, 52],
];

/** Clouds before a floor that is not within reach yet, in the floor's measures. */
export function cloudBank() {
  const puffs = (paint: string, dx: number, dy: number, more: number) =>
    each(BANK, ([x, y, r]) => fill(disc(x + dx, y + dy, r + more, (r + more) * 0.72), paint));
  return puffs('#9fc2ea', 0, 5, 5) + puffs('#d9eafc', 0, 0, 0) + puffs('#ffffff', -3, -9, -8);
}

export const cloud = () =>
  each([disc(0, 0, 62, 24), disc(-18, -16, 32, 24), disc(20, -20, 28, 24)], (d) => fill(d, '#ffffff'));

export const sky = () =>
  fill('M0 0H750V1334H0Z', '#9bd2f7') +
  fill('M0 0H750V560Q375 640 0 560Z', '#86c4f2') +
  fill('M0 0H750V300Q375 370 0 300Z', '#72b4ec');

export const arrow = () => solid('M10 4H32V14H39L21 32 3 14H10Z', color.yellow, { cut: 0, width: 4.5 });
