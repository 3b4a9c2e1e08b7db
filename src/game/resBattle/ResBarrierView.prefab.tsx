/** A trial's keeper in his surroundings, over a sheet with the difficulty and its rewards. */
import { partsOf, prefab, Widget } from '#engine';
import { GoodsCell, Lineup, LineupHead } from '#game/common/cells';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Box,
  CandyButton,
  Cells,
  CloseButton,
  color,
  DarkBar,
  Figure,
  Heading,
  Icon,
  LowerPaper,
  Page,
  PageHead,
  Paper,
  Ribbon,
  RoundButton,
  Text,
  Top,
  Veil,
  Well,
} from '#game/common/widgets';
import { ResBarrierView, STAND } from './ResBarrierView';
import { TryPricePart } from './TryPrice';

const BUTTON = { x: 185, y: 1124, size: [380, 116] } as const;
const closeTip = [ResBarrierView, 'onClickCloseTip'] as const;

export const bundles = ['icons-cells', 'icons-goods', 'heads-foes'];

export default prefab(() => {
  const view = partsOf(ResBarrierView);
  return (
    <Page name="ResBarrierView">
      <ResBarrierView parts={view} />
      <Blocker>
        <Widget all={0} />
      </Blocker>
      <Bottom>
        <AboveHomeBar />
        <At x={375} y={STAND.y}>
          <At scale={STAND.zoom}>
            <Scenery ref={view.scenery} />
          </At>
        </At>
        <Figure skeleton={view.keeper} x={375} y={STAND.y} scale={1.35} shadow={150} flip />
        <RoundButton name="preview" mark="search" x={642} y={330} size={84} click={[ResBarrierView, 'onClickTip']} />
        <LowerPaper y={740} />
        <Ribbon name="difficulty" x={115} y={690} w={520} h={92} paint="yellow" label={view.barrierNum} />
        <RoundButton
          name="left"
          ref={view.leftBtn}
          mark="arrowLeft"
          x={24}
          y={694}
          size={84}
          click={[ResBarrierView, 'onClickLeft']}
        />
        <RoundButton
          name="right"
          ref={view.rightBtn}
          mark="arrowRight"
          x={642}
          y={694}
          size={84}
          click={[ResBarrierView, 'onClickRight']}
        />
        <Heading text="HD_MJ5" x={375} y={850} w={600} />
        <Well x={51} y={876} w={648} h={156} />
        <Cells
          name="bonus"
          cells={view.listContent}
          item={<GoodsCell size={124} />}
          x={375}
          y={954}
          gap={12}
          max={620}
        />
        <TryPricePart price={view.price} x={375} y={1080} paints={{ free: '#3f9a34', cost: color.muted }} />
        <CandyButton
          name="challenge"
          ref={view.battleNode}
          {...BUTTON}
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[ResBarrierView, 'onClickBattle']}
          main
        />
        <CandyButton
          name="sweep"
          ref={view.sweepNode}
          {...BUTTON}
          paint="green"
          mark="skip"
          text="HD_MJ7"
          click={[ResBarrierView, 'onClickSweep']}
        />
        <At>
          <At name="lock" ref={view.lockNode}>
            <DarkBar x={75} y={1144} w={600} h={70} radius={35} alpha={0.85}>
              <Icon icon="lock" x={41} y={32} size={58} />
              <Text
                label={view.lockTip}
                anchor="middle"
                x={317}
                y={35}
                size={27}
                paint={color.paper}
                max={470}
                strong
              />
            </DarkBar>
          </At>
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <PageHead label={view.title} back={[ResBarrierView, 'onClickClose']} />
      </Top>

      <Veil ref={view.tipVeil} click={closeTip} active={false} />
      <Box name="enemies" ref={view.tipNode} x={45} y={470} w={660} h={310} active={false}>
        <Paper w={660} h={310} />
        <Ribbon x={70} y={-38} text="BARRIER_ENEMY_TROOP" />
        <LineupHead string="" x={239} y={96} w={182} power={view.powerLab} />
        <Lineup row={view.lineup} x={34} y={146} w={592} />
        <CloseButton x={596} y={-26} click={closeTip} />
      </Box>
    </Page>
  );
});
