/** The home screen: the map above, the idle fight below. */

import { Node, prefab, type Ref, ref, refs } from '#engine';
import { RecordButton } from '#game/common/recorder/RecordButton';
import { Bottom, CandyButton, type Click, Page, Pulse, Veil } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { BattleView } from './BattleView';
import { entryAreas } from './home/entries/EntryAreas';
import { HomeEntries } from './home/entries/HomeEntries';
import { GoalPanel } from './home/GoalPanel';
import { ChapterMap } from './home/map/ChapterMap';
import { MapWindow } from './home/map/MapWindow';
import { StageGoal } from './home/StageGoal';
import { IdleStrip } from './home/strip/IdleStrip';
import { Road } from './home/strip/Road';
import { Visitors, VisitorsPart } from './home/strip/Visitors';

const FORWARD = { x: 175, y: 1072, size: [400, 112] } as const;

export const bundles = ['home', 'map', 'guide'];

const Onward = (props: { name: string; text: string; click: Click; ref: Ref<Node> }) => (
  <CandyButton {...FORWARD} {...props} active={false}>
    <Pulse swell={1.07} seconds={2} />
  </CandyButton>
);

export default prefab(() => {
  const [chapterMap, strip, goal] = [ref(ChapterMap), ref(IdleStrip), ref(StageGoal)];
  const [bottomNode, barrierBtn, nextBtn, nextDiffBtn, grayNode] = refs(Node, 5);
  const [entries, visitors] = [ref(HomeEntries), ref(Visitors)];
  const areas = entryAreas(entries, ({ name }) => [BattleView, 'onClickEntry', name], [
    BattleView,
    'onClickArrowRight',
  ]);
  return (
    <Page name="BattleView">
      <BattleView
        {...{ bottomNode, chapterMap, strip, visitors, goal, entries, barrierBtn, nextBtn, nextDiffBtn, grayNode }}
      />
      {areas.component}
      <MapWindow chapterMap={chapterMap} />
      <Bottom ref={bottomNode}>
        <Road strip={strip} onChest={[BattleView, 'onClickOnHookRwd']} />
        {areas.lower}
        <CandyButton
          {...FORWARD}
          name="challenge"
          ref={barrierBtn}
          mark="battle"
          text="BARRIER_CHALLENGE"
          click={[BattleView, 'onClickBarrier']}
          main
        />
        <Onward name="nextChapter" ref={nextBtn} text="BARRIER_NEXT_CHAPTER" click={[BattleView, 'onClickNextBtn']} />
        <Onward name="nextDifficulty" ref={nextDiffBtn} text="HERO_BUFF_611" click={[BattleView, 'onClickDiffBtn']} />
        <GoalPanel goal={goal} click={[BattleView, 'onClickMapTask']} />
        <VisitorsPart
          visitors={visitors}
          onBalloon={[BattleView, 'onClickPetBarrier']}
          onBat={[BattleView, 'onClickBat']}
        />
        {/* Where the other mini-games have the invitation. */}
        {Global.isTT && Global.isAudit && <RecordButton x={555} y={637} />}
      </Bottom>
      {/* Its last captions reach down onto the clouds. */}
      {areas.upper}
      <Veil name="grayNode" ref={grayNode} active={false} />
    </Page>
  );
});
