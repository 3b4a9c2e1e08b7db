/** The exchange's trades, as rows. */
import { prefab } from '#engine';
import { LIST_BUNDLES, ListDialog } from '#game/common/festival/ListDialog';
import { Trade } from '#game/common/festival/Trade';
import { color, Text } from '#game/common/widgets';
import { DEggExchangeView } from './DEggExchangeView';

export const bundles = LIST_BUNDLES;

export default prefab(() => (
  <ListDialog View={DEggExchangeView} title="christma_18" item={<Trade shape="row" />}>
    <Text text="christma_28" x={351} y={88} size={26} anchor="middle" max={620} paint={color.muted} strong />
  </ListDialog>
));
