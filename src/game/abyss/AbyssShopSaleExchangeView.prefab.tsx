/** The chest with its contents and its price. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { DialogBalances } from '#game/common/DialogBalances';
import { INNER, ItemHead } from '#game/common/previews/ItemHead';
import { Dialog, List, Page, Well } from '#game/common/widgets';
import { AbyssShopSaleExchangeView } from './AbyssShopSaleExchangeView';
import { BuyButton } from './shop/BuyButton';

export default prefab(() => {
  const view = partsOf(AbyssShopSaleExchangeView);
  return (
    <Page name="AbyssShopSaleExchangeView">
      <AbyssShopSaleExchangeView parts={view} />
      <Dialog
        h={834}
        title="HERO_BUFF_436"
        close={[AbyssShopSaleExchangeView, 'onClickClose']}
        stretched={<BuyButton view={view} />}
      >
        <ItemHead summary={view.summary} wellHeight={116} />
        <Well {...INNER} y={368} h={302}>
          <List
            list={view.exchangeList}
            item={<GoodsCell />}
            x={2}
            y={4}
            w={INNER.w - 4}
            h={296}
            spacingX={8}
            spacingY={16}
            left={12}
            top={13}
            bottom={16}
            grid
          />
        </Well>
      </Dialog>
      <DialogBalances of={['diamond']} first={view.balance} />
    </Page>
  );
});
