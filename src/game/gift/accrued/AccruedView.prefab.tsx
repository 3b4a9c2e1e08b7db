/** The top-up event: a hungry chest at the mine, over the list of milestones. */
import { partsOf, prefab } from '#engine';
import {
  EVENT_SHEET,
  EventGround,
  EventList,
  EventPaper,
  EventTop,
  GoalRow,
  POSTER_WORDS,
  Poster,
  PosterNote,
} from '#game/common/events';
import { CandyButton, Figure, Page, SlideIn } from '#game/common/widgets';
import { AccruedItem } from './AccruedItem';
import { AccruedView } from './AccruedView';

export const bundles = ['icons-cells', 'icons-goods', 'icons-stock', 'scenery-mine'];

export default prefab(() => {
  const view = partsOf(AccruedView);
  const time = { text: 'HERO_BUFF_209', values: { 1: '' }, time: view.RemainLab };
  return (
    <Page name="AccruedView">
      <AccruedView parts={view} />
      <SlideIn />
      <EventGround place="mine" floor="#caa0a5" />
      <EventTop back={[AccruedView, 'onClickClose']}>
        <Figure monster="chomps" x={130} y={EVENT_SHEET.top + 20} scale={1.3} />
        <Poster paint="red" title={{ text: 'ACTIVITIE_PURCHASE_1' }} time={time}>
          <PosterNote text="ACTIVITIE_PURCHASE_2" y={340} />
          <CandyButton
            name="topUp"
            x={POSTER_WORDS.x - 130}
            y={386}
            size={[260, 76]}
            mark="gemPile"
            text="ACTIVITIE_PURCHASE_3"
            click={[AccruedView, 'onClickBtnGo']}
            main
          />
        </Poster>
        <EventPaper />
      </EventTop>
      <EventList list={view.list} item={<GoalRow Item={AccruedItem} />} y={EVENT_SHEET.top + 30} foot={1334} />
    </Page>
  );
});
