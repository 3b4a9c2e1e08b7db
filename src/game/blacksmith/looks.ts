/** How wares, forge attributes and tasks are named, coloured and written. */

import type { Label } from '#engine';
import { getSmithEquipSpr, getSmithyQualityKey } from '#game/common/utils/assetPaths';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import { getSmithBrokenEquipById, getSmithEquipById } from '#game/data/lookups/smithy';
import { expected } from '#game/data/missing';
import type { ForgeOutcome, Progress } from '#game/data/records';
import {
  SALE_COINS,
  SmithyTaskKind,
  type SmithyTaskRow,
  WareKind,
  type WareRow,
  WHOLE_DISPLAY,
} from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { getPropUnit, showPropReal } from '#game/i18n/numberFormat';
import { formatTime } from '#game/i18n/timeFormat';

/** The colours of letters on paper and of their outline, by quality from 1. */
const INKS = [
  ['#F2F2F2', '#5D5D5D'],
  ['#6FC4FF', '#1A415D'],
  ['#C45DD0', '#532259'],
  ['#FFCA3B', '#993D10'],
];
const BRIGHT_INKS = ['#f9f9de', '#52a3f6', '#cb94ff', '#fffd38', '#f52610'];
const SHARE = 2;

export const getEquipIcon = getSmithEquipSpr;
export const getLargeEquipIcon = (uuid: number) => `images/blacksmith/large/${uuid}`;
export const getEquipBg = (quality: number) => `images/blacksmith/equip/bg_${quality}`;
export const getEquipType = (kind: WareKind) => i18n.t(`TJP_${9 + kind}`);
export const getEquipColor = (quality: number) => INKS[quality - 1] ?? INKS[0];
export const brightInk = (quality: number) => BRIGHT_INKS[quality - 1] ?? BRIGHT_INKS[0];

export function paintName(label: Label, quality: number) {
  [label.color, label.outlineColor] = getEquipColor(quality);
}

/** The row of a ware. A piece of scrap has words of its own, and is otherwise a common ware that is sold for silver. */
export function wareOf({ uuid, damage }: Pick<ForgeOutcome, 'uuid' | 'damage'>): WareRow {
  const common = { equipType: WareKind.Other, equipQuality: 1, sellType: 1, effectType: 0 };
  const row = expected(damage ? getSmithBrokenEquipById(uuid) : getSmithEquipById(uuid), 'ware row', uuid);
  return { uuid, name: `TJP_${uuid}`, describe: '', ...common, ...row, ...(damage && common) };
}

export const saleIcon = ({ sellType }: WareRow) => getRwdPath(SALE_COINS[sellType - 1] ?? 'silver');

export function sortAttr(keys: string[]) {
  const orderOf = (key: string) => getAttrInfoByStr(key)?.order ?? Number.MAX_SAFE_INTEGER;
  return keys.sort((a, b) => orderOf(a) - orderOf(b));
}

/** An attribute as a line, such as "ATK：1.20%". */
export function attributeLine(key: string, value: number, between = '：') {
  const row = getAttrInfoByStr(key);
  return `${row ? i18n.t(row.describe) : key}${between}${showPropReal(value, row?.type ?? 0)}${getPropUnit(key)}`;
}

/** Shows one attribute on each label, in their order, and hides the labels that are left over. */
export function showAttributes(labels: Label[], attributes: Record<string, number> = {}) {
  const keys = sortAttr(Object.keys(attributes));
  labels.forEach((label, i) => {
    label.node.active = i < keys.length;
    if (i < keys.length) write(label, () => attributeLine(keys[i], attributes[keys[i]]));
  });
}

export function getValLab(value: number | undefined, display?: number) {
  if (value === undefined) return i18n.t('COMMON_LV_MAX');
  return display === WHOLE_DISPLAY ? String(Math.floor(value)) : showPropReal(value, SHARE);
}

export const clockText = (seconds: number) => formatTime(seconds * 1000, true, false);

export function taskProgress({ type, typeNum }: SmithyTaskRow, stored = 0): Progress {
  return type === SmithyTaskKind.Stage ? [Number(stored !== 0), 1] : [stored, typeNum[0]];
}

/** A task's text. `dress` may wrap each value in a colour tag. */
export function taskText(task: SmithyTaskRow, dress = (value: string | number) => String(value)) {
  return i18n.t(task.desc, Object.fromEntries(taskValues(task).map((value, i) => [i + 1, dress(value)])));
}

function taskValues({ type, typeNum }: SmithyTaskRow): (string | number)[] {
  if (type === SmithyTaskKind.Quality) return [typeNum[0], i18n.t(getSmithyQualityKey(typeNum[1]))];
  if (type !== SmithyTaskKind.Stage) return typeNum;
  const stage = getBarrierCfgById(typeNum[0]);
  return [stage?.map ?? '?', stage?.largeLevel ?? '?'];
}
