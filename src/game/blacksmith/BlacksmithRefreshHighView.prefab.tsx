/** The question before an advanced order is swapped for another. */

import { prefab } from '#engine';
import { BalancedText, Page, Question } from '#game/common/widgets';
import { BlacksmithRefreshHighView } from './BlacksmithRefreshHighView';
import { PeekingSmith } from './parts/PeekingSmith';

export default prefab(() => (
  <Page name="BlacksmithRefreshHighView">
    <BlacksmithRefreshHighView />
    <Question title="TJP_4" confirm={[BlacksmithRefreshHighView, 'onClickConfirm']} peek={<PeekingSmith />}>
      <BalancedText text="TJP_1" x={300} y={154} w={500} h={160} size={31} />
    </Question>
  </Page>
));
