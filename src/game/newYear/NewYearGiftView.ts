/** The packs of the New Year event, sold to its very end. */
import { FestivalList } from '#game/common/festival/FestivalList';
import { FestivalGiftItem } from '#game/common/festival/Packs';
import { Data } from '#game/data/Data';
import type { FestivalSaleRow } from '#game/data/tables';

export class NewYearGiftView extends FestivalList<FestivalSaleRow> {
  protected readonly table = Data.snowSalesConfig;
}

export class NewYearGiftItem extends FestivalGiftItem {
  protected readonly window = 'signCountDown';
}
