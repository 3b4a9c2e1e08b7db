/** The perks hub, in a circus tent. */
import { partsOf, prefab, ref } from '#engine';
import { EventGround, EventTop, FootRail } from '#game/common/events';
import { Page, SlideIn } from '#game/common/widgets';
import { CarnivalPage } from './CarnivalPage';
import { PerksPageDraw } from './PerksPageDraw';
import { PerksPageGift, RebatePage } from './PerksPageGift';
import { GrowthPage, PerksPageLevel } from './PerksPageLevel';
import { DailyGiftPage, PerksPageSign } from './PerksPageSign';
import { PerksToggleItem } from './PerksToggleItem';
import { PerksView } from './PerksView';

export const bundles = ['perks', 'icons-cells', 'icons-goods', 'icons-stock', 'icons-occasions', 'scenery-shop'];

export default prefab(() => {
  const view = partsOf(PerksView);
  const [draw, sign, level, gift] = [ref(PerksPageDraw), ref(PerksPageSign), ref(PerksPageLevel), ref(PerksPageGift)];
  return (
    <Page name="PerksView">
      <PerksView parts={view} PageNodes={[draw, sign, level, gift]} />
      <SlideIn />
      <EventGround place="shop" lift={150} floor="#f0b9a4" />
      <CarnivalPage page={draw} />
      <DailyGiftPage page={sign} />
      <GrowthPage page={level} />
      <RebatePage page={gift} />
      <EventTop back={[PerksView, 'onClickClose']} />
      <FootRail rail={view.rail} Item={PerksToggleItem} deep="#a83357" rim="#f0819b" />
    </Page>
  );
});
