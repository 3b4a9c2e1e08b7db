/** The modes behind the two hubs: which of them are listed, and which have a red dot. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { ActivityRow } from '#game/data/tables';
import { saveClientData } from '#game/network/clientData';
import type { ModeTile } from './modeTile';

/** A mode's mark in the client data. Without one it has not been announced. */
const VISIT = { due: 1, done: 2 };

const files = import.meta.glob<{ default: ModeTile }>('/src/game/*/*.tile.ts', { eager: true });

export const tileOf = (uuid: number) => Object.values(files).find((file) => file.default.uuid === uuid)?.default;

export const isListed = ({ hide }: ActivityRow) => hide === 1;

export const listedModes = (rows: readonly ActivityRow[]) =>
  rows.filter(isListed).sort((a, b) => a.functionSort - b.functionSort);

export const visitMarkOf = (uuid: number) => Data.PlayerData.clientData[Const.UNLOCK_ACTIVITY + uuid] ?? 0;

export const hasModeDot = ({ uuid }: { uuid: number }) =>
  visitMarkOf(uuid) === VISIT.due || Boolean(tileOf(uuid)?.hasDot?.());

/** Turns off the dot that waits for the first visit. */
export function markVisited(uuid: number) {
  if (visitMarkOf(uuid) === VISIT.due) saveClientData(Const.UNLOCK_ACTIVITY + uuid, VISIT.done, updateModeDots);
}

export function updateModeDots() {
  EventCenter.dispatchEvent(EventConst.UPDATE_ACIVITY_RED);
}
