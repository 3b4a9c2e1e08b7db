/** The dialog that sells the pass. */
import { Label, prefab, ref } from '#engine';
import { PassOffer } from '#game/common/events';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Page } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { MarketBpBuyView } from './MarketBpBuyView';

export default prefab(() => {
  const parts = { price: ref(Label), list: ref(BaseList<GoodsEntry>) };
  return (
    <Page name="MarketBpBuyView">
      <MarketBpBuyView {...parts} />
      <PassOffer
        {...parts}
        title="SHOP_FUFEI32"
        buy={[MarketBpBuyView, 'onClickBuy']}
        close={[MarketBpBuyView, 'onClickClose']}
      />
    </Page>
  );
});
