/** The seven days: the hero who is the last prize, in front of a castle; the bar of points; and a day's tasks. */
import { Node, partsOf, prefab, ref } from '#engine';
import { EventGround, EventList, EventPaper, EventTop, FootRail, POSTER_WORDS } from '#game/common/events';
import { Figure, Page, RoundButton, TimeLeft, Title } from '#game/common/widgets';
import { Points } from './PointTrack';
import { TaskRow } from './SevenDaysTaskItem';
import { SevenDaysToggleItem } from './SevenDaysToggleItem';
import { SevenDaysView } from './SevenDaysView';

const TOP = 452;

export const bundles = ['icons-cells', 'icons-goods', 'scenery-login'];

export default prefab(() => {
  const view = partsOf(SevenDaysView);
  const star = ref(Node);
  return (
    <Page name="SevenDaysView">
      <SevenDaysView parts={view} />
      <EventGround place="login" lift={236} floor="#8fce5a" />
      <EventTop>
        <Figure ref={view.hero} who="cluck" x={146} y={TOP + 20} />
        <Title
          ref={view.title}
          text="HERO_BUFF_210"
          art="images/lettered/HERO_BUFF_210"
          x={POSTER_WORDS.x + 6}
          y={256}
          w={480}
          h={210}
          size={48}
          paint="#fff371"
        />
        <TimeLeft
          name="timeLeft"
          ref={view.timePanel}
          text="HERO_BUFF_209"
          values={{ 1: '' }}
          countdown={view.countdown}
          x={POSTER_WORDS.x}
          y={75}
          anchor="middle"
        />
        <RoundButton
          name="back"
          ref={view.back}
          mark="back"
          x={20}
          y={60}
          size={76}
          click={[SevenDaysView, 'onClickClose']}
        />
      </EventTop>
      <Page ref={view.panel}>
        <EventTop>
          <EventPaper y={TOP} />
          <Points track={view.track} star={star} y={TOP} />
        </EventTop>
        <EventList list={view.tasks} item={<TaskRow totalStar={star} />} y={696} />
        <FootRail rail={view.rail} Item={SevenDaysToggleItem} deep="#2f7d54" rim="#74cf86" />
      </Page>
    </Page>
  );
});
