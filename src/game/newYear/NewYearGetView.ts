/** The presents that the golden fish has granted. */
import { CardsView } from '#game/common/festival/CardsView';
import { PRAYING } from './NewYearWishView';

export class NewYearGetView extends CardsView {
  protected readonly kind = PRAYING;
}
