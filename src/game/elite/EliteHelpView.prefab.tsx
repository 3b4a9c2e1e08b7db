import { prefab } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { EliteHelpView } from './EliteHelpView';

export default prefab(() => (
  <Page name="EliteHelpView">
    <EliteHelpView />
    <RulesDialog
      rules={['Elite_17', 'Elite_18', 'Elite_19', 'Elite_20', 'Elite_21']}
      close={[EliteHelpView, 'onClickClose']}
    />
  </Page>
));
