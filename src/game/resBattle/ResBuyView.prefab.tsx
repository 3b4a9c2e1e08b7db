/** A row of goods and its price. */
import { prefab } from '#engine';
import { DailyDealPage } from '#game/common/DailyDeal';
import { ResBuyView } from './ResBuyView';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => <DailyDealPage View={ResBuyView} product="purchase10003" seller="meg" />);
