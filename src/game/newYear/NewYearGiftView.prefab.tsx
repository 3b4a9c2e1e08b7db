/** The packs, one below the other. */
import { prefab } from '#engine';
import { LIST_BUNDLES } from '#game/common/festival/ListDialog';
import { PacksDialog } from '#game/common/festival/Packs';
import { NewYearGiftItem, NewYearGiftView } from './NewYearGiftView';

export const bundles = LIST_BUNDLES;

export default prefab(() => <PacksDialog View={NewYearGiftView} Item={NewYearGiftItem} title="CJ_HD33" />);
