/** Something that a feature sells for money. Its price is in the table `commodities`; the order flow does the rest. */
import type { Rewards } from '#game/data/records';
import type { Player } from '../player/Player';
import type { Context } from './Feature';

export const NOT_FOR_SALE = {
  en: 'This item is not currently for sale.',
  zh: '该商品暂不出售',
  tw: '此商品暫不販售',
  id: 'Barang ini sedang tidak dijual.',
};

/** What the buyer has chosen. It is not checked yet, and may hold any whole numbers. */
export interface BuyerChoice {
  /** The pack, where one product sells several; else 0. */
  id: number;
  /** The chosen goods, as `uuid`s of `payGoodChoices`. */
  cid: number[];
}

export interface Sale extends BuyerChoice, Context {
  player: Player;
  now: number;
  /** When the order was placed. Its delivery may come much later, and still owes what was on offer then. */
  orderedAt: number;
}

export interface Product {
  /** The `productKey` of its row in `commodities`. */
  key: string;
  /**
   * Refuses what is locked, sold out or badly chosen, and changes nothing. Called at the order and again at the
   * delivery: an order that is paid and refused then, such as the second for a pack limited to one, brings diamonds.
   */
  check?(sale: Sale): void;
  /**
   * Notes the purchase and returns its goods, which the order flow grants. Called once for each order. The buyer always
   * gets the price's privilege points too; the client shows them only if `vipExp` is among the goods.
   */
  // biome-ignore lint/suspicious/noConfusingVoidType: a subscription or a pass may bring no goods
  deliver(sale: Sale): Rewards | void;
}
