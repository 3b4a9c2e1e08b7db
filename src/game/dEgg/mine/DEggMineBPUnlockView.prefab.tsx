/** The offer of a pass, with nothing added. */
import { Label, prefab, ref } from '#engine';
import { PassOffer } from '#game/common/events';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Page } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { DEggMineBPUnlockView } from './DEggMineBPUnlockView';

export default prefab(() => {
  const [list, PriceLab] = [ref(BaseList<GoodsEntry>), ref(Label)];
  return (
    <Page name="DEggMineBPUnlockView">
      <DEggMineBPUnlockView {...{ list, PriceLab }} />
      <PassOffer
        title="mining_21"
        list={list}
        price={PriceLab}
        buy={[DEggMineBPUnlockView, 'onClickBtnBuy']}
        close={[DEggMineBPUnlockView, 'onClickClose']}
      />
    </Page>
  );
});
