/** A look into the cave, what it brings, and who stands in the way. */
import { Label, Node, prefab, ref, refs, Sprite } from '#engine';
import { Lineup, LineupHead, LineupRow } from '#game/common/cells';
import { At, CandyButton, Caption, Dialog, Icon, Line, Page, PriceTag, Row, Text, Title } from '#game/common/widgets';
import { CaveScene, CaveWindow } from './looks';
import { MineBarrierView, STAGES_ROOM } from './MineBarrierView';

const PANEL = { w: 660, side: 34 };
const INNER = PANEL.w - 2 * PANEL.side;

export const bundles = ['heads-foes'];

export default prefab(() => {
  const [panel, lower, barrierNode, energyNode] = refs(Node, 4);
  const [mineQualityLab, timeLab, speedDesc, speedLab, enemyLab, powerLab, btnDesc, energyLab] = refs(Label, 8);
  const [scene, rwdSpr, enemies] = [ref(CaveScene), ref(Sprite), ref(LineupRow)];
  return (
    <Page name="MineBarrierView">
      <MineBarrierView
        {...{ panel, lower, barrierNode, energyNode, scene, rwdSpr, enemies }}
        {...{ mineQualityLab, timeLab, speedDesc, speedLab, enemyLab, powerLab, btnDesc, energyLab }}
      />
      <Dialog
        ref={panel}
        w={PANEL.w}
        h={780 + STAGES_ROOM}
        title="MINING_TIPS12"
        close={[MineBarrierView, 'onClickClose']}
      >
        <CaveWindow scene={scene} x={PANEL.side} y={60} w={INNER} h={236}>
          <Caption label={mineQualityLab} x={28} y={97} size={29} anchor="start" max={320} />
          <Caption name="note" label={timeLab} x={28} y={141} size={26} anchor="start" max={320} />
        </CaveWindow>
        <At ref={barrierNode} x={PANEL.w / 2} y={326} />
        <At ref={lower} x={PANEL.side} y={STAGES_ROOM}>
          <Row y={318} w={INNER} h={78} paint="#fff0b8">
            <Text label={speedDesc} x={24} y={36} size={28} max={290} strong />
            <Line x={INNER - 24} y={36} gap={10} anchor="end">
              <Icon sprite={rwdSpr} size={56} />
              <Title name="yield" label={speedLab} size={32} max={182} />
            </Line>
          </Row>
          <LineupHead label={enemyLab} power={powerLab} w={INNER} y={440} />
          <Lineup row={enemies} y={500} w={INNER} />
          <Line x={INNER / 2} y={688} gap={14}>
            <CandyButton
              name="fight"
              mark="battle"
              label={btnDesc}
              y={-52}
              size={[380, 104]}
              click={[MineBarrierView, 'onClickFight']}
              main
            />
            <PriceTag name="cost" ref={energyNode} mark="stamina" label={energyLab} h={46} max={54} />
          </Line>
        </At>
      </Dialog>
    </Page>
  );
});
