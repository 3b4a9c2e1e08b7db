/** A present for every day of the New Year event. */
import { FestivalSignView } from '#game/common/festival/FestivalList';

export class NewYearSignView extends FestivalSignView {}
