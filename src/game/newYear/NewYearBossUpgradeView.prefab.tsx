/** The three bombs in front of the cannon. The wheel and its result lie above them. */
import { Label, partsOf, prefab, type Ref, refs } from '#engine';
import { PreviewGoodsClick } from '#game/common/cells';
import {
  CandyButton,
  Cells,
  color,
  Dialog,
  HStack,
  Icon,
  Page,
  Paper,
  Ribbon,
  Row,
  TapAnywhere,
  TapToClose,
  Text,
  Title,
  Veil,
} from '#game/common/widgets';
import { CannonFigure } from './boss/Cannon';
import { UpgradeRow } from './boss/NewYearBossUpgradeItem';
import { Wheel } from './boss/UpgradeWheel';
import { NewYearBossUpgradeView as View } from './NewYearBossUpgradeView';

export const bundles = ['island-board', 'island-wheel'];

function Growth({ y, text, values: [before, after] }: { y: number; text: string; values: Ref<Label>[] }) {
  return (
    <Row x={30} y={y} w={540} h={82}>
      <Text text={text} x={24} y={39} size={29} max={130} strong />
      <Text name="before" label={before} x={302} y={39} size={29} anchor="end" paint={color.muted} max={140} strong />
      <Icon icon="arrowRight" x={336} y={38} size={42} />
      <Title name="after" label={after} x={522} y={39} size={33} anchor="end" paint={color.gain} max={160} />
    </Row>
  );
}

export default prefab(() => {
  const view = partsOf(View);
  const [levels, damages] = [refs(Label, 2), refs(Label, 2)];
  return (
    <Page name="NewYearBossUpgradeView">
      <View parts={view} levels={levels} damages={damages} />
      <Dialog
        w={660}
        h={838}
        y={330}
        title="HERO_XINXI_44"
        close={[View, 'onClickClose']}
        peek={<CannonFigure x={330} y={22} />}
      >
        <Cells cells={view.List} item={<UpgradeRow />} x={330} y={304} w={604} gap={10} />
        <Text text="CJ_HD24" x={330} y={582} size={26} anchor="middle" paint={color.muted} max={590} strong />
        <HStack x={330} y={636} gap={4}>
          <Icon name="drawing" icon="blueprint" size={56}>
            <PreviewGoodsClick data={{ type: 'drawing', num: 0 }} />
          </Icon>
          <Title name="held" label={view.HasLab} size={32} />
          <Title name="price" label={view.NeedLab} size={32} />
        </HStack>
        <CandyButton
          name="enhance"
          x={155}
          y={680}
          size={[350, 112]}
          candy={view.BtnUpgrade}
          label={view.BtnUpgradeLab}
          dot={view.UpgradeRed}
          click={[View, 'onClickBtnUpgrade']}
        />
      </Dialog>
      <Page name="roll" ref={view.UpgradeNode} active={false}>
        <Veil alpha={0.92} />
        <Wheel wheel={view.wheel} />
        <Ribbon ref={view.UpgradeLab} x={55} y={850} w={640} h={92} paint="violet" text="CJ_HD84" size={32} />
        <Paper name="result" ref={view.UpgradeAnim} x={75} y={842} w={600} h={276}>
          <Ribbon x={40} y={-38} paint="yellow" text="CJ_HD88" />
          <Growth y={62} text="CJ_HD89" values={levels} />
          <Growth y={156} text="CJ_HD90" values={damages} />
        </Paper>
        <Page ref={view.CloseAnim}>
          <TapAnywhere click={[View, 'onClickCloseAnim']} />
          <TapToClose y={1190} />
        </Page>
      </Page>
    </Page>
  );
});
