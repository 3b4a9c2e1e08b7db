/** A festival's presents, one for every day. Both festivals share them. */
import { Data } from '#game/data/Data';
import type { FestivalSignRow } from '#game/data/tables';
import { FestivalList } from './FestivalList';
import { festivalRows } from './record';

export class FestivalSignList extends FestivalList<FestivalSignRow> {
  protected readonly table = Data.snowSignConfig;

  /** Opens at the first present that waits, else at today's. */
  override onOpen() {
    super.onOpen();
    const { signCnt = 0, signGot } = Data.DEggData;
    this.list.scrollToIndex(festivalRows(this.table).findIndex(({ day }) => day >= signCnt || !signGot?.[day]));
  }
}
