/** The weekly and monthly events, at the summoners' portal. */
import { Node, partsOf, prefab, refs } from '#engine';
import { EventGround, EventTop } from '#game/common/events';
import { AboveHomeBar, BalancePill, Bottom, Box, Choice, FootTabs, HStack, Page, Tappable } from '#game/common/widgets';
import { AnnouncementPage } from './Announcement';
import { CycleActivityView } from './CycleActivityView';
import { OpenPage } from './PageArea';
import { BALANCES } from './pages';

const TABS = [
  { name: 'weekly', mark: 'calendar', text: 'HERO_BUFF_372' },
  { name: 'monthly', mark: 'trophy', text: 'HERO_BUFF_353' },
];

export const bundles = ['cycle', 'icons-cells', 'icons-goods', 'icons-occasions', 'icons-stock', 'scenery-altar'];

export default prefab(() => {
  const view = partsOf(CycleActivityView);
  const [tabs, dots, balances] = [refs(Choice, 2), refs(Node, 2), refs(Node, BALANCES.length)];
  return (
    <Page name="CycleActivityView">
      <CycleActivityView parts={view} tabs={tabs} dots={dots} balances={balances} />
      <EventGround place="altar" lift={276} floor="#b7a6ea" />
      <OpenPage area={view.area} go={[CycleActivityView, 'onClickJump']} />
      <AnnouncementPage announcement={view.announcement} />
      <EventTop back={[CycleActivityView, 'onClickClose']}>
        <HStack name="balances" x={730} y={98} gap={6} anchor="end">
          {BALANCES.map((goods, i) => (
            <Box ref={balances[i]} y={-28} w={172} h={56}>
              <BalancePill goods={goods} more={[CycleActivityView, 'onClickBtnTopAdd', String(i + 1)]} />
              <Tappable name="details" w={70} h={56} click={[CycleActivityView, 'onClickCounter', goods]} />
            </Box>
          ))}
        </HStack>
      </EventTop>
      <Bottom>
        <AboveHomeBar />
        <FootTabs
          deep="#51358f"
          rim="#9a78e6"
          tabs={TABS.map((tab, i) => ({
            ...tab,
            choice: tabs[i],
            dot: dots[i],
            click: [CycleActivityView, 'onClickToggle', String(i)],
          }))}
        />
      </Bottom>
    </Page>
  );
});
