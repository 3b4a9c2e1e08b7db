/** The "Go" button of a task: leads to where the task can be done. */
import { updateData } from '#game/data/merge';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import {
  jumpToActivityView,
  jumpToBarrier,
  jumpToHeroView,
  jumpToMarketView,
  jumpToMatch,
  jumpToOnHook,
  jumpToShopView,
  jumpToSign,
  jumpToStatueView,
  jumpToTaskView,
} from '../jumps';
import { ShareManager } from '../ShareManager';

/** The jumps by their numbers, which a task's row names in `jump`. */
const JUMPS: Record<number, ((onShown?: () => void) => void) | undefined> = {
  1: () => jumpToMatch(),
  2: () => jumpToSign(),
  3: () => jumpToTaskView(),
  4: () => jumpToStatueView(),
  5: (onShown) => jumpToShopView(onShown),
  6: () => jumpToHeroView(),
  7: () => jumpToOnHook(),
  8: () => jumpToActivityView(),
  9: (onShown) => jumpToMarketView(onShown),
  10: () => jumpToBarrier(),
  11: shareDaily,
};

export function gotoTaskAim(aim: number, onShown?: () => void) {
  JUMPS[aim]?.(onShown);
}

/** The task counts whether or not the player goes through with the share. */
function shareDaily() {
  Http._ins.postReq(ServerMsg.stat_share, 'share=true', updateData);
  ShareManager._ins.share(undefined, undefined, undefined, undefined, undefined, true);
}
