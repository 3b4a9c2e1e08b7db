/** A row for each division. */
import { prefab, ref } from '#engine';
import { color, Dialog, List, Page, Text } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { DivisionReward, type GradedDivision } from './boss/NewYearBossRanksRwdItem';
import { NewYearBossRanksRwdView } from './NewYearBossRanksRwdView';

export const bundles = ['island-league'];

export default prefab(() => {
  const list = ref(BaseList<GradedDivision>);
  return (
    <Page name="NewYearBossRanksRwdView">
      <NewYearBossRanksRwdView list={list} />
      <Dialog w={680} h={860} title="COMMON_RWD" close={[NewYearBossRanksRwdView, 'onClickClose']}>
        <List list={list} item={<DivisionReward />} x={22} y={62} w={636} h={710} spacing={10} top={8} bottom={8} />
        <Text text="CJ_HD85" x={340} y={800} anchor="middle" paint={color.muted} max={610} strong />
      </Dialog>
    </Page>
  );
});
