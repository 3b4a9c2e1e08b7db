/** The dialog that announces an update. */
import { prefab } from '#engine';
import { UpdateTipView } from './UpdateTipView';
import { BalancedText, CandyButton, Dialog, Figure, Page, Well } from './widgets';

export default prefab(() => (
  <Page name="UpdateTipView">
    <UpdateTipView />
    <Dialog w={600} h={560} title="UPDATE_TITLE">
      <Well x={50} y={70} w={500} h={190} />
      <Figure who="boom" animation="walk" x={200} y={244} scale={0.54} shadow={44} />
      <Figure who="pail" x={390} y={244} scale={0.52} shadow={44} flip />
      <BalancedText text="UPDATE_DESC" x={300} y={336} w={500} h={130} size={29} />
      <CandyButton
        name="confirm"
        x={150}
        y={420}
        size={[300, 96]}
        text="COMMON_CONFIRM"
        click={[UpdateTipView, 'onClickUpdate']}
        main
      />
    </Dialog>
  </Page>
));
