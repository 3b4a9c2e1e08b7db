/** One question. */

import { prefab } from '#engine';
import { Even, Page, Question } from '#game/common/widgets';
import { BlacksmithHighSaleView } from './BlacksmithHighSaleView';

export default prefab(() => (
  <Page name="BlacksmithHighSaleView">
    <BlacksmithHighSaleView />
    <Question h={376} confirm={[BlacksmithHighSaleView, 'onClickConfirm']}>
      <Even text="TJP_158" x={300} y={130} w={480} h={150} size={31} />
    </Question>
  </Page>
));
