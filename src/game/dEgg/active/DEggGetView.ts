/** The reindeer's presents, unpacked. */
import { CardsView } from '#game/common/festival/CardsView';
import { FEEDING } from './DEggDeerView';

export class DEggGetView extends CardsView {
  protected readonly kind = FEEDING;
}
