/** The player's best rank so far, over the list of stages with their rewards. */
import { partsOf, prefab } from '#engine';
import { color, Dialog, Flat, HStack, Icon, List, Page, Text, Title, Well } from '#game/common/widgets';
import { StageRewardRow } from './ladder/PvpRewardBadgeItem';
import { PvpRewardView } from './PvpRewardView';

export default prefab(() => {
  const view = partsOf(PvpRewardView);
  return (
    <Page name="PvpRewardView">
      <PvpRewardView parts={view} />
      <Dialog w={706} h={1010} title="KF_JDC_40" close={[PvpRewardView, 'onClickClose']}>
        <Flat x={28} y={68} w={650} h={108} radius={30} paint="#4a2c52" />
        <Text text="KF_JDC_16" x={60} y={123} size={30} paint={color.paper} max={300} strong />
        <HStack x={646} y={122} gap={14} anchor="end">
          <Icon sprite={view.GradeIcon} size={84} />
          <Title name="best" label={view.RankLab} size={50} max={180} />
        </HStack>
        <Well x={28} y={194} w={650} h={766} />
        <List
          list={view.BaseList}
          item={<StageRewardRow />}
          x={32}
          y={200}
          w={642}
          h={756}
          radius={20}
          top={8}
          bottom={10}
        />
      </Dialog>
    </Page>
  );
});
