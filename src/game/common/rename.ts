/** A new name for the player, paid or free. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { encodeContent } from '#game/network/encoding';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

/** The name is sent as it was typed. */
export function rename(lock: RequestLock, name: string, { isPaid }: { isPaid: boolean }, onDone: () => void) {
  const payment = isPaid ? '&gold=true' : '';
  lock.postReq(ServerMsg.setting_modify_name, `name=${encodeContent(name)}${payment}`, (answer) => {
    updateData(answer);
    Data.PlayerData.name = name;
    EventCenter.dispatchEvent(EventConst.UPDATE_USER_NAME);
    onDone();
  });
}
