/** The material shop for diamonds, and the silver shop with its changing stock. */
import { diamondShop, SILVER_SHOP_SIZE, SMITHY, silverWares } from '#config/smithy';
import { type Random, shuffled } from '../../core/dice';
import { refuse } from '../../core/Refusal';
import { charge, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { SOLD_OUT } from '../../player/refusals';
import { LOCKED } from '../../player/unlocks';
import { onceUnlocked } from './state';
import { firstShutWorkshop } from './workshops';

/** Each day's articles have ids of their own: a purchase that was begun before midnight buys nothing else after it. */
const firstArticle = ({ day }: Player) => day * 100 + 1;

export const stockRecord = (player: Player) =>
  Object.fromEntries(player.smithy.stock.map((article, i) => [firstArticle(player) + i, article]));

export function restock({ smithy }: Player, random: Random) {
  smithy.stock = shuffled(random, silverWares)
    .slice(0, SILVER_SHOP_SIZE)
    .map(({ r, p }) => ({ r: { ...r }, p, hb: 0 }));
}

function requireSilverShop(player: Player) {
  if (firstShutWorkshop(player) <= SMITHY.workshopShopUnlock) refuse(LOCKED);
}

export const handlers = onceUnlocked({
  smithy_diamond_buy({ player, form }) {
    const { buyType, buyNum, buyDiamond, hide } = form.row('id', diamondShop, 'typeId');
    if (hide) refuse(SOLD_OUT);
    charge(player, { diamond: buyDiamond });
    return { rewards: grant(player, { [buyType]: buyNum }) };
  },

  smithy_silver_buy({ player, form }) {
    requireSilverShop(player);
    const article = player.smithy.stock[form.int('id') - firstArticle(player)];
    if (!article || article.hb) refuse(SOLD_OUT);
    charge(player, { silver: article.p });
    article.hb = 1;
    return { rewards: grant(player, article.r) };
  },

  smithy_shop_refresh({ player, random }) {
    requireSilverShop(player);
    charge(player, { diamond: SMITHY.workshopRefreshSpend });
    restock(player, random);
  },
});
