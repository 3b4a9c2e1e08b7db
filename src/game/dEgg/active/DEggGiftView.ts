/** The packs of the snow festival, sold as long as the golems can be fought. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { FestivalGiftItem } from '#game/common/festival/Packs';
import { Data } from '#game/data/Data';
import type { FestivalSaleRow } from '#game/data/tables';

export class DEggGiftView extends FestivalList<FestivalSaleRow> {
  protected readonly table = Data.snowSalesConfig;
}

export class DEggGiftItem extends FestivalGiftItem {
  protected readonly window = 'battleCountDown';
}
