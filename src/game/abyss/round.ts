/** What the abyss's screens read from the day's round, and how it is fetched anew. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { landOf } from '#game/common/scenery/places';
import { abyss } from '#game/data/abyssShapes';
import { Data } from '#game/data/Data';
import { getAbyssDiffById, getAbyssNorById } from '#game/data/lookups/modes';
import { updateData } from '#game/data/merge';
import { AbyssMode } from '#game/data/tables';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/** True from the start of a new day until the player has chosen a mode for its round. */
export const isRoundOver = () => Data.AbyssData.hard === AbyssMode.None;
export const isNormalMode = () => Data.AbyssData.hard === AbyssMode.Normal;
export const floorRow = (floor: number) => (isNormalMode() ? getAbyssNorById(floor) : getAbyssDiffById(floor));
export const clearedFloors = () => Data.AbyssData.abyssId - (Data.AbyssData.full ? 0 : 1);
export const currentLand = () => landOf(floorRow(Data.AbyssData.abyssId)?.baseMap ?? 1);

/** Makes a handler that merges an answer with the round in it, and then calls `then`. */
export const onRound = (then?: () => void) =>
  expecting({ abyss }, (answer) => {
    updateData(answer);
    then?.();
  });

export function fetchRound(then?: () => void) {
  Http._ins.getReq(ServerMsg.abyss_show, '', onRound(then));
}

export function redrawMap() {
  EventCenter.dispatchEvent(EventConst.UPDATE_ABYSS_ARROW);
}
