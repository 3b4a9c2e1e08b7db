/** A present for every day of the New Year event. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { Data } from '#game/data/Data';
import type { FestivalSignRow } from '#game/data/tables';

export class NewYearSignView extends FestivalList<FestivalSignRow> {
  protected readonly table = Data.snowSignConfig;
}
