/** Pictures that only the hero screens need. */
import { FIGURE_IDS } from '#config/figureIds';
import { head, heroes } from '../figures/index';
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { CARD, cardFace, cardGround, cardTop, deckCrest, nameBand } from '../screens/hero/pieces';

const ids: Record<string, number> = FIGURE_IDS;
const pictures: Record<string, Picture> = { 'images/hero/deck': { width: 760, height: 48, draw: deckCrest } };

for (const q of [1, 2, 3, 4, 5]) {
  // A layer of a card, with room all round for the crown and the studs.
  const layer = (draw: (q: number) => string) => ({
    width: CARD.w + 16,
    height: CARD.h + 56,
    draw: () => at(8, 28, draw(q)),
  });
  pictures[`images/hero/card-${q}`] = layer(cardGround);
  pictures[`images/hero/cardTop-${q}`] = layer(cardTop);
  pictures[`images/hero/nameBand-${q}`] = { width: 426, height: 96, draw: () => at(4, 5, nameBand(q)) };
}
for (const hero of heroes) {
  pictures[`images/hero/face-${ids[hero.id]}`] = { width: CARD.w, height: CARD.foot, draw: () => cardFace(head(hero)) };
}

export default { pictures } satisfies Bundle;
