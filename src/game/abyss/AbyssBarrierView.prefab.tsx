/** The guards in their landscape, their portraits with their health, and the rewards. */
import { partsOf, prefab, refs, Skeleton } from '#engine';
import { BarrierRwdItem, Lineup, LineupHead, RewardCell } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { CandyButton, Cells, Dialog, Figure, Page, Well } from '#game/common/widgets';
import { AbyssBarrierView } from './AbyssBarrierView';

const INNER = { x: 34, w: 592 };

export const bundles = ['icons-cells', 'icons-goods', 'heads-foes'];

export default prefab(() => {
  const view = partsOf(AbyssBarrierView);
  const figures = refs(Skeleton, 5);
  const prize = <RewardCell size={108} click={[BarrierRwdItem, 'onClickPreview']} />;
  return (
    <Page name="AbyssBarrierView">
      <AbyssBarrierView parts={view} figures={figures} />
      <Dialog w={660} h={870} titleLabel={view.titleLab} close={[AbyssBarrierView, 'onClickClose']}>
        <LandWindow land={view.smallBg} {...INNER} y={60} h={220} />
        {figures.map((skeleton, slot) => (
          <Figure skeleton={skeleton} x={106 + slot * 112} y={262} scale={0.38} />
        ))}
        <LineupHead text="BARRIER_ENEMY_TROOP" y={314} w={660} />
        <Lineup row={view.lineup} {...INNER} y={350} />
        <LineupHead text="BARRIER_PASS_RWD" y={526} w={660} />
        <Well {...INNER} y={556} h={138} />
        <Cells name="prizes" cells={view.prizes} item={prize} x={330} y={625} gap={14} max={INNER.w - 24} />
        <CandyButton
          name="challenge"
          x={140}
          y={720}
          size={[380, 104]}
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[AbyssBarrierView, 'onClickBattle']}
          main
        />
      </Dialog>
    </Page>
  );
});
