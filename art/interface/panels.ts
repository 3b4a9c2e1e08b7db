/** The paper, ribbons and bubbles behind texts. Everything is drawn from its upper left corner at 0,0. */
import { color, light, mix, shade } from '../style';
import { at, box, disc, each, fill, measure, paragraph, soft, solid, stroke, title, wrap } from './draw';

/** The colours of buttons, ribbons and bars by their purpose. */
const tones: Record<string, string> = {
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
function arched(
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

/** A speech bubble, whose tail points down to the left or right. */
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

/** A figure's shadow on the ground. */
export const footing = (x: number, y: number, width = 60) =>
  fill(disc(x, y, width, width * 0.22), color.ink, 'opacity=".2"');
