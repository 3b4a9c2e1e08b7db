/** The chapters of the campaign: where they play, who lives there, who joins the player. */
import type { Figure } from './figureIds';

/** As many as a map page has places. Every fifth is a milestone, the last the boss's. */
export const SECTIONS = 15;
export const MILESTONE_EVERY = 5;

export interface Chapter {
  /** The scenery of its fights. */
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
    idleLevels: 2.5,
    front: ['gloop', 'puffcap', 'snatch'],
    back: ['spike'],
    boss: 'gulp',
    joins: { 2: 'pail', 4: 'cinder', 7: 'ladle', 10: 'waddles', 15: 'boom' },
  },
  {
    land: 2,
    lastLevel: 28,
    idleLevels: 1.2,
    front: ['puffcap', 'flapjack', 'snatch', 'gloop'],
    back: ['wick', 'spike'],
    boss: 'grumbo',
    joins: { 2: 'stump', 5: 'buzz', 10: 'nap', 15: 'ribbit' },
  },
  {
    land: 3,
    lastLevel: 41,
    idleLevels: 0.7,
    front: ['chomps', 'gloop', 'rattles'],
    back: ['wick', 'brr'],
    boss: 'gulp',
    joins: { 5: 'brr', 10: 'meg', 15: 'marina' },
  },
  {
    land: 4,
    lastLevel: 54,
    idleLevels: 0.45,
    front: ['snatch', 'chomps', 'pail', 'flapjack'],
    back: ['meg', 'spike'],
    boss: 'scorch',
    joins: { 5: 'boo', 10: 'bubbles', 15: 'morel' },
  },
  {
    land: 8,
    lastLevel: 67,
    idleLevels: 0.3,
    front: ['rattles', 'snatch', 'chomps'],
    back: ['spike', 'pepper'],
    boss: 'grumbo',
    joins: { 10: 'nibble', 15: 'cluck' },
  },
  {
    land: 5,
    lastLevel: 80,
    idleLevels: 0.22,
    front: ['gloop', 'puffcap', 'stump', 'flapjack'],
    back: ['spore', 'wick'],
    boss: 'gulp',
    joins: { 15: 'bella' },
  },
  {
    land: 7,
    lastLevel: 93,
    idleLevels: 0.16,
    front: ['rattles', 'flapjack', 'nap', 'chomps'],
    back: ['jingles', 'boo'],
    boss: 'grumbo',
    joins: {},
  },
  {
    land: 6,
    lastLevel: 106,
    idleLevels: 0.12,
    front: ['snatch', 'rattles', 'chomps', 'flapjack'],
    back: ['wick', 'cinder'],
    boss: 'scorch',
    joins: {},
  },
];

/** The hard and the nightmare track replay the first chapters at these last levels. */
export const HARD_CHAPTERS = replayed([110, 114]);
export const NIGHTMARE_CHAPTERS = replayed([117, 120]);

function replayed(lastLevels: number[]): Chapter[] {
  const { idleLevels } = CHAPTERS[CHAPTERS.length - 1];
  return lastLevels.map((lastLevel, index) => ({ ...CHAPTERS[index], lastLevel, idleLevels, joins: {} }));
}
