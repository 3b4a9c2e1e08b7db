/** The inside of the cave, its yield, and the enemies who hold it. */
import { partsOf, prefab } from '#engine';
import { Lineup, LineupHead } from '#game/common/cells';
import { At, CandyButton, Caption, Dialog, HStack, Icon, Page, PriceTag, Row, Text, Title } from '#game/common/widgets';
import { CaveWindow } from './looks';
import { MineBarrierView, STAGES_ROOM } from './MineBarrierView';

const PANEL = { w: 660, side: 34 };
const INNER = PANEL.w - 2 * PANEL.side;

export const bundles = ['heads-foes'];

export default prefab(() => {
  const view = partsOf(MineBarrierView);
  return (
    <Page name="MineBarrierView">
      <MineBarrierView parts={view} />
      <Dialog
        ref={view.panel}
        w={PANEL.w}
        h={780 + STAGES_ROOM}
        title="MINING_TIPS12"
        close={[MineBarrierView, 'onClickClose']}
      >
        <CaveWindow scene={view.scene} x={PANEL.side} y={60} w={INNER} h={236}>
          <Caption label={view.mineQualityLab} x={28} y={97} size={29} anchor="start" max={320} />
          <Caption name="note" label={view.timeLab} x={28} y={141} size={26} anchor="start" max={320} />
        </CaveWindow>
        <At ref={view.barrierNode} x={PANEL.w / 2} y={326} />
        <At ref={view.lower} x={PANEL.side} y={STAGES_ROOM}>
          <Row y={318} w={INNER} h={78} paint="#fff0b8">
            <Text label={view.speedDesc} x={24} y={36} size={28} max={290} strong />
            <HStack x={INNER - 24} y={36} gap={10} anchor="end">
              <Icon sprite={view.rwdSpr} size={56} />
              <Title name="yield" label={view.speedLab} size={32} max={182} />
            </HStack>
          </Row>
          <LineupHead label={view.enemyLab} power={view.powerLab} w={INNER} y={440} />
          <Lineup row={view.enemies} y={500} w={INNER} />
          <HStack x={INNER / 2} y={688} gap={14}>
            <CandyButton
              name="fight"
              mark="battle"
              label={view.btnDesc}
              y={-52}
              size={[380, 104]}
              click={[MineBarrierView, 'onClickFight']}
              main
            />
            <PriceTag name="cost" ref={view.energyNode} mark="stamina" label={view.energyLab} h={46} max={54} />
          </HStack>
        </At>
      </Dialog>
    </Page>
  );
});
