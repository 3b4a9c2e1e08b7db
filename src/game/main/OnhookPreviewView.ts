/** What a patrol can find, in this chapter and in the next. */
import { landOf } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { Data } from '#game/data/Data';
import { getOnhookConfigByMap } from '#game/data/lookups/campaign';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { currentPosition } from './home/campaign';
import type { Find } from './idle/OnhookPreviewItem';

const STAGGER_SECONDS = 0.01;
const FINDS_IN_VIEW = 6;

export class OnhookPreviewView extends ClosableView {
  now!: BaseList<Find>;
  next!: BaseList<Find>;
  nowLand!: Scenery;
  nextLand!: Scenery;

  onOpen() {
    const { track, map } = currentPosition();
    const row = getOnhookConfigByMap(track, map);
    showFinds(this.now, row?.nowProp);
    showFinds(this.next, row?.nextProp, row?.nextPropPromote);
    this.nowLand.place = landOfChapter(map);
    this.nextLand.place = landOfChapter(map + 1);
  }
}

/**
 * The place of a chapter, which is the same on every track. The last chapter is followed by the first of the next
 * track.
 */
const landOfChapter = (chapter: number) =>
  landOf(Data.barrierConfig.find(({ map }) => map === chapter)?.battleMap ?? 1);

function showFinds(list: BaseList<Find>, goods: string[] = [], promoted: number[] = []) {
  const finds: Find[] = goods.map((icon, index) => ({ icon, isUp: promoted[index] === 1 }));
  while (finds.length < FINDS_IN_VIEW) finds.push({ isUp: false });
  list.setDataProviderDelay(finds, false, STAGGER_SECONDS);
  // A list with nothing to scroll leaves its taps to "Tap anywhere to close".
  list.scrollView.enabled = finds.length > FINDS_IN_VIEW;
}
