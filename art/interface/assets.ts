/** The drawings of the game's small pictures, by path. Only what a bundle picks from here is packed. */
import { eventRules } from './assets/event';
import { goodsRules } from './assets/goods';
import { heroRules } from './assets/hero';
import { placeRules } from './assets/place';
import { picturesOf } from './assets/rule';

export const pictures = [goodsRules, heroRules, placeRules, eventRules].flat().flatMap(picturesOf);
