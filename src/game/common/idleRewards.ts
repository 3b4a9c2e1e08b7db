/** What the patrol has earned while the player was away, and the way to its screen. */
import { Data } from '#game/data/Data';
import type { Rewards } from '#game/data/records';
import { amount, pairOf, recordWith, rewards } from '#game/data/shapes';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

export interface IdleIncome {
  hangTime: number;
  rewards: Rewards;
  /** An hour's income. */
  production: [gold: number, exp: number];
}

const idleIncome = recordWith<IdleIncome>({
  hangTime: amount,
  rewards,
  production: pairOf(amount),
});

/** Nothing opens if the screen that asked has closed before the answer. */
export function openIdleRewards(lock: RequestLock, from: { isOpen: boolean }) {
  const open = expecting(idleIncome, (answer) => {
    Data.PlayerData.hangup_time = answer.hangTime;
    if (from.isOpen) UIView._ins.showView(ViewType.OnhookView, LayerType.uiLayer, answer);
  });
  lock.getReq(ServerMsg.hangup_rewards_show, '', open);
}
