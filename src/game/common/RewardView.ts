/** What a VIP box has brought. Opened through `showReward`; it looks and closes like every other reward popup. */
import type { Rewards } from '#game/data/records';
import { CommonRewardView } from './CommonRewardView';

declare module '#game/module/ViewType' {
  interface ViewData {
    RewardView: { rewards: Rewards; showType?: number; boxId?: number };
  }
}

export class RewardView extends CommonRewardView {}
