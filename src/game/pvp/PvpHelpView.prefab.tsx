import { prefab } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { PvpHelpView } from './PvpHelpView';

const RULES = ['KF_JDC_41', 'KF_JDC_42', 'KF_JDC_43', 'KF_JDC_44', 'KF_JDC_45', 'KF_JDC_46'];

export default prefab(() => (
  <Page name="PvpHelpView">
    <PvpHelpView />
    <RulesDialog rules={RULES} step={130} close={[PvpHelpView, 'onClickClose']} />
  </Page>
));
