/** The time to the next orders, the scrolls, and three panels. */
import { partsOf, prefab, refs } from '#engine';
import { BalancePill, Dialog, Page } from '#game/common/widgets';
import { BlacksmithOrderView } from './BlacksmithOrderView';
import { ORDER_PANEL, OrderPanel, OrderPanelPart } from './orders/OrderPanel';
import { ClockPlate } from './parts/ClockPlate';

export default prefab(() => {
  const view = partsOf(BlacksmithOrderView);
  const panels = refs(OrderPanel, 3);
  return (
    <Page name="BlacksmithOrderView">
      <BlacksmithOrderView parts={view} panels={panels} />
      <Dialog w={690} h={922} title="TJP_70" close={[BlacksmithOrderView, 'onClickClose']}>
        <ClockPlate label={view.time} x={25} y={98} />
        <BalancePill name="scrolls" goods="refresh" x={484} y={70} w={180} more={[BlacksmithOrderView, 'onClickAdd']} />
        {panels.map((panel, i) => (
          <OrderPanelPart
            name={`order${i + 1}`}
            panel={panel}
            x={25}
            y={150 + i * (ORDER_PANEL.h + 14)}
            onRefresh={[BlacksmithOrderView, 'onClickRefresh', String(i + 1)]}
            onClaim={[BlacksmithOrderView, 'onClickClaim', String(i + 1)]}
          />
        ))}
      </Dialog>
    </Page>
  );
});
