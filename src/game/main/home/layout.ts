/** The heights of the home screen's parts, in the coordinates of its page. */

/** The middle of the bank of clouds between map and road. */
export const CLOUDS_Y = 768;
/** The feet of the fighters in the front row. */
export const ROAD_Y = 962;
/** The ends of the arched upper edge of the deck, which is the background of the buttons at the bottom. */
export const DECK_Y = 1008;
/** The map's window reaches down behind clouds and road, so that its middle is the middle of what stays visible. */
export const MAP_BOTTOM = 1000;

export const cloudsPath = (weather: 'fair' | 'storm') => `images/home/clouds-${weather}`;
