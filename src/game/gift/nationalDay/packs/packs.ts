/** The holiday's packs, as the page and the popup list and sell them. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward } from '#game/common/events';
import { getPriceById } from '#game/common/utils/prices';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import type { HolidayPackRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';
import { boxLook } from '../boxes';

export interface PackEntry extends HolidayPackRow {
  _remain: number;
  icon: number;
}

export const listPacks = (): PackEntry[] =>
  Data.practicePackagesConfig.map((row, i, { length }) => ({
    ...row,
    _remain: Math.max(0, row.limitNum - (Data.PracticeData.buyPackage[row.id] ?? 0)),
    icon: boxLook(i, length),
  }));

export const isFree = ({ buyID }: HolidayPackRow) => buyID.length === 0 || getPriceById(buyID[0]) <= 0;

const announce = () => EventCenter.dispatchEvent(EventConst.NATIONAL_GIFT_UPDATE);

export function takePack(pack: PackEntry) {
  playClickSound();
  const [purchaseId = ''] = pack.buyID;
  if (pack._remain <= 0) Toast.show(i18n.t('HERO_BUFF_368'));
  else if (isFree(pack)) claimReward(ServerMsg.vip_free, `pid=${purchaseId}`, announce);
  // The hub may still be open after the event's end, when no pack is sold any more.
  else if (Data.PracticeData.valid <= 0) Toast.show(i18n.t('activity_national39'));
  else WXPayManager._ins.pay({ purchaseId });
}
