/** The chapters of the campaign: where they play, who lives there, who joins the player. */
import type { Figure } from './figureIds';

/** As many as a map page has places. Every fifth is a milestone, the last the boss's. */
export const SECTIONS = 15;
export const MILESTONE_EVERY = 5;

export interface Chapter {
  /** The scenery of its fights. It has to suit the map page: farm, mushrooms, sugar, snowy harbour, and round again. */
  land: number;
  /** The enemies' level at its last section. */
  lastLevel: number;
  /** Idle income an hour, in prices of `lastLevel`. */
  idleLevels: number;
  front: Figure[];
  back: Figure[];
  boss: Figure;
  /** Section to the hero won there. */
  joins: Record<number, Figure>;
}

export const CHAPTERS: Chapter[] = [
  {
    land: 1,
    lastLevel: 15,
    idleLevels: 1,
    front: ['gloop', 'puffcap', 'snatch', 'flapjack'],
    back: ['spike'],
    boss: 'gulp',
    joins: { 2: 'pail', 4: 'cinder', 7: 'ladle', 10: 'waddles', 15: 'boom' },
  },
  {
    land: 2,
    lastLevel: 28,
    idleLevels: 0.45,
    front: ['inkcap', 'mothball', 'snatch', 'honey'],
    back: ['wick', 'spike'],
    boss: 'grumbo',
    joins: { 2: 'stump', 5: 'buzz', 10: 'nap', 15: 'ribbit' },
  },
  {
    land: 3,
    lastLevel: 41,
    idleLevels: 0.34,
    front: ['chomps', 'honey', 'rattles', 'snatch'],
    back: ['wick', 'spike'],
    boss: 'gulp',
    joins: { 5: 'brr', 15: 'meg' },
  },
  {
    land: 4,
    lastLevel: 54,
    idleLevels: 0.31,
    front: ['slush', 'chomps', 'pail', 'flurry'],
    back: ['meg', 'spike'],
    boss: 'scorch',
    joins: { 5: 'boo', 15: 'marina' },
  },
  {
    land: 8,
    lastLevel: 67,
    idleLevels: 0.3,
    front: ['rattles', 'snatch', 'booty', 'puffcap'],
    back: ['coral', 'pepper'],
    boss: 'grumbo',
    joins: { 10: 'bubbles' },
  },
  {
    land: 5,
    lastLevel: 80,
    idleLevels: 0.29,
    front: ['sludge', 'inkcap', 'stump', 'mothball'],
    back: ['spore', 'wisp'],
    boss: 'gulp',
    joins: { 5: 'nibble', 15: 'morel' },
  },
  {
    land: 6,
    lastLevel: 93,
    idleLevels: 0.28,
    front: ['snatch', 'rattles', 'chomps', 'ember'],
    back: ['wick', 'cinder'],
    boss: 'scorch',
    joins: { 10: 'cluck' },
  },
  {
    land: 7,
    lastLevel: 106,
    idleLevels: 0.27,
    front: ['rattles', 'flapjack', 'nap', 'vault'],
    back: ['jingles', 'boo'],
    boss: 'grumbo',
    joins: { 5: 'bella' },
  },
];

/** The hard and the nightmare track replay the first chapters at these last levels. */
export const HARD_CHAPTERS = replayed([112, 118, 124, 130]);
export const NIGHTMARE_CHAPTERS = replayed([135, 140, 145, 150]);

function replayed(lastLevels: number[]): Chapter[] {
  const { idleLevels } = CHAPTERS[CHAPTERS.length - 1];
  return lastLevels.map((lastLevel, index) => ({ ...CHAPTERS[index], lastLevel, idleLevels, joins: {} }));
}
