/** The red dots of the collection: one on its button, and one on each hero that is new. */
import type { Feature } from '../../core/Feature';

export const handlers: Feature = {
  illustrate_dot({ player }) {
    player.collectionIsNew = false;
  },

  illustrate_hero_dot({ player, form }) {
    const seen = form.int('hero');
    player.unseenHeroes = player.unseenHeroes.filter((uuid) => uuid !== seen);
  },
};
