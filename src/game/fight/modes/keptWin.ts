/** A campaign win stays on the device from the last blow until the server has answered, so that a reload loses none. */
import { storage } from '#engine';
import { Data } from '#game/data/Data';

const key = () => `keptWin_${Data.PlayerData.uid}`;

/** `body` is that of the end request. */
export const keepWin = (body: string) => storage.set(key(), body);

export const forgetWin = () => storage.remove(key());

export function keptWin() {
  const body = storage.get(key());
  return body ? { body, stageId: Number(new URLSearchParams(body).get('id')) } : undefined;
}
