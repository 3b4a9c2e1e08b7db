import { prefab } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { PetHelpView } from './PetHelpView';

const RULES = ['CH_XT_28', 'CH_XT_29', 'CH_XT_30', 'CH_XT_31', 'CH_XT_32', 'CH_XT_33'];

export default prefab(() => (
  <Page name="PetHelpView">
    <PetHelpView />
    <RulesDialog rules={RULES} close={[PetHelpView, 'onClickClose']} />
  </Page>
));
