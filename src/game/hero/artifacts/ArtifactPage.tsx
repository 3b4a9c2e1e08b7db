/** The artifact tab of a hero's page, placed from the upper edge of its sheet. */
import { partsOf, type Ref } from '#engine';
import { FramedFace } from '#game/common/previews/HeroFace';
import {
  At,
  Board,
  CandyButton,
  CELL,
  Frame,
  Icon,
  LevelTag,
  Paragraph,
  type Placed,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { Lines } from './ArtifactLines';
import { HeroArtifactNode } from './HeroArtifactNode';

const LILAC = '#d9c2e6';
const SKILL = { w: 702, h: 152 };

export function ArtifactPage({ page, ...at }: Placed & { page: Ref<HeroArtifactNode> }) {
  const own = partsOf(HeroArtifactNode);
  const add = [HeroArtifactNode, 'onClickBtnAdd'] as const;
  return (
    <At name="HeroArtifactNode" {...at} active={false}>
      <HeroArtifactNode ref={page} parts={own} />
      <At ref={own.empty}>
        <Tappable name="emptyPlace" x={285} y={96} w={180} h={180} click={add}>
          <Frame size={180} q={0}>
            <Icon icon="plus" x={CELL / 2} y={60} size={69} />
          </Frame>
        </Tappable>
        <CandyButton
          name="add"
          ref={own.BtnNullAdd}
          x={185}
          y={326}
          size="large"
          text="HERO_BUFF_491"
          click={add}
          main
        />
      </At>
      <At ref={own.filled}>
        <Frame x={24} y={50} size={164} sprite={own.frame}>
          <Icon sprite={own.picture} x={CELL / 2} y={58} size={84} />
        </Frame>
        <LevelTag name="plus" ref={own.levelTag} label={own.levelLab} x={106} y={188} size={34} anchor="middle" />
        <Title name="artifactName" label={own.nameLab} x={216} y={44} size={32} max={506} anchor="start" drop={0.04} />
        <Board x={212} y={72} w={514} h={190}>
          <Text text="HERO_BUFF_485" x={20} y={22} size={21} paint={LILAC} />
          <Text text="HERO_BUFF_486" x={20} y={92} size={21} paint={LILAC} />
          <At x={18}>
            <Lines lines={own.lines} heights={[54, 124, 158]} max={440} />
          </At>
        </Board>
        <Board x={24} y={278} {...SKILL} paint="#5a5069">
          <Board ref={own.activeGround} {...SKILL} paint="#6d46ad" />
          <FramedFace face={own.skillHead} x={20} y={30} size={92} />
          <Title name="status" label={own.status} x={680} y={34} size={22} max={160} anchor="end" drop={0} />
          <Title
            name="skillTitle"
            label={own.skillTitle}
            x={132}
            y={34}
            size={27}
            max={370}
            anchor="start"
            edge={0.18}
            drop={0}
          />
          <Paragraph label={own.skillText} x={132} y={76} w={546} h={80} size={24} paint="#fff8ea" />
          <At ref={own.noSkill} x={SKILL.w / 2}>
            <Icon icon="minus" y={54} size={56} />
            <Text text="SQYH_4" y={108} size={24} anchor="middle" paint={LILAC} />
          </At>
        </Board>
        <At ref={own.buttons}>
          <CandyButton
            name="unequip"
            x={24}
            y={458}
            size={[184, 88]}
            paint="blue"
            text="HERO_UNUSE"
            click={[HeroArtifactNode, 'onClickBtnUnload']}
          />
          <CandyButton
            name="strengthen"
            x={224}
            y={446}
            size={[302, 112]}
            mark="rise"
            text="HERO_XINXI_44"
            click={[HeroArtifactNode, 'onClickBtnStrengthen']}
          />
          <CandyButton
            name="change"
            x={542}
            y={458}
            size={[184, 88]}
            paint="blue"
            text="HERO_BUFF_274"
            click={[HeroArtifactNode, 'onClickBtnChange']}
          />
        </At>
      </At>
    </At>
  );
}
