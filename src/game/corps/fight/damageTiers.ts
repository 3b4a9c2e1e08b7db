/** Where a damage stands among a boss's boxes. */
import { getCorpsDamegeRwdById, getCorpsDamegeRwdPreById } from '#game/data/lookups/corps';
import { shareBetween } from '../boss/hunt';

/** The level of the box ahead, the share of the way to it that is done, and the bar's text. */
export function standingOf(bossType: number, damage: number) {
  const tier = getCorpsDamegeRwdById(bossType, damage);
  if (!tier) return { level: 1, share: 0, text: String(damage) };
  const from = getCorpsDamegeRwdPreById(tier.id)?.damageValue ?? 0;
  const share = shareBetween(damage, from, tier.damageValue);
  return { level: tier.boxLevel, share, text: `${damage}/${tier.damageValue}` };
}

export const boxCountText = (count: number) => (count > 0 ? `X${count}` : '');
