/** Seven days of luxury in one heap. */
import { Label, prefab, ref } from '#engine';
import { PassOffer } from '#game/common/events';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Page } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { NewZoneBuyView } from './NewZoneBuyView';

export default prefab(() => {
  const [list, price] = [ref(BaseList<GoodsEntry>), ref(Label)];
  return (
    <Page name="NewZoneBuyView">
      <NewZoneBuyView {...{ list, price }} />
      <PassOffer
        title="SD_HD_9"
        {...{ list, price }}
        buy={[NewZoneBuyView, 'onClickBuy']}
        close={[NewZoneBuyView, 'onClickClose']}
      />
    </Page>
  );
});
