/** What the market's records must look like: deals, the pass, the subscription, the privileges and the offers. */
import type { RecordsOf } from './declared';
import type {
  BattlePass,
  DealCounts,
  GiftOffer,
  MarketFields,
  MonthCardRecord,
  PassLevel,
  VipFields,
  VipRecord,
} from './records';
import { amount, each, type Fields, listOf, mapOf, mark, pairOf, recordWith, text } from './shapes';

const counts = mapOf(amount);

const MARKET_FIELDS: Fields<MarketFields> = {
  ...each(['gr', 'gp', 'tr', 'tp', 'bp'], amount),
  ...each(['dailyValidTime', 'weeklyValidTime', 'monthlyValidTime', 'sCountDown'], amount),
  ...each(['smallCanGot', 'bigCanGot'], mark),
  ...each(['gg', 'tg', 'spo', 'vcn', 'd'], counts),
  ...each(['smc', 'bmc'], recordWith<MonthCardRecord>({ v: amount, cy: amount })),
  ...each(['nd1', 'dd', 'wd', 'md', 'hr'], recordWith<DealCounts>({ hb: counts })),
};

const VIP_FIELDS: Fields<VipFields> = {
  ...each(['v', 'cost', 'valdorLevel', 'firstPay'], amount),
  ...each(['diamond', 'epicBox', 'legendBox', 'valdorFull', 'valdorDot'], mark),
  valdorProgress: pairOf(amount),
  valdorGot: mapOf(mark),
  lp2: listOf(recordWith<GiftOffer>({ ...each(['id', 'pv', 'pc'], amount), uus: listOf(amount) })),
};

const level = recordWith<PassLevel>({
  ...each(['seasonId', 'unlocking'], amount),
  ...each(['ordinaryRewardType', 'highRewardType'], listOf(text)),
  ...each(['ordinaryRewardNum', 'highRewardNum'], listOf(amount)),
  ...each(['ordinaryGot', 'highGot'], mark),
});

export const battlePass = recordWith<BattlePass>({
  ...each(['seasonGrade', 'seasonNum', 'seasonScore', 'nextGrade', 'remainScore', 'fullScore', 'remainTime'], amount),
  battlePassDot: mark,
  items: listOf(level),
});

const records = {
  VipData: { whole: { vip: recordWith<VipRecord>({ ...VIP_FIELDS, ...MARKET_FIELDS }) } },
  /** Once true, this stays true until the home screen has opened the gift screen. */
  IsShowGiftView: {
    whole: { packageShow: mark },
    join: (isRaised: boolean, given: number) => isRaised || given === 1,
    empty: false as boolean,
    isLater: true,
  },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
