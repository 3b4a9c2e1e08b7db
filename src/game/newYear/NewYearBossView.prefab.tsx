/** Sky, island and Airship; the roulette and the start button lie above the veil that locks the board. */
import { Label, Node, partsOf, prefab, type Ref, ref, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Caption,
  type Click,
  color,
  Entry,
  Icon,
  Page,
  Picture,
  type Pressable,
  RoundButton,
  Slab,
  SlideIn,
  TapAnywhere,
  Tappable,
  Title,
  Top,
  Veil,
} from '#game/common/widgets';
import { AirshipInSky } from './boss/Airship';
import { CannonOnLawn } from './boss/Cannon';
import { BossLife } from './boss/LifeBar';
import { NewYearBossPropTip, PropTip } from './boss/NewYearBossPropTip';
import { NewYearBroad, Roulette } from './boss/NewYearBroad';
import { Walker } from './boss/NewYearRoleItem';
import { RingOfCells } from './boss/Ring';
import { Start, StartButton } from './boss/StartButton';
import { TurnPlayback } from './boss/TurnPlayback';
import { NewYearBossView as View } from './NewYearBossView';

export const bundles = ['scenery-dusk', 'island-board', 'effects'];

const ENTRIES: [name: string, mark: string, text: string, click: Click][] = [
  ['help', 'help', 'LEGION_61', [View, 'onClickBtnHelp']],
  ['ranking', 'ranking', 'LEGION_62', [View, 'onClickBtnRank']],
  ['rewards', 'present', 'COMMON_RWD', [View, 'onClickBtnRwd']],
];

/** What a turn costs, and what makes the next ones stronger. */
function Stock({ mark, icon, children, ...pressable }: Pressable & { mark: string; icon: Ref<Node> }) {
  return (
    <Tappable {...pressable} y={1186} w={112} h={88}>
      <Slab w={112} h={88} radius={32} paint={color.paper} cutY={8} deep="#e2b36c" width={5.5} />
      <Icon ref={icon} icon={mark} x={56} y={39} size={66} />
      {children}
    </Tappable>
  );
}

export default prefab(() => {
  const own = partsOf(TurnPlayback);
  const table = ref(TurnPlayback);
  const [RollBroad, BtnStart] = [ref(NewYearBroad), ref(StartButton)];
  const [LockNode, EffectTopNode, tipCloser] = refs(Node, 3);
  const [DrumstickRed, UpgradeRed] = refs(Node, 2);
  const [[DrumstickLab, DrumstickRemain], PropItemTip] = [refs(Label, 2), ref(NewYearBossPropTip)];
  return (
    <Page name="NewYearBossView">
      <View
        {...{ table, RollBroad, BtnStart, LockNode, EffectTopNode, PropItemTip, tipCloser }}
        {...{ DrumstickLab, DrumstickRemain, DrumstickRed, UpgradeRed }}
      />
      <SlideIn />
      <Blocker />
      <At name="table">
        <TurnPlayback ref={table} parts={own} />
        <At x={375} y={667}>
          <Scenery place="dusk" />
        </At>
        <Picture path="images/newYear/images/boss/island" y={520} w={750} h={820} />
        <RingOfCells ring={own.ring} />
        <AirshipInSky airship={own.airship} />
        <CannonOnLawn cannon={own.cannon} />
        <Walker walker={own.walker} />
      </At>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[View, 'onClickClose']} />
        <BossLife life={own.lifeBar} airship={own.airship} />
        {ENTRIES.map(([name, mark, text, click], i) => (
          <Entry {...{ name, mark, text, click }} x={650} y={152 + i * 118} />
        ))}
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Stock
          name="drumsticks"
          x={24}
          mark="food"
          icon={own.IconDrumstick}
          dot={DrumstickRed}
          click={[View, 'onClickBtnDrumstick']}
        >
          <Caption name="held" label={DrumstickLab} x={56} y={86} size={27} />
          <Caption name="next" label={DrumstickRemain} x={56} y={112} size={22} paint="#ffe08a" />
        </Stock>
        <Stock
          name="enhance"
          x={614}
          mark="blueprint"
          icon={own.IconUpgrade}
          dot={UpgradeRed}
          click={[View, 'onClickBtnUpgrade']}
        >
          <Caption text="HERO_XINXI_44" x={56} y={86} size={25} max={140} />
        </Stock>
      </Bottom>
      <At name="flights" ref={own.EffectNode} />
      <Veil name="lock" ref={LockNode} alpha={0.5} active={false} />
      <At name="overlay" ref={EffectTopNode}>
        <Roulette roulette={RollBroad} />
        <At name="stepCount" ref={own.TipStep} x={375} y={668} active={false}>
          <Icon path="images/newYear/images/boss/stepStar" size={200} />
          <Title label={own.TipStepLabel} size={80} />
        </At>
      </At>
      <Bottom>
        <AboveHomeBar />
        <Start start={BtnStart} click={[View, 'onClickBtnStart']} />
      </Bottom>
      <TapAnywhere ref={tipCloser} active={false} click={[View, 'onClickBtnDropTipClose']} />
      <PropTip tip={PropItemTip} />
    </Page>
  );
});
