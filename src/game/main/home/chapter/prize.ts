/** A beaten chapter ends with its prize, which the goals pay, and only then leads on. */
import type { Node } from '#engine';
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { FingerShow } from '../../FingerShow';
import { wayForward } from '../campaign';
import { placeAt } from '../Hand';

const CHAPTERS_WITH_HAND = [1, 2];

export const isPrizeWaiting = () => wayForward() === 'nextChapter' && Data.NoviceGoalData.dot > 0;

/** The hand that leads the first players over to the next chapter. `home` is the space of its place. */
export function pointOnwards(home: Node, claim: Node, next: Node) {
  const views = UIView._ins;
  if (wayForward() !== 'nextChapter' || !CHAPTERS_WITH_HAND.includes(Data.barrierData.map)) {
    return views.destroyView(ViewType.FingerShow);
  }
  const place = placeAt(isPrizeWaiting() ? claim : next, home);
  const hand = views.getViewComponent<FingerShow>(ViewType.FingerShow);
  const withoutMask = true;
  if (hand && views.isShow(ViewType.FingerShow)) hand.pointAt(place);
  else views.showView(ViewType.FingerShow, LayerType.uiLayer, place, withoutMask);
}
