/** One line of the collection: up to four cards, under the title of their quality if they are its first. */
import { Node, partsOf, refs } from '#engine';
import { qualityOf } from '#game/common/heroFilter/heroOrder';
import { At, color, Flat, Plate, qualityColor, shade, Title } from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import type { ShownHero } from '../shownHero';
import { CARD, Card } from './Card';
import { CardNode2 } from './CardNode2';

export const CARDS_A_LINE = 4;
const TITLE_HEIGHT = 94;
const QUALITIES = [5, 4, 3, 2, 1];

export interface ShelfEntry {
  heroes: ShownHero[];
  /** Set for the first line of a quality, which has its title. */
  title?: number;
}

export function shelvesOf(collection: ShownHero[]): ShelfEntry[] {
  return QUALITIES.flatMap((quality) => {
    const heroes = collection.filter((hero) => qualityOf(hero) === quality);
    return Array.from({ length: Math.ceil(heroes.length / CARDS_A_LINE) }, (_, line) => ({
      heroes: heroes.slice(line * CARDS_A_LINE, (line + 1) * CARDS_A_LINE),
      title: line === 0 ? quality : undefined,
    }));
  });
}

class ShelfItem extends BaseItem<ShelfEntry> {
  /** The titles, in the order of `QUALITIES`. */
  titles: Node[] = [];
  line!: Node;
  cards: CardNode2[] = [];

  onData() {
    const { heroes, title } = this.data;
    const above = title ? TITLE_HEIGHT : 0;
    this.node.height = above + CARD.h + CARD.gapY;
    this.line.y = -above;
    this.titles.forEach((node, i) => {
      node.active = QUALITIES[i] === title;
    });
    this.cards.forEach((card, i) => {
      card.node.active = i < heroes.length;
      if (i < heroes.length) card.data = heroes[i];
    });
  }
}

export function Shelf({ w }: { w: number }) {
  const item = partsOf(ShelfItem);
  const [titles, cards] = [refs(Node, QUALITIES.length), refs(CardNode2, CARDS_A_LINE)];
  const left = (w + CARD.gapX - CARDS_A_LINE * (CARD.w + CARD.gapX)) / 2;
  return (
    <At name="shelf" width={w} anchorX={0} anchorY={1} active={false}>
      <ShelfItem parts={item} titles={titles} cards={cards} />
      {QUALITIES.map((quality, i) => {
        const paint = qualityColor[quality];
        return (
          <At ref={titles[i]} y={40}>
            <Flat x={24} y={-2} w={w - 48} h={4} paint={color.paperEdge} />
            <Plate x={w / 2} h={48} padding={30} look={{ paint, radius: 22, cutY: 6, rim: 3, width: 4.5 }}>
              <Title text={`HERO_XINXI_${29 + quality}`} y={-2} size={28} ink={shade(paint, 0.75)} drop={0} />
            </Plate>
          </At>
        );
      })}
      <At ref={item.line}>
        {cards.map((card, i) => (
          <Card card={card} x={left + i * (CARD.w + CARD.gapX)} />
        ))}
      </At>
    </At>
  );
}
