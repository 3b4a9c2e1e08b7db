/** The Airship, over the list of its chests. */
import { partsOf, prefab } from '#engine';
import { color, Dialog, List, Page, Text } from '#game/common/widgets';
import { AirshipFigure } from './boss/Airship';
import { LevelChest } from './boss/NewYearBossRwdItem';
import { NewYearBossRwdView } from './NewYearBossRwdView';

export const bundles = ['island-board'];

export default prefab(() => {
  const view = partsOf(NewYearBossRwdView);
  return (
    <Page name="NewYearBossRwdView">
      <NewYearBossRwdView parts={view} />
      <Dialog
        w={660}
        h={828}
        y={372}
        title="COMMON_RWD"
        close={[NewYearBossRwdView, 'onClickClose']}
        peek={<AirshipFigure hull={view.hull} x={267} y={-64} scale={0.84} />}
      >
        <Text text="CJ_HD22" x={330} y={80} size={27} anchor="middle" paint={color.muted} max={590} strong />
        <List
          list={view.RwdList}
          item={<LevelChest />}
          x={22}
          y={104}
          w={616}
          h={690}
          radius={22}
          spacing={7}
          top={8}
          bottom={8}
        />
      </Dialog>
    </Page>
  );
});
