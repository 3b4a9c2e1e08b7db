/** The league of the New Year's boss: divisions, the gifts of the ranks, and the bands of its ranking. */
import { at, thin } from '../interface/draw';
import { icon } from '../interface/icons';
import { division } from '../interface/icons/ranks';
import type { Bundle, Picture } from '../pack/bundle';
import { bandPiece } from '../screens/newYear/board';

const BANDS = { 1: ['#b5e58e', '#4f9a45'], 3: ['#f7b8a8', '#c4473f'] };
/** The pieces of a ranking's band: its first row, its middle, its last row, and a band of a single row. */
const PIECES = [
  { top: true, bottom: false },
  { top: false, bottom: false },
  { top: false, bottom: true },
  { top: true, bottom: true },
];

const pictures: Record<string, Picture> = {};
const add = (name: string, size: number, draw: () => string, more?: Partial<Picture>) => {
  pictures[`images/newYear/rank/${name}`] = { width: size, height: size, draw, ...more };
};

for (const id of [1, 2, 3, 4]) add(`rank_icon_${id}`, 200, () => at(0, 0, thin(division(id), 0.7), 2));
['chestLegend', 'chestEpic', 'chestRare', 'chestWood'].forEach((chest, i) => {
  add(`rank_gift_${i + 1}`, 100, () => icon(chest));
});
for (const [band, [paint, deep]] of Object.entries(BANDS)) {
  PIECES.forEach((ends, i) => {
    add(`rank_panel_${band}_${i + 1}`, 96, () => bandPiece(paint, deep, ends), { slice: [40, 40, 40, 40] });
  });
}

export default { pictures } satisfies Bundle;
