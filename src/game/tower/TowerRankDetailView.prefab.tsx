/** Head and power over five heroes. */
import { Label, prefab, ref, refs } from '#engine';
import { Lineup, LineupRow, PlayerHead, PlayerHeadItem } from '#game/common/cells';
import { Dialog, Page, Price, Well } from '#game/common/widgets';
import { TowerRankDetailView } from './TowerRankDetailView';

export const bundles = ['icons-cells'];

export default prefab(() => {
  const [nameLab, powerLab] = refs(Label, 2);
  const [head, lineup] = [ref(PlayerHeadItem), ref(LineupRow)];
  return (
    <Page name="TowerRankDetailView">
      <TowerRankDetailView {...{ nameLab, powerLab, head, lineup }} />
      <Dialog h={416} titleLabel={nameLab} close={[TowerRankDetailView, 'onClickClose']}>
        <PlayerHead item={head} x={130} y={70} size={116} />
        <Price name="power" mark="fist" label={powerLab} x={396} y={128} size={44} max={170} />
        <Well x={28} y={206} w={564} h={154} />
        <Lineup row={lineup} x={44} y={230} w={532} size={100} />
      </Dialog>
    </Page>
  );
});
