/** The dialog that sells the luxury pack. */
import { partsOf, prefab } from '#engine';
import { PassOffer } from '#game/common/events';
import { Page } from '#game/common/widgets';
import { NewZoneBuyView } from './NewZoneBuyView';

export default prefab(() => {
  const view = partsOf(NewZoneBuyView);
  return (
    <Page name="NewZoneBuyView">
      <NewZoneBuyView parts={view} />
      <PassOffer
        title="SD_HD_9"
        list={view.list}
        price={view.price}
        buy={[NewZoneBuyView, 'onClickBuy']}
        close={[NewZoneBuyView, 'onClickClose']}
      />
    </Page>
  );
});
