/** Exchanges goods of the New Year event for something better. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { Data } from '#game/data/Data';
import type { FestivalExchangeRow } from '#game/data/tables';

export class NewYearWordView extends FestivalList<FestivalExchangeRow> {
  protected readonly table = Data.snowExchangesConfig;
}
