/** The id of each drawn figure. A hero's hundreds are its class; 501 to 599 are monsters. */

export const FIGURE_IDS = {
  pail: 101,
  crumb: 102,
  stump: 103,
  nap: 104,
  cluck: 105,
  marina: 106,
  ladle: 201,
  buzz: 202,
  brr: 203,
  boo: 204,
  morel: 205,
  bella: 206,
  twig: 301,
  boom: 302,
  waddles: 303,
  meg: 304,
  jingles: 305,
  pepper: 306,
  spore: 401,
  hex: 402,
  cinder: 403,
  bubbles: 404,
  nibble: 406,
  ribbit: 408,
  gloop: 501,
  puffcap: 502,
  snatch: 503,
  flapjack: 504,
  rattles: 505,
  chomps: 506,
  wick: 507,
  spike: 508,
  gulp: 551,
  grumbo: 552,
  scorch: 553,
} as const;

export type Figure = keyof typeof FIGURE_IDS;

/** The goods key of a hero. The first one gives the hero, each further one a card for its stars. */
export const heroGoods = (figure: Figure) => `hero_${FIGURE_IDS[figure]}`;
