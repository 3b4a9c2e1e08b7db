/** What scrolls, and what is filled from a template. */
import { type ComponentProps, Layout, Mask, type Node, type Ref, ref, ScrollView, Widget } from '#engine';
import { BaseContent } from '#game/module/BaseContent';
import { BaseList, ListLayoutType } from '#game/module/BaseList';
import { ShrinkToFit } from './behaviour/ShrinkToFit';
import { AboveHomeBar, BelowNotch } from './behaviour/screenEdges';
import { ANCHOR_X, type Anchor, At, Box, type Placed, type Sized } from './place';

export interface ScrollProps extends Sized {
  horizontal?: boolean;
  /** The radius of the window's corners. */
  radius?: number;
  scroll?: Ref<ScrollView>;
  /** Anchored at its upper left corner; code or a `Layout` gives it its length. */
  content?: Ref<Node>;
  /** The length of a column, where it is known. */
  length?: number;
  /** Margins from the parent's edges, for a window that grows with a tall screen. */
  stretch?: { top: number; bottom: number };
  /** With `stretch`: it makes room for a notch and a home bar. */
  fitsEdges?: boolean;
}

/** A window whose children, components too, go into the content that scrolls. */
export function Scroll({ children, ...window }: ScrollProps) {
  return <Window {...window} inside={children} />;
}

type ListFields = 'spacing' | 'spacingX' | 'spacingY' | 'left' | 'right' | 'top' | 'bottom' | 'isBack' | 'isCentered';

export interface ListProps extends ScrollProps, Pick<ComponentProps<BaseList>, ListFields> {
  list: Ref<BaseList>;
  /** A box with a `BaseItem` on it; all cells have its size. */
  item: Node;
  grid?: boolean;
}

/** A recycling list: a column, a row or a grid. */
export function List(props: ListProps) {
  const { list, item, grid, spacing, spacingX, spacingY, left, right, top, bottom, isBack, isCentered, ...more } =
    props;
  const { scroll = ref(ScrollView), children, ...window } = more;
  const line = window.horizontal ? ListLayoutType.HORIZONTAL : ListLayoutType.VERTICAL;
  return (
    <Window {...window} scroll={scroll}>
      <Template item={item} />
      <BaseList
        item={item}
        spacing={spacing}
        spacingX={spacingX}
        spacingY={spacingY}
        left={left}
        right={right}
        top={top}
        bottom={bottom}
        isBack={isBack}
        isCentered={isCentered}
        ref={list}
        scrollView={scroll}
        layoutType={grid ? ListLayoutType.GIRD : line}
        startAxisIsHorizontal={!window.horizontal}
      />
      {children}
    </Window>
  );
}

export interface CellsProps extends Omit<Placed, 'children'> {
  cells: Ref<BaseContent>;
  item: Node;
  /** With a width the cells break into centred rows. */
  w?: number;
  /** The greatest length of the row. A longer one is drawn smaller. */
  max?: number;
  /** With `max`: a node that holds the row and more, such as a bar over it. All of it is drawn smaller. */
  whole?: Ref<Node>;
  gap?: number;
  gapY?: number;
  anchor?: Anchor;
}

/** A few cells that don't scroll, around x, y. */
export function Cells({ cells, item, w, max, whole, gap = 8, gapY = gap, anchor = 'middle', ...at }: CellsProps) {
  item.setPosition(0, 0);
  return (
    <>
      <Template item={item} />
      <At {...at} width={w} anchorX={ANCHOR_X[anchor]}>
        <Layout type={w ? 'grid' : 'row'} gapX={gap} gapY={gapY} centersRows />
        {max !== undefined && <ShrinkToFit max={max} whole={whole} />}
        <BaseContent ref={cells} item={item} />
      </At>
    </>
  );
}

/** Keeps a template out of sight, and lets it be destroyed with its screen. */
const Template = ({ item }: { item: Node }) => (
  <node name="template" active={false}>
    {item}
  </node>
);

function Window({ inside, ...props }: ScrollProps & { inside?: Placed['children'] }) {
  const { horizontal = false, radius, scroll, content, length, stretch, fitsEdges, children, ...box } = props;
  const { w, h } = box;
  const moving = (
    <node ref={content} name="content" x={-w / 2} y={h / 2} width={w} height={length ?? h} anchorX={0} anchorY={1}>
      {inside}
    </node>
  );
  return (
    <Box {...box}>
      {stretch && <Widget {...stretch} />}
      {fitsEdges && [<BelowNotch />, <AboveHomeBar />]}
      <At name="view" x={w / 2} y={h / 2} width={w} height={h}>
        <Widget all={0} />
        <Mask radius={radius} />
        {moving}
      </At>
      <ScrollView ref={scroll} content={moving} horizontal={horizontal} vertical={!horizontal} />
      {children}
    </Box>
  );
}
