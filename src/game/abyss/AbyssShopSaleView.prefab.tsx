/** The goods for sale, how many the player has, and what they cost. */
import { partsOf, prefab } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { ItemHead } from '#game/common/previews/ItemHead';
import { color, Dialog, Page, Title } from '#game/common/widgets';
import { AbyssShopSaleView } from './AbyssShopSaleView';
import { BuyButton } from './shop/BuyButton';

export default prefab(() => {
  const view = partsOf(AbyssShopSaleView);
  return (
    <Page name="AbyssShopSaleView">
      <AbyssShopSaleView parts={view} />
      <Dialog
        ref={view.panel}
        h={548}
        title="GOODS_XINXI_2"
        close={[AbyssShopSaleView, 'onClickClose']}
        stretched={<BuyButton view={view} />}
      >
        <ItemHead summary={view.summary} wellHeight={150} />
        <Title name="tip" label={view.tipLab} x={310} y={422} size={30} paint={color.gain} max={540} />
      </Dialog>
      <DialogBalances of={['diamond']} first={view.balance} />
    </Page>
  );
});
