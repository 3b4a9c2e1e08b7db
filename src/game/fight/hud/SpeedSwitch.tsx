/** Single or double speed. The client runs at the chosen speed from the moment that this switch is shown. */
import { Component, director, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { type Candy, CandyButton, Icon, iconPath, type Placed } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { chooseSpeed, chosenSpeed, isDoubleSpeedUnlocked, type Speed, setFightSpeed } from '../speed';

export class SpeedSwitch extends Component {
  candy!: Candy;
  mark!: Sprite;
  label!: Label;
  lock!: Node;
  /** Double speed needs no progress in the campaign. */
  isFree = false;

  show() {
    this.node.active = true;
    this.switchTo(chosenSpeed());
  }

  onClickDoubleRate() {
    playClickSound();
    const speed = director.timeScale === 1 ? 2 : 1;
    if (speed === 2 && this.isLocked) {
      const stage = getBarrierCfgById(Data.constConfig.battleAccelerate);
      return Toast.show(i18n.t('UNLOCK_TIP', { 1: stage?.map ?? 1, 2: stage?.largeLevel ?? 1 }));
    }
    chooseSpeed(speed);
    this.switchTo(speed);
  }

  private get isLocked() {
    return !this.isFree && !isDoubleSpeedUnlocked();
  }

  private switchTo(speed: Speed) {
    setFightSpeed(speed);
    this.lock.active = speed === 1 && this.isLocked;
    this.candy.paint = speed === 2 ? 'yellow' : this.isLocked ? 'grey' : 'blue';
    this.mark.path = iconPath(`speed${speed}`);
    this.label.string = `x${speed}`;
  }
}

export function SpeedButton({ speed, ...at }: Placed & { speed: Ref<SpeedSwitch> }) {
  const own = partsOf(SpeedSwitch);
  return (
    <CandyButton
      {...at}
      candy={own.candy}
      label={own.label}
      name="speed"
      size={[148, 80]}
      mark="speed1"
      markSprite={own.mark}
      click={[SpeedSwitch, 'onClickDoubleRate']}
      active={false}
    >
      <Icon name="lock" ref={own.lock} icon="lock" x={136} y={6} size={46} />
      <SpeedSwitch ref={speed} parts={own} />
    </CandyButton>
  );
}
