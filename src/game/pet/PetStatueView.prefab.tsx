/** The shrine in its yard, over a sheet with its abilities. */
import { Label, Node, partsOf, prefab, refs, Sprite } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Bar,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  color,
  DarkBar,
  Flat,
  Halo,
  HStack,
  Icon,
  LevelTag,
  LowerPaper,
  Page,
  Paper,
  Paragraph,
  Picture,
  Ribbon,
  RoundButton,
  Row,
  SlideIn,
  Tappable,
  Text,
  Title,
  Top,
  Veil,
} from '#game/common/widgets';
import { PetStatueView } from './PetStatueView';
import { Shrine } from './Shrine';

const ABILITIES = 4;
const TILE = { y: 916, w: 150, h: 168 };

export const bundles = ['scenery-forest'];

export default prefab(() => {
  const [tiles, locks, unlocks] = [refs(Node, ABILITIES), refs(Node, ABILITIES), refs(Node, ABILITIES)];
  const [icons, lockLevels, levels] = [refs(Sprite, ABILITIES), refs(Label, ABILITIES), refs(Label, 2)];
  const view = partsOf(PetStatueView);
  const shrine = partsOf(Shrine);
  return (
    <Page name="PetStatueView">
      <PetStatueView parts={view} tiles={tiles} icons={icons} locks={locks} lockLevels={lockLevels} unlocks={unlocks} />
      <SlideIn />
      <Blocker />
      <Bottom>
        <Shrine ref={view.shrine} parts={shrine} levels={levels} />
        <Flat y={-400} w={750} h={400} paint="#a1dfcd" radius={0} />
        <At x={375} y={667 - 60}>
          <Scenery place="forest" />
        </At>
        <Picture path="images/pet/shrine" x={193} y={310} w={364} h={462} />
        <At ref={shrine.burstNode} x={375} y={730} scale={2} />
        <LevelTag label={levels[0]} x={375} y={628} size={38} anchor="middle" />
        <LowerPaper y={806} />
        <Text text="CH_XT_6" x={52} y={866} size={30} max={480} strong />
        <Title name="level" label={levels[1]} x={698} y={866} size={42} anchor="end" />
        {tiles.map((tile, index) => (
          <Tappable
            name={`ability${index + 1}`}
            ref={tile}
            x={48 + index * 168}
            {...TILE}
            click={[PetStatueView, 'onClickSkillDesc', String(index + 1)]}
          >
            <Row ref={locks[index]} w={TILE.w} h={TILE.h} paint="#e6dbe4">
              <Icon icon="lock" x={37} y={140} size={32} />
              <Text label={lockLevels[index]} x={59} y={140} size={26} max={82} strong />
            </Row>
            <Row ref={unlocks[index]} w={TILE.w} h={TILE.h} paint="#fff0b8">
              <Icon icon="check" x={75} y={140} size={38} />
            </Row>
            <Icon sprite={icons[index]} x={75} y={66} size={100} />
          </Tappable>
        ))}
        <Bar x={47} y={1114} w={656} h={38} paint="yellow" bar={shrine.bar} />
        <DarkBar ref={shrine.expNode} x={225} y={1178} w={300} h={64}>
          <HStack x={150} y={31} gap={10}>
            <Icon ref={shrine.expIcon} icon="petExperience" size={54} />
            <Title label={shrine.expLab} size={34} max={190} />
          </HStack>
        </DarkBar>
        <At ref={shrine.lvUpNode}>
          <Halo x={195} y={1178} w={360} h={110} />
          <CandyButton
            name="levelUp"
            x={195}
            y={1178}
            size={[360, 110]}
            mark="rise"
            text="COMMON_LV_UP"
            click={[Shrine, 'onClickLvUp']}
            main
          />
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[PetStatueView, 'onClickClose']} />
        <Ribbon x={125} y={68} w={500} h={80} text="CH_XT_42" />
      </Top>
      <Page ref={view.closeInfo} active={false}>
        <Veil name="CloseInfo" alpha={0.45} click={[PetStatueView, 'onClickCloseTip']} />
        <Bottom>
          <Row ref={view.chosen} {...TILE} paint="#fffaf0">
            <Flat x={60} y={-43} w={30} h={30} radius={5} turn={45} paint="#dba757" line={5} />
            <Icon sprite={view.chosenIcon} x={75} y={80} size={116} />
          </Row>
          <Paper ref={view.descNode} x={24} y={684} w={702} h={206} radius={34}>
            <Icon sprite={view.descIcon} x={92} y={96} size={124} />
            <Title
              label={view.descName}
              x={180}
              y={52}
              size={34}
              max={490}
              anchor="start"
              paint={color.ink}
              edge={0}
              drop={0}
            />
            <Paragraph
              name="desc"
              label={view.desc}
              x={180}
              y={104}
              w={490}
              h={86}
              size={27}
              paint={color.muted}
              strong
            />
          </Paper>
        </Bottom>
      </Page>
    </Page>
  );
});
