/** Sky, island and Airship; the roulette and the start button lie above the veil that locks the board. */
import { type Node, partsOf, prefab, type Ref } from '#engine';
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
import { PropTip } from './boss/NewYearBossPropTip';
import { Roulette } from './boss/NewYearBroad';
import { Walker } from './boss/NewYearRoleItem';
import { RingOfCells } from './boss/Ring';
import { Start } from './boss/StartButton';
import { TurnPlayback } from './boss/TurnPlayback';
import { NewYearBossView as View } from './NewYearBossView';

export const bundles = ['scenery-dusk', 'island-board', 'effects'];

const ENTRIES: [name: string, mark: string, text: string, click: Click][] = [
  ['help', 'help', 'LEGION_61', [View, 'onClickBtnHelp']],
  ['ranking', 'ranking', 'LEGION_62', [View, 'onClickBtnRank']],
  ['rewards', 'present', 'COMMON_RWD', [View, 'onClickBtnRwd']],
];

/** A button with the number of drumsticks, which pay for turns, or of drawings, which enhance bombs. */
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
  const playback = partsOf(TurnPlayback);
  const view = partsOf(View);
  return (
    <Page name="NewYearBossView">
      <View parts={view} />
      <SlideIn />
      <Blocker />
      <At name="table">
        <TurnPlayback ref={view.table} parts={playback} />
        <At x={375} y={667}>
          <Scenery place="dusk" />
        </At>
        <Picture path="images/newYear/images/boss/island" y={520} w={750} h={820} />
        <RingOfCells ring={playback.ring} />
        <AirshipInSky airship={playback.airship} />
        <CannonOnLawn cannon={playback.cannon} />
        <Walker walker={playback.walker} />
      </At>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[View, 'onClickClose']} />
        <BossLife life={playback.lifeBar} airship={playback.airship} />
        {ENTRIES.map(([name, mark, text, click], i) => (
          <Entry name={name} mark={mark} text={text} click={click} x={650} y={152 + i * 118} />
        ))}
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Stock
          name="drumsticks"
          x={24}
          mark="food"
          icon={playback.IconDrumstick}
          dot={view.DrumstickRed}
          click={[View, 'onClickBtnDrumstick']}
        >
          <Caption name="held" label={view.DrumstickLab} x={56} y={86} size={27} max={140} />
          <Caption name="next" label={view.DrumstickRemain} x={56} y={112} size={22} paint="#ffe08a" />
        </Stock>
        <Stock
          name="enhance"
          x={614}
          mark="blueprint"
          icon={playback.IconUpgrade}
          dot={view.UpgradeRed}
          click={[View, 'onClickBtnUpgrade']}
        >
          <Caption text="HERO_XINXI_44" x={56} y={86} size={25} max={140} />
        </Stock>
      </Bottom>
      <At name="flights" ref={playback.EffectNode} />
      <Veil name="lock" ref={view.LockNode} alpha={0.5} active={false} />
      <At name="overlay" ref={view.EffectTopNode}>
        <Roulette roulette={view.RollBroad} />
        <At name="stepCount" ref={playback.TipStep} x={375} y={668} active={false}>
          <Icon path="images/newYear/images/boss/stepStar" size={200} />
          <Title label={playback.TipStepLabel} size={80} />
        </At>
      </At>
      <Bottom>
        <AboveHomeBar />
        <Start start={view.BtnStart} click={[View, 'onClickBtnStart']} />
      </Bottom>
      <TapAnywhere ref={view.tipCloser} active={false} click={[View, 'onClickBtnDropTipClose']} />
      <PropTip tip={view.PropItemTip} />
    </Page>
  );
});
