/** The dialog with the chest's possible contents. Two rows are in sight; more can be scrolled to. */
import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, color, Dialog, List, Page, Text, Well } from '#game/common/widgets';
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
        <List
          list={view.RwdList}
          item={<ChestGoods />}
          x={35}
          y={120}
          w={550}
          h={346}
          top={22}
          bottom={12}
          spacingX={20}
          spacingY={16}
          grid
          isCentered
        />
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
