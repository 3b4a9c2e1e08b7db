/** A sheet with artifacts in front of the portal. */
import { Fill, partsOf, prefab, Widget } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  Bottom,
  Box,
  CandyButton,
  color,
  Heading,
  Icon,
  List,
  Page,
  Paper,
  RoundButton,
  SlideIn,
  Title,
  Top,
} from '#game/common/widgets';
import { ArtifactRow } from './artifacts/HeroArtifactEquipItem';
import { HeroArtifactEquipView, LIST_TOP } from './HeroArtifactEquipView';

const SHEET = { top: 160, bottom: 1188 };
const LIST_END = SHEET.bottom - 34;

export const bundles = ['scenery-altar', 'icons-cells', 'icons-rare-goods'];

export default prefab(() => {
  const view = partsOf(HeroArtifactEquipView);
  const listHeight = LIST_END - LIST_TOP.alone;
  return (
    <Page name="HeroArtifactEquipView">
      <HeroArtifactEquipView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#a796ea" />
      </Blocker>
      <At x={375} y={667}>
        <Scenery place="altar" />
      </At>
      <Box w={750} h={1334}>
        <Widget top={0} bottom={0} />
        <BelowNotch />
        <AboveHomeBar />
        <Paper x={12} y={SHEET.top} w={726} h={SHEET.bottom - SHEET.top} radius={46}>
          <Widget top={SHEET.top} bottom={1334 - SHEET.bottom} />
        </Paper>
        <Top>
          <At name="worn" ref={view.wornNode}>
            <Heading text="SQ_CD_1" x={375} y={202} w={660} />
            <ArtifactRow worn={view.worn} x={36} y={230} />
          </At>
          <BalancedText
            name="nothingWorn"
            ref={view.nothingWorn}
            text="SQYH_2"
            x={375}
            y={214}
            w={600}
            size={26}
            paint={color.muted}
          />
        </Top>
        <Box w={750} h={listHeight}>
          <Widget ref={view.listPart} top={LIST_TOP.alone} bottom={1334 - LIST_END} />
          <Top>
            <Heading text="SQYH_5" x={375} w={660} />
          </Top>
          <List
            name="owned"
            list={view.list}
            x={30}
            y={22}
            w={690}
            h={listHeight - 22}
            stretch={{ top: 22, bottom: 0 }}
            top={6}
            spacing={8}
            item={<ArtifactRow />}
          />
        </Box>
        <At name="nothingOwned" ref={view.nothingOwned} x={375}>
          <Icon icon="chestWood" y={680} size={150} />
          <BalancedText text="SQYH_1" y={800} w={500} size={30} paint={color.muted} strong />
        </At>
      </Box>
      <Bottom>
        <AboveHomeBar />
        <CandyButton
          name="more"
          x={165}
          y={1204}
          size={[420, 92]}
          paint="blue"
          text="HERO_BUFF_494"
          click={[HeroArtifactEquipView, 'onClickBtnGot']}
        />
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton
          name="back"
          ref={view.closeBtn}
          mark="back"
          x={20}
          y={60}
          size={76}
          click={[HeroArtifactEquipView, 'onClickClose']}
        />
        <Title text="HERO_BUFF_457" x={116} y={96} size={44} anchor="start" />
      </Top>
    </Page>
  );
});
