/** The question before the silver shop is restocked, and its price. */
import { partsOf, prefab } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { BalancedText, Dialog, Figure, Page, PaidButton } from '#game/common/widgets';
import { AbyssShopRefView } from './AbyssShopRefView';

export default prefab(() => {
  const view = partsOf(AbyssShopRefView);
  return (
    <Page name="AbyssShopRefView">
      <AbyssShopRefView parts={view} />
      <Dialog
        h={340}
        title="SHOP_REFRESH"
        close={[AbyssShopRefView, 'onClickClose']}
        peek={<Figure who="ladle" x={310} y={40} scale={0.86} />}
      >
        <BalancedText name="question" label={view.question} x={310} y={126} w={520} h={100} size={31} strong />
        <PaidButton
          name="refresh"
          x={110}
          y={196}
          size={[400, 108]}
          text="QUICK_REFRESH"
          mark="gem"
          amount={{ label: view.costLab }}
          click={[AbyssShopRefView, 'onClickRefresh']}
          main
        />
      </Dialog>
      <DialogBalances of={['gold', 'diamond']} />
    </Page>
  );
});
