/** The question before something precious is sold. */

import { prefab } from '#engine';
import { BalancedText, Page, Question } from '#game/common/widgets';
import { BlacksmithHighSaleView } from './BlacksmithHighSaleView';
import { PeekingSmith } from './parts/PeekingSmith';

export default prefab(() => (
  <Page name="BlacksmithHighSaleView">
    <BlacksmithHighSaleView />
    <Question h={376} confirm={[BlacksmithHighSaleView, 'onClickConfirm']} peek={<PeekingSmith />}>
      <BalancedText text="TJP_158" x={300} y={130} w={480} h={150} size={31} />
    </Question>
  </Page>
));
