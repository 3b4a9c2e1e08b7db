/** What the stage tabs and the hint about a reward look like. */
import { Button, Node, partsOf, type Ref, refs } from '#engine';
import { At, Bead, type Click, color, Paragraph, type Placed, Slab, Text, Title, Tooltip } from '#game/common/widgets';
import { GoodsTip } from './GoodsTip';
import { STAGE_TAB_STEP, StageTabs } from './StageTabs';

const MOST_STAGES = 5;

/** The stage tabs, drawn as beads around x, y. `click` makes the handler for a stage's number. */
export function StageBeads({ tabs, click, ...at }: Placed & { tabs: Ref<StageTabs>; click(stage: string): Click }) {
  const own = partsOf(StageTabs);
  const [lvNodeArr, marks] = [refs(Node, MOST_STAGES), refs(Node, MOST_STAGES)];
  return (
    <At name="stages" {...at}>
      <StageTabs ref={tabs} parts={own} lvNodeArr={lvNodeArr} marks={marks} />
      <Slab ref={own.line} x={-STAGE_TAB_STEP / 2} y={-7} w={STAGE_TAB_STEP} h={14} paint="#e2b36c" width={4.5} />
      {lvNodeArr.map((tab, index) => {
        const stage = String(index + 1);
        return (
          <At name={`stage${stage}`} ref={tab} width={STAGE_TAB_STEP} height={STAGE_TAB_STEP}>
            <Button click={click(stage)} />
            <Bead r={28} paint={color.paper} />
            <Title string={stage} y={-2} size={28} paint={color.ink} edge={0} drop={0} />
            <At name="chosen" ref={marks[index]}>
              <Bead r={35} paint={color.yellow} />
              <Title string={stage} y={-2} size={36} />
            </At>
          </At>
        );
      })}
    </At>
  );
}

/** The hint about a reward. x, y is the point of its tip while it stands in the middle. */
export function RewardTip({ tip, close, ...at }: Placed & { tip: Ref<GoodsTip>; close: Click }) {
  const own = partsOf(GoodsTip);
  return (
    <At {...at}>
      <At name="goodsTip" active={false}>
        <GoodsTip ref={tip} parts={own} />
        <Tooltip ref={own.bubble} x={-195} y={-152} w={390} h={152}>
          <Button click={close} transition="none" />
          <Text label={own.tipName} x={30} y={36} size={27} paint={color.gold} max={330} strong />
          <Paragraph label={own.tipDesc} x={30} y={72} w={330} h={62} size={23} paint={color.paper} />
        </Tooltip>
      </At>
    </At>
  );
}
