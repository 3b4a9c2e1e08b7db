/** The giant on the left and the heroes on the right, with his health above and their damage per second below. */
import { BlockInput, partsOf, prefab, type Ref, ref, refs, Skeleton } from '#engine';
import { Bat } from '#game/common/FlyingBat';
import { RoundHead } from '#game/common/menu/RoundHead';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  Bar,
  BelowNotch,
  Bottom,
  color,
  DarkBar,
  GroundShadow,
  Icon,
  Page,
  RoundButton,
  Slab,
  SlideIn,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { WinPanelPart } from '#game/fight/ending/WinPanel';
import { BatFightHero } from './BatFightHero';
import { BatFightView } from './BatFightView';
import { SwipesPart } from './Swipes';

const FIGURE_SCALE = 1.15;
const BOSS = { x: 230, y: 800, width: 250, height: 340 };
/**
 * The heroes' places. Their heights differ, so that every face is seen. The third and the fifth are for fighters, who
 * walk up to the boss.
 */
const HEROES = [
  { x: 570, y: 652 },
  { x: 672, y: 744 },
  { x: 480, y: 700 },
  { x: 606, y: 866 },
  { x: 500, y: 912 },
].map((place) => ({ ...place, width: 120, height: 170 }));
/** The bat flies between these points, beside the numbers over the boss. */
const BAT_POINTS = [
  [640, 250],
  [450, 200],
  [520, 320],
] as const;

export const bundles = ['battle', 'scenery-swamp', 'kit-banners'];

function Unit({ unit, ...place }: typeof BOSS & { unit: Ref<BatFightHero> }) {
  const heroSpine = ref(Skeleton);
  return (
    <At name="Hero" {...place} zIndex={place.y}>
      <BatFightHero ref={unit} heroSpine={heroSpine} />
      <GroundShadow r={place.width * 0.42} />
      <At scale={FIGURE_SCALE}>
        <Skeleton ref={heroSpine} />
      </At>
    </At>
  );
}

export default prefab(() => {
  const view = partsOf(BatFightView);
  const heroes = refs(BatFightHero, HEROES.length);
  const close = [BatFightView, 'onClickClose'] as const;
  const plate = { paint: color.plum, cut: 0, cutY: 8, rim: 4, width: 6 };
  return (
    <Page name="BatFightView">
      <BatFightView parts={view} heroes={heroes} />
      <SlideIn />
      <BlockInput />
      <At x={375} y={667}>
        <Scenery place="swamp" />
      </At>
      <Bat bat={view.bat} points={BAT_POINTS} />
      <At name="units">
        <Unit unit={view.boss} {...BOSS} />
        {HEROES.map((place, i) => (
          <Unit unit={heroes[i]} {...place} />
        ))}
      </At>
      <At ref={view.bulletLayer} />
      <At ref={view.effectLayer} />
      <At ref={view.numberLayer} />
      <Bottom>
        <AboveHomeBar />
        <Slab x={158} y={1013} w={434} h={86} radius={34} {...plate} />
        <Icon icon="fire" x={207} y={1052} size={70} />
        <Text text="YX_SX_3" x={253} y={1052} size={26} max={160} paint="#e6d8ff" strong />
        <Title
          name="attackLab"
          label={view.attackLab}
          x={565}
          y={1052}
          size={42}
          anchor="end"
          paint="#ffe27a"
          max={144}
        />
        <DarkBar x={105} y={1110} w={540} h={54} />
        <Text text="YX_SX_2" x={375} y={1136} size={27} max={500} anchor="middle" paint={color.paper} strong />
      </Bottom>
      <SwipesPart />
      <Top name="topNode">
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={68} size={80} click={close} />
        <Slab x={116} y={60} w={610} h={100} radius={32} {...plate} />
        <RoundHead sprite={view.bossHead} x={169} y={108} size={90} paint={color.violet} />
        <Bar name="bossPro" bar={view.bossBar} x={224} y={85} w={478} h={44} paint="red" share={1} ghost />
        <Title name="bossHpLab" label={view.bossHpLab} x={463} y={106} size={30} />
      </Top>
      <WinPanelPart panel={view.winPanel} close={close} />
    </Page>
  );
});
