/** The hill of the golems: four ledges, and the stones that lead up to them. */
import { Node, partsOf, prefab, type Ref, refs, Skeleton } from '#engine';
import { Golem } from '#game/common/festival/Golem';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bob,
  Bottom,
  CandyButton,
  color,
  Disc,
  Icon,
  Note,
  Page,
  PageHead,
  Picture,
  SlideIn,
  TimeLeft,
  Top,
} from '#game/common/widgets';
import { LongTouch2 } from '#game/module/LongTouch2';
import { DEggMapView } from './DEggMapView';
import { LEDGES } from './ledges';
import { StageTipPart } from './StageTip';

export const bundles = ['festival-golems', 'scenery-hill', 'event-bosses', 'icons-cells', 'icons-rare-goods'];

const STONES = [
  [330, 1092],
  [262, 1046],
  [352, 936],
  [424, 878],
  [424, 742],
  [352, 694],
  [352, 584],
  [424, 528],
];

/** A stone on the way up, shaded until the player has come that far. */
const Stone = ({ shade, x, y, r, ry }: { shade: Ref<Node>; x: number; y: number; r: number; ry: number }) => (
  <At x={x} y={y}>
    <Disc r={r + 3} ry={ry + 3} paint={color.ink} />
    <Disc r={r - 2} ry={ry - 2} paint={color.yellow} />
    <Disc y={-3} r={r * 0.82} ry={ry * 0.62} paint="#ffe9a8" />
    <Disc ref={shade} r={r - 2} ry={ry - 2} paint={color.ink} opacity={130} />
  </At>
);

export default prefab(() => {
  const [ledges, flags, plates, stones] = [refs(Node, 4), refs(Node, 4), refs(Node, 4), refs(Node, 8)];
  const view = partsOf(DEggMapView);
  const bossSpineArr = refs(Skeleton, 4);
  return (
    <Page name="DEggMapView">
      <DEggMapView
        parts={view}
        ledges={ledges}
        flags={flags}
        plates={plates}
        stones={stones}
        bossSpineArr={bossSpineArr}
      />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery ref={view.hill} />
      </At>
      {STONES.map(([x, y], index) => (
        <Stone shade={stones[index]} x={x} y={y} r={27} ry={15} />
      ))}
      <Picture ref={view.summit} path="images/festival/flag" x={664} y={350} w={84} h={108} />
      {LEDGES.map(([x, y], index) => (
        <At ref={ledges[index]} x={x} y={y}>
          <At name={`golem${index + 1}`} y={-80} width={220} height={220}>
            <LongTouch2
              startEvents={[[DEggMapView, 'onClickBarrierStart', String(index + 1)]]}
              endEvents={[[DEggMapView, 'onClickBarrierEnd']]}
            />
          </At>
          <Stone shade={plates[index]} x={0} y={2} r={118} ry={27} />
          <Picture
            name={`beaten${index + 1}`}
            ref={flags[index]}
            path="images/festival/flag"
            x={40}
            y={-126}
            w={98}
            h={126}
            turn={8}
          />
          <Golem skeleton={bossSpineArr[index]} size={0.88} flip={x > 375} />
        </At>
      ))}
      <At name="sword" ref={view.swordSpine}>
        <At>
          <Bob />
          <Disc r={42} paint={color.ink} />
          <Disc r={37} paint={color.yellow} />
          <Icon icon="battle" size={54} />
        </At>
      </At>
      <StageTipPart name="current" tip={view.currentTip} />
      <StageTipPart name="pressed" tip={view.pressedTip} />
      <Top>
        <BelowNotch />
        <PageHead text="christma_84" back={[DEggMapView, 'onClickClose']} room={250} />
        <TimeLeft text="SHOP_FUFEI29" time={view.timeLab} x={730} y={74} anchor="end" />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <CandyButton
          name="challenge"
          ref={view.battleBtn}
          x={185}
          y={1146}
          size="large"
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[DEggMapView, 'onClickBattle']}
          main
        />
        <Note text="christma_66" x={375} y={1296} size={23} />
      </Bottom>
    </Page>
  );
});
