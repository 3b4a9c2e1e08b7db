/** The rows of what is sold for money. The client fixes some ids. All others start at 20000, 100 for each feature. */
import type { CommodityRow } from '#game/data/tables';

/** In ¥. The Taiwan edition shows its store's prices instead; in a browser these are the same numbers in dollars. */
export const PRICES = [6, 30, 68, 128, 328, 648] as const;
const POINTS_PER_YUAN = 10;

export const productKey = (id: number) => `purchase${id}`;

/** `name` is a text key. A price of 0 makes it a free claim. */
export function commodity(id: number, price: number, name: string): CommodityRow {
  return { id, productKey: productKey(id), commodityPrice: price, key: name };
}

/** The `vipExp` that a purchase brings. */
export const privilegePoints = (price: number) => price * POINTS_PER_YUAN;
