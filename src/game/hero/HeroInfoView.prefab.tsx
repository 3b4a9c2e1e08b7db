/** A hero's page: the figure in the hall above, its numbers and skills below. */
import { Button, partsOf, prefab, type Ref, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { lostHeight } from '#game/common/utils/nodes';
import {
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  Bottom,
  Box,
  Choice,
  color,
  Disc,
  Figure,
  HStack,
  Icon,
  LevelTag,
  LowerPaper,
  Page,
  RollingNumber,
  RoundButton,
  Row,
  Slab,
  SlideIn,
  Stars,
  Tab,
  Tappable,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { ArtifactPage } from './artifacts/ArtifactPage';
import { AttributeCells } from './detail/AttributeGrid';
import { EvolutionControls } from './detail/EvolutionRow';
import { HeroFigure } from './detail/HeroFigure';
import { NameAndBadges } from './detail/NameBar';
import { SlotsBeside } from './equipment/EquipSlots';
import { HeroInfoView } from './HeroInfoView';
import { SkillSummary } from './skill/SkillSummary';

const TABS = [
  ['attributeTab', 'YX_SX_1'],
  ['artifactTab', 'HERO_BUFF_457'],
];
const SHEET_TOP = 728;
/** Where the figure stands on this page, and where the pedestal is in the painted room. */
const GROUND = 530;
const PEDESTAL = 998;

export const bundles = ['scenery-heroes', 'icons-cells', 'icons-skills', 'icons-equipment'];

function LivingFigure({ figure }: { figure: Ref<HeroFigure> }) {
  const own = partsOf(HeroFigure);
  return (
    <Box name="figure" x={195} y={GROUND - 380} w={360} h={380}>
      <HeroFigure ref={figure} parts={own} />
      <Button click={[HeroFigure, 'onClickSpine']} transition="none" />
      <Figure ref={own.holder} skeleton={own.skeleton} x={180} y={380} />
    </Box>
  );
}

function SkillBlock({ skill, y }: { skill: Ref<SkillSummary>; y: number }) {
  const own = partsOf(SkillSummary);
  return (
    <Tappable name="skill" x={24} y={y} w={702} h={134} click={[HeroInfoView, 'onClickSkill']}>
      <SkillSummary ref={skill} parts={own} />
      <Row w={702} h={134} paint="#fff3c9" />
      <Icon sprite={own.icon} x={66} y={64} size={108} />
      <Text label={own.nameLab} x={134} y={32} size={28} max={500} strong />
      <BalancedText
        name="description"
        label={own.descLab}
        anchor="start"
        x={134}
        y={84}
        w={548}
        h={72}
        size={25}
        paint={color.muted}
        rich
      />
      <Icon icon="info" x={668} y={28} size={36} />
    </Tappable>
  );
}

export default prefab(() => {
  const view = partsOf(HeroInfoView);
  const btns = refs(Choice, 2);
  return (
    <Page name="HeroInfoView">
      <HeroInfoView parts={view} btns={btns} />
      <SlideIn />
      <Blocker />
      <Bottom>
        <At>
          <At ref={view.scene}>
            <At x={375} y={667 + GROUND - PEDESTAL}>
              <Scenery place="heroes" />
            </At>
            <Disc x={375} y={GROUND + 32} r={20} paint="#d8cfe8" />
            <LivingFigure figure={view.figure} />
            <SlotsBeside
              slots={view.slots}
              y={166 + lostHeight(40)}
              click={(pos) => [HeroInfoView, 'onClickEquip', pos]}
            />
            <Stars row={view.stars} x={375} y={GROUND + 30} size={41} />
            <At ref={view.arrows} y={GROUND - 92 + lostHeight(40)}>
              <RoundButton name="previous" mark="arrowLeft" x={36} click={[HeroInfoView, 'onClickCheck', '-1']} />
              <RoundButton name="next" mark="arrowRight" x={630} click={[HeroInfoView, 'onClickCheck', '1']} />
            </At>
            <Slab x={222} y={GROUND + 57} w={306} h={60} radius={28} paint="#5a3a8e" cutY={6} rim={4}>
              <HStack x={153} y={28} gap={6}>
                <LevelTag name="level" label={view.lvLab} y={-19} />
                <Icon icon="fist" size={46} />
                <Title name="power" size={33} max={126}>
                  <RollingNumber ref={view.power} />
                </Title>
              </HStack>
            </Slab>
            <At y={SHEET_TOP}>
              {TABS.map(([name, text], i) => (
                <Tab
                  name={name}
                  x={32 + i * 196}
                  y={-78}
                  w={188}
                  text={text}
                  choice={btns[i]}
                  click={[HeroInfoView, 'onClickToggle', `${i + 1}`]}
                />
              ))}
              <LowerPaper />
              <RoundButton
                name="allAttributes"
                ref={view.propBtn}
                mark="tasks"
                x={650}
                y={-78}
                size={72}
                click={[HeroInfoView, 'onClickPropInfo']}
              />
              <At ref={view.InfoNode} zIndex={2}>
                <AttributeCells grid={view.attributes} x={24} y={28} />
                <SkillBlock skill={view.skill} y={200} />
                <EvolutionControls row={view.evolution} y={354} click={[HeroInfoView, 'onClickStarUp']} />
              </At>
              <ArtifactPage page={view.ArtifactNode} zIndex={2} />
            </At>
          </At>
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[HeroInfoView, 'onClickClose']} />
        <NameAndBadges bar={view.nameBar} />
      </Top>
    </Page>
  );
});
