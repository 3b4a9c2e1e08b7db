/** A player's portrait and power, over his five heroes. */
import { partsOf, prefab } from '#engine';
import { Lineup, PlayerHead } from '#game/common/cells';
import { Dialog, Page, Price, Well } from '#game/common/widgets';
import { TowerRankDetailView } from './TowerRankDetailView';

export const bundles = ['icons-cells'];

export default prefab(() => {
  const view = partsOf(TowerRankDetailView);
  return (
    <Page name="TowerRankDetailView">
      <TowerRankDetailView parts={view} />
      <Dialog h={416} titleLabel={view.nameLab} close={[TowerRankDetailView, 'onClickClose']}>
        <PlayerHead item={view.head} x={130} y={70} size={116} />
        <Price name="power" mark="fist" label={view.powerLab} x={396} y={128} size={44} max={170} />
        <Well x={28} y={206} w={564} h={154} />
        <Lineup row={view.lineup} x={44} y={230} w={532} size={96} />
      </Dialog>
    </Page>
  );
});
