/** All star boxes. Each can be claimed once the sum of stars up to it is reached. */
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { withThresholds } from '#game/rules/eliteStars';
import type { BoxEntry } from './EliteBoxItem';

export class EliteBoxView extends ClosableView {
  list!: BaseList<BoxEntry>;

  onOpen() {
    const boxes = getBaseList();
    this.list.setDataProvider(boxes);
    this.list.scrollToIndex(boxes.findIndex(({ _got }) => !_got) - 2);
  }

  registerEvent() {
    this.follow(['counterpart'], this.refresh);
    this.listen(EventConst.UPDATE_ELITE_BOX_VIEW, this.refresh);
  }

  private refresh() {
    this.list.refreshItems(getBaseList());
  }
}

function getBaseList(): BoxEntry[] {
  const { totalStar, boxOpen } = Data.CounterpartData;
  const boxes = withThresholds(Data.counterpartStarBoxesConfig);
  return boxes.map((box) => ({ ...box, _totalStar: totalStar, _got: Boolean(boxOpen[box.id]) }));
}
