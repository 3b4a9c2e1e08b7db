/** The home screen: the map above, the idle fight below. */
import { Node, prefab, type Ref, ref, refs } from '#engine';
import { RecordButton } from '#game/common/recorder/RecordButton';
import { At, Bottom, CandyButton, type Click, Page, Picture, Pulse, Ribbon } from '#game/common/widgets';
import { BattleView } from './BattleView';
import { GoalPanel } from './home/GoalPanel';
import { ChapterMap } from './home/map/ChapterMap';
import { MapWindow } from './home/map/MapWindow';
import { StageGoal } from './home/StageGoal';
import { IdleStrip } from './home/strip/IdleStrip';
import { Road } from './home/strip/Road';

const FORWARD = { x: 175, y: 1072, size: [400, 112] } as const;

export const bundles = ['home', 'map', 'guide'];

const Onward = (props: { name: string; text: string; click: Click; ref: Ref<Node> }) => (
  <CandyButton {...FORWARD} {...props} active={false}>
    <Pulse swell={1.07} seconds={2} />
  </CandyButton>
);

/** They stand where the doors to market and workshop will. */
const laurels = () =>
  [1, -1].map((side) => (
    <At x={375} y={FORWARD.y - 14} scaleX={side}>
      <Picture path="images/home/laurel" x={-348} w={150} h={130} />
    </At>
  ));

export default prefab(() => {
  const [chapterMap, strip, goal] = [ref(ChapterMap), ref(IdleStrip), ref(StageGoal)];
  const [bottomNode, barrierBtn, nextBtn, nextDiffBtn, allCleared] = refs(Node, 5);
  return (
    <Page name="BattleView">
      <BattleView {...{ bottomNode, chapterMap, strip, goal, barrierBtn, nextBtn, nextDiffBtn, allCleared }} />
      <MapWindow chapterMap={chapterMap} />
      <Bottom ref={bottomNode}>
        <Road strip={strip} onChest={[BattleView, 'onClickOnHookRwd']} />
        {laurels()}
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
        <Ribbon
          name="allCleared"
          ref={allCleared}
          x={95}
          y={1080}
          w={560}
          h={92}
          paint="yellow"
          text="BARRIER_ALL_CLEARED"
          active={false}
        />
        <GoalPanel goal={goal} click={[BattleView, 'onClickMapTask']} />
        <RecordButton x={8} y={630} />
      </Bottom>
    </Page>
  );
});
