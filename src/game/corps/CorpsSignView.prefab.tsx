/** The wheel on its stand, two heroes who watch it, and what the guild gains by a sign-in. */
import { partsOf, prefab, refs } from '#engine';
import {
  At,
  Blocker,
  Burst,
  CandyButton,
  color,
  Figure,
  GroundShadow,
  HStack,
  Icon,
  Page,
  Picture,
  Plate,
  Text,
  Title,
} from '#game/common/widgets';
import { Banner } from './Banner';
import { CorpsSignView } from './CorpsSignView';
import { CorpsSignRwdItem, WheelSlot } from './sign/CorpsSignRwdItem';

const HUB = { x: 375, y: 500 };
const SLOTS = 8;

export default prefab(() => {
  const view = partsOf(CorpsSignView);
  const slots = refs(CorpsSignRwdItem, SLOTS);
  return (
    <Page name="CorpsSignView">
      <CorpsSignView parts={view} slots={slots} />
      <Blocker />
      <Burst paint="#3f8fd8" {...HUB} />
      <At y={90}>
        {[163, 587].map((x) => (
          <GroundShadow x={x} y={944} r={40} />
        ))}
        <Picture path="images/corps/legs" x={135} y={610} w={480} h={350} />
        <At ref={view.wheel} {...HUB}>
          <At name="disk" ref={view.disk}>
            <Icon path="images/corps/wheel" size={644} />
            {slots.map((item, slot) => (
              <WheelSlot item={item} slot={slot} />
            ))}
          </At>
          <Icon path="images/corps/hub" size={184} />
          <Banner banner={view.banner} x={-48} y={-46} size={96} />
        </At>
        <Picture ref={view.pointer} path="images/corps/pointer" x={335} y={148} w={80} h={100} />
        <Figure who="jingles" animation="start" x={112} y={984} scale={0.62} shadow={52} />
        <Figure who="nap" x={646} y={984} scale={0.62} shadow={52} flip />
      </At>
      <Plate ref={view.tip} x={375} y={1112} h={60} padding={26} alpha={0.85}>
        <HStack gap={2}>
          <Text text="LEGION_80" size={27} paint={color.paper} strong />
          <Icon icon="medal" size={52} />
          <Title name="medals" label={view.medalLab} size={32} paint={color.gain} />
        </HStack>
      </Plate>
      <CandyButton
        name="sign"
        ref={view.signButton}
        x={95}
        y={1166}
        size="wide"
        text="LEGION_79"
        click={[CorpsSignView, 'onClickBtnSign']}
        main
      />
    </Page>
  );
});
