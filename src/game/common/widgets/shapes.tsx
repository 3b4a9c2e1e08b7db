/** Pictures, and boxes of any colour layered from white ones. Boxes stretch with their node. */
import { type Ref, Sprite } from '#engine';
import { type Insets, Stretch } from './behaviour/Stretch';
import { BOX_PADDING, BOX_RADII, nearest, OUTLINE_WIDTHS } from './kitSizes';
import { color, light, shade } from './palette';
import { At, Box, type Placed, type Sized } from './place';

interface Pictured {
  path?: string;
  sprite?: Ref<Sprite>;
  tint?: string;
}

/** A picture stretched to a box, in nine slices if it has them. */
export function Picture({ path, sprite, tint, children, ...box }: Sized & Pictured) {
  const node = (
    <Box {...box}>
      <Sprite ref={sprite} path={path} />
      {children}
    </Box>
  );
  if (tint) node.color = tint;
  return node;
}

/** An icon by name, or any square picture by `path`, around x, y. */
export function Icon({ icon, size = 60, path, sprite, tint, children, ...at }: Placed & Pictured & IconOptions) {
  return (
    <At {...at} width={size} height={size} color={tint}>
      <Sprite ref={sprite} path={icon ? iconPath(icon) : path} />
      {children}
    </At>
  );
}
interface IconOptions {
  icon?: string;
  size?: number;
}

export const iconPath = (icon: string) => `images/icon/${icon}`;

/** A disc or an ellipse around x, y. */
export function Disc({ r, ry = r, paint, children, ...at }: Placed & { r: number; ry?: number; paint: string }) {
  const withPadding = (66 / 64) * 2;
  // A disc that is pressed very flat has smeared ends.
  const path = `images/kit/${ry < r / 2 ? 'ellipse' : 'disc'}`;
  return (
    <At {...at} width={r * withPadding} height={ry * withPadding} color={paint}>
      <Sprite path={path} />
      {children}
    </At>
  );
}

/** A raised round stone with an outline. A box with round corners would not be quite round. */
export function Bead({ r, paint, children, ...at }: Placed & { r: number; paint: string }) {
  const [edge, lip] = [2.5, 5];
  return (
    <At {...at}>
      <Disc r={r + edge} paint={color.ink} />
      <Disc r={r - edge} paint={shade(paint)} />
      <Disc y={-lip / 2} r={r - edge} ry={r - edge - lip / 2} paint={paint} />
      {children}
    </At>
  );
}

/** A nine-slice picture that fills its parent; `scale` sets how large its corners are. */
export function Backing({ path, sprite, tint, scale = 1, insets, opacity }: Pictured & BackingOptions) {
  return (
    <node scale={scale} color={tint} opacity={opacity} width={1} height={1}>
      <Stretch insets={insets} />
      <Sprite ref={sprite} path={path} />
    </node>
  );
}
interface BackingOptions {
  scale?: number;
  insets?: Insets;
  opacity?: number;
}

interface LayerProps {
  paint: string;
  radius: number;
  insets?: Insets;
  /** 0 to 1. */
  alpha?: number;
  /** Draws only a line of this width along the edge. */
  line?: number;
}

/** One round-cornered coat of paint that fills its parent. */
export function Layer({ paint, radius, insets = [0, 0, 0, 0], alpha = 1, line }: LayerProps) {
  const drawnRadius = nearest(BOX_RADII, radius);
  const scale = Math.max(radius, 1) / drawnRadius;
  const drawnLine = line ? nearest(OUTLINE_WIDTHS, line / scale) : 0;
  const name = line ? `outline-${drawnRadius}-${drawnLine}` : `box-${drawnRadius}`;
  const outer = grown(insets, (BOX_PADDING + drawnLine / 2) * scale);
  return <Backing path={`images/kit/${name}`} tint={paint} scale={scale} insets={outer} opacity={alpha * 255} />;
}

const grown = ([left, top, right, bottom]: Insets, by: number): Insets => [
  left - by,
  top - by,
  right - by,
  bottom - by,
];
const fitting = (radius: number, { w, h }: Sized) => Math.min(radius, w / 2, h / 2);

export interface SlabLook {
  paint: string;
  radius?: number;
  /** How far the shadow reaches in from the right and from below; a negative `cutY` sinks the slab in. */
  cut?: number;
  cutY?: number;
  deep?: string;
  /** A lit edge at the upper left. */
  rim?: number;
  /** The width of the ink line, which lies half outside the box. */
  width?: number;
  ink?: string;
}

/** The layers of a `Slab`, for a parent of any size. */
export function SlabLayers(look: SlabLook) {
  const { paint, radius = 24, cut = 0, cutY = cut, deep = shade(paint), rim = 0, width = 5, ink = color.ink } = look;
  const half = width / 2;
  const coat = (tone: string, ...insets: Insets) => {
    const [left, top, right, bottom] = insets.map((inset) => Math.max(inset, half));
    return <Layer paint={tone} radius={radius - half} insets={[left, top, right, bottom]} />;
  };
  return (
    <>
      {width > 0 && <Layer paint={ink} radius={radius + half} insets={[-half, -half, -half, -half]} />}
      {Math.max(cut, Math.abs(cutY)) > half && coat(deep, 0, 0, 0, 0)}
      {rim > half && coat(light(paint, 0.55), 0, 0, cut, cutY)}
      {coat(paint, rim, Math.max(rim, -cutY), cut, cutY)}
    </>
  );
}

/** A whole box in one tag: base colour, a shadow at the lower right, an ink line. */
export function Slab({ paint, radius = 24, cut, cutY, deep, rim, width, ink, children, ...box }: Sized & SlabLook) {
  return (
    <Box {...box}>
      <SlabLayers
        paint={paint}
        cut={cut}
        cutY={cutY}
        deep={deep}
        rim={rim}
        width={width}
        ink={ink}
        radius={fitting(radius, box)}
      />
      {children}
    </Box>
  );
}

interface FlatLook {
  paint?: string;
  radius?: number;
  alpha?: number;
  /** The width and colour of a line along the edge. */
  line?: number;
  ink?: string;
}

/** A flat box, an outline, or both; the paint may be see-through. With radius 0 it is a plain strip. */
export function Flat({ paint, radius = 24, alpha = 1, line, ink = color.ink, children, ...box }: Sized & FlatLook) {
  const corner = fitting(radius, box);
  return (
    <Box {...box}>
      {paint !== undefined && radius > 0 && <Layer paint={paint} radius={corner} alpha={alpha} />}
      {paint !== undefined && radius === 0 && <Backing path="images/kit/white" tint={paint} opacity={alpha * 255} />}
      {line !== undefined && <Layer paint={ink} radius={corner} line={line} />}
      {children}
    </Box>
  );
}
