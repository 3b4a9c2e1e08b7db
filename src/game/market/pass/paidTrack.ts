/** The pass's second track, which is bought season by season. */
import { Data } from '#game/data/Data';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export const ownsPass = () => Data.VipData.bp === Data.PlayerData.battlePass.seasonGrade;

export function offerPass() {
  playClickSound();
  if (!ownsPass()) UIView._ins.showView(ViewType.MarketBpBuyView, LayerType.uiLayer);
}
