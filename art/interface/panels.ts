/** Paper, ribbons, wells: what things lie on. Everything is drawn from its upper left corner at 0,0. */
import { color, light, mix, shade } from '../style';
import { at, box, disc, each, fill, label, measure, paragraph, soft, solid, star, stroke, title, wrap } from './draw';

/** Colours of buttons, ribbons and bars by the job they do. */
export const tones: Record<string, string> = {
  yellow: color.yellow,
  blue: color.blue,
  green: color.green,
  red: color.red,
  violet: color.violet,
  orange: color.orange,
  grey: '#b9b3c4',
  steel: '#8296b5',
};
export const tone = (name: string) => tones[name] ?? name;

/** The main panel: a thick sheet of paper with a lip below. */
export function paper(w: number, h: number, { radius = 42, paint = color.paper, lip = 14 } = {}) {
  const face = box(3, 3, w - 6, h - 6 - lip, radius);
  return (
    fill(box(3, 3, w - 6, h - 6, radius), '#c58a4e') +
    fill(box(3, 3, w - 6, h - 6 - lip * 0.4, radius), '#e2b36c') +
    fill(face, '#fffdf4') +
    fill(box(11, 11, w - 22, h - 22 - lip, radius - 8), paint) +
    stroke(box(15, 15, w - 30, h - 30 - lip, radius - 12), mix(color.paperDeep, color.paperEdge, 0.35), 3) +
    stroke(box(3, 3, w - 6, h - 6, radius), color.ink, 6)
  );
}

/** A sunken field in a panel; lists and pictures lie in it. */
export const well = (w: number, h: number, { radius = 24, paint = color.paperDeep } = {}) =>
  fill(box(0, 0, w, h, radius), shade(paint, 0.2)) +
  fill(box(0, 5, w, h - 5, radius), paint) +
  stroke(box(0, 0, w, h, radius), color.paperEdge, 3);

/** One line of a list. */
export const row = (w: number, h: number, { paint = '#fffaf0', lip = 6, radius = 22 } = {}) =>
  fill(box(0, 0, w, h, radius), mix(paint, '#b9793f', 0.45)) +
  fill(box(0, 0, w, h - lip, radius), paint) +
  stroke(box(0, 0, w, h, radius), mix(color.paperEdge, color.ink, 0.25), 3);

/** A dark translucent bar over pictures; text on it is light. */
export const dark = (w: number, h: number, radius = h / 2, opacity = 0.72) =>
  fill(box(0, 0, w, h, radius), mix(color.night, color.ink, 0.4), `opacity="${opacity}"`);

export const separator = (w: number) =>
  stroke(`M0 0H${w / 2 - 22}M${w / 2 + 22} 0H${w}`, color.paperEdge, 4) +
  fill(soft([w / 2 - 11, 0, w / 2, -9, w / 2 + 11, 0, w / 2, 9], 3), color.paperEdge);

/** A band with folded tails. The band bulges a little, so it is never stretched. */
export function ribbon(
  w: number,
  h: number,
  paint = 'blue',
  text = '',
  { size = h * 0.52, tail = h * 0.62, arch = h * 0.1, letters = color.white } = {},
) {
  const base = tone(paint);
  const low = h * 0.2;
  const end = (side: number) => {
    const x = (v: number) => (side < 0 ? v : w - v);
    return (
      solid(
        soft(
          [
            x(0),
            low,
            x(tail + h * 0.34),
            low,
            x(tail + h * 0.34),
            h + low * 0.72,
            x(0),
            h + low * 0.72,
            x(h * 0.26),
            low + h * 0.46,
          ],
          4,
        ),
        shade(base, 0.18),
        { cut: 0, cutY: 7 },
      ) +
      solid(
        soft([x(tail), h - arch, x(tail + h * 0.34), h - arch, x(tail + h * 0.34), h + low * 0.72], 2),
        shade(base, 0.6),
        { cut: 0, width: 4 },
      )
    );
  };
  const band = `M${tail} ${arch}Q${w / 2} ${-arch} ${w - tail} ${arch}V${h}Q${w / 2} ${h - arch * 2} ${tail} ${h}Z`;
  const seam = (y: number) =>
    stroke(`M${tail - 4} ${y + arch}Q${w / 2} ${y - arch} ${w - tail + 4} ${y + arch}`, light(base, 0.5), 3.5);
  return (
    end(-1) +
    end(1) +
    solid(band, base, { cut: 0, cutY: h * 0.12, over: seam(h * 0.1) }) +
    (text &&
      arched(w / 2, h * 0.47, text, size, {
        rise: arch,
        span: w - tail * 2,
        paint: letters,
        max: w - tail * 2 - h * 0.5,
      }))
  );
}

