/** A row for each division. */
import { partsOf, prefab } from '#engine';
import { color, Dialog, List, Page, Text } from '#game/common/widgets';
import { DivisionReward } from './boss/NewYearBossRanksRwdItem';
import { NewYearBossRanksRwdView } from './NewYearBossRanksRwdView';

export const bundles = ['island-league'];

export default prefab(() => {
  const view = partsOf(NewYearBossRanksRwdView);
  return (
    <Page name="NewYearBossRanksRwdView">
      <NewYearBossRanksRwdView parts={view} />
      <Dialog w={680} h={860} title="COMMON_RWD" close={[NewYearBossRanksRwdView, 'onClickClose']}>
        <List
          list={view.list}
          item={<DivisionReward />}
          x={22}
          y={62}
          w={636}
          h={710}
          spacing={10}
          top={8}
          bottom={8}
        />
        <Text text="CJ_HD85" x={340} y={800} anchor="middle" paint={color.muted} max={610} strong />
      </Dialog>
    </Page>
  );
});
