/** The stage of the first top-up that is on offer; undefined once all are bought. */
import { Data } from '#game/data/Data';
import { getFirstRechargeCfgById } from '#game/data/lookups/purchases';

export const nextTopUp = () => getFirstRechargeCfgById((Data.VipData.firstPay ?? 0) + 1);
