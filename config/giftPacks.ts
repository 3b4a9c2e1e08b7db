/** The packs that are on offer for a while after each chapter's boss, in up to three sizes. */
import { type GiftPackRow, GiftTrigger, Track } from '#game/data/tables';
import { commodity, PRICES, privilegePoints, productKey } from './commodities';
import { heroRows } from './heroes';
import { PLACES } from './places';
import type { TableShare } from './tableShare';
import { countWorth, WORTH_PER_YUAN } from './worth';

export const GIFT_HOURS = 2;
const FIRST_PRODUCT = 20210;
const FIRST_CHOICE = 1000;
const LEGENDARY = 4;
/** As many as a first purchase in the gem shop brings: a gift pack has to be the better deal. */
const GEMS_PER_YUAN = 2 * WORTH_PER_YUAN.gems;

/** The sizes on offer, as indexes into `PRICES`. A size has one slot more than the one before it. */
const SIZES = { first: [0, 1], normal: [0, 1, 2], beyond: [1, 2, 3] };

/** The goods that a player can choose from in each of the three slots. */
const SLOTS = [
  heroRows.filter(({ quality }) => quality >= LEGENDARY).map(({ uuid }) => `fragment_${uuid}`),
  ['legendScroll', 'epicScroll', 'jewel', 'soulStone3'],
  ['hang_gold_8', 'hang_exp_8', 'blue', 'purple', 'dust1', 'petEgg'],
];
const CHOICES = SLOTS.flat();

const TRIGGERS = {
  [Track.Normal]: { unlockCondition: GiftTrigger.Stage, key: 'GIFT_TIPS2' },
  [Track.Hard]: { unlockCondition: GiftTrigger.HardStage, key: 'GIFT_TIPS4' },
  [Track.Nightmare]: { unlockCondition: GiftTrigger.NightmareStage, key: 'GIFT_TIPS5' },
};

function pack(uuid: number, size: number): GiftPackRow {
  const price = PRICES[size];
  const slots = SLOTS.slice(0, size + 1);
  const diamond = price * GEMS_PER_YUAN;
  const slotWorth = (price * WORTH_PER_YUAN.starter - diamond) / slots.length;
  const ids = (slot: number) => slots[slot]?.map((key) => FIRST_CHOICE + CHOICES.indexOf(key)) ?? [];
  const counts = (slot: number) => slots[slot]?.map((key) => countWorth(key, slotWorth)) ?? [];
  return {
    uuid,
    buyID: [productKey(FIRST_PRODUCT + size)],
    rewardType: ['diamond', 'vipExp'],
    rewardNum: [diamond, privilegePoints(price)],
    choiceId1: ids(0),
    choiceId2: ids(1),
    choiceId3: ids(2),
    choiceNum1: counts(0),
    choiceNum2: counts(1),
    choiceNum3: counts(2),
  };
}

/** `distance` is how far the player has come once the boss is beaten. */
export const GIFT_PACKS = PLACES.filter(({ kind }) => kind === 'boss').map((boss, index) => {
  const id = index + 1;
  const stageId = PLACES.filter(({ track }) => track === boss.track).indexOf(boss) + 1;
  const sizes = boss.track !== Track.Normal ? SIZES.beyond : index === 0 ? SIZES.first : SIZES.normal;
  return {
    distance: boss.distance,
    trigger: { id, unlockNum: stageId, ...TRIGGERS[boss.track] },
    packs: sizes.map((size) => pack(id * 10 + size, size)),
  };
});

export const GIFT_PRODUCTS = [...new Set(Object.values(SIZES).flat())].map((size) =>
  commodity(FIRST_PRODUCT + size, PRICES[size], 'GIFT_TIPS1'),
);

export const tables: TableShare = {
  commodities: GIFT_PRODUCTS,
  timeLimitTriggers: GIFT_PACKS.map(({ trigger }) => trigger),
  timeLimitPackage2s: GIFT_PACKS.flatMap(({ packs }) => packs),
  payGoodChoices: CHOICES.map((rewardType, index) => ({ uuid: FIRST_CHOICE + index, rewardType })),
};
