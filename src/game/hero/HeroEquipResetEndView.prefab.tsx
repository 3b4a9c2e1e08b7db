/** The page that shows what the reset of a piece of equipment has given back. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { Triumph } from '#game/common/triumph/Triumph';
import { Cells, Figure, Page, Paper } from '#game/common/widgets';
import { HeroEquipResetEndView } from './HeroEquipResetEndView';

export const bundles = ['icons-cells', 'icons-goods', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(HeroEquipResetEndView);
  return (
    <Page name="HeroEquipResetEndView">
      <HeroEquipResetEndView parts={view} />
      <Triumph
        paint="#3f8fd8"
        text="COMMON_CONGRA"
        closeHint={view.closeHint}
        hintY={1086}
        close={[HeroEquipResetEndView, 'onClickClose']}
      >
        <Figure skeleton={view.owner} x={375} y={700} scale={1.15} shadow={84} />
        <Paper x={25} y={766} w={700} h={260} />
        <Cells name="refund" cells={view.cells} x={375} y={890} gap={16} max={668} item={<GoodsCell size={148} />} />
      </Triumph>
    </Page>
  );
});
