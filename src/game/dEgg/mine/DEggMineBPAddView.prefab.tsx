/** The dialog with the chest's possible contents, in two rows. */
import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, Cells, color, Dialog, Page, Text, Well } from '#game/common/widgets';
import { DEggMineBPAddView } from './DEggMineBPAddView';
import { ChestGoods } from './pass/DEggMineBPAddItem';

export default prefab(() => {
  const view = partsOf(DEggMineBPAddView);
  return (
    <Page name="DEggMineBPAddView">
      <DEggMineBPAddView parts={view} />
      <Dialog h={676} title="christma_51" close={[DEggMineBPAddView, 'onClickClose']}>
        <Text text="christma_54" x={310} y={84} size={27} anchor="middle" paint={color.muted} max={540} strong />
        <Well x={32} y={116} w={556} h={354} />
        <Cells cells={view.RwdList} item={<ChestGoods />} x={310} y={298} w={520} gap={20} gapY={16} />
        <BalancedText
          name="tip"
          ref={view.TipNode}
          text="christma_55"
          x={310}
          y={560}
          w={500}
          h={110}
          size={28}
          paint="#d8352f"
          strong
        />
        <CandyButton
          name="claim"
          ref={view.BtnGot}
          x={120}
          y={506}
          text="COMMON_GET_RWD"
          size="large"
          click={[DEggMineBPAddView, 'onClickBtnGot']}
        />
      </Dialog>
    </Page>
  );
});
