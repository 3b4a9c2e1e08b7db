/** The wheel of the guild's sign-in. Disk and pointer are drawn around their middles, the legs around the wheel's. */
import { at, disc, each, fill, rod, soft, solid, spark, stroke, times } from '../../interface/draw';
import { color, light } from '../../style';

export const WHEEL_RADIUS = 316;
const FACE = WHEEL_RADIUS - 40;
const PAINTS = ['#fff1d0', '#ffb13d', '#fff1d0', '#5cc3f7', '#ffe06a', '#ffb13d', '#fff1d0', '#5cc3f7'];

function wedge() {
  const [x, y] = [Math.sin(Math.PI / 8) * FACE, -Math.cos(Math.PI / 8) * FACE];
  return `M0 0L${-x} ${y}A${FACE} ${FACE} 0 0 1 ${x} ${y}Z`;
}

function lamp(index: number) {
  const [x, y] = [Math.sin, Math.cos].map((part) => part((index * Math.PI) / 8) * (WHEEL_RADIUS - 20));
  return solid(disc(x, -y, 10), index % 2 ? '#fff6c8' : color.yellow, { cut: 0, width: 4 });
}

/** The wheel's disk. It turns, so it has no shadow. */
export const disk = () =>
  solid(disc(0, 0, WHEEL_RADIUS), '#c9365a', { cut: 0, width: 7 }) +
  times(16, lamp) +
  each(PAINTS, (paint, slot) => at(0, 0, fill(wedge(), paint) + stroke(wedge(), color.ink, 5), 1, slot * 45)) +
  stroke(disc(0, 0, FACE), color.ink, 6);

export const hub = () =>
  solid(disc(0, 0, 86), color.yellow, { cut: 7, width: 7, rim: 6 }) + fill(disc(0, 0, 66), light(color.yellow, 0.6));

export const pointer = () =>
  solid(soft([-34, -34, 34, -34, 0, 52], 12), color.red, { cut: 7, width: 7, rim: 5 }) + spark(-14, -22, 10, 0);

export const legs = () => each([-1, 1], (side) => rod(`M${side * 110} 140L${side * 210} 430`, '#b9713a', 34, 6));
