/** A present for every day of the New Year event. */
import { FestivalSignList } from '#game/common/festival/FestivalSignList';

export class NewYearSignView extends FestivalSignList {}
