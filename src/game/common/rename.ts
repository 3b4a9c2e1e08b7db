/** A new name for the player, paid or free. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData, updateDataRewardEvents } from '#game/data/merge';
import { escapedForm } from '#game/network/encoding';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

/** `gold` marks the paid one. The name goes as it was typed. */
export function rename(lock: RequestLock, fields: { name: string; gold?: true }, onDone: () => void) {
  lock.postReq(ServerMsg.setting_modify_name, escapedForm(fields), (answer) => {
    updateData(answer);
    Data.PlayerData.name = fields.name;
    EventCenter.dispatchEvent(EventConst.UPDATE_USER_NAME);
    updateDataRewardEvents(answer);
    onDone();
  });
}
