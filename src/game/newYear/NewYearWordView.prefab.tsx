/** A card for each trade. */
import { prefab } from '#engine';
import { LIST_BUNDLES, ListDialog } from '#game/common/festival/ListDialog';
import { Trade } from '#game/common/festival/Trade';
import { NewYearWordView } from './NewYearWordView';

export const bundles = LIST_BUNDLES;

export default prefab(() => <ListDialog View={NewYearWordView} title="CJ_HD32" item={<Trade shape="card" />} grid />);
