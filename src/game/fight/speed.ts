/** The speed of fights: the player's choice, which the device keeps, and the speed of the whole client. */
import { director, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';

export type Speed = 1 | 2;

const STORAGE_KEY = 'doubleRate';

export const isDoubleSpeedUnlocked = () => Data.barrierData.id > Data.constConfig.battleAccelerate;

export function chosenSpeed(): Speed {
  if (!storage.get(STORAGE_KEY)) chooseDoubleSpeedIfJustUnlocked();
  return Number(storage.get(STORAGE_KEY) || 1) === 1 ? 1 : 2;
}

export function chooseSpeed(speed: Speed) {
  storage.set(STORAGE_KEY, String(speed));
}

export function chooseDoubleSpeedIfJustUnlocked() {
  if (Data.barrierData.id === Data.constConfig.battleAccelerate + 1) chooseSpeed(2);
}

export function setFightSpeed(speed: Speed) {
  director.timeScale = speed;
  EventCenter.dispatchEvent(EventConst.UPDATE_GAME_RATE, speed);
}
