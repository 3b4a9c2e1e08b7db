/** The camp bonuses: the sums at the top, and two boards that show where they come from. */
import { Label, partsOf, prefab, type Ref, refs } from '#engine';
import {
  At,
  Board,
  campPath,
  color,
  Dialog,
  Figure,
  Icon,
  Page,
  TapAnywhere,
  TapToClose,
  Text,
  Title,
} from '#game/common/widgets';
import { LampRow } from '#game/fight/hud/CampLamps';
import { BOARD_WIDTH, CampAddView } from './CampAddView';

const PANEL = { y: 206, w: 706, h: 890 };
const LINE = 48;
const MOST_TOTALS = 10;

function Lines({ y, heading, labels, marked }: { y: number; heading: string; labels: Ref<Label>[]; marked?: boolean }) {
  const x = marked ? 76 : 24;
  return (
    <At x={28} y={y}>
      <Text text={heading} x={BOARD_WIDTH / 2} y={-26} anchor="middle" max={BOARD_WIDTH} strong />
      <Board x={2} y={2} w={BOARD_WIDTH - 4} h={labels.length * LINE + 16} radius={24} />
      {labels.map((label, i) => [
        marked && <Icon path={campPath(i + 1)} x={46} y={35 + i * LINE} size={38} />,
        <Text name="line" label={label} x={x} y={35 + i * LINE} size={marked ? 25 : 22} max={BOARD_WIDTH - x - 20} />,
      ])}
    </At>
  );
}

export default prefab(() => {
  const view = partsOf(CampAddView);
  const [totalNum, totalName] = [refs(Label, MOST_TOTALS), refs(Label, MOST_TOTALS)];
  const [bondagesLab, campLab] = [refs(Label, 5), refs(Label, 4)];
  return (
    <Page name="CampAddView">
      <Dialog {...PANEL} title="ZY_MC_5">
        <LampRow lamps={view.lamps} x={PANEL.w / 2 - 147} y={72} size={50} gap={8} />
        <At name="bonuses" ref={view.hasNode}>
          <At name="totals" x={28}>
            {totalNum.map((label, i) => [
              <Title label={label} y={176} size={40} paint={color.gain} />,
              <Text label={totalName[i]} y={216} size={27} anchor="middle" strong />,
            ])}
          </At>
          <Lines y={302} heading="ZY_MC_6" labels={bondagesLab} />
          <Lines y={632} heading="ZY_MC_7" labels={campLab} marked />
        </At>
        <At name="nobody" ref={view.nullNode} x={PANEL.w / 2} active={false}>
          <Figure who="boo" y={580} scale={1.3} shadow={110} />
          <Text text="ZY_MC_11" y={660} size={31} anchor="middle" max={BOARD_WIDTH} strong />
        </At>
      </Dialog>
      <TapToClose y={PANEL.y + PANEL.h + 44} />
      <TapAnywhere click={[CampAddView, 'onClickClose']} />
      <CampAddView parts={view} totalNum={totalNum} totalName={totalName} bondagesLab={bondagesLab} campLab={campLab} />
    </Page>
  );
});
