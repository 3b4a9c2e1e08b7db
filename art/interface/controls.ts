/** Buttons, tabs, switches and fields. Everything is drawn from its upper left corner at 0,0. */
import { color, light, mix, shade } from '../style';
import { dot } from './badges';
import { at, box, clip, each, fill, label, measure, solid, spark, stroke, title } from './draw';
import { icon, iconAt } from './icons';
import { tone } from './panels';

/** The lip under a button's face: the same colour, deeper and warmer. */
const lips: Record<string, string> = {
  yellow: '#e8791c',
  blue: '#2b6fc4',
  green: '#3c9a3f',
  red: '#b1244f',
  grey: '#8a8098',
  violet: '#6a3bb5',
  orange: '#c9501b',
};

/** The candy body of a button: a face that stands on a thick lip. Pressed, the face sinks onto the lip. */
export function candy(
  w: number,
  h: number,
  paint: string,
  { radius = h * 0.4, lip = Math.round(h * 0.14), pressed = false } = {},
) {
  const base = tone(paint);
  const down = pressed ? lip * 0.7 : 0;
  const face = box(3, 3 + down, w - 6, h - 6 - lip, radius);
  const lowered = (by: number) => box(3, 3 + down + by, w - 6, h * 1.5, radius);
  return (
    fill(box(3, 3 + down, w - 6, h - 6 - down, radius), lips[paint] ?? mix(base, '#7a1f4a', 0.42)) +
    clip(
      face,
      fill(lowered(-20), light(base, 0.7)) +
        fill(lowered(6), base) +
        fill(`M0 ${h - lip - 3 - h * 0.1 + down}H${w}V${h}H0Z`, mix(base, lips[paint] ?? color.ink, 0.28)),
    ) +
    spark(radius * 0.58 + 3, radius * 0.42 + 8 + down, h * 0.1, -42, h * 0.058) +
    stroke(box(3, 3 + down, w - 6, h - 6 - down, radius), color.ink, 6)
  );
}

/** A tab over a panel, whose upper edge is 78 below that of the tab. The chosen tab joins the panel. */
export const tab = (text: string, w = 180, on = false, { news = false, locked = false } = {}) => {
  const lines = text.split('\n');
  const [middle, size, look] = on ? [43, 30, { paint: color.ink, edge: 0, drop: 0 }] : [47, 27, {}];
  return (
    (on
      ? fill(box(3, 3, w - 6, 96, 26), color.paper) +
        stroke(`M3 82V29C3 12 12 3 29 3H${w - 29}C${w - 12} 3 ${w - 3} 12 ${w - 3} 29V82`, color.ink, 6)
      : solid(box(3, 13, w - 6, 90, 26), '#d9a566', { cut: 0, width: 6, rim: 4 })) +
    each(lines, (line, i) =>
      title(w / 2, middle + (i - (lines.length - 1) / 2) * 28, line, lines.length > 1 ? 24 : size, {
        ...look,
        max: w - 26,
      }),
    ) +
    (locked ? iconAt('lock', w - 18, 22, 40) : news ? dot(w - 14, on ? 10 : 20) : '')
  );
};

/** Small choices in a line, one of them chosen. */
export function chip(text: string, w: number, on = false, mark = '') {
  const room = mark ? 46 : 0;
  const start = (w - room - measure(text, 25, 'strong')) / 2;
  const looks = on
    ? { deep: shade(color.yellow), width: 5, ink: color.ink }
    : { deep: color.paperDeep, width: 3.5, ink: '#9c7350' };
  return (
    solid(box(2.5, 2.5, w - 5, 53, 25), on ? color.yellow : '#fffaf0', { cut: 0, cutY: 6, ...looks }) +
    (mark && iconAt(mark, start + 19, 27, 38)) +
    (text && label(start + room, 27, text, 25, { strong: true }))
  );
}

export const checkbox = (on: boolean, text = '') =>
  solid(box(3, 3, 46, 46, 14), '#fffdf6', { cut: 0, cutY: -5, deep: color.paperDeep, width: 4.5 }) +
  (on ? at(3, -4, icon('check'), 0.5) : '') +
  (text && label(64, 27, text, 26));
