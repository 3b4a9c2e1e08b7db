/** The question whether to restock the specials, the restocks left, and a button for players with or without VIP. */
import { partsOf, prefab } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { BalancedText, CandyButton, color, Dialog, Figure, Icon, Page, Text } from '#game/common/widgets';
import { ShopSaleRefView } from './ShopSaleRefView';

export default prefab(() => {
  const view = partsOf(ShopSaleRefView);
  const button = {
    name: 'refresh',
    x: 130,
    y: 214,
    size: [360, 104],
    click: [ShopSaleRefView, 'onClickRefresh'],
  } as const;
  return (
    <Page name="ShopSaleRefView">
      <ShopSaleRefView parts={view} />
      <Dialog
        h={360}
        title="SHOP_REFRESH"
        close={[ShopSaleRefView, 'onClickClose']}
        peek={<Figure who="pepper" x={310} y={40} scale={0.86} />}
      >
        <BalancedText text="SHOP_RESTOCK_ASK" x={310} y={110} w={540} h={76} size={30} strong />
        <Text name="left" label={view.cntLab} x={310} y={174} anchor="middle" paint={color.muted} rich strong />
        <CandyButton {...button} ref={view.norNode} text="QUICK_REFRESH" mark="camera" />
        <CandyButton {...button} ref={view.vipNode} text="VIP_PRIVILEGE">
          <Icon icon="crown" x={30} y={0} size={72} turn={-14} />
        </CandyButton>
      </Dialog>
      <DialogBalances of={['gold', 'diamond']} />
    </Page>
  );
});
