/**
 * The player's stamina, and the time until the next point. The client adds no point itself: when the time is up, it
 * asks the server.
 */

import { Component, type Label, partsOf, type Ref } from '#engine';
import { At, type Click, DarkBar, Pill, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { amount, each } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { TimerManager } from '#game/module/timers/TimerManager';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

const CLOCK = 'keyRemain';
const STAMINA = each(['energy', 'maxEnergy', 'energyRemainSecond'], amount);

export class StaminaMeter extends Component {
  energyLab!: Label;
  energyTimeLab!: Label;

  private readonly request = new RequestLock();

  /** Starts to count, and shows the stored stamina until the server has answered. */
  run() {
    this.updateEnergy();
    this.refreshEnergy();
  }

  stop() {
    TimerManager.getClock(CLOCK)?.dispose();
  }

  updateEnergy() {
    TimerManager.getClock(CLOCK)?.dispose();
    const player = Data.PlayerData;
    const isFull = player.energy >= player.maxEnergy;
    if (isFull) player.energyRemainSecond = 0;
    this.energyLab.string = `${player.energy}/${player.maxEnergy}`;
    write(this.energyTimeLab, () => i18n.t(isFull ? 'MINING_TIPS51' : 'TOWER_ENERGY_FULL'));
    if (player.energyRemainSecond <= 0) return;
    TimerManager.addClock(CLOCK, player.energyRemainSecond).registCallBack(this, this.onWaited, this.tick);
  }

  private tick() {
    const player = Data.PlayerData;
    player.energyRemainSecond = Math.max(0, player.energyRemainSecond - 1);
    write(this.energyTimeLab, () => formatTime(player.energyRemainSecond * 1000));
  }

  private onWaited() {
    TimerManager.getClock(CLOCK)?.dispose();
    write(this.energyTimeLab, '');
    this.refreshEnergy();
  }

  private refreshEnergy() {
    this.request.getReq(ServerMsg.fast_fight_sync_energy, '', expecting(STAMINA, updateData));
  }
}

export function StaminaMeterPart({ meter, more }: { meter: Ref<StaminaMeter>; more: Click }) {
  const own = partsOf(StaminaMeter);
  return (
    <At>
      <StaminaMeter ref={meter} parts={own} />
      <DarkBar x={126} y={120} w={222} h={36} radius={16} alpha={0.8} />
      <Text
        name="staminaTime"
        label={own.energyTimeLab}
        x={237}
        y={138}
        size={21}
        anchor="middle"
        max={206}
        paint="#f4e6ff"
        strong
      />
      <Pill name="stamina" mark="stamina" label={own.energyLab} x={104} y={70} w={268} click={more} plus />
    </At>
  );
}
