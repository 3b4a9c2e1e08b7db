/** A present for every day of the snow festival. */
import { FestivalSignView } from '#game/common/festival/FestivalList';

export class DEggSignView extends FestivalSignView {}
