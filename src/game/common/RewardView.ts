/** What a VIP box has brought. Opened through `showReward`; it looks and closes like every other reward popup. */
import { CommonRewardView, type RewardPopupData } from './CommonRewardView';

declare module '#game/module/ViewType' {
  interface ViewData {
    RewardView: RewardPopupData & { showType?: number; boxId?: number };
  }
}

export class RewardView extends CommonRewardView {}
