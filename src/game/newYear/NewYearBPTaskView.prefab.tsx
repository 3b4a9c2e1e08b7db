/** The offer of the luxury track, two tabs, and their tasks. */
import { Node, partsOf, prefab, refs } from '#engine';
import {
  CandyButton,
  Choice,
  Dialog,
  Icon,
  List,
  Option,
  Page,
  Price,
  Slab,
  Text,
  TimeLeft,
  Title,
} from '#game/common/widgets';
import { TaskRow } from './NewYearBPTaskItem';
import { NewYearBPTaskView as View } from './NewYearBPTaskView';

export const bundles = ['icons-stock'];

const TABS = [
  { name: 'daily', text: 'HERO_BUFF_290', mark: 'calendar' },
  { name: 'achievements', text: 'HERO_BUFF_567', mark: 'trophy' },
];

export default prefab(() => {
  const view = partsOf(View);
  const [tabs, tabDots] = [refs(Choice, 2), refs(Node, 2)];
  return (
    <Page name="NewYearBPTaskView">
      <View parts={view} tabs={tabs} tabDots={tabDots} />
      <Dialog w={702} h={1096} y={150} title="CJ_HD41" close={[View, 'onClickClose']}>
        <Slab ref={view.lockNode} x={26} y={68} w={650} h={112} radius={30} paint="#6a45b0" cutY={9} rim={4}>
          <Icon icon="chestEpic" x={68} y={52} size={96} />
          <Title text="mining_20" x={194} y={53} w={140} h={80} size={28} />
          <Text text="CJ_HD42" x={366} y={34} size={24} anchor="middle" max={190} paint="#e9d8ff" strong />
          <Price mark="passPoint" label={view.scoreLab} x={366} y={74} size={29} />
          <CandyButton
            name="unlock"
            x={470}
            y={16}
            size={[166, 76]}
            label={view.lockLab}
            click={[View, 'onClickBtnUnlock']}
          />
        </Slab>
        {TABS.map((tab, index) => (
          <Option
            {...tab}
            x={59 + 298 * index}
            y={204}
            w={286}
            choice={tabs[index]}
            dot={tabDots[index]}
            click={[View, 'onClickBtns', String(index + 1)]}
          />
        ))}
        <TimeLeft
          name="refresh"
          ref={view.timeNode}
          text="TASK_REFRESH_TIME"
          values={{ 1: '' }}
          time={view.timeLab}
          x={351}
          y={302}
          anchor="middle"
        />
        <List
          list={view.list}
          item={<TaskRow />}
          x={16}
          y={368}
          w={670}
          h={690}
          left={8}
          top={6}
          bottom={6}
          spacing={8}
          radius={22}
        />
      </Dialog>
    </Page>
  );
});
