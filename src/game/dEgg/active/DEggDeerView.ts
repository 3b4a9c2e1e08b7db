/** The draw of the snow festival: the reindeer gets grass and gives presents. */
import { DrawView } from '#game/common/festival/DrawView';
import type { DrawKind } from '#game/common/festival/draw';
import { ViewType } from '#game/module/ViewType';

export const FEEDING: DrawKind = {
  goods: 'christmas_7',
  page: ViewType.DEggDeerView,
  cards: ViewType.DEggGetView,
  hint: 'christma_27',
  lack: 'christma_65',
  lackAgain: 'christma_50',
  countsFrom: 2,
};

export class DEggDeerView extends DrawView {
  protected readonly kind = FEEDING;
  protected readonly giverPaths: [string, string] = ['images/festival/reindeer-hungry', 'images/festival/reindeer-fed'];
}
