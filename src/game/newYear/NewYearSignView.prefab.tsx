/** A card for each day, with its present. */
import { prefab } from '#engine';
import { LIST_BUNDLES, ListDialog } from '#game/common/festival/ListDialog';
import { SignDay } from '#game/common/festival/SignDay';
import { NewYearSignView } from './NewYearSignView';

export const bundles = LIST_BUNDLES;

export default prefab(() => <ListDialog View={NewYearSignView} title="CJ_HD31" item={<SignDay shape="card" />} grid />);
