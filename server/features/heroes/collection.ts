/** The red dots of the collection: one on its button, and one on each hero that is new. */
import type { Feature } from '../../core/Feature';

export const handlers: Feature = {
  illustrate_dot({ player }) {
    player.collectionIsNew = false;
  },

  /** After one look nobody is new: ten summons would otherwise leave as many dots to tap away. */
  illustrate_hero_dot({ player, form }) {
    form.int('hero');
    player.unseenHeroes = [];
  },
};
