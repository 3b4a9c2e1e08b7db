/** Great moments: rays in one strong colour, confetti, twinkles. */
import { Fill, MAX_HEIGHT, type Point, Polygons } from '#engine';
import { Flutter, Pulse, Spin } from './behaviour/motions';
import { color, light, shade } from './palette';
import { At, type Placed } from './place';
import { Icon } from './shapes';

const CONFETTI_PAINTS = [color.yellow, color.red, color.blue, color.green, '#ff8fc0', color.violet];

const times = <T,>(count: number, make: (index: number) => T) => Array.from({ length: count }, (_, i) => make(i));

function onCircle(radius: number, turns: number): Point {
  return { x: Math.cos(turns * 2 * Math.PI) * radius, y: -Math.sin(turns * 2 * Math.PI) * radius };
}

interface RaysProps extends Placed {
  r: number;
  paint: string;
  count?: number;
  /** For rays whose ends are seen. */
  pointed?: boolean;
}

/** Rays around x, y that turn slowly. */
export function Rays({ r, paint, count = 14, pointed = false, ...at }: RaysProps) {
  const side = pointed ? r * 0.72 : r;
  const wedges = times(count, (i) => [
    { x: 0, y: 0 },
    onCircle(side, i / count),
    onCircle(r, (i + 0.25) / count),
    onCircle(side, (i + 0.5) / count),
  ]);
  return (
    <At {...at}>
      <Polygons outlines={wedges} color={paint} />
      <Spin />
    </At>
  );
}

/** The whole ground of a great moment, also on a tall screen. The middle of its rays is x, y; `shine` is their node. */
export function Burst({ paint, x = 375, y = 460, shine, ...node }: Placed & { paint: string; shine?: Placed['ref'] }) {
  const glow = (radius: number, amount: number, opacity: number) => (
    <At x={x} y={y} opacity={opacity}>
      <Polygons outlines={[times(96, (i) => onCircle(radius, i / 96))]} color={light(paint, amount)} />
    </At>
  );
  /** Highest at `peak`, a share of the page's width. */
  const hill = (peak: number, top: number, darker: number) => {
    const crest = times(33, (i) => ({ x: (i / 32) * 750, y: -top - 200 * (i / 32 - peak) ** 2 }));
    const outline = [...crest, { x: 750, y: -MAX_HEIGHT }, { x: 0, y: -MAX_HEIGHT }];
    return (
      <At>
        <Polygons outlines={[outline]} color={shade(paint, darker)} />
      </At>
    );
  };
  return (
    <At name="burst" {...node}>
      <At x={375} y={667} width={750} height={MAX_HEIGHT}>
        <Fill color={paint} />
      </At>
      <At ref={shine}>
        <Rays x={x} y={y} r={1300} paint={light(paint, 0.13)} count={18} turn={5} />
        {glow(330, 0.24, 140)}
        {glow(235, 0.4, 128)}
      </At>
      {hill(0.5, 1010, 0.3)}
      {hill(0.15, 1150, 0.4)}
      {hill(0.9, 1330, 0.5)}
    </At>
  );
}

/** Scraps that flutter down through a box. */
export function Confetti({ h, count = 46, ...at }: Placed & { h: number; count?: number }) {
  return (
    <At name="confetti" {...at}>
      <Flutter fallHeight={h} />
      {times(count, (i) => (
        <Icon
          path={`images/kit/confetti-${i % 4}`}
          tint={CONFETTI_PAINTS[i % 6]}
          x={(((i * 197) % 101) / 101) * 750}
          y={(((i * 89 + 31) % 97) / 97) * h}
          size={24 * (0.8 + (i % 5) * 0.15)}
          turn={i * 47}
        />
      ))}
    </At>
  );
}

export function Sparks({ places, ...at }: Placed & { places: [x: number, y: number, radius: number][] }) {
  return (
    <At {...at}>
      {places.map(([x, y, radius], i) => (
        <Icon path="images/kit/twinkle" x={x} y={y} size={(radius * 52) / 22}>
          <Pulse swell={0.55} seconds={1.3} delay={i * 0.23} />
        </Icon>
      ))}
    </At>
  );
}
