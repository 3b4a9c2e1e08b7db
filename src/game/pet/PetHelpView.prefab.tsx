/** Six numbered rules in a well. */
import { prefab } from '#engine';
import { Dialog, Page, Paragraph, Text, Well } from '#game/common/widgets';
import { PetHelpView } from './PetHelpView';

const RULES = ['CH_XT_28', 'CH_XT_29', 'CH_XT_30', 'CH_XT_31', 'CH_XT_32', 'CH_XT_33'];
const STEP = 122;

export default prefab(() => (
  <Page name="PetHelpView">
    <PetHelpView />
    <Dialog h={910} title="COMMON_RULE_TITLE" close={[PetHelpView, 'onClickClose']}>
      <Well x={32} y={70} w={556} h={780}>
        {RULES.map((text, index) => (
          <>
            <Text string={`${index + 1}.`} x={22} y={42 + index * STEP} size={27} strong />
            <Paragraph text={text} x={62} y={42 + index * STEP} w={470} h={STEP - 12} size={27} />
          </>
        ))}
      </Well>
    </Dialog>
  </Page>
));
