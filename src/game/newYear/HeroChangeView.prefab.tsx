/** Two islands in the evening sky, one magic circle on each. */
import { Fill, partsOf, prefab } from '#engine';
import { SwapNote, SwapPanel } from '#game/common/starSwap/SwapPanel';
import { lostHeight } from '#game/common/utils/nodes';
import {
  At,
  BalancePill,
  BelowNotch,
  Blocker,
  color,
  Disc,
  Flat,
  Icon,
  Page,
  PageHead,
  Paragraph,
  Picture,
  SlideIn,
  Sparks,
  Spread,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { SWAP_STONE } from '#game/rules/starSwap';
import { HeroChangeView } from './HeroChangeView';

const DUSK = ['#8f80de', '#a796ea', '#c6b0f2', '#e6cdf4'];
const CLOUDS = { 830: '#d9c6f6', 1010: '#efe2fb', 1200: '#fbf4ff' };
const APART = 364;
const GROUND = 690;

export const bundles = ['star-swap', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(HeroChangeView);
  return (
    <Page name="HeroChangeView">
      <HeroChangeView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#7e6fd0" />
      </Blocker>
      {DUSK.map((paint, i) => (
        <Disc x={375} y={620} r={660 - i * 110} ry={620 - i * 120} paint={paint} />
      ))}
      <Sparks
        places={[
          [90, 300, 22],
          [170, 250, 12],
          [660, 290, 26],
          [590, 360, 12],
          [380, 270, 10],
        ]}
      />
      {Object.entries(CLOUDS).map(([y, paint]) => (
        <>
          <Picture path="images/starSwap/clouds" y={Number(y) - 100} w={750} h={200} tint={paint} />
          <Flat y={Number(y) + 90} w={750} h={500} paint={paint} radius={0} />
        </>
      ))}
      <Top>
        <BelowNotch />
        <Title text="YIXZH_1" x={375} y={196} size={30} max={640} drop={0} />
      </Top>
      <SwapPanel panel={view.panel} x={375} ground={GROUND} foot={1064} rules={148 + lostHeight(60)} apart={APART}>
        <Spread />
        <At y={GROUND}>
          {[-1, 1].map((side) => (
            <Picture path="images/starSwap/islet" x={(side * APART) / 2 - 175} y={-48} w={350} h={240} />
          ))}
        </At>
      </SwapPanel>
      <Top>
        <BelowNotch />
        <PageHead text="YIXZH_4" back={[HeroChangeView, 'onClickClose']} help={[HeroChangeView, 'onClickHelp']} />
        <BalancePill goods={SWAP_STONE} x={558} y={70} click={[HeroChangeView, 'onClickCostNode']} />
        <SwapNote
          name="stone"
          ref={view.costInfoNode}
          x={226}
          y={134}
          w={500}
          h={152}
          close={[HeroChangeView, 'onClickCostNodeClose']}
        >
          <Icon icon="swapStone" x={74} y={74} size={92} />
          <Text text="HERO_BUFF_621" x={138} y={44} size={27} max={306} paint={color.gold} strong />
          <Paragraph text="HERO_BUFF_622" x={138} y={82} w={336} h={66} size={24} paint={color.paper} />
        </SwapNote>
      </Top>
    </Page>
  );
});
