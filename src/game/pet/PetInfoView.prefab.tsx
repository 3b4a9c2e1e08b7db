/** A pet in a room of its grade's colour, over its values and skills. */
import { Label, partsOf, prefab, refs } from '#engine';
import {
  At,
  Bar,
  color,
  Dialog,
  Figure,
  GainButton,
  Heading,
  Icon,
  Page,
  Picture,
  Plate,
  RoundButton,
  Row,
  Text,
  Title,
} from '#game/common/widgets';
import { PetInfoView } from './PetInfoView';
import { Grade } from './PetSigns';
import { SkillSlot, SkillTile } from './skills/SkillSlot';

const VALUES = [
  { mark: 'sword', text: 'HERO_XINXI_1' },
  { mark: 'heart', text: 'HERO_XINXI_2' },
];

export default prefab(() => {
  const view = partsOf(PetInfoView);
  const [values, shares, skillArr] = [refs(Label, 2), refs(Label, 2), refs(SkillSlot, 4)];
  return (
    <Page name="PetInfoView">
      <PetInfoView parts={view} values={values} shares={shares} skillArr={skillArr} />
      <Dialog w={670} h={956} y={132} titleLabel={view.nameLab} close={[PetInfoView, 'onClickClose']}>
        <Picture sprite={view.quaBg} x={26} y={68} w={618} h={338} />
        <Figure skeleton={view.petSpine} x={331} y={352} scale={0.98} />
        <Grade sign={view.grade} x={106} y={136} size={58} />
        <RoundButton
          name="lock"
          ref={view.lockNode}
          mark="lock"
          markSprite={view.lockMark}
          x={546}
          y={94}
          size={76}
          click={[PetInfoView, 'onClickLock']}
        />
        <Heading text="CH_XT_20" x={335} y={458} w={610} size={26} />
        <Heading text="CH_XT_21" x={335} y={606} w={610} size={26} />
        <At name="details" ref={view.details} active={false}>
          <Plate x={335} y={400} h={50} padding={28} alpha={1}>
            <Text label={view.lvLab} y={-1} size={28} anchor="middle" paint={color.paper} strong />
          </Plate>
          {VALUES.map(({ mark, text }, index) => (
            <Row name={mark} x={30 + index * 312} y={486} w={298} h={84}>
              <Icon icon={mark} x={40} y={39} size={50} />
              <Text text={text} x={72} y={24} size={23} paint={color.muted} strong />
              <Title label={values[index]} x={72} y={54} size={28} max={112} anchor="start" paint="#b8f27a" />
              <Text label={shares[index]} x={284} y={55} size={23} max={94} anchor="end" strong />
            </Row>
          ))}
          {skillArr.map((slot, index) => (
            <SkillTile
              name={`skill${index + 1}`}
              slot={slot}
              x={30 + index * 155}
              y={644}
              click={[PetInfoView, 'onClickSkill', String(index + 1)]}
            />
          ))}
          <Row x={30} y={812} w={610} h={98} paint="#fff0b8">
            <Icon icon="book" x={52} y={45} size={70} />
            <Text text="CH_XT_22" x={100} y={28} size={26} max={280} strong />
            <Text label={view.atlasLv} x={510} y={28} size={26} max={120} anchor="end" paint={color.muted} strong />
            <Bar x={98} y={50} w={412} h={32} paint="yellow" bar={view.atlasPro} label={view.atlasProLab} />
            <RoundButton
              name="bonuses"
              mark="search"
              x={524}
              y={8}
              size={72}
              click={[PetInfoView, 'onClickAtlasAdd']}
            />
          </Row>
        </At>
        <GainButton
          name="first"
          ref={view.firstNode}
          x={185}
          y={986}
          size={[300, 108]}
          mark="gem"
          amount={{ label: view.firstLab }}
          click={[PetInfoView, 'onClickFirst']}
          main
        />
      </Dialog>
    </Page>
  );
});
