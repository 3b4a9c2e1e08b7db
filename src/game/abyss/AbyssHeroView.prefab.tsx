/** A sheet of heroes, under the player's diamonds, abyss coins and potions. */
import { Layout, partsOf, prefab } from '#engine';
import {
  BalancePill,
  BelowNotch,
  Blocker,
  Flat,
  LowerPaper,
  Page,
  PageHead,
  Picture,
  RoundButton,
  Scroll,
  Top,
} from '#game/common/widgets';
import { AbyssHeroView } from './AbyssHeroView';

const SHEET = 226;
const LIST_TOP = SHEET + 16;
const PURSE = ['diamond', 'abyss', 'drug'];

export const bundles = ['icons-cells', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(AbyssHeroView);
  return (
    <Page name="AbyssHeroView">
      <AbyssHeroView parts={view} />
      <Blocker />
      <Top>
        {/* Hides the map while the picture is loading. */}
        <Flat w={750} h={300} paint="#a97fb8" radius={0} />
        <Picture path="images/abyss/hall" w={750} h={300} />
      </Top>
      <Top>
        <BelowNotch />
        <PageHead text="HERO_XINXI_28" back={[AbyssHeroView, 'onClickClose']} />
        {PURSE.map((type, place) => (
          <BalancePill goods={type} x={30 + place * 204} y={150} w={196} />
        ))}
        <RoundButton
          name="more"
          mark="plus"
          paint="green"
          x={652}
          y={140}
          size={72}
          click={[AbyssHeroView, 'onClickJump']}
        />
        <LowerPaper y={SHEET} />
      </Top>
      <Scroll
        name="heroes"
        scroll={view.scroll}
        y={LIST_TOP}
        w={750}
        h={1334 - LIST_TOP}
        stretch={{ top: LIST_TOP, bottom: 0 }}
        fitsEdges
      >
        <Layout type="grid" gapX={16} gapY={58} paddingLeft={30} paddingTop={24} paddingBottom={70} />
      </Scroll>
    </Page>
  );
});
