/** Two legendary heroes exchange their stars, for stones. */
import { configFile } from '#config/index';
import { heroRow } from '#game/rules/heroRecord';
import { SWAP_QUALITY, SWAP_STONE, swapCost } from '#game/rules/starSwap';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { charge } from '../../player/goods';
import { ownHero } from '../../player/heroes';

const NOT_LEGENDARY = {
  en: 'Only legendary heroes can swap stars.',
  zh: '只有传说英雄可以置换',
  tw: '只有傳說英雄可以置換',
  id: 'Hanya hero legendaris yang bisa ditukar.',
};
const SAME_STARS = {
  en: 'Same star rating, no replacement',
  zh: '星级相同，无法置换',
  tw: '星級相同，無法置換',
  id: 'Bintang sama, tidak bisa ditukar',
};

export const handlers: Feature = {
  hero_new_hero_subs({ player, form }) {
    const [left, right] = (['h1', 'h2'] as const).map((field) => ownHero(player, form.int(field)));
    if ([left, right].some(({ uuid }) => heroRow(configFile, uuid).quality < SWAP_QUALITY)) refuse(NOT_LEGENDARY);
    if (left.star === right.star) refuse(SAME_STARS);
    charge(player, { [SWAP_STONE]: swapCost(configFile.constConfig, left.star, right.star) });
    [left.star, right.star] = [right.star, left.star];
  },
};
