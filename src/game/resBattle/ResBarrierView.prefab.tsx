/** The keeper of a trial in its place, over a sheet with the difficulty and what it pays. */
import { Label, Node, prefab, ref, refs, Skeleton, Widget } from '#engine';
import { GoodsCell, Lineup, LineupHead, LineupRow } from '#game/common/cells';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  Box,
  CandyButton,
  Cells,
  CloseButton,
  color,
  Dark,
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
import { BaseContent } from '#game/module/BaseContent';
import { ResBarrierView, STAND } from './ResBarrierView';
import { TryPrice, TryPricePart } from './TryPrice';

const BUTTON = { x: 185, y: 1124, size: [380, 116] } as const;
const closeTip = [ResBarrierView, 'onClickCloseTip'] as const;

export const bundles = ['icons-cells', 'icons-goods', 'heads-foes'];

export default prefab(() => {
  const [title, barrierNum, lockTip, powerLab] = refs(Label, 4);
  const [leftBtn, rightBtn, battleNode, sweepNode, lockNode, tipVeil, tipNode] = refs(Node, 7);
  const [scenery, keeper, listContent, price, lineup] = [
    ref(Scenery),
    ref(Skeleton),
    ref(BaseContent),
    ref(TryPrice),
    ref(LineupRow),
  ];
  return (
    <Page name="ResBarrierView">
      <ResBarrierView
        {...{ title, scenery, keeper, leftBtn, rightBtn, barrierNum, listContent, price, battleNode, sweepNode }}
        {...{ lockNode, lockTip, tipVeil, tipNode, lineup, powerLab }}
      />
      <Blocker>
        <Widget all={0} />
      </Blocker>
      <At x={375} y={STAND.y}>
        <At scale={STAND.zoom}>
          <Scenery ref={scenery} />
        </At>
      </At>
      <Figure skeleton={keeper} x={375} y={STAND.y} scale={1.35} footing={150} flip />
      <Top>
        <BelowNotch />
        <PageHead label={title} back={[ResBarrierView, 'onClickClose']} />
      </Top>
      <RoundButton name="preview" mark="search" x={642} y={330} size={84} click={[ResBarrierView, 'onClickTip']} />

      <LowerPaper y={740} />
      <Ribbon name="difficulty" x={115} y={690} w={520} h={92} paint="yellow" label={barrierNum} />
      <RoundButton
        name="left"
        ref={leftBtn}
        mark="arrowLeft"
        x={24}
        y={694}
        size={84}
        click={[ResBarrierView, 'onClickLeft']}
      />
      <RoundButton
        name="right"
        ref={rightBtn}
        mark="arrowRight"
        x={642}
        y={694}
        size={84}
        click={[ResBarrierView, 'onClickRight']}
      />
      <Heading text="HD_MJ5" x={375} y={850} w={600} />
      <Well x={51} y={876} w={648} h={156} />
      <Cells name="bonus" cells={listContent} item={<GoodsCell size={124} />} x={375} y={954} gap={12} />
      <TryPricePart price={price} x={375} y={1080} paints={{ free: '#3f9a34', cost: color.muted }} />
      <CandyButton
        name="challenge"
        ref={battleNode}
        {...BUTTON}
        mark="battle"
        text="COMMON_CHALLENGE"
        click={[ResBarrierView, 'onClickBattle']}
        main
      />
      <CandyButton
        name="sweep"
        ref={sweepNode}
        {...BUTTON}
        paint="green"
        mark="skip"
        text="HD_MJ7"
        click={[ResBarrierView, 'onClickSweep']}
      />
      <At>
        <At name="lock" ref={lockNode}>
          <Dark x={75} y={1144} w={600} h={70} radius={35} alpha={0.85}>
            <Icon icon="lock" x={41} y={32} size={58} />
            <Text label={lockTip} anchor="middle" x={317} y={35} size={27} paint={color.paper} max={470} strong />
          </Dark>
        </At>
      </At>

      <Veil ref={tipVeil} click={closeTip} active={false} />
      <Box name="enemies" ref={tipNode} x={45} y={470} w={660} h={310} active={false}>
        <Paper w={660} h={310} />
        <Ribbon x={70} y={-38} text="BARRIER_ENEMY_TROOP" />
        <LineupHead string="" x={239} y={96} w={182} power={powerLab} />
        <Lineup row={lineup} x={34} y={146} w={592} />
        <CloseButton x={596} y={-26} click={closeTip} />
      </Box>
    </Page>
  );
});
