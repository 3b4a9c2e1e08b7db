import { prefab } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { ResHelpView } from './ResHelpView';

export default prefab(() => (
  <Page name="ResHelpView">
    <ResHelpView />
    <RulesDialog rules={['HD_SJ11', 'HD_SJ12', 'HD_SJ13', 'HD_SJ14']} close={[ResHelpView, 'onClickClose']} />
  </Page>
));
