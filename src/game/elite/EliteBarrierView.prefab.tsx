/** The boss in his land, his line-up, and three conditions. */
import { partsOf, prefab } from '#engine';
import { Lineup, LineupHead } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { At, CandyButton, Dialog, Figure, Page, Text } from '#game/common/widgets';
import { EliteBarrierView } from './EliteBarrierView';
import { INNER } from './stageSummary';

export const bundles = ['heads-foes'];

export default prefab(() => {
  const view = partsOf(EliteBarrierView);
  return (
    <Page name="EliteBarrierView">
      <EliteBarrierView parts={view} />
      <Dialog w={660} h={916} titleLabel={view.titleLab} close={[EliteBarrierView, 'onClickClose']}>
        <LandWindow {...INNER} land={view.land} y={60} h={200} />
        <Figure skeleton={view.boss} x={170} y={246} scale={0.44} />
        <LineupHead {...INNER} text="BARRIER_ENEMY_TROOP" y={304} power={view.PowerLab} />
        <Lineup {...INNER} row={view.lineup} y={362} />
        <Text text="Elite_24" x={INNER.x} y={512} size={27} max={INNER.w} strong />
        <At ref={view.summary} />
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
