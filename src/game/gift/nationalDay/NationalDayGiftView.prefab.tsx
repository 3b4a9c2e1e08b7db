/** The paid packs, two side by side. */
import { partsOf, prefab } from '#engine';
import { Dialog, List, Page } from '#game/common/widgets';
import { Crate } from '../Crate';
import { NationalDayGiftView } from './NationalDayGiftView';
import { NationalDayGiftBoxItem } from './packs/NationalDayGiftBoxItem';

export const bundles = ['holiday', 'icons-cells', 'icons-goods', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(NationalDayGiftView);
  return (
    <Page name="NationalDayGiftView">
      <NationalDayGiftView parts={view} />
      <Dialog w={690} h={668} title="activity_national16" close={[NationalDayGiftView, 'onClickClose']}>
        <List
          list={view.GiftNode}
          item={<Crate Item={NationalDayGiftBoxItem} w={306} soldFor="money" />}
          x={25}
          y={58}
          w={640}
          h={574}
          left={8}
          top={8}
          spacingX={12}
          spacingY={12}
          grid
        />
      </Dialog>
    </Page>
  );
});
