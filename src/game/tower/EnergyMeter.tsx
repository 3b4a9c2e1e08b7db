/**
 * The energy for the main tower, and the time until the next point. The client adds no point itself: when the time is
 * up, it asks the server.
 */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { At, type Click, color, HStack, Icon, Pill, Plate, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { TOWER_ENERGY_FIELDS } from '#game/data/towerShapes';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { TimerManager } from '#game/module/timers/TimerManager';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

const CLOCK = 'towerEnergy';

export class EnergyMeter extends Component {
  energyLab!: Label;
  energyTimeLab!: Label;

  private readonly refresh = new RequestLock();

  updateEnergy() {
    this.stop();
    const player = Data.PlayerData;
    const isFull = player.tEnergy >= player.tMaxEnergy;
    if (isFull) player.tEnergyRemainSecond = 0;
    this.energyLab.string = String(player.tEnergy);
    write(this.energyTimeLab, () => i18n.t(isFull ? 'MINING_TIPS51' : 'TOWER_ENERGY_FULL'));
    if (player.tEnergyRemainSecond <= 0) return;
    TimerManager.addClock(CLOCK, player.tEnergyRemainSecond).registCallBack(this, this.refreshEnergy, this.tick);
  }

  stop() {
    TimerManager.getClock(CLOCK)?.dispose();
  }

  private tick() {
    const player = Data.PlayerData;
    player.tEnergyRemainSecond = Math.max(0, player.tEnergyRemainSecond - 1);
    write(this.energyTimeLab, () => formatTime(player.tEnergyRemainSecond * 1000));
  }

  private refreshEnergy() {
    TimerManager.getClock(CLOCK)?.dispose();
    write(this.energyTimeLab, '');
    const onEnergy = expecting(TOWER_ENERGY_FIELDS, (energy) => {
      updateData(energy);
      EventCenter.dispatchEvent(EventConst.UPDATE_TOWER_ENERGY);
    });
    this.refresh.getReq(ServerMsg.tower_show, '', onEnergy);
  }
}

export function EnergyMeterPart({ meter, more }: { meter: Ref<EnergyMeter>; more: Click }) {
  const own = partsOf(EnergyMeter);
  return (
    <At>
      <EnergyMeter ref={meter} parts={own} />
      <Pill name="energy" mark="stamina" label={own.energyLab} x={24} y={148} click={more} plus />
      <Plate x={214} y={176} h={44} padding={4} anchor="start">
        <HStack gap={6}>
          <Icon icon="clock" size={40} />
          <Text name="energyTime" label={own.energyTimeLab} size={25} paint={color.paper} strong />
          <At width={10} />
        </HStack>
      </Plate>
    </At>
  );
}
