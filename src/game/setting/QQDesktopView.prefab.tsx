/** A picture of a phone with the game's shortcut, and the reward for adding one. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { BalancedText, CandyButton, Cells, color, Dialog, Page, Picture, Text, Well } from '#game/common/widgets';
import { QQDesktopView } from './QQDesktopView';

export const bundles = ['setting-presents'];

export default prefab(() => {
  const view = partsOf(QQDesktopView);
  return (
    <Page name="QQDesktopView">
      <Dialog title="DESKTOP_ADD" h={852} close={[QQDesktopView, 'onClickClose']}>
        <Picture path="images/setting/phone" x={36} y={70} w={548} h={270} />
        <BalancedText text="DESKTOP_WHY" x={310} y={390} w={548} h={90} />
        <Well name="rewards" x={40} y={446} w={540} h={164}>
          <Cells cells={view.RewardList} item={<GoodsCell />} x={270} y={82} gap={28} max={500} />
        </Well>
        <Text text="DESKTOP_THEN" x={310} y={640} size={24} anchor="middle" max={540} paint={color.muted} />
        <CandyButton
          name="btnSure"
          x={135}
          y={682}
          size={[350, 112]}
          text="DESKTOP_ADD"
          label={view.BtnLabel}
          click={[QQDesktopView, 'onClickBtnSure']}
          main
        />
      </Dialog>
      <QQDesktopView parts={view} />
    </Page>
  );
});
