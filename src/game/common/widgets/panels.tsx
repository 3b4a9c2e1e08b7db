/** What things lie on: paper, wells, rows, ribbons, plates. */
import type { Node, Ref, Sprite } from '#engine';
import { FitContent } from './behaviour/FitContent';
import { Unroll } from './behaviour/motions';
import { nearest, RIBBON_HEIGHTS, RIBBON_ROOM, type RibbonPaint } from './kitSizes';
import { splitWords, Title, type Words } from './lettering';
import { color, mix, rowPaint, shade } from './palette';
import { ANCHOR_X, type Anchor, At, Box, type Placed, type Sized } from './place';
import { Backing, Flat, Layer, Picture, Slab, SlabLayers, type SlabLook } from './shapes';

type Painted = Sized & { paint?: string; radius?: number };

const DARK = mix(color.night, color.ink, 0.4);

/** The main panel: a thick sheet with a lip below. */
export function Paper({ radius = 42, children, ...box }: Sized & { radius?: number }) {
  return (
    <Box {...box}>
      <Backing path="images/kit/paper" scale={Math.sqrt(radius / 42)} />
      {children}
    </Box>
  );
}

/** A field sunk into paper. */
export function Well({ paint = color.paperDeep, ...box }: Painted) {
  return <Slab {...box} paint={paint} cutY={-5} deep={shade(paint, 0.2)} width={3} ink={color.paperEdge} />;
}

/** One line of a list. */
export function Row({ paint = rowPaint.open, radius = 22, ...box }: Painted) {
  const ink = mix(color.paperEdge, color.ink, 0.25);
  return (
    <Slab {...box} paint={paint} radius={radius} cutY={6} deep={mix(paint, '#b9793f', 0.45)} width={3} ink={ink} />
  );
}

/** A sunken slate for coloured letters. */
export function Board({ paint = color.slate, radius = 22, ...box }: Painted) {
  return <Slab {...box} paint={paint} radius={radius} cutY={-5} deep={mix(paint, color.ink, 0.6)} width={4} />;
}

/** A see-through bar under text and icons that lie over pictures. */
export function DarkBar({ radius, alpha = 0.72, ...box }: Sized & { radius?: number; alpha?: number }) {
  return <Flat {...box} paint={DARK} radius={radius ?? box.h / 2} alpha={alpha} />;
}

export interface PlateProps extends Omit<Placed, 'children'> {
  h: number;
  /** One node that is anchored at its middle: a text or an `HStack`. */
  children: Node;
  padding?: number;
  minWidth?: number;
  anchor?: Anchor;
  /** A solid plate; without one it is dark and see-through. */
  look?: SlabLook;
  alpha?: number;
}

/** A plate as wide as what stands on it; y is its middle. */
export function Plate({ h, children, padding = 20, minWidth = h, anchor = 'middle', look, ...more }: PlateProps) {
  const { alpha = 0.72, ...at } = more;
  return (
    <At {...at} width={minWidth} height={h} anchorX={ANCHOR_X[anchor]}>
      {look ? <SlabLayers radius={h / 2} {...look} /> : <Layer paint={DARK} radius={h / 2} alpha={alpha} />}
      {children}
      <FitContent content={children} padding={padding} minWidth={minWidth} />
    </At>
  );
}

export interface RibbonProps extends Placed, Words {
  w?: number;
  h?: number;
  paint?: RibbonPaint;
  size?: number;
  /** To change the paint from code, with `repaintRibbon`. */
  sprite?: Ref<Sprite>;
}

/** An arched band with its title; it unrolls whenever it is shown. */
export function Ribbon(props: RibbonProps) {
  const [words, { w = 520, h = 84, paint = 'blue', size = h * 0.52, sprite, children, ...at }] = splitWords(props);
  const drawnHeight = nearest(RIBBON_HEIGHTS, h);
  const scale = h / drawnHeight;
  const above = h * RIBBON_ROOM.above;
  const below = Math.round(drawnHeight * RIBBON_ROOM.height) * scale - h - above;
  const [span, arch] = [w - h * 1.24, h * 0.1];
  const title = { size, drop: 0.08, bend: (4 * arch) / span ** 2, max: span - h * 0.5 };
  return (
    <Box {...at} w={w} h={h}>
      <Box w={w} h={h}>
        <Unroll />
        <Backing
          sprite={sprite}
          path={`images/kit/ribbon-${paint}-${drawnHeight}`}
          scale={scale}
          insets={[-4 * scale, -above, -4 * scale, -below]}
        />
        <Title {...words} {...title} name="title" x={w / 2} y={h * 0.45} />
      </Box>
      {children}
    </Box>
  );
}

export function repaintRibbon(ribbon: Sprite, paint: RibbonPaint) {
  ribbon.path = ribbon.path.replace(/ribbon-[a-z]+/, `ribbon-${paint}`);
}

/** A dark hint whose tip, `point` from its left edge, points down; `h` includes the tip. */
export function Tooltip({ point, children, ...box }: Sized & { point?: number }) {
  return (
    <Box {...box}>
      <Slab x={3} y={3} w={box.w - 6} h={box.h - 26} paint={color.slate} radius={20} cutY={5} />
      <Picture name="tip" path="images/kit/tooltipTip" x={(point ?? box.w / 2) - 22} y={box.h - 35} w={44} h={36} />
      {children}
    </Box>
  );
}

/** What somebody says; the tail points down to the left. */
export const Bubble = (box: Sized) => <Picture {...box} path="images/kit/bubble" />;

/** A line across paper with a lozenge in its middle; x is its left end. */
export function Separator({ w, ...at }: Placed & { w: number }) {
  const rule = (x: number) => <Flat x={x} y={-2} w={w / 2 - 20} h={4} paint={color.paperEdge} />;
  return (
    <At {...at}>
      {rule(-2)}
      <Picture path="images/kit/separator" x={w / 2 - 32} y={-12} w={64} h={24} />
      {rule(w / 2 + 22)}
    </At>
  );
}

/** The ground of a page's lower edge, where the thumb is; `y` is its upper edge. Put it into `Bottom`. */
export function Deck({ y = 0, deep = color.plum, rim = '#8a62cf', ...at }: Placed & { deep?: string; rim?: string }) {
  const strip = (top: number, h: number, paint: string) => (
    <Flat x={-5} y={top} w={760} h={h} paint={paint} radius={0} />
  );
  return (
    <At {...at}>
      {strip(y, 1340 - y, deep)}
      {strip(y, 9, rim)}
      {strip(y - 4, 6, color.ink)}
    </At>
  );
}

/** The sheet on the lower part of a page; it runs out below the screen. Children are placed from its corner. */
export function LowerPaper({ y = 0, ...at }: Placed) {
  return <Paper {...at} x={-8} y={y} w={766} h={1760 - y} radius={46} />;
}
