/** Opens the reward popups and the details of goods. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Rewards } from '#game/data/records';
import { LayerType } from '../LayerType';
import { UIView } from '../UIView';
import { type DataOf, ViewType } from '../ViewType';

/** With `toBag` the goods fly into the bag when the popup closes, else to the top bar. */
export function showRewardCommon(rewards: Rewards, toBag = false, showBag = true, onEnd?: () => void) {
  const data = { rewards, _isShowBag: toBag && showBag, _isToBag: toBag, _endFunc: onEnd };
  // Whoever waits for the popup goes on without it; the registry reports the failure.
  UIView._ins.showView(ViewType.CommonRewardView, LayerType.uiLayer, data).catch(() => onEnd?.());
  announceBalances();
}

export function showReward(data: DataOf<typeof ViewType.RewardView>) {
  UIView._ins.showView(ViewType.RewardView, LayerType.uiLayer, data);
  announceBalances();
}

export function showPreviewGoods<Goods extends { icon: string; num: number }>(goods: Goods | undefined) {
  if (goods) UIView._ins.showView(previewOf(goods.icon), LayerType.uiLayer, goods);
}

function previewOf(icon: string) {
  if (icon.includes('prop')) {
    // A choice box inside a choice box opens on top of the first.
    const isNested = UIView._ins.isShow(ViewType.PreviewGoodsExchange);
    return isNested ? ViewType.PreviewGoodsExchange2 : ViewType.PreviewGoodsExchange;
  }
  const isArtifact = icon === '_artifact_' || icon.includes('special') || icon.includes('heroArtifact');
  return isArtifact ? ViewType.PreviewGoodsArtifact : ViewType.PreviewGoods;
}

function announceBalances() {
  EventCenter.dispatchEvent(EventConst.UPDATE_COIN);
  EventCenter.dispatchEvent(EventConst.UPDATE_DIAMOND);
  EventCenter.dispatchEvent(EventConst.UPDATE_ENERGY);
}
