/** The exchange of the snow festival. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { Data } from '#game/data/Data';
import type { FestivalExchangeRow } from '#game/data/tables';

export class DEggExchangeView extends FestivalList<FestivalExchangeRow> {
  protected readonly table = Data.snowExchangesConfig;
}
