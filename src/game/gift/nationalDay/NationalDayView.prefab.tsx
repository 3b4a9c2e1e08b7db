/** The holiday event's hub: its four pages on a beach. */
import { Node, partsOf, prefab, refs } from '#engine';
import { EventGround, EventTop, FootRail } from '#game/common/events';
import { Flat, Page, Top } from '#game/common/widgets';
import { BonusPage } from './bonus/BonusPage';
import { LotteryPage } from './lottery/LotteryPage';
import { MissionsPage } from './missions/NationalDayTaskNode';
import { NationalDayView, NationalTitleItem } from './NationalDayView';
import { PacksPage } from './packs/NationalDayGiftNode';

/** The colour below the beach. It covers the foreground of the beach's picture, which would lie behind the buttons. */
const SAND = '#fbe6b4';

export const bundles = [
  ...['holiday', 'scenery-beach'],
  ...['icons-cells', 'icons-goods', 'icons-occasions', 'icons-rare-goods', 'icons-stock'],
];

export default prefab(() => {
  const view = partsOf(NationalDayView);
  const PageList = refs(Node, 4);
  return (
    <Page name="NationalDayView">
      <NationalDayView parts={view} PageList={PageList} />
      <EventGround place="beach" lift={330} floor={SAND} />
      <Top>
        <Flat y={1000} w={750} h={400} paint={SAND} radius={0} />
      </Top>
      {[LotteryPage, MissionsPage, BonusPage, PacksPage].map((Content, i) => (
        <Content ref={PageList[i]} active={false} />
      ))}
      <EventTop back={[NationalDayView, 'onClickClose']} />
      <FootRail rail={view.Toggles} Item={NationalTitleItem} deep="#176f86" rim="#5fc9d6" />
    </Page>
  );
});
