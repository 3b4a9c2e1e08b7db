/** A paddock on the meadow, with the shrine at its fence and the eggs at the bottom. */
import { Label, partsOf, prefab, type Ref, ref, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Bar,
  Blocker,
  Bottom,
  Box,
  CandyButton,
  color,
  Door,
  Entry,
  Flat,
  Halo,
  HStack,
  Icon,
  Page,
  Picture,
  Plate,
  PriceTag,
  Row,
  Tag,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { PET_PLACES } from '#game/data/tables';
import { PetBoard } from './board/PetBoard';
import { PetPiece, Piece } from './board/PetPiece';
import { FadingTip } from './FadingTip';
import { PetView } from './PetView';
import { Shrine } from './Shrine';

const BOARD = { x: 39, y: 368, w: 672, h: 608 };
const LEVEL_UP = { x: 220, y: 18, w: 172, h: 74 };

export const bundles = ['scenery-meadow'];

function ShrineHead({ shrine }: { shrine: Ref<Shrine> }) {
  const own = partsOf(Shrine);
  const level = ref(Label);
  return (
    <At>
      <Shrine ref={shrine} levels={[level]} parts={own} />
      <Tappable name="shrine" x={34} y={174} w={156} h={198} click={[PetView, 'onClickStatue']}>
        <Picture path="images/pet/shrine" w={156} h={198} />
        <Icon icon="info" x={120} y={144} size={42} />
      </Tappable>
      <At ref={own.burstNode} x={112} y={350} />
      <Row x={206} y={206} w={412} h={112}>
        <Title name="level" label={level} x={26} y={34} size={36} anchor="start" />
        <Bar x={22} y={62} w={182} h={30} paint="yellow" bar={own.bar} />
        <At ref={own.expNode} x={306}>
          <Icon ref={own.expIcon} icon="petExperience" y={36} size={50} />
          <Text name="exp" label={own.expLab} y={78} size={28} max={170} anchor="middle" strong />
        </At>
        <At ref={own.lvUpNode}>
          <Halo {...LEVEL_UP} />
          <CandyButton
            name="levelUp"
            x={LEVEL_UP.x}
            y={LEVEL_UP.y}
            size={[LEVEL_UP.w, LEVEL_UP.h]}
            paint="green"
            text="COMMON_LV_UP"
            click={[Shrine, 'onClickLvUp']}
          />
        </At>
      </Row>
    </At>
  );
}

export default prefab(() => {
  const view = partsOf(PetView);
  const board = partsOf(PetBoard);
  const pieces = refs(PetPiece, PET_PLACES);
  const eggFace = (
    <>
      <Icon icon="egg" x={60} y={42} size={112} turn={-8} />
      <PriceTag
        name="eggs"
        x={216}
        y={46}
        h={60}
        mark="gem"
        markSprite={view.eggCostIcon}
        label={view.eggAmount}
        max={150}
      />
    </>
  );
  return (
    <Page name="PetView">
      <PetView parts={view} />
      <Blocker />
      <Bottom>
        <Flat y={-400} w={750} h={400} paint="#bfe6ff" radius={0} />
        <At x={375} y={667 - 330}>
          <Scenery place="meadow" />
        </At>
        <ShrineHead shrine={view.shrine} />
        <Entry name="help" x={648} y={204} mark="help" text="LEGION_61" click={[PetView, 'onClickHelp']} />
        <Picture path="images/pet/paddock" x={15} y={347} w={720} h={660} />
        <Flat y={1022} w={750} h={312} paint="#7d5cb8" radius={0} />
        <Picture path="images/pet/deck" x={-5} y={986} w={760} h={48} />
        <Plate x={375} y={1033} h={42} padding={12}>
          <HStack gap={6}>
            <Icon icon="clock" size={36} />
            <Text name="eggTime" label={view.eggTime} size={25} paint={color.paper} strong />
            <At width={4} />
          </HStack>
        </Plate>
        <CandyButton
          name="hatch"
          candy={view.eggButton}
          x={202}
          y={1070}
          size={[346, 104]}
          face={eggFace}
          click={[PetView, 'onClickEgg']}
          main
        >
          <Tag ref={view.eggRed} text="COMMON_FULL" x={322} y={4} size={24} />
        </CandyButton>
        <Door
          name="manual"
          x={36}
          y={1068}
          mark="book"
          text="HERO_XINXI_29"
          dot={view.atlasRed}
          click={[PetView, 'onClickAtlas']}
        />
        <Door
          name="redeem"
          ref={view.exchangeNode}
          x={610}
          y={1068}
          mark="eggShellGold"
          text="HERO_BUFF_135"
          dot={view.exchangeRed}
          click={[PetView, 'onClickExchange']}
        />
        <Box name="board" {...BOARD}>
          <PetBoard ref={view.board} parts={board} pieces={pieces} />
          {pieces.map((piece, place) => (
            <Piece piece={piece} place={place} />
          ))}
        </Box>
        <At ref={board.effects} x={BOARD.x + BOARD.w / 2} y={BOARD.y + BOARD.h / 2} />
        <FadingTip tip={board.tip} />
      </Bottom>
    </Page>
  );
});
