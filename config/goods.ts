/** Everything that can be handed out, in the order in which rewards are shown. */
import type { GoodsRow } from '#game/data/tables';
import { heroRows } from './heroes';

const CURRENCIES = ['diamond', 'gold', 'exp'];

const heroes = heroRows
  .toSorted((a, b) => b.quality - a.quality)
  .map((hero) => ({ type: `hero_${hero.uuid}`, name: hero.name, description: 'GOODS_HERO_DESC' }));

const currencies = CURRENCIES.map((type) => ({
  type,
  name: `GOODS_${type.toUpperCase()}`,
  description: `GOODS_${type.toUpperCase()}_DESC`,
}));

export const goodTools: GoodsRow[] = [...heroes, ...currencies].map((goods, index) => ({
  ...goods,
  sort: index + 1,
  redType: 0,
  display: 1,
  displayGoods: 0,
}));
