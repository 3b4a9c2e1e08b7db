/** Where the entries of a recycling list lie. A row or a column is a grid with one cell per line. */

export enum ListLayoutType {
  HORIZONTAL,
  VERTICAL,
  GIRD,
}

interface Size {
  width: number;
  height: number;
}

export interface ListSettings {
  layoutType: ListLayoutType;
  startAxisIsHorizontal: boolean;
  isCentered: boolean;
  spacing: number;
  spacingX: number;
  spacingY: number;
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** One direction of the list: the lengths of view and cell, the gap between cells and the two margins. */
interface Axis {
  view: number;
  cell: number;
  gap: number;
  before: number;
  after: number;
}

export class ListGeometry {
  readonly isVertical: boolean;
  readonly cellsPerLine: number;
  /** The direction of scrolling. */
  readonly along: Axis;
  private readonly across: Axis;
  private readonly isPacked: boolean;

  constructor(settings: ListSettings, view: Size, cell: Size) {
    const isGrid = settings.layoutType === ListLayoutType.GIRD;
    const [gapX, gapY] = isGrid ? [settings.spacingX, settings.spacingY] : [settings.spacing, settings.spacing];
    const x = { view: view.width, cell: cell.width, gap: gapX, before: settings.left, after: settings.right };
    const y = { view: view.height, cell: cell.height, gap: gapY, before: settings.top, after: settings.bottom };
    this.isVertical = isGrid ? settings.startAxisIsHorizontal : settings.layoutType === ListLayoutType.VERTICAL;
    [this.along, this.across] = this.isVertical ? [y, x] : [x, y];
    this.cellsPerLine = isGrid ? cellsThatFit(this.across) : 1;
    this.isPacked = isGrid && !settings.isCentered;
  }

  lineCount(entries: number) {
    return Math.ceil(entries / this.cellsPerLine);
  }

  /** The length of the whole list, margins included. */
  extent(entries: number) {
    const { cell, gap, before, after } = this.along;
    const lines = this.lineCount(entries);
    return before + lines * cell + Math.max(0, lines - 1) * gap + after;
  }

  /** The number of cells, in whole lines, that cover the view and `extra` more. */
  cellsCovering(extra = 0) {
    return this.cellsPerLine * Math.ceil((this.along.view + extra) / this.pitch);
  }

  /** The first of `ringSize` entries that lie evenly around the point `middle`, measured from the list's start. */
  firstOfRing(middle: number, ringSize: number, entries: number) {
    const ringLines = this.lineCount(ringSize);
    const line = Math.round((middle - this.along.before) / this.pitch - ringLines / 2);
    return this.cellsPerLine * Math.max(0, Math.min(line, this.lineCount(entries) - ringLines));
  }

  /** The middle of an entry, in a holder anchored at the middle of its starting edge. */
  position(index: number) {
    const along = this.along.before + this.lineOf(index) * this.pitch + this.along.cell / 2;
    const { view, cell, gap, before } = this.across;
    const first = this.isPacked ? before + (cell - view) / 2 : ((1 - this.cellsPerLine) * (cell + gap)) / 2;
    const across = first + (index % this.cellsPerLine) * (cell + gap);
    return this.isVertical ? { x: across, y: -along } : { x: along, y: -across };
  }

  /** The scroll offset that shows an entry's line first, with the gap before it. */
  offset(index: number) {
    const line = this.lineOf(index);
    const offset = line === 0 ? 0 : this.along.before + line * this.pitch - this.along.gap;
    return this.isVertical ? { x: 0, y: offset } : { x: offset, y: 0 };
  }

  private get pitch() {
    return Math.max(1, this.along.cell + this.along.gap);
  }

  private lineOf(index: number) {
    return Math.floor(index / this.cellsPerLine);
  }
}

/** Each cell needs room for a gap behind it, even the last one, unless as many cells fit with gaps as without. */
function cellsThatFit({ view, cell, gap, before }: Axis) {
  if (cell <= 0) return 1;
  const room = view - before;
  const withoutGaps = Math.floor(room / cell);
  const fits = withoutGaps * cell + (withoutGaps - 1) * gap <= room;
  return Math.max(1, fits ? withoutGaps : Math.floor(room / (cell + gap)));
}
