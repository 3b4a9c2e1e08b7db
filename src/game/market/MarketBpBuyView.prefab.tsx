/** The dialog that sells the pass. */
import { Label, prefab, ref } from '#engine';
import { GoodsCell } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { CandyButton, Dialog, Even, List, Page, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { MarketBpBuyView } from './MarketBpBuyView';

export default prefab(() => {
  const [price, list] = [ref(Label), ref(BaseList<GoodsEntry>)];
  return (
    <Page name="MarketBpBuyView">
      <MarketBpBuyView {...{ price, list }} />
      <Dialog h={624} title="SHOP_FUFEI32" paint="violet" close={[MarketBpBuyView, 'onClickClose']}>
        <Even text="SHOP_FUFEI33" x={310} y={88} w={480} h={72} size={28} strong />
        <Well x={32} y={132} w={556} h={300} />
        <List
          list={list}
          item={<GoodsCell size={116} />}
          {...{ x: 35, y: 136, w: 550, h: 292, left: 19, top: 20, bottom: 16, spacingX: 16, spacingY: 20 }}
          grid
        />
        <CandyButton
          name="buy"
          x={135}
          y={462}
          size={[350, 108]}
          label={price}
          click={[MarketBpBuyView, 'onClickBuy']}
          main
        />
      </Dialog>
    </Page>
  );
});
