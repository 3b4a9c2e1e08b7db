/** Stars, which a hero buys with spare copies of itself. */
import { configFile } from '#config/index';
import { heroRecord, heroRow, type OwnedHero } from '#game/rules/heroRecord';
import { starClimb } from '#game/rules/starClimb';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { heroRecords, ownHero, recordOfHero } from '../../player/heroes';
import type { Player } from '../../player/Player';

const AT_LAST_STAR = {
  en: 'This hero has all its stars.',
  zh: '该英雄已满星',
  tw: '該英雄已滿星',
  id: 'Bintang hero ini sudah penuh.',
};
const TOO_FEW_SHARDS = { en: 'Not enough Shards.', zh: '碎片不足', tw: '碎片不足', id: 'Pecahan tidak cukup.' };

export const handlers: Feature = {
  hero_new_hero_preview({ player, form }) {
    const hero = ownHero(player, form.int('hero'));
    const card = Math.max(0, hero.card - priceOfNextStar(hero, player));
    return recordOfHero(player)({ ...hero, star: hero.star + 1, card });
  },

  hero_new_starUp({ player, form }) {
    const hero = ownHero(player, form.int('hero'));
    const price = priceOfNextStar(hero, player);
    if (hero.card < price) refuse(TOO_FEW_SHARDS);
    const { quality } = heroRow(configFile, hero.uuid);
    addDeed(player, 'statuePoints', starClimb(configFile.heroStarUp, quality, { ...hero, card: price }).taskExp);
    hero.card -= price;
    hero.star++;
    addDeed(player, 'starUp');
  },

  /** A hero who cannot get another star stays as he is, so a repeated request is harmless. */
  hero_new_batch_starUp({ player, form }) {
    for (const uuid of form.ints('heros')) {
      const hero = ownHero(player, uuid);
      const { star, cards, taskExp } = starClimb(configFile.heroStarUp, heroRow(configFile, uuid).quality, hero);
      hero.card -= cards;
      addDeed(player, 'starUp', star - hero.star);
      addDeed(player, 'statuePoints', taskExp);
      hero.star = star;
    }
    return { heroes: heroRecords(player) };
  },
};

function priceOfNextStar(hero: OwnedHero, player: Player) {
  const { full, needCard } = heroRecord(configFile, hero, player.level);
  return full ? refuse(AT_LAST_STAR) : needCard;
}
