/** The presents of the seven days, under a banner with the hero of the second day. */
import { Mask, partsOf, prefab, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BalancedText,
  Box,
  CandyButton,
  CloseButton,
  color,
  DarkBar,
  Dialog,
  Figure,
  Flat,
  Page,
  Ribbon,
  Title,
} from '#game/common/widgets';
import { DaySlot, SignDayItem } from './SignDayItem';
import { SignView } from './SignView';

const BANNER = { x: 28, y: 28, w: 630, h: 250 };
const LAST_DAY = 6;

export const bundles = ['icons-cells', 'icons-goods', 'scenery-newyear'];

export default prefab(() => {
  const days = refs(SignDayItem, 7);
  const view = partsOf(SignView);
  return (
    <Page name="SignView">
      <SignView parts={view} days={days} />
      <Dialog w={686} h={990} y={134}>
        <Box {...BANNER}>
          <Mask radius={32} />
          <At x={315} y={467}>
            <Scenery place="newyear" />
          </At>
          <Flat w={BANNER.w} h={BANNER.h} paint="#3b2360" alpha={0.45} radius={0} />
        </Box>
        <Flat {...BANNER} radius={32} line={5} />
        <Box x={-20} y={-130} w={380} h={405}>
          <Mask />
          <Figure skeleton={view.guest} x={186} y={420} scale={1.2} />
        </Box>
        <Title text="PIC_17" art="images/lettered/PIC_17" x={474} y={56} size={26} max={300} paint="#ffe3b0" />
        <Title text="PIC_19" art="images/lettered/PIC_19" x={474} y={126} w={350} h={120} size={34} rich />
        <Ribbon x={324} y={196} w={300} h={56} paint="red" text="HERO_408" size={27} />
        {days.map((item, index) => (
          <DaySlot
            name={`day${index + 1}`}
            item={item}
            isLarge={index === LAST_DAY}
            x={28 + (index % 3) * 214}
            y={300 + Math.floor(index / 3) * 236}
          />
        ))}
        <At ref={view.getNode}>
          <CandyButton
            name="claim"
            ref={view.btnGot}
            x={153}
            y={1020}
            size="large"
            mark="gift"
            text="COMMON_GET"
            click={[SignView, 'onClickGet']}
            main
          />
        </At>
        <DarkBar name="signed" ref={view.gotNode} x={83} y={1018} w={520} h={100} radius={34} alpha={1}>
          <BalancedText text="SIGN_SIGNED" x={260} y={49} w={470} h={84} size={28} paint={color.paper} strong />
        </DarkBar>
        <CloseButton ref={view.btnClose} x={630} y={-24} click={[SignView, 'onClickClose']} />
      </Dialog>
    </Page>
  );
});
