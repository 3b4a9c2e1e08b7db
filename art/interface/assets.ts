/** Which drawing stands behind which small picture of the game. Only what a bundle picks from here is packed. */
import { controlRules } from './assets/control';
import { eventRules } from './assets/event';
import { goodsRules } from './assets/goods';
import { heroRules } from './assets/hero';
import { placeRules } from './assets/place';
import { picturesOf } from './assets/rule';

export const pictures = [goodsRules, heroRules, placeRules, eventRules, controlRules].flat().flatMap(picturesOf);
