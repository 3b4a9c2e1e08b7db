/** Things that stand about at the festivals. Feet at 0,0, unless a size is given. */
import { box, clip, disc, each, fill, soft, solid, stroke } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { color, light, shade } from '../../style';

/** A glittering hole in the snow. */
export const burrow = () =>
  [
    solid('M-128 0C-138 -92 -92 -168 -6 -170C84 -172 132 -96 126 0Z', '#eef5ff', {
      cut: 14,
      deep: '#bfd0f0',
      width: 5.5,
    }),
    solid('M-82 0V-64C-82 -104 -48 -124 0 -124S82 -104 82 -64V0Z', '#4b3468', {
      cut: 0,
      cutY: -12,
      deep: '#38234f',
      width: 5.5,
    }),
    clip(
      'M-82 0V-64C-82 -104 -48 -124 0 -124S82 -104 82 -64V0Z',
      fill(disc(0, -8, 74, 66), '#8a5ab8', 'opacity=".55"') + fill(disc(0, -4, 50, 42), '#c995ea', 'opacity=".5"'),
    ),
    each([-84, 84], (x) => solid(box(x - 11, -76, 22, 78, 6), '#b9794d', { cut: 5, width: 5 })),
    solid(box(-104, -92, 208, 24, 8), '#b9794d', { cut: 0, cutY: 7, width: 5 }),
    iconAt('minecart', 0, -36, 96),
    stroke('M-60 7H60', color.ink, 5),
    iconAt('pickaxe', 116, -30, 74, -22),
  ].join('');

export const calendarBoard = () =>
  [
    each([-44, 44], (x) => solid(box(x - 8, -46, 16, 48, 5), shade('#b9794d', 0.15), { cut: 4, width: 5 })),
    iconAt('calendar', 0, -86, 148),
  ].join('');

/** The reindeer's sledge. The presents are laid on top of it. */
export const sledge = (w: number) =>
  [
    stroke(`M-14 62H${w - 30}Q${w + 46} 62 ${w + 34} 0`, '#3b1d2e', 21) +
      stroke(`M-14 62H${w - 30}Q${w + 46} 62 ${w + 34} 0`, '#f2524b', 10),
    each([70, w - 92], (x) => solid(box(x, 22, 22, 38, 5), '#b9794d', { cut: 5, width: 5 })),
    solid(box(0, 0, w, 34, 12), '#c98a58', { cut: 0, cutY: 9, rim: 4, width: 5.5 }),
  ].join('');

export const flag = (paint: string) =>
  stroke('M0 0V-150', color.ink, 17) +
  stroke('M0 0V-150', '#e9c08b', 8) +
  solid('M4 -148Q34 -166 62 -148T116 -150L104 -116L116 -84Q84 -72 58 -86T4 -84Z', paint, { cut: 5, width: 5 });

/** A band of ice across the page, 146 high, with icicles below. */
export function iceBand() {
  const shape = soft([-40, 18, 790, 0, 790, 128, -40, 146], 4);
  const icicles = each([40, 112, 190, 262, 340, 410, 492, 566, 640, 712], (x, i) => {
    const top = 140 - (x / 750) * 18;
    return solid(soft([x - 20, top - 4, x + 20, top - 5, x + 2, top + 34 + (i % 3) * 16], 5), '#d9f0ff', {
      cut: 6,
      width: 5,
    });
  });
  const stripes = each([0, 1, 2, 3, 4, 5], (i) => fill(`M${i * 150 - 30} -10h52l-70 170h-52Z`, light('#2f7fd0', 0.14)));
  return icicles + solid(shape, '#2f7fd0', { cut: 0, cutY: 12, width: 6, rim: 5 }) + clip(shape, stripes);
}
