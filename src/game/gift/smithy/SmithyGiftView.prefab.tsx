/** The daily deal with bread. */
import { prefab } from '#engine';
import { DailyDealPage } from '#game/common/DailyDeal';
import { BREAD_DEAL } from '#game/data/tables';
import { SmithyGiftView } from './SmithyGiftView';

export const bundles = ['icons-cells', 'icons-goods', 'icons-stock'];

export default prefab(() => <DailyDealPage View={SmithyGiftView} product={BREAD_DEAL} seller="crumb" />);
