/** The chosen hero's card, and below it all who could be chosen. */
import { Label, Mask, Node, prefab, ref, refs, Skeleton, Sprite } from '#engine';
import {
  At,
  Box,
  Candy,
  CandyButton,
  Choice,
  ClassChips,
  color,
  Dialog,
  Even,
  Figure,
  Flat,
  Heading,
  Icon,
  List,
  light,
  Page,
  qualityColor,
  Rays,
  StarRow,
  Stars,
  Title,
  Well,
} from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { type Candidate, CandidateCell } from './HeroChangeSelItem';
import { HeroChangeSelView } from './HeroChangeSelView';

const CARD = { w: 606, h: 222 };
const GROUNDS = ['#a89bbd', qualityColor[4], qualityColor[5]];

export const bundles = ['icons-cells'];

export default prefab(() => {
  const [grounds, [card, nobody], [campSign, classSign]] = [refs(Node, GROUNDS.length), refs(Node, 2), refs(Sprite, 2)];
  const [figure, nameLab, stars, confirm] = [ref(Skeleton), ref(Label), ref(StarRow), ref(Candy)];
  const [occuNodeArr, list] = [refs(Choice, 5), ref(BaseList<Candidate>)];
  const close = [HeroChangeSelView, 'onClickClose'] as const;
  return (
    <Page name="HeroChangeSelView">
      <HeroChangeSelView
        {...{ grounds, card, figure, nameLab, stars, campSign, classSign, occuNodeArr, list, nobody, confirm }}
      />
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
          <At ref={card}>
            <Figure skeleton={figure} x={140} y={250} scale={0.72} />
            <Title name="name" label={nameLab} x={426} y={54} size={42} max={316} />
            <Stars row={stars} x={426} y={108} size={40} />
            <Icon sprite={campSign} x={398} y={168} size={50} />
            <Icon sprite={classSign} x={454} y={168} size={50} />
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
          list={list}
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
        <At name="nobody" ref={nobody} x={335}>
          <Icon icon="faceAsleep" y={532} size={120} />
          <Even text="YIXZH_18" y={660} w={500} paint={color.muted} strong />
        </At>
        <CandyButton name="cancel" x={36} y={766} size={[290, 92]} paint="blue" text="HERO_CANCEL" click={close} />
        <CandyButton
          name="confirm"
          x={344}
          y={766}
          size={[290, 92]}
          text="COMMON_CONFIRM"
          candy={confirm}
          click={[HeroChangeSelView, 'onClickSure']}
        />
      </Dialog>
    </Page>
  );
});
