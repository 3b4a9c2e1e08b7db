/** The quest book: its pages between a head and four tabs. */
import { Label, Node, prefab, ref, refs } from '#engine';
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
import type { Achievement } from '#game/data/records';
import { BaseList } from '#game/module/BaseList';
import { LIST_BOTTOM, SHEET } from './layout';
import { PassPanel, PassPlate } from './quests/PassPanel';
import { QuestPage } from './quests/QuestPage';
import { QuestSheet } from './quests/QuestSheet';
import { StatuePage } from './statue/StatuePage';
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
  const [library, achievementPage] = refs(Node, 2);
  const [title, btns, dots] = [ref(Label), refs(Choice, 4), refs(Node, 4)];
  const [quests, pass, statue, scrollViewA] = [
    ref(QuestPage),
    ref(PassPanel),
    ref(StatuePage),
    ref(BaseList<Achievement>),
  ];
  return (
    <Page name="TaskView">
      <TaskView {...{ title, btns, dots, library, quests, pass, achievementPage, scrollViewA, statue }} />
      <SlideIn />
      <Blocker />
      <Top ref={library}>
        <At x={375} y={667 - 545}>
          <Scenery place="library" />
        </At>
        <Flat y={789} w={750} h={1000} paint="#e8b98c" radius={0} />
      </Top>
      <StatueSquare page={statue} />
      <Page name="achievementPage" ref={achievementPage}>
        <Top>
          <Paper {...SHEET} y={210} />
        </Top>
        <List
          list={scrollViewA}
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
        <PageHead label={title} room={300} back={[TaskView, 'onClickClose']} />
        <PassPlate pass={pass} click={[TaskView, 'onClickBp']} />
      </Top>
      <QuestSheet page={quests} />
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
