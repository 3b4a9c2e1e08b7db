/** Deals the cards of a draw, four in a row. If there are fewer, they are larger and lie in the middle. */
import { Component, instantiate, type Node, type ScrollView } from '#engine';
import { CARD_WIDTH, DealtCard, type DealtEntry } from './DealtCard';

const COLUMNS = 4;
const GAP = 40;
/** Room for the light round the first row. */
const MARGIN = { left: 35, top: 60, bottom: 20 };
/** A draw of up to three: its middle, and the cards' scale by their number. */
const FEW = { y: 370, scales: [0, 1.7, 1.5, 1.25] };

export class CardTable extends Component {
  template!: Node;
  /** Cards fly out of it. */
  source!: Node;
  scroll!: ScrollView;
  rowStep = 0;

  readonly cards: Node[] = [];

  clear() {
    for (const card of this.cards.splice(0)) card.destroy();
    this.makeRoomFor(0);
    this.scroll.scrollToTop();
  }

  /** `total` is the number of cards in the whole draw. */
  deal(entry: DealtEntry, total: number, onLanded: () => void) {
    const { content } = this.scroll;
    const index = this.cards.length;
    // The card is no child of the scrolling window yet, which would cut it off on its way.
    const node = this.node.addChild(instantiate(this.template));
    const scale = FEW.scales.at(total) ?? 1;
    const place = total < COLUMNS ? this.placeOfFew(index, total, scale) : this.placeOf(index);
    this.cards.push(node);
    Object.assign(node, this.node.toLocal(this.source.toWorld()));

    const card = node.getComponent(DealtCard);
    card?.fill(entry);
    card?.flyTo(this.node.toLocal(content.toWorld(place)), () => {
      content.addChild(node).setPosition(place.x, place.y);
      card.land(scale);
      this.makeRoomFor(index + 1);
      onLanded();
    });
  }

  private placeOf(index: number) {
    return {
      x: MARGIN.left + (index % COLUMNS) * (CARD_WIDTH + GAP) + CARD_WIDTH / 2,
      y: -(MARGIN.top + Math.floor(index / COLUMNS) * this.rowStep + this.template.height / 2),
    };
  }

  private placeOfFew(index: number, total: number, scale: number) {
    const fromMiddle = index - (total - 1) / 2;
    return { x: this.scroll.content.width / 2 + fromMiddle * (CARD_WIDTH + GAP) * scale, y: -FEW.y };
  }

  private makeRoomFor(cards: number) {
    const { content, viewport } = this.scroll;
    const rows = MARGIN.top + Math.ceil(cards / COLUMNS) * this.rowStep + MARGIN.bottom;
    content.height = Math.max(viewport.height, rows);
    this.scroll.vertical = rows > viewport.height;
  }
}
