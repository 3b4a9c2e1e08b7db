/** The plain reward popup, on the page of `CommonRewardView`. */
import { rewardPage } from './CommonRewardView.prefab';
import { RewardView } from './RewardView';

export { bundles } from './CommonRewardView.prefab';

export default rewardPage(RewardView);
