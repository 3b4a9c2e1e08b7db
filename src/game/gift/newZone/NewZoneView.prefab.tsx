/** A new zone's festival, on the square where the founder's statue is not ready yet. */
import { partsOf, prefab, ref } from '#engine';
import { EventTop, FootRail, POSTER_WORDS } from '#game/common/events';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, BelowNotch, Blocker, CandyButton, Flat, Page, SlideIn, TimeLeft, Top } from '#game/common/widgets';
import { PerksToggleItem } from '../perks/PerksToggleItem';
import { LuxuryPage, NewZone7DayNode } from './NewZone7DayNode';
import { GoalPage, NewZoneGiftNode } from './NewZoneGiftNode';
import { NewZoneRankNode, RacePage } from './NewZoneRankNode';
import { NewZoneView } from './NewZoneView';

export const bundles = ['icons-cells', 'icons-goods', 'icons-stock', 'icons-ranks', 'scenery-statues'];

export default prefab(() => {
  const view = partsOf(NewZoneView);
  const [race, goals, luxury] = [ref(NewZoneRankNode), ref(NewZoneGiftNode), ref(NewZone7DayNode)];
  return (
    <Page name="NewZoneView">
      <NewZoneView parts={view} pages={[race, goals, luxury]} />
      <SlideIn />
      <Blocker />
      <Top>
        <BelowNotch />
        <Flat y={800} w={750} h={1000} paint="#8fce5a" radius={0} />
        <At x={375} y={667 - 190}>
          <At ref={view.ground}>
            <Scenery place="statues" />
          </At>
        </At>
      </Top>
      <RacePage page={race} />
      <GoalPage page={goals} />
      <LuxuryPage page={luxury} />
      <EventTop back={[NewZoneView, 'onClickClose']}>
        <CandyButton
          name="calendar"
          x={528}
          y={62}
          size={[198, 68]}
          paint="blue"
          mark="calendar"
          text="SD_HD_12"
          click={[NewZoneView, 'onClickBtnDate']}
        />
        <At x={POSTER_WORDS.x}>
          <TimeLeft name="timeLeft" ref={view.timePlate} y={248} anchor="middle" label={view.remain} rich />
        </At>
      </EventTop>
      <FootRail rail={view.rail} Item={PerksToggleItem} deep="#2a62ac" rim="#74b6f0" />
    </Page>
  );
});
