/** The popup of a VIP box, on the page of `CommonRewardView`. */
import { rewardPage } from './CommonRewardView.prefab';
import { RewardView } from './RewardView';

export { bundles } from './CommonRewardView.prefab';

export default rewardPage(RewardView);
