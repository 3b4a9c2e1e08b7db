/** The dialog that sells challenges for gems. */
import { partsOf, prefab } from '#engine';
import { CandyButton, color, Dialog, Icon, Page, Text } from '#game/common/widgets';
import { PvpFightTipView } from './PvpFightTipView';

export default prefab(() => {
  const view = partsOf(PvpFightTipView);
  return (
    <Page name="PvpFightTipView">
      <PvpFightTipView parts={view} />
      <Dialog h={470} title="KF_JDC_31" close={[PvpFightTipView, 'onClickClose']}>
        <Icon icon="gem" x={232} y={126} size={92} />
        <Icon icon="arrowRight" x={310} y={126} size={50} />
        <Icon icon="battle" x={388} y={126} size={92} />
        <Text label={view.TextBuy} x={310} y={216} size={30} anchor="middle" max={550} rich strong />
        <Text label={view.RemainLab} x={310} y={262} size={26} anchor="middle" paint={color.muted} />
        <CandyButton
          name="confirm"
          x={145}
          y={318}
          size={[330, 104]}
          text="COMMON_CONFIRM"
          click={[PvpFightTipView, 'onClickBtnBuy']}
          main
        />
      </Dialog>
    </Page>
  );
});
