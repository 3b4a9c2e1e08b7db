/** The features' products, and the two ends of a sale: what may be ordered, and its delivery. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { WORTH_PER_YUAN } from '#config/worth';
import type { Rewards } from '#game/data/records';
import type { Call } from '../../core/Feature';
import { keepers } from '../../core/Keeper';
import { type BuyerChoice, NOT_FOR_SALE, type Product, type Sale } from '../../core/Product';
import { Refusal, refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { grant } from '../../player/goods';

export interface Purchase extends BuyerChoice {
  key: string;
  /** The price in ¥, as it was at the order. */
  price: number;
  orderedAt: number;
}

export const allProducts = (): Product[] => keepers().flatMap(({ products }) => products ?? []);

const productOf = (key: string) => allProducts().find((product) => product.key === key);

/** Refuses what the player cannot have now. A product without a price is not free: it is not sold. */
export function checkedPurchase(call: Call, key: string, choice: BuyerChoice): Purchase {
  const row = configFile.commodities.find(({ productKey }) => productKey === key) ?? refuse(NOT_FOR_SALE);
  const purchase = { key, ...choice, price: row.commodityPrice, orderedAt: call.now };
  (productOf(key) ?? refuse(NOT_FOR_SALE)).check?.(saleOf(call, purchase));
  return purchase;
}

/** Counts a payment when the money comes in, not at the delivery, so that it belongs to that day and its events. */
export const noteIncome = ({ player }: Call, { price }: Purchase) => addDeed(player, 'payment', price);

/** The money is paid, so something is delivered in any case. */
export function deliver(call: Call, purchase: Purchase): Rewards {
  const { player } = call;
  const { key, price } = purchase;
  const product = productOf(key);
  const sale = saleOf(call, purchase);
  const goods: Rewards =
    product && isStillSold(product, sale) ? (product.deliver(sale) ?? {}) : { diamond: price * WORTH_PER_YUAN.gems };
  if (price === 0) return grant(player, goods);

  const { vipExp, ...others } = grant(player, { ...goods, vipExp: privilegePoints(price) });
  return goods.vipExp ? { ...others, vipExp } : others;
}

function isStillSold(product: Product, sale: Sale) {
  try {
    product.check?.(sale);
    return true;
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}

function saleOf({ player, now, world, random, push }: Call, { id, cid, orderedAt }: Purchase): Sale {
  return { player, now, world, random, push, id, cid, orderedAt };
}
