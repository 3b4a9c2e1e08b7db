/** An invitation to write to the customer service. An unseen button of the host lies over the one shown here. */
import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, Dialog, Figure, Page } from '#game/common/widgets';
import { SettingCustomerView } from './SettingCustomerView';

export default prefab(() => {
  const view = partsOf(SettingCustomerView);
  return (
    <Page name="SettingCustomerView">
      <Dialog
        title="SERVICE_TITLE"
        w={600}
        h={390}
        y={490}
        peek={<Figure who="bubbles" x={300} y={62} scale={0.79} />}
        close={[SettingCustomerView, 'onClickClose']}
      >
        <BalancedText text="SERVICE_INVITATION" x={300} y={148} w={490} h={130} size={31} />
        <CandyButton
          name="sureBtn"
          ref={view.sureBtn}
          x={140}
          y={246}
          size={[320, 102]}
          mark="chat"
          text="SERVICE_ONLINE"
        />
      </Dialog>
      <SettingCustomerView parts={view} />
    </Page>
  );
});
