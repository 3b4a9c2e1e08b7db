/** What the screens of a chapter change call on `BattleView` when they end. */
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export interface ChapterHost {
  showNewMapRwd(): void;
  showDiffAni(): void;
  checkUnlock(): void;
}

export const homeScreen = () => UIView._ins.getViewComponent<ChapterHost>(ViewType.BattleView);
