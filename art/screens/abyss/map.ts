/** The map of the abyss: fifteen ledges in layers, one behind the other, and daylight at the top. */
import { DAYLIGHT_HEIGHT, DEEPEST, FINAL_BOX, FLOOR_STEP, guardPosition, LEDGE, MAP } from '#game/abyss/map/layout';
import { ABYSS_FLOORS } from '#game/data/tables';
import { at, disc, each, fill, solid as inked, rays, soft, times } from '../../interface/draw';
import { box, edge, ellipse, flat, put, solid, stroke } from '../../scenery/draw';
import { imp, soul } from '../../scenery/folk';
import { candle } from '../../scenery/room';
import { lamp } from '../../scenery/things';
import { shade } from '../../scenery/tint';
import { bone, lostSock } from '../../scenery/trifles';
import { color, light, mix } from '../../style';

function toneOf(floor: number) {
  const share = (floor - 1) / (ABYSS_FLOORS - 1);
  return share < 0.5 ? mix(DEEPEST, '#d58fb0', share * 2) : mix('#d58fb0', '#ffcf9c', share * 2 - 1);
}

const souls = (scale: number, ...places: [x: number, hat: number][]) =>
  each(places, ([x, hat]) => put(x, -2, soul(hat), { scale }));

/** Small things and creatures at the edges, from floor 1 up. */
const trifles = () => [
  souls(0.72, [660, 1], [716, 0]),
  put(74, -4, candle(46)) + put(120, 2, bone(), { scale: 0.8 }),
  put(718, -2, lamp(), { scale: 0.5 }),
  souls(0.68, [56, 2], [110, 0]),
  put(684, -2, imp(), { scale: 0.62 }),
  put(70, 2, lostSock(), { scale: 1.1 }),
  souls(0.64, [668, 3], [718, 1]),
  put(34, -2, lamp(), { scale: 0.5 }),
  put(690, 0, candle(40)) + put(654, 2, candle(26)),
  souls(0.6, [60, 0], [104, 2]),
  put(690, 0, bone(), { scale: 0.8 }),
  put(60, 0, imp(), { scale: 0.54 }),
  souls(0.56, [680, 3]),
  put(34, 2, lamp(), { scale: 0.5 }),
  '',
];

const PATCHES = [
  [90, 46, 30],
  [330, 62, 22],
  [600, 40, 26],
  [470, 82, 16],
];

function stairs(fromX: number, toX: number) {
  return times(5, (step) => {
    const share = (step + 0.6) / 5;
    const [x, y] = [fromX + (toX - fromX) * share, FLOOR_STEP - 24 - (FLOOR_STEP - 38) * share];
    return solid(box(x - 34, y - 5, 68, 13, 6), '#fff0dc', { cast: [0, 5], width: 2.5 });
  });
}

export function ledge(floor: number) {
  const { x } = guardPosition(floor);
  const paint = toneOf(floor);
  const swell = (px: number) => -16 - Math.exp(-(((px - x) / 150) ** 2)) * 20 + Math.sin(px / 74 + floor * 2) * 6;
  const crest = times(16, (i) => `${i ? 'L' : 'M'}${i * 52 - 15} ${swell(i * 52 - 15).toFixed(1)}`);
  const look = { cast: [0, -13], tone: light(paint, 0.42), rim: edge(paint), width: 3.5 };
  return at(
    0,
    LEDGE.above,
    solid(`${crest}V${LEDGE.below + 40}H-15Z`, paint, look) +
      each(PATCHES, ([px, y, r]) => flat(ellipse((px + floor * 137) % MAP.w, y, r * 1.7, r * 0.7), shade(paint, 0.1))) +
      (floor > 1 ? stairs(guardPosition(floor - 1).x, x) : '') +
      flat(ellipse(x, 0, 74, 17), light(paint, 0.55)) +
      stroke(ellipse(x, 0, 74, 17), edge(paint), 3) +
      at(0, -8, trifles()[floor - 1]),
  );
}

const TEETH = [
  [-10, 190, 330],
  [96, 110, 170],
  [650, 110, 190],
  [760, 200, 360],
];

/** The way out, with the pedestal of the final box. */
export function daylight() {
  const { x, y } = FINAL_BOX;
  const tooth = ([tip, w, h]: number[]) =>
    solid(
      `M${tip - w / 2} -20Q${tip - w * 0.12} ${h * 0.6} ${tip} ${h}Q${tip + w * 0.12} ${h * 0.6} ${tip + w / 2} -20Z`,
      '#f2b58f',
      { cast: [w * 0.16, 0], width: 3.5 },
    );
  return (
    fill(`M0 0H${MAP.w}V${DAYLIGHT_HEIGHT}H0Z`, '#ffe1ae') +
    rays(x, y - 30, 900, '#ffeec8', 16, 6) +
    fill(disc(x, y - 40, 250, 220), '#fff4d6') +
    fill(disc(x, y - 40, 170, 150), '#fffbea') +
    each(TEETH, tooth) +
    solid(`M${x - 104} ${y + 66}V${y + 44}H${x + 104}V${y + 66}Z`, '#fff0dc', { cast: [16, 0] }) +
    solid(ellipse(x, y + 44, 104, 22), '#fffaf0', { cast: [0, 5] })
  );
}

/** An arrow that points down, within 92 × 82. */
export const arrow = () =>
  inked(soft([29, 6, 63, 6, 63, 38, 86, 38, 46, 76, 6, 38, 29, 38], 5), color.red, { cut: 5, rim: 4, width: 6 });
