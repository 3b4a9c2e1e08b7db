/** Opens the reward popups, one after another, and the details of goods. */
import { EditBox } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Rewards } from '#game/data/records';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { LayerType } from '../LayerType';
import { UIView } from '../UIView';
import { type DataOf, ViewType } from '../ViewType';

interface Popup {
  /** The popup calls `_endFunc` whichever way it closes. */
  open(_endFunc: () => void): Promise<void>;
  onEnd?(): void;
  generation: number;
}

/** The oldest first. */
const waiting: Popup[] = [];
let shown: Popup | undefined;

/**
 * With `toBag` the goods fly into the bag when the popup closes, else to the top bar.
 * `onEnd` is called after the popup, which may have to wait for others.
 */
export function showRewardCommon(rewards: Rewards, toBag = false, showBag = true, onEnd?: () => void) {
  const data = { rewards, _isShowBag: toBag && showBag, _isToBag: toBag };
  const open = (_endFunc: () => void) =>
    UIView._ins.showView(ViewType.CommonRewardView, LayerType.uiLayer, { ...data, _endFunc });
  showInTurn({ open, onEnd, generation: currentGeneration() });
}

export function showReward(data: DataOf<typeof ViewType.RewardView>) {
  const open = (_endFunc: () => void) =>
    UIView._ins.showView(ViewType.RewardView, LayerType.uiLayer, { ...data, _endFunc });
  showInTurn({ open, generation: currentGeneration() });
}

/** A reward popup is up, loading or waiting. `CHECK_UNLOCK` follows the last. */
export const areRewardsDue = () => shown !== undefined || waiting.length > 0;

/** Brings the popup to the front when another screen has opened over it: all later popups wait for this one. */
export function bringRewardForward() {
  // The new hero of a reward stays above it.
  for (const path of [ViewType.CommonRewardView, ViewType.RewardView, ViewType.ShopHighQView])
    if (UIView._ins.isShow(path)) UIView._ins.changeViewOrder(path, LayerType.uiLayer);
}

function showInTurn(popup: Popup) {
  waiting.push(popup);
  showNext();
  announceBalances();
}

function showNext() {
  // A popup that is closing leaves the registry only after its callback.
  if (isAnyOpen()) return bringRewardForward();
  if (shown) return;
  // A popup would close the keyboard, and the player's next letters would be taps on the game.
  if (EditBox.isTyping) return EditBox.afterTyping(showNext);
  // The screens that waited for an earlier login's popups have gone with it.
  while (waiting.length > 0 && !isCurrentGeneration(waiting[0].generation)) waiting.shift();
  const popup = waiting.shift();
  if (!popup) return;
  shown = popup;
  const end = () => {
    if (shown !== popup) return;
    shown = undefined;
    // The check for unlocks has run by then.
    queueMicrotask(showNext);
    popup.onEnd?.();
  };
  // If a popup does not open, its caller goes on without it; the registry reports a failure.
  const goOn = () => {
    end();
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
  };
  popup.open(end).then(() => isAnyOpen() || goOn(), goOn);
}

const isAnyOpen = () => UIView._ins.isShow(ViewType.CommonRewardView) || UIView._ins.isShow(ViewType.RewardView);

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
