/** A magic gate that leads past some floors. */
import { Mask, partsOf, prefab } from '#engine';
import {
  BalancedText,
  Box,
  CandyButton,
  Dialog,
  Disc,
  Figure,
  Flat,
  Icon,
  Page,
  Rays,
  Spin,
} from '#game/common/widgets';
import { TowerJumpView } from './TowerJumpView';

const WINDOW = { x: 36, y: 72, w: 548, h: 232 };

export default prefab(() => {
  const view = partsOf(TowerJumpView);
  return (
    <Page name="TowerJumpView">
      <TowerJumpView parts={view} />
      <Dialog h={572} title="HERO_BUFF_552" close={[TowerJumpView, 'onClickClose']}>
        <Box {...WINDOW}>
          <Mask radius={28} />
          <Flat w={WINDOW.w} h={WINDOW.h} paint="#b9a4ef" radius={0} />
          <Rays x={274} y={110} r={420} paint="#c9b8f6" />
          <Disc x={274} y={236} r={420} ry={60} paint="#8d74cf" />
          <Icon path="images/tower/gate" x={274} y={108} size={196} />
          <Disc x={274} y={108} r={76} paint="#a56ff0" />
          <Icon path="images/tower/whirl" x={274} y={108} size={141}>
            <Spin degreesPerSecond={90} />
          </Icon>
          <Figure who="cluck" animation="walk" x={104} y={186} scale={0.5} shadow={50} />
          <Figure who="boo" x={444} y={186} scale={0.48} shadow={50} flip />
        </Box>
        <Flat {...WINDOW} radius={28} line={5} />
        <BalancedText label={view.descLab} x={310} y={368} w={560} h={104} size={26} rich strong />
        <CandyButton
          name="confirm"
          x={130}
          y={430}
          size={[360, 104]}
          text="COMMON_CONFIRM"
          click={[TowerJumpView, 'onClickGet']}
          main
        />
      </Dialog>
    </Page>
  );
});
