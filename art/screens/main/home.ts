/** The layers of the home screen between map and menu, and the chest that stands on them. */
import { chestLayers } from '../../interface/chest';
import { at, disc, each, fill, solid, stroke } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { color } from '../../style';

const WEATHER = { fair: ['#ffffff', '#d3e4f8', '#8fb3e0'], storm: ['#9a88bd', '#7c69a3', '#4c3b74'] };
// biome-ignore format: x, y and radius of each
const PUFFS = [
  [-8, 4, 46], [54, 12, 38], [112, -4, 50], [178, 10, 40], [232, 14, 32], [292, -2, 52], [358, 12, 38],
  [414, 8, 42], [480, -6, 52], [548, 12, 38], [600, 8, 34], [660, -4, 50], [728, 8, 46], [778, 4, 40],
];

/** Wider than the screen, so that it can drift. */
export const cloudBankSize = { width: 820, height: 104 };

export function cloudBank(weather: keyof typeof WEATHER) {
  const [top, low, line] = WEATHER[weather];
  const bank = (up: number, less: number) => each(PUFFS, ([x, y, r]) => disc(x, y - up, r - less, (r - less) * 0.74));
  return at(35, 52, stroke(bank(0, 0), line, 7) + fill(bank(0, 0), low) + fill(bank(7, 5), top));
}

/** The arched edge of the deck, 750 × 48; its ends lie at 20. */
export function deckEdge() {
  const hill = (y: number) => `M-5 ${y}Q375 ${y - 24} 755 ${y}`;
  return fill(`${hill(20)}V60H-5Z`, '#7d5cb8') + stroke(hill(27), '#a98ae0', 6) + stroke(hill(20), color.ink, 6);
}

/** All pieces of the idle chest are drawn around the middle of this square. */
export const CHEST_BOX = 256;
const MIDDLE = CHEST_BOX / 2;

const coin = ([x, y, r = 15]: number[]) =>
  solid(disc(x, y, r, r * 0.62), color.yellow, { cut: 0, cutY: 4, rim: 2, width: 4 });
const around = (content: string) => at(MIDDLE, MIDDLE, content);

export const chest = (full: number) => chestLayers(MIDDLE, MIDDLE, 164, { full });

// biome-ignore format: x, y and radius of each
export const lootInFront = () => around(each([[-74, 84], [-52, 88, 13], [-62, 76, 13], [58, 88], [78, 83], [68, 74, 13]], coin));

// biome-ignore format: x, y and radius of each
const HEAP = [[-80, 66], [-86, 54], [-74, 50], [-84, 42, 13], [78, 60], [86, 48], [76, 38, 13]];
export const lootBehind = () => around(iconAt('bag', -72, 8, 76, -12) + each(HEAP, coin));

export const chestGlow = () =>
  around(fill(disc(0, 0, 126, 112), '#fff3b0', 'opacity=".55"') + fill(disc(0, 0, 102, 90), '#ffe27a', 'opacity=".6"'));
