/** Places things as a drawing measures them: from the upper left corner, y down, turns clockwise. */
import {
  BlockInput,
  type ComponentProps,
  DESIGN_HEIGHT,
  DESIGN_WIDTH,
  Layout,
  Node,
  type NodeProps,
  Widget,
} from '#engine';

/** What every widget takes. `ref` is always the widget's node; component tags among the children go onto that node. */
export interface Placed
  extends Pick<NodeProps, 'name' | 'ref' | 'active' | 'opacity' | 'zIndex' | 'grey' | 'children'> {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
}

export interface Sized extends Placed {
  w: number;
  h: number;
}

export type Anchor = 'start' | 'middle' | 'end';
export const ANCHOR_X = { start: 0, middle: 0.5, end: 1 };

/** A point; its children are placed from it. */
export function At({ x = 0, y = 0, turn = 0, ...node }: Placed & Omit<NodeProps, 'angle'>) {
  return <node {...node} x={x} y={-y} angle={-turn} />;
}

/** A box with its upper left corner at x, y, from which children are placed. It grows and turns around its middle. */
export function Box({ x = 0, y = 0, w, h, scale = 1, children, ...node }: Sized) {
  for (const child of [children].flat(10) as unknown[]) {
    if (child instanceof Node) child.setPosition(child.x - w / 2, child.y + h / 2);
  }
  return (
    <At {...node} x={x + (w * scale) / 2} y={y + (h * scale) / 2} width={w} height={h} scale={scale}>
      {children}
    </At>
  );
}

/** Keeps its children at the upper left corner of a box whose size changes. */
export function Corner({ children, ...node }: Placed) {
  return (
    <At {...node}>
      <Widget top={0} left={0} />
      {children}
    </At>
  );
}

/** Puts its children side by side, however wide their texts get; y is their middle. */
export function HStack({ gap = 0, anchor = 'middle', children, ...at }: Placed & { gap?: number; anchor?: Anchor }) {
  return (
    <At {...at} anchorX={ANCHOR_X[anchor]}>
      <Layout type="row" gapX={gap} />
      {children}
    </At>
  );
}

/** Fills the whole screen and swallows the touches that nothing on it takes. */
export function Blocker({ children, ...node }: Placed) {
  return (
    <At name="blocker" {...node}>
      <Widget all={0} />
      <BlockInput />
      {children}
    </At>
  );
}

function pinnedPage(margins: ComponentProps<Widget>) {
  return ({ children, ...node }: Omit<Placed, 'x' | 'y'>) => (
    <Box {...node} x={-DESIGN_WIDTH / 2} y={-DESIGN_HEIGHT / 2} w={DESIGN_WIDTH} h={DESIGN_HEIGHT}>
      <Widget {...margins} />
      {children}
    </Box>
  );
}

/** The root of a screen. It fills the screen; its children are placed on a page of 750 × 1334 in the middle of it. */
export const Page = pinnedPage({ all: 0 });
/** Inside a `Page`: the same page measures, held at the upper edge of a taller screen. */
export const Top = pinnedPage({ top: 0, left: 0 });
/** Inside a `Page`: the same page measures, held at the lower edge of a taller screen. */
export const Bottom = pinnedPage({ bottom: 0, left: 0 });
