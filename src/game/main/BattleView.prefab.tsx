/** The home screen: the map above, the idle fight below. */

import { type Node, partsOf, prefab, type Ref } from '#engine';
import { RecordButton } from '#game/common/recorder/RecordButton';
import { Bottom, CandyButton, type Click, Page, Pulse, Veil } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { BattleView } from './BattleView';
import { entryAreas } from './home/entries/EntryAreas';
import { GoalPanel } from './home/GoalPanel';
import { MapWindow } from './home/map/MapWindow';
import { Road } from './home/strip/Road';
import { VisitorsPart } from './home/strip/Visitors';

const FORWARD = { x: 175, y: 1072, size: [400, 112] } as const;

export const bundles = ['home', 'map', 'guide'];

const Onward = (props: { name: string; text: string; click: Click; ref: Ref<Node> }) => (
  <CandyButton {...FORWARD} {...props} active={false}>
    <Pulse swell={1.1} ebb={0.9} seconds={2} />
  </CandyButton>
);

export default prefab(() => {
  const view = partsOf(BattleView);
  const areas = entryAreas(view.entries, ({ name }) => [BattleView, 'onClickEntry', name], [
    BattleView,
    'onClickArrowRight',
  ]);
  return (
    <Page name="BattleView">
      <BattleView parts={view} />
      {areas.component}
      <MapWindow chapterMap={view.chapterMap} />
      <Bottom ref={view.bottomNode}>
        <Road strip={view.strip} onChest={[BattleView, 'onClickOnHookRwd']} />
        <VisitorsPart
          visitors={view.visitors}
          onBalloon={[BattleView, 'onClickPetBarrier']}
          onBat={[BattleView, 'onClickBat']}
        />
        {areas.lower}
        <CandyButton
          {...FORWARD}
          name="challenge"
          ref={view.barrierBtn}
          mark="battle"
          text="BARRIER_CHALLENGE"
          click={[BattleView, 'onClickBarrier']}
          main
        />
        <Onward
          name="nextChapter"
          ref={view.nextBtn}
          text="BARRIER_NEXT_CHAPTER"
          click={[BattleView, 'onClickNextBtn']}
        />
        <Onward
          name="nextDifficulty"
          ref={view.nextDiffBtn}
          text="HERO_BUFF_611"
          click={[BattleView, 'onClickDiffBtn']}
        />
        <GoalPanel goal={view.goal} click={[BattleView, 'onClickMapTask']} />
        {/* On ByteDance the record button stands where other mini-game hosts have the invitation. */}
        {Global.isTT && Global.isAudit && <RecordButton x={426} y={637} />}
      </Bottom>
      {/* Drawn over the clouds, since the captions of the lowest entries reach down onto them. */}
      {areas.upper}
      <Veil name="grayNode" ref={view.grayNode} active={false} />
    </Page>
  );
});
