/** Bars, stars, frames and small signs. Their upper left corner is at 0,0, unless a comment says "around". */
import { camp, color, light, mix, quality, shade } from '../style';
import { at, box, clip, disc, fill, measure, rays, soft, solid, spark, star, stroke, times, title } from './draw';
import { iconAt } from './icons';
import { tone } from './panels';

/** A filling bar; `share` 0 to 1. Bars under 20 high have no gloss. */
export function bar(
  w: number,
  h: number,
  share: number,
  paint = 'green',
  { text = '', ghost = 0, edge = h > 24 ? 5 : 4 } = {},
) {
  const base = tone(paint);
  const inner = box(edge / 2, edge / 2, w - edge, h - edge, h / 2);
  const span = (part: number) => `M0 0H${Math.round(w * part)}V${h}H0Z`;
  return (
    fill(inner, '#5a3450') +
    clip(
      inner,
      [
        fill(`M0 0H${w}V${h * 0.3}H0Z`, '#43233c'),
        ghost ? fill(span(ghost), '#fff3c9') : '',
        share
          ? fill(span(share), base) +
            fill(`M0 ${h * 0.64}H${Math.round(w * share)}V${h}H0Z`, shade(base, 0.25)) +
            fill(`M0 0H${Math.round(w * share)}V${h * 0.3}H0Z`, light(base, 0.45))
          : '',
        share && share < 1 ? fill(`M${Math.round(w * share) - 2} 0h4V${h}h-4Z`, color.ink) : '',
      ].join(''),
    ) +
    stroke(inner, color.ink, edge) +
    (text && title(w / 2, h / 2, text, h * 0.62, { edge: 0.24 }))
  );
}

export const dot = (x: number, y: number, text = '') =>
  text
    ? solid(
        box(
          x - Math.max(17, measure(text, 22, 'title') / 2 + 10),
          y - 17,
          Math.max(34, measure(text, 22, 'title') + 20),
          34,
          17,
        ),
        color.red,
        {
          cut: 0,
          cutY: 4,
          width: 4.5,
        },
      ) + title(x, y - 1, text, 21, { edge: 0, drop: 0 })
    : solid(disc(x, y, 13), color.red, { cut: 3, width: 4.5 }) + spark(x - 4, y - 4, 3, -45, 4);

/** A row of stars around a point: 1 to 5 are yellow, 6 to 10 violet, 11 to 15 crowns. */
export function stars(x: number, y: number, count: number, size = 26, { of = 0 } = {}) {
  const rank = Math.max(1, Math.ceil(count / 5));
  const shown = count - (rank - 1) * 5;
  const all = Math.max(shown, of);
  const step = size * 0.86;
  return times(all, (i) => {
    const cx = x + (i - (all - 1) / 2) * step;
    if (i >= shown) return solid(star(cx, y, size / 2), '#8a6b7c', { cut: 0, width: size * 0.13 });
    if (rank > 2) return iconAt('crown', cx, y, size);
    return solid(star(cx, y + size * 0.02, size * 0.56, size * 0.31), rank === 2 ? '#c084ff' : color.yellow, {
      cut: size * 0.07,
      width: size * 0.13,
    });
  });
}

/** Signs of the camps, drawn around 0,0, about 22 wide: hearth fire, anchor, leaf, moon. */
const campMarks = [
  '',
  fill(
    'M1 -12C3 -6 10 -3 10 4C10 10 6 12 0 12S-10 10 -10 4C-10 -1 -6 -2 -6 -8C-3 -7 -2 -4 -1 -2C1 -4 2 -8 1 -12Z',
    color.white,
  ) + fill('M0 3C1 5 5 6 5 9A5 3 0 0 1 -5 9C-5 6 -1 5 0 3Z', camp[1]),
  stroke('M0 -4V10M-6 -1H6M-9 3Q-8 10 0 10Q8 10 9 3', color.white, 3.6) + stroke(disc(0, -8, 3), color.white, 3),
  fill('M-9 10C-12 -6 0 -12 11 -10C12 4 2 11 -9 10Z', color.white) + stroke('M-10 11 4 -3', camp[3], 2.6),
  fill('M3 -11A11 11 0 1 0 10 6A9 9 0 0 1 3 -11Z', color.white),
];
/** A camp's badge, drawn around a point. */
export const campBadge = (x: number, y: number, index: number, size = 44) =>
  solid(disc(x, y, size / 2 - 2), camp[index], { cut: size * 0.08, width: size * 0.1, rim: size * 0.06 }) +
  at(x, y, campMarks[index], size / 42);

const classes: Record<string, string> = { crusader: 'shield', ranger: 'bow', mage: 'staff', priest: 'heart' };
export const classBadge = (x: number, y: number, name: string, size = 48) =>
  solid(disc(x, y, size / 2 - 2), '#fff1cf', { cut: size * 0.08, width: size * 0.09 }) +
  iconAt(classes[name] ?? 'sword', x, y, size * 0.66);

/** A window with a rim in the colour of its quality; from 3 on studs, then a gem, then a crown. */
export function frame(
  w: number,
  h: number,
  q: number,
  content = '',
  {
    rim = Math.max(9, w * 0.072),
    radius = w * 0.17,
    ground = mix(quality[q], '#fff5de', q === 1 ? 0.35 : 0.42),
    grey = false,
  } = {},
) {
  const window = box(rim, rim, w - rim * 2, h - rim * 2, radius - rim * 0.5);
  const paint = grey ? '#9d95a8' : quality[q];
  return (
    solid(box(2.5, 2.5, w - 5, h - 5, radius), paint, { cut: rim * 0.45, rim: rim * 0.35, width: 5 }) +
    fill(window, grey ? '#6c6379' : ground) +
    clip(window, rays(w / 2, h * 0.56, h, grey ? '#776e85' : light(ground, 0.4), 10, 9) + content) +
    stroke(window, color.ink, 3.5) +
    (grey ? '' : ornaments(w, h, q, rim))
  );
}

/** What tells a frame's quality by shape: studs from 3 on, a gem for 4, a crown for 5. */
export function ornaments(w: number, h: number, q: number, rim: number) {
  const stud = (x: number, y: number) =>
    solid(soft([x, y - rim, x + rim, y, x, y + rim, x - rim, y], 2), light(quality[q], 0.5), { cut: 2, width: 3 });
  return (
    (q >= 3 ? stud(rim * 0.9, h - rim * 0.9) + stud(w - rim * 0.9, h - rim * 0.9) : '') +
    (q === 4
      ? solid(
          soft([w / 2 - rim * 1.7, rim * 0.3, w / 2, -rim * 0.7, w / 2 + rim * 1.7, rim * 0.3, w / 2, rim * 1.7], 3),
          light(quality[q], 0.3),
          {
            cut: 3,
            width: 3.5,
          },
        )
      : '') +
    (q === 5 ? iconAt('crown', w / 2, rim * 0.15, rim * 4.2) : '')
  );
}
