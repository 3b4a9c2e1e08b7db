/** A present for every day of the snow festival. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { Data } from '#game/data/Data';
import type { FestivalSignRow } from '#game/data/tables';

export class DEggSignView extends FestivalList<FestivalSignRow> {
  protected readonly table = Data.snowSignConfig;
}
