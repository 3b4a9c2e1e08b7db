/** What the player has told auto-forge to stop for. The device keeps it. */

import { storage } from '#engine';
import { Data } from '#game/data/Data';
import type { ForgeOutcome } from '#game/data/records';
import { WareKind, WareUse } from '#game/data/tables';
import { wareOf } from '../looks';
import { isUnseen, waresIn } from '../state';

export const STOP_OPTIONS = ['autoForgeQuaCheck', 'autoForgeHigherCheck', 'autoForgeNewCheck'] as const;
export const AUTO_OPTIONS = [...STOP_OPTIONS, 'autoForgeOrderCheck'] as const;
export const QUALITY_OPTION = 'autoForgeQua';
const DEFAULT_QUALITY = 2;

/** The stored number; undefined if there is none, or if it is 0. */
export const getDefaultByType = (key: string) => Number.parseInt(storage.get(key) ?? '', 10) || undefined;
export const isOptionOn = (key: (typeof AUTO_OPTIONS)[number]) => getDefaultByType(key) === 1;
export const stopQuality = () => getDefaultByType(QUALITY_OPTION) ?? DEFAULT_QUALITY;

function checkQuality(outcome: ForgeOutcome) {
  const { equipType, equipQuality } = wareOf(outcome);
  return isOptionOn('autoForgeQuaCheck') && equipType !== WareKind.Other && equipQuality >= stopQuality();
}

const checkHigher = ({ newRecode = 0 }: ForgeOutcome) => isOptionOn('autoForgeHigherCheck') && newRecode > 0;

const checkNew = ({ uuid, firstGot = 0 }: ForgeOutcome) =>
  isOptionOn('autoForgeNewCheck') &&
  firstGot > 0 &&
  isUnseen(uuid) &&
  waresIn(Data.smithyIllustratedsConfig).length > 0;

export const isToBeKept = (outcome: ForgeOutcome) => checkQuality(outcome) || checkHigher(outcome) || checkNew(outcome);

export const checkAutoOrder = ({ buttonType = [] }: ForgeOutcome) =>
  isOptionOn('autoForgeOrderCheck') && buttonType.includes(WareUse.Deliver);
