/** The well of the golden fish, which gives presents for Pray Stones. */
import { DrawView } from '#game/common/festival/DrawView';
import type { DrawKind } from '#game/common/festival/draw';
import { ViewType } from '#game/module/ViewType';

export const PRAYING: DrawKind = {
  goods: 'year_3',
  page: ViewType.NewYearWishView,
  cards: ViewType.NewYearGetView,
  hint: 'CJ_HD36',
  lack: 'CJ_HD65',
  lackAgain: 'CJ_HD65',
  countsFrom: 1,
};

export class NewYearWishView extends DrawView {
  protected readonly kind = PRAYING;
  protected readonly giverPaths: [string, string] = ['images/festival/well-waiting', 'images/festival/well-granted'];
}
