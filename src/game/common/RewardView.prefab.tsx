import { rewardPage } from './CommonRewardView.prefab';
import { RewardView } from './RewardView';

export { bundles } from './CommonRewardView.prefab';

export default rewardPage(RewardView);
