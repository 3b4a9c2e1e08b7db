/** The cook and his offers. */
import { partsOf, prefab } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { Cells, Dialog, Figure, Page } from '#game/common/widgets';
import { DrumstickOffer } from './boss/NewYearBossDrumstickItem';
import { beastInfo } from './boss/record';
import { NewYearBossDrumstickView } from './NewYearBossDrumstickView';

export default prefab(() => {
  const view = partsOf(NewYearBossDrumstickView);
  return (
    <Page name="NewYearBossDrumstickView">
      <NewYearBossDrumstickView parts={view} />
      <Dialog
        w={706}
        h={490}
        y={470}
        title="CJ_HD15"
        close={[NewYearBossDrumstickView, 'onClickClose']}
        peek={<Figure who="crumb" x={353} y={84} scale={0.92} />}
      >
        <Cells cells={view.BuyList} item={<DrumstickOffer />} x={353} y={256} gap={13} max={670} />
      </Dialog>
      <DialogBalances of={['gold', 'diamond', { goods: 'drumstick', count: () => beastInfo().drumstick }]} />
    </Page>
  );
});
