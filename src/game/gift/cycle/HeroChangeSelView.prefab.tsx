/** The chosen hero's card, and below it the heroes who could be chosen. */
import { Mask, Node, partsOf, prefab, refs } from '#engine';
import {
  At,
  BalancedText,
  Box,
  CandyButton,
  Choice,
  ClassChips,
  color,
  Dialog,
  Figure,
  Flat,
  Heading,
  Icon,
  List,
  light,
  Page,
  qualityColor,
  Rays,
  Stars,
  Title,
  Well,
} from '#game/common/widgets';
import { CandidateCell } from './HeroChangeSelItem';
import { HeroChangeSelView } from './HeroChangeSelView';

const CARD = { w: 606, h: 222 };
const GROUNDS = ['#a89bbd', qualityColor[4], qualityColor[5]];

export const bundles = ['icons-cells'];

export default prefab(() => {
  const grounds = refs(Node, GROUNDS.length);
  const view = partsOf(HeroChangeSelView);
  const occuNodeArr = refs(Choice, 5);
  const close = [HeroChangeSelView, 'onClickClose'] as const;
  return (
    <Page name="HeroChangeSelView">
      <HeroChangeSelView parts={view} grounds={grounds} occuNodeArr={occuNodeArr} />
      <Dialog y={220} w={670} h={892} title="YIXZH_6" close={close}>
        <Box x={32} y={62} {...CARD}>
          <Mask radius={26} />
          {GROUNDS.map((paint, i) => (
            <Flat ref={grounds[i]} {...CARD} paint={paint} radius={0}>
              <Rays x={140} y={130} r={620} paint={light(paint, 0.2)} />
              {i === 0 && <Icon icon="swapHeroes" x={110} y={111} size={120} />}
              {i === 0 && <Title text="YIXZH_5" x={386} y={111} w={380} h={120} size={30} />}
            </Flat>
          ))}
          <At ref={view.card}>
            <Figure skeleton={view.figure} x={140} y={250} scale={0.72} />
            <Title name="name" label={view.nameLab} x={426} y={54} size={42} max={316} />
            <Stars row={view.stars} x={426} y={108} size={40} />
            <Icon sprite={view.campSign} x={398} y={168} size={50} />
            <Icon sprite={view.classSign} x={454} y={168} size={50} />
          </At>
        </Box>
        <Flat x={32} y={62} {...CARD} radius={26} line={5} />
        <Heading text="HERO_BUFF_539" x={335} y={316} w={CARD.w} />
        <ClassChips
          y={342}
          choices={occuNodeArr}
          click={(heroType) => [HeroChangeSelView, 'onClickOccuBtn', heroType]}
        />
        <Well x={32} y={416} w={CARD.w} h={332} />
        <List
          name="candidates"
          list={view.list}
          x={32}
          y={421}
          w={CARD.w}
          h={324}
          left={25}
          top={23}
          bottom={16}
          spacingX={20}
          spacingY={28}
          item={<CandidateCell />}
          grid
        />
        <At name="nobody" ref={view.nobody} x={335}>
          <Icon icon="faceAsleep" y={532} size={120} />
          <BalancedText text="YIXZH_18" y={660} w={500} paint={color.muted} strong />
        </At>
        <CandyButton name="cancel" x={36} y={766} size={[290, 92]} paint="blue" text="HERO_CANCEL" click={close} />
        <CandyButton
          name="confirm"
          x={344}
          y={766}
          size={[290, 92]}
          text="COMMON_CONFIRM"
          candy={view.confirm}
          click={[HeroChangeSelView, 'onClickSure']}
        />
      </Dialog>
    </Page>
  );
});
