/** A present for every day of the snow festival. */
import { FestivalSignList } from '#game/common/festival/FestivalSignList';

export class DEggSignView extends FestivalSignList {}
