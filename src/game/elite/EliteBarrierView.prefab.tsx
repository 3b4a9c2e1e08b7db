/** The boss in his land, his line-up, and three conditions. */
import { Label, Node, prefab, ref, refs, Skeleton } from '#engine';
import { Lineup, LineupHead, LineupRow } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, CandyButton, Dialog, Figure, Page, Text } from '#game/common/widgets';
import { EliteBarrierView } from './EliteBarrierView';
import { INNER } from './stageSummary';

export const bundles = ['heads-foes'];

export default prefab(() => {
  const [titleLab, PowerLab] = refs(Label, 2);
  const [land, boss, lineup, summary] = [ref(Scenery), ref(Skeleton), ref(LineupRow), ref(Node)];
  return (
    <Page name="EliteBarrierView">
      <EliteBarrierView {...{ titleLab, PowerLab, land, boss, lineup, summary }} />
      <Dialog w={660} h={916} titleLabel={titleLab} close={[EliteBarrierView, 'onClickClose']}>
        <LandWindow {...INNER} land={land} y={60} h={200} />
        <Figure skeleton={boss} x={170} y={246} scale={0.44} />
        <LineupHead {...INNER} text="BARRIER_ENEMY_TROOP" y={304} power={PowerLab} />
        <Lineup {...INNER} row={lineup} y={362} />
        <Text text="Elite_24" x={INNER.x} y={512} size={27} max={INNER.w} strong />
        <At ref={summary} />
        <CandyButton
          name="challenge"
          x={140}
          y={770}
          size={[380, 104]}
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[EliteBarrierView, 'onClickBattle']}
          main
        />
      </Dialog>
    </Page>
  );
});
