/** The days of the sign-in, as rows. */
import { prefab } from '#engine';
import { LIST_BUNDLES, ListDialog } from '#game/common/festival/ListDialog';
import { SignDay } from '#game/common/festival/SignDay';
import { DEggSignView } from './DEggSignView';

export const bundles = LIST_BUNDLES;

export default prefab(() => <ListDialog View={DEggSignView} title="christma_19" item={<SignDay shape="row" />} />);
