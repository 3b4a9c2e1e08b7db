/** The small numbers that the server keeps for the client: tutorial steps, first visits, unlock marks. */
import { Data } from '#game/data/Data';
import { Http } from './Http';
import { ServerMsg } from './ServerMsg';

/** The store takes the value once the server has it. */
export function saveClientData(key: number, val: number, onSaved?: () => void, onFailed?: () => void) {
  Http._ins.postReq(
    ServerMsg.player_set_client_data,
    `key=${key}&val=${val}`,
    () => {
      Data.PlayerData.clientData[key] = val;
      onSaved?.();
    },
    onFailed,
  );
}
