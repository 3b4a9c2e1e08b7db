/** Draws the board in three layers, earth, rock and darkness, and takes cells out of them one by one. */
import { Component, Node, type Ref, ref, refs } from '#engine';
import { At } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { type Cell, COLUMNS, codeAt, GirdType, type Grid, type Hit, isDark, neighboursOf } from '#game/rules/mining';
import { DEggMineGirdItem, GirdCell, type GirdEntry, matterOf } from '../DEggMineGirdItem';

const DRAWN_ROWS = 20;
const FADE_SECONDS = { matter: 0.1, fog: 0.2 };

const { Space, Clod, Stone, Black } = GirdType;
/** The matter of each layer, from the back. */
const LAYERS = [Clod, Stone, Black];

export class Ground extends Component {
  layers: BaseContent<GirdEntry>[] = [];

  /** The cells that each layer draws; `Space` stands for an empty one. */
  #shown: Grid[] = [];

  show(board: Grid) {
    const rows = board.slice(0, DRAWN_ROWS);
    const only = (matter: GirdType) => rows.map((row) => row.map((code) => (matterOf(code) === matter ? code : Space)));
    const fog = rows.map((codes, row) => codes.map((_, column) => (isDark(board, [row, column]) ? Black : Space)));
    this.#shown = [only(Clod), only(Stone), fog];
    const cells = rows.flatMap((codes, row) => codes.map((_, column): Cell => [row, column]));
    for (const [layer, content] of this.layers.entries())
      content.setData(cells.map((cell) => this.entryOf(layer, cell)));
  }

  /** Shows a hit: rock cracks; anything else disappears, and so does the darkness around it. */
  strike({ cell, was, becomes }: Hit) {
    const layer = LAYERS.indexOf(matterOf(was));
    if (becomes !== Space) {
      this.#shown[layer][cell[0]][cell[1]] = becomes;
      return this.redraw(layer, cell);
    }
    this.clear(layer, cell, FADE_SECONDS.matter);
    for (const lit of [cell, ...neighboursOf(cell)]) this.clear(LAYERS.indexOf(Black), lit, FADE_SECONDS.fog);
  }

  private clear(layer: number, cell: Cell, seconds: number) {
    if (!this.isFilled(layer, cell)) return;
    this.#shown[layer][cell[0]][cell[1]] = Space;
    this.itemAt(layer, cell)?.fadeOut(seconds);
    for (const next of neighboursOf(cell)) if (this.isFilled(layer, next)) this.redraw(layer, next);
  }

  private redraw(layer: number, cell: Cell) {
    const item = this.itemAt(layer, cell);
    if (item) item.data = this.entryOf(layer, cell);
  }

  private entryOf(layer: number, cell: Cell): GirdEntry {
    const dirs = neighboursOf(cell).flatMap((next, side) => (this.isFilled(layer, next) ? [side] : []));
    return { type: codeAt(this.#shown[layer], cell) ?? Space, dirs, cell };
  }

  private isFilled(layer: number, cell: Cell) {
    return (codeAt(this.#shown[layer], cell) ?? Space) !== Space;
  }

  private itemAt(layer: number, [row, column]: Cell) {
    return this.layers[layer].node.children[row * COLUMNS + column]?.getComponent(DEggMineGirdItem);
  }
}

export function GroundLayers({ ground }: { ground: Ref<Ground> }) {
  const [layers, item] = [refs(BaseContent<GirdEntry>, LAYERS.length), ref(Node)];
  return (
    <At name="ground">
      <Ground ref={ground} layers={layers} />
      <At active={false}>
        <GirdCell ref={item} />
      </At>
      {['earth', 'rock', 'fog'].map((name, layer) => (
        <At name={name}>
          <BaseContent ref={layers[layer]} item={item} />
        </At>
      ))}
    </At>
  );
}
