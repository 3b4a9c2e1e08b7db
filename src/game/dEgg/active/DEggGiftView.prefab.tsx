/** The festival's packs for sale, one below the other. */
import { prefab } from '#engine';
import { LIST_BUNDLES } from '#game/common/festival/ListDialog';
import { PacksDialog } from '#game/common/festival/Packs';
import { DEggGiftItem, DEggGiftView } from './DEggGiftView';

export const bundles = LIST_BUNDLES;

export default prefab(() => <PacksDialog View={DEggGiftView} Item={DEggGiftItem} title="christma_21" />);
