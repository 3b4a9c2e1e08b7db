/** What a patrol can find, in this chapter and in the next. */
import { getOnhookConfigByMap } from '#game/data/lookups/campaign';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { position } from './home/campaign';
import type { Find } from './idle/OnhookPreviewItem';

const STAGGER_SECONDS = 0.01;
const FINDS_IN_VIEW = 10;
/** The second tap of a double tap on its button must not close it again. */
const STAYS_SECONDS = 0.3;

export class OnhookPreviewView extends BaseView {
  now!: BaseList<Find>;
  next!: BaseList<Find>;

  onOpen() {
    const { track, map } = position();
    const row = getOnhookConfigByMap(track, map);
    showFinds(this.now, row?.nowProp);
    showFinds(this.next, row?.nextProp, row?.nextPropPromote);
    this.guard('close', STAYS_SECONDS);
  }

  onClickClose() {
    if (this.guard('close', 0)) super.onClickClose();
  }
}

function showFinds(list: BaseList<Find>, goods: string[] = [], promoted: number[] = []) {
  const finds: Find[] = goods.map((icon, index) => ({ icon, isUp: promoted[index] === 1 }));
  while (finds.length < FINDS_IN_VIEW) finds.push({ isUp: false });
  list.setDataProviderDelay(finds, false, STAGGER_SECONDS);
  // A list with nothing to scroll leaves its taps to "Tap anywhere to close".
  list.scrollView.enabled = finds.length > FINDS_IN_VIEW;
}
