/** How far an amount of damage is on the way to the boss's next box. */
import { getCorpsDamegeRwdById, getCorpsDamegeRwdPreById } from '#game/data/lookups/corps';
import { shareOf } from '../boss/hunt';

/** The number of the next box, the share of its damage that is done, and the text of the bar. */
export function damageProgress(bossType: number, damage: number) {
  const tier = getCorpsDamegeRwdById(bossType, damage);
  if (!tier) return { level: 1, share: 0, text: String(damage) };
  const before = getCorpsDamegeRwdPreById(tier.id)?.damageValue ?? 0;
  return {
    level: tier.boxLevel,
    share: shareOf(tier.damageValue, damage, before),
    text: `${damage}/${tier.damageValue}`,
  };
}

export const boxCountText = (count: number) => (count > 0 ? `X${count}` : '');
