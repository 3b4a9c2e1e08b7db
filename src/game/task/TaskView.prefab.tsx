/** The quest book: its pages between a header and four tabs. */
import { Node, partsOf, prefab, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Choice,
  Flat,
  FootTabs,
  List,
  Page,
  PageHead,
  Paper,
  SlideIn,
  Top,
} from '#game/common/widgets';
import { LIST_BOTTOM, SHEET } from './layout';
import { PassPlate } from './quests/PassPanel';
import { QuestSheet } from './quests/QuestSheet';
import { StatueSquare } from './statue/StatueSquare';
import { AchievementRow } from './statue/StatueTaskItem';
import { TaskView } from './TaskView';

const TABS = [
  { name: 'daily', mark: 'tasks', text: 'HERO_BUFF_318' },
  { name: 'weekly', mark: 'calendar', text: 'HERO_BUFF_319' },
  { name: 'achievements', mark: 'trophy', text: 'HERO_BUFF_567' },
  { name: 'statueTab', mark: 'monument', text: 'HERO_BUFF_568' },
];

export const bundles = ['icons-cells', 'icons-goods', 'scenery-library'];

export default prefab(() => {
  const view = partsOf(TaskView);
  const [btns, dots] = [refs(Choice, 4), refs(Node, 4)];
  return (
    <Page name="TaskView">
      <TaskView parts={view} btns={btns} dots={dots} />
      <SlideIn />
      <Blocker />
      <Top ref={view.library}>
        <At x={375} y={667 - 545}>
          <Scenery place="library" />
        </At>
        <Flat y={789} w={750} h={1000} paint="#e8b98c" radius={0} />
      </Top>
      <StatueSquare page={view.statue} />
      <Page name="achievementPage" ref={view.achievementPage}>
        <Top>
          <Paper {...SHEET} y={210} />
        </Top>
        <List
          list={view.scrollViewA}
          item={<AchievementRow />}
          x={36}
          y={234}
          w={678}
          h={982}
          top={8}
          bottom={40}
          stretch={{ top: 234, bottom: LIST_BOTTOM }}
        />
      </Page>
      <Top>
        <BelowNotch />
        <PageHead label={view.title} room={300} back={[TaskView, 'onClickClose']} />
        <PassPlate pass={view.pass} click={[TaskView, 'onClickBp']} />
      </Top>
      <QuestSheet page={view.quests} />
      <Bottom>
        <FootTabs
          tabs={TABS.map((tab, i) => ({
            ...tab,
            choice: btns[i],
            dot: dots[i],
            click: [TaskView, 'onClickBtns', String(i + 1)],
          }))}
        />
      </Bottom>
    </Page>
  );
});