/** Title letters set one by one along a shallow arch. */
export function arched(
  x: number,
  y: number,
  text: string,
  size: number,
  { rise = 10, span = 400, paint = color.white, max = 0, ink = color.ink, edge = 0.2, drop = 0.08 } = {},
): string {
  const width = measure(text, size, 'title');
  if (max && width > max) return arched(x, y, text, (size * max) / width, { rise, span, paint, ink, edge, drop });
  let end = -width / 2;
  const letters = [...text].map((char) => {
    const [from, own] = [end, measure(char, size, 'title')];
    end = from + own;
    return { char, middle: from + own / 2 };
  });
  const place = ({ char, middle }: (typeof letters)[number], style: Parameters<typeof title>[4]) => {
    const share = middle / (span / 2);
    return at(
      x + middle,
      y + rise * share * share - rise * 0.2,
      title(0, 0, char, size, style),
      1,
      (Math.atan((4 * rise * share) / span) * 180) / Math.PI,
    );
  };
  // Outlines first, so that no letter's edge covers its neighbour.
  return (
    each(letters, (l) => place(l, { paint: ink, ink, edge, drop })) +
    each(letters, (l) => place(l, { paint, ink, edge: 0, drop: 0 }))
  );
}

/** A panel with its title on a ribbon over the upper edge. The ribbon sticks out 34 above and 18 to each side. */
export const titled = (w: number, h: number, text: string, paint = 'blue') =>
  paper(w, h) + at(w / 2 - Math.min(w + 36, 520) / 2, -38, ribbon(Math.min(w + 36, 520), 84, paint, text));

export const tooltip = (w: number, h: number, point = w / 2) =>
  solid(`${box(3, 3, w - 6, h - 26, 20)}`, '#4a2c52', { cut: 0, cutY: 5 }) +
  solid(soft([point - 18, h - 27, point + 18, h - 27, point, h - 3], 4), '#3d2144', { cut: 0 }) +
  fill(`M${point - 14} ${h - 33}h28v8h-28Z`, '#3d2144');

/** What somebody says; the tail points down to the left or right. */
export function bubble(w: number, h: number, text = '', { side = 'left', size = 26 } = {}) {
  const x = side === 'left' ? 60 : w - 60;
  const lean = side === 'left' ? -26 : 26;
  const tail = `M${x - 16} ${h - 34}Q${x - 4} ${h - 12} ${x + lean} ${h - 3}Q${x + 20} ${h - 10} ${x + 20} ${h - 34}Z`;
  const lines = wrap(text, size, w - 48);
  return (
    stroke(tail, color.ink, 9) +
    solid(box(4, 4, w - 8, h - 32, 30), color.white, { cut: 0, cutY: 6, deep: '#e6dcef' }) +
    fill(tail, '#e6dcef') +
    paragraph(w / 2, (h - 28) / 2 - ((lines.length - 1) * size * 1.28) / 2, text, w - 48, size, { anchor: 'middle' })
  );
}

/** A short message over the game. */
export function toast(
  text: string,
  { mark = '', w = measure(text, 28, 'strong') + (mark ? 130 : 80) }: { mark?: string; w?: number } = {},
) {
  const h = 72;
  return (
    solid(box(3, 3, w - 6, h - 6, 30), '#4a2c52', {
      cut: 0,
      cutY: 6,
      over: fill(box(12, 9, w - 24, 4, 2), '#7b5584'),
    }) +
    (mark && at(18, 9, mark, 0.5)) +
    label(mark ? 82 : w / 2, h / 2 - 2, text, 28, {
      paint: color.paper,
      strong: true,
      anchor: mark ? 'start' : 'middle',
    })
  );
}

/** The veil behind dialogs. */
export const veil = (opacity = 0.7) =>
  `<rect x="-10" y="-10" width="770" height="1354" fill="${color.night}" opacity="${opacity}"/>`;

/** Confetti, always the same. */
export const confetti = (w: number, h: number, count = 46) =>
  each(
    Array.from({ length: count }, (_, i) => i),
    (i) => {
      const [x, y] = [((i * 197) % 101) / 101, ((i * 89 + 31) % 97) / 97];
      const paint = [color.yellow, color.red, color.blue, color.green, '#ff8fc0', color.violet][i % 6];
      const shape = [box(-9, -5, 18, 10, 3), disc(0, 0, 6), soft([-9, 7, 0, -9, 9, 7], 2), star(0, 0, 11)][i % 4];
      return at(x * w, y * h, fill(shape, paint), 0.8 + (i % 5) * 0.15, i * 47);
    },
  );
