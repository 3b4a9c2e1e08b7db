/** The offer that follows each chapter's boss. One of its packs may be bought, with goods of the player's choice. */
import { GIFT_HOURS, GIFT_PACKS, GIFT_PRODUCTS } from '#config/giftPacks';
import { configFile } from '#config/index';
import type { GiftOffer } from '#game/data/records';
import { slotsOf } from '#game/rules/offers';
import type { Keeper } from '../../core/Keeper';
import { NOT_FOR_SALE, type Sale } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { distanceOf } from '../../player/campaign';
import { goodsOf, sumOf } from '../../player/goods';

declare module '../../player/Player' {
  interface FeatureState {
    gifts: {
      /** When each trigger's offer began. One that has run out stays, since an order placed in time may yet be paid. */
      since: Record<number, number | undefined>;
      /** Keeps a new offer from opening by itself, so that it does not cover a preset's screens. */
      isQuiet: boolean;
    };
  }
}

const OFFER_MS = GIFT_HOURS * 3_600_000;
const BAD_CHOICE = {
  en: 'Choose one item for each slot of the pack.',
  zh: '请为每个自选栏选择一件物品',
  tw: '請為每個自選欄選擇一件物品',
  id: 'Pilih satu barang untuk setiap slot paket.',
};

export const keeper: Keeper = {
  start: () => ({ gifts: { since: {}, isQuiet: false } }),
  seed({ gifts }) {
    gifts.isQuiet = true;
  },
  after({ player, now }, before) {
    const [from, to] = [distanceOf(before), distanceOf(player)];
    for (const { distance, trigger } of GIFT_PACKS)
      if (from < distance && distance <= to) player.gifts.since[trigger.id] = now;
  },
  records({ gifts }, now) {
    const lp2 = GIFT_PACKS.flatMap(({ trigger: { id }, packs }): GiftOffer[] => {
      const pv = Math.ceil(((gifts.since[id] ?? 0) + OFFER_MS - now) / 1000);
      return pv > 0 ? [{ id, pv, pc: id, uus: packs.map(({ uuid }) => uuid) }] : [];
    });
    // The first offer is not announced, or it would open twice: the home screen opens it by itself.
    const isNew = GIFT_PACKS.slice(1).some(({ trigger }) => gifts.since[trigger.id] === now);
    return { vip: { lp2 }, packageShow: Number(!gifts.isQuiet && isNew) };
  },
  products: GIFT_PRODUCTS.map(({ productKey: key }) => ({
    key,
    check: (sale) => void chosenPack(key, sale),
    deliver(sale) {
      const { triggerId, goods } = chosenPack(key, sale);
      delete sale.player.gifts.since[triggerId];
      return goods;
    },
  })),
};

function chosenPack(key: string, { player, id, cid, orderedAt }: Sale) {
  const gift = GIFT_PACKS.find(({ packs }) => packs.some(({ uuid }) => uuid === id)) ?? refuse(NOT_FOR_SALE);
  const pack = gift.packs.find(({ uuid, buyID }) => uuid === id && buyID[0] === key) ?? refuse(NOT_FOR_SALE);
  if (orderedAt >= (player.gifts.since[gift.trigger.id] ?? 0) + OFFER_MS) refuse(NOT_FOR_SALE);

  const slots = slotsOf(pack);
  if (cid.length !== slots.length) refuse(BAD_CHOICE);
  const chosen = slots.map(({ ids, counts }, slot) => {
    const choice = configFile.payGoodChoices.find(({ uuid }) => uuid === cid[slot] && ids.includes(uuid));
    return choice ? { [choice.rewardType]: counts[ids.indexOf(choice.uuid)] } : refuse(BAD_CHOICE);
  });
  return { triggerId: gift.trigger.id, goods: sumOf(goodsOf(pack.rewardType, pack.rewardNum), ...chosen) };
}
