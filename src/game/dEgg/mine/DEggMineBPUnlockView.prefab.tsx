/** The common dialog that offers a pass, unchanged. */
import { partsOf, prefab } from '#engine';
import { PassOffer } from '#game/common/events';
import { Page } from '#game/common/widgets';
import { DEggMineBPUnlockView } from './DEggMineBPUnlockView';

export default prefab(() => {
  const view = partsOf(DEggMineBPUnlockView);
  return (
    <Page name="DEggMineBPUnlockView">
      <DEggMineBPUnlockView parts={view} />
      <PassOffer
        title="mining_21"
        list={view.list}
        price={view.PriceLab}
        buy={[DEggMineBPUnlockView, 'onClickBtnBuy']}
        close={[DEggMineBPUnlockView, 'onClickClose']}
      />
    </Page>
  );
});
