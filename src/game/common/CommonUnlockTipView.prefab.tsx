/** A dialog that tells what it takes to open something. */
import { partsOf, prefab } from '#engine';
import { CommonUnlockTipView } from './CommonUnlockTipView';
import { BalancedText, CandyButton, color, Dialog, Icon, Page, Row, Slab, Text } from './widgets';

export default prefab(() => {
  const view = partsOf(CommonUnlockTipView);
  return (
    <Page name="CommonUnlockTipView">
      <CommonUnlockTipView parts={view} />
      <Dialog w={600} h={560} titleLabel={view.Title}>
        <Slab x={235} y={70} w={130} h={122} radius={42} paint="#d9cfe6" cut={8} />
        <Icon icon="lock" x={300} y={130} size={86} />
        <BalancedText label={view.Desc} x={300} y={268} w={510} h={140} paint={color.muted} />
        <Row x={40} y={346} w={520} h={70} paint="#fff0b8">
          <Text label={view.UnlockDesc} x={260} y={33} size={28} anchor="middle" max={480} strong />
        </Row>
        <CandyButton
          name="confirm"
          x={165}
          y={432}
          text="COMMON_CONFIRM"
          click={[CommonUnlockTipView, 'onClickBtnSure']}
          main
        />
      </Dialog>
    </Page>
  );
});
