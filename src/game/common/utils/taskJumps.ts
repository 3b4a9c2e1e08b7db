/** The "Go" button of a task: leads to where the task can be done. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import type { Changes } from '#game/data/records';
import { ViewManager } from '#game/module/ViewManager';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { ShareManager } from '#game/platform/ShareManager';

/** By the `jump` of the task's row. */
const JUMPS: Record<number, ((onShown?: () => void) => void) | undefined> = {
  1: () => ViewManager._ins.jumpToMatch(),
  2: () => ViewManager._ins.jumpToSign(),
  3: () => ViewManager._ins.jumpToTaskView(),
  4: () => ViewManager._ins.jumpToStatueView(),
  5: (onShown) => ViewManager._ins.jumpToShopView(onShown),
  6: () => ViewManager._ins.jumpToHeroView(),
  7: () => ViewManager._ins.jumpToOnHook(),
  8: () => ViewManager._ins.jumpToActivityView(),
  9: (onShown) => ViewManager._ins.jumpToMarketView(onShown),
  10: () => ViewManager._ins.jumpToBarrier(),
  11: shareDaily,
};

export function gotoTaskAim(aim: number, onShown?: () => void) {
  JUMPS[aim]?.(onShown);
}

/** The task counts whether or not the player goes through with the share. */
function shareDaily() {
  Http._ins.postReq<Changes>(ServerMsg.stat_share, 'share=true', (changes) => {
    updateData(changes);
    ViewManager._ins.updateMenuRed();
    EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
  });
  ShareManager._ins.share(undefined, undefined, undefined, undefined, undefined, true);
}
