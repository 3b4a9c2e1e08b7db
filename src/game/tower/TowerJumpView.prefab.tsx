/** A gate between the floor that is next and one far above it. */
import { Label, Mask, prefab, type Ref, refs } from '#engine';
import {
  Box,
  CandyButton,
  color,
  Dialog,
  Disc,
  Even,
  Figure,
  Flat,
  Icon,
  Page,
  Rays,
  Slab,
  Spin,
  Title,
} from '#game/common/widgets';
import { TowerJumpView } from './TowerJumpView';

const WINDOW = { x: 36, y: 72, w: 548, h: 232 };

const floorPlate = (name: string, x: number, label: Ref<Label>, paint: string) => (
  <Slab x={x - 76} y={246} w={152} h={44} radius={20} paint={paint} cutY={5}>
    <Title name={name} label={label} x={76} y={20} size={26} max={132} edge={0.14} drop={0} />
  </Slab>
);

export default prefab(() => {
  const [descLab, fromLab, toLab] = refs(Label, 3);
  return (
    <Page name="TowerJumpView">
      <TowerJumpView {...{ descLab, fromLab, toLab }} />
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
          <Figure who="cluck" animation="walk" x={104} y={186} scale={0.5} footing={50} />
          <Figure who="boo" x={444} y={186} scale={0.48} footing={50} flip />
        </Box>
        <Flat {...WINDOW} radius={28} line={5} />
        {floorPlate('from', 140, fromLab, '#5b3a8e')}
        {floorPlate('to', 480, toLab, color.red)}
        <Even label={descLab} x={310} y={368} w={560} h={104} size={26} rich strong />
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
