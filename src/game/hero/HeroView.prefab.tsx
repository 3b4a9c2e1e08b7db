/** The roster: hero cards, their filters and the team's level. */
import { Fill, Node, partsOf, prefab, ref, ScrollView, Widget } from '#engine';
import { FilterBarPart } from '#game/common/heroFilter/FilterBar';
import {
  At,
  Blocker,
  Bottom,
  Box,
  CandyButton,
  color,
  Disc,
  Door,
  Flat,
  Icon,
  List,
  Page,
  Paper,
  Picture,
  RollingNumber,
  Scroll,
  Slab,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { ExBaseList } from '#game/module/ExBaseList';
import { COLLECTION_LIFT, HeroView } from './HeroView';
import { CARD, Card } from './roster/Card';
import { LevelUpControls } from './roster/LevelUpControls';
import { Shelf } from './roster/Shelf';

const SHEET_TOP = 300;
const DECK_TOP = { heroes: 980, collection: 1074 };

export const bundles = ['icons-cells', 'icons-goods'];

/** The background of the buttons, which covers the end of the list. */
const ArchedDeck = ({ y }: { y: number }) => (
  <>
    <Flat y={y + 20} w={750} h={1400 - y} paint="#7d5cb8" radius={0} />
    <Picture path="images/hero/deck" x={-5} y={y - 24} w={760} h={48} />
  </>
);

/** A list's window, from the sheet's upper edge to `end` on a page of the usual height. */
function windowTo(end: number) {
  const top = SHEET_TOP + 12;
  return { x: 20, y: top, w: 710, h: end - top, stretch: { top, bottom: 1334 - end } };
}

export default prefab(() => {
  const view = partsOf(HeroView);
  const shelves = ref(Node);
  const atlasScroll = ref(ScrollView);
  const shelf = <Shelf w={710} />;
  return (
    <Page name="HeroView">
      <HeroView parts={view} />
      <Blocker />
      <At name="sky">
        <Widget all={0} />
        <Fill color="#8fd0f5" />
      </At>
      <Box ref={view.safeArea} w={750} h={1334}>
        <Widget top={0} bottom={0} />
        <Top>
          <Disc x={120} y={-30} r={190} ry={44} paint="#a3daf8" />
          <Disc x={600} y={14} r={200} ry={40} paint="#b4e2fb" />
          <Disc x={90} y={226} r={150} ry={46} paint="#b4e2fb" />
          <Disc x={690} y={200} r={170} ry={52} paint="#b4e2fb" />
          <Disc x={420} y={262} r={220} ry={40} paint="#a3daf8" />
          <FilterBarPart bar={view.filterBar} y={215} />
        </Top>
        <Box name="sheet" w={750} h={1334}>
          <Widget ref={view.sheet} top={0} bottom={0} />
          <Top>
            <Paper x={12} y={SHEET_TOP} w={726} h={1500} radius={46} />
          </Top>
          <List
            name="roster"
            {...windowTo(DECK_TOP.heroes)}
            list={view.heroList}
            item={<Card />}
            spacingX={CARD.gapX}
            spacingY={CARD.gapY}
            top={38}
            bottom={36}
            grid
            isCentered
          />
          <Box name="collection" w={750} h={1334} active={false}>
            <Widget top={0} bottom={0} />
            <ExBaseList
              ref={view.atlasList}
              item={shelf}
              scrollView={atlasScroll}
              content={shelves}
              top={24}
              bottom={24}
            />
            <Scroll {...windowTo(DECK_TOP.collection + COLLECTION_LIFT)} scroll={atlasScroll} content={shelves} />
            <At active={false}>{shelf}</At>
          </Box>
          <Top>
            <Slab x={210} y={SHEET_TOP - 28} w={330} h={58} radius={26} paint="#5a3a8e" cutY={6} rim={4}>
              <Icon icon="fists" x={14} y={27} size={60} />
              <Text text="MINING_TIPS21" x={48} y={27} size={23} max={130} paint="#e6d6ff" strong />
              <Title name="totalPower" x={307} y={27} size={30} max={124} anchor="end" edge={0.16} drop={0}>
                <RollingNumber ref={view.power} />
              </Title>
            </Slab>
            <At x={552} y={SHEET_TOP - 4}>
              <Title name="powerGain" label={view.powerGain} size={34} anchor="start" paint={color.gain} opacity={0} />
            </At>
          </Top>
        </Box>
        <Bottom>
          <At ref={view.effectSpot} x={375} y={DECK_TOP.heroes} />
          <At ref={view.heroesDeck}>
            <ArchedDeck y={DECK_TOP.heroes} />
            <Door
              name="manual"
              x={36}
              y={1068}
              mark="book"
              text="HERO_XINXI_29"
              dot={view.dotIllustrateNode}
              click={[HeroView, 'onClickCollection']}
            />
            <Door
              name="quickEvolve"
              x={610}
              y={1068}
              mark="violetStar"
              text="EVOLUTION_1"
              max={136}
              dot={view.AllStarUpDot}
              click={[HeroView, 'onClickBtnAllLevelUp']}
            />
            <LevelUpControls row={view.levelUpRow} />
          </At>
          <At ref={view.collectionDeck} active={false}>
            <ArchedDeck y={DECK_TOP.collection} />
            <CandyButton
              name="ownHeroes"
              x={240}
              y={1090}
              paint="blue"
              mark="heroes"
              text="HERO_XINXI_28"
              click={[HeroView, 'onClickHeroes']}
            />
          </At>
        </Bottom>
      </Box>
    </Page>
  );
});
