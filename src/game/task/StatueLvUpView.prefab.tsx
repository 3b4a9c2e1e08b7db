/** The statue between two admirers, over its bonuses and the rewards of the new level. */
import { Label, partsOf, prefab, refs, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { ChangeRow } from '#game/common/triumph/ChangeRow';
import { Triumph } from '#game/common/triumph/Triumph';
import { Cells, color, Figure, Heading, HStack, Icon, Page, Paper, Title } from '#game/common/widgets';
import { StatueLvUpView } from './StatueLvUpView';
import { BONUSES } from './statue/bonuses';

export const bundles = ['icons-cells', 'icons-goods', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(StatueLvUpView);
  const [values, admirers] = [refs(Label, 6), refs(Skeleton, 2)];
  return (
    <Page name="StatueLvUpView">
      <StatueLvUpView parts={view} values={values} admirers={admirers} />
      <Triumph paint="#3a6fc4" text="STATUE_UP_TITLE" closeHint={view.closeHint} hintY={1266}>
        <Icon path="images/task/monument" x={375} y={410} size={320} />
        <Figure skeleton={admirers[0]} x={118} y={574} scale={0.7} shadow={56} />
        <Figure skeleton={admirers[1]} x={632} y={574} scale={0.7} shadow={56} flip />
        <HStack x={375} y={628} gap={20}>
          <Title text="STATUE_LV" size={38} paint="#dbe9ff" />
          <Title name="level" label={view.level} size={56} paint={color.yellow} />
        </HStack>
        <Paper x={35} y={690} w={680} h={516} />
        {BONUSES.map((bonus, row) => (
          <ChangeRow
            {...bonus}
            x={67}
            y={722 + row * 84}
            w={616}
            before={values[row * 2]}
            after={values[row * 2 + 1]}
          />
        ))}
        <Heading text="STATUE_UP_TIP_3" x={375} y={1004} w={616} />
        <Cells name="rewards" cells={view.rewardCells} x={375} y={1102} max={640} item={<GoodsCell />} />
      </Triumph>
    </Page>
  );
});
