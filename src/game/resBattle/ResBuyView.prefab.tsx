/** A row of goods and its price. */
import { Label, Node, prefab, ref, refs } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { Candy, CandyButton, Cells, color, Dialog, Figure, List, Page, Text, Well } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { BaseList } from '#game/module/BaseList';
import { ResBuyView } from './ResBuyView';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const [priceLab, TipLabel] = refs(Label, 2);
  const [buyButton, listContent, listView, listNode] = [ref(Candy), ref(BaseContent), ref(BaseList), ref(Node)];
  return (
    <Page name="ResBuyView">
      <ResBuyView {...{ priceLab, TipLabel, buyButton, listContent, listView, listNode }} />
      <Dialog
        h={440}
        title="SHOP_FUFEI5"
        close={[ResBuyView, 'onClickClose']}
        peek={<Figure who="meg" x={310} y={40} scale={0.84} />}
      >
        <Well x={32} y={72} w={556} h={164} />
        <Cells name="goods" cells={listContent} item={<GoodsCell size={124} />} x={310} y={154} gap={11} />
        <List
          ref={listNode}
          list={listView}
          item={<GoodsCell size={124} />}
          x={46}
          y={92}
          w={528}
          h={124}
          spacing={11}
          horizontal
        />
        <Text name="limit" label={TipLabel} anchor="middle" x={310} y={268} size={26} paint={color.muted} strong />
        <CandyButton
          name="buy"
          candy={buyButton}
          label={priceLab}
          x={130}
          y={298}
          size={[360, 104]}
          click={[ResBuyView, 'onClickBuy']}
        />
      </Dialog>
    </Page>
  );
});
