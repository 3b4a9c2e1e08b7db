/** The chapters of the campaign: where they play, who lives there, who guards their milestones. */
import type { Figure } from './figureIds';

/** As many as a map page has places. Every fifth section is a milestone, and the last one the boss's. */
export const SECTIONS_PER_CHAPTER = 15;
export const MILESTONE_EVERY = 5;

export interface Chapter {
  /** The scenery of its fights. It has to suit the map page: farm, mushrooms, sugar, snowy harbour, and round again. */
  land: number;
  /** The enemies' level at its last section. */
  lastLevel: number;
  /** Idle income per hour, as a share of what `lastLevel` costs. */
  idleLevels: number;
  front: Figure[];
  back: Figure[];
  boss: Figure;
  /** The heroes who lead the enemies, by section. */
  champions: Record<number, Figure>;
  /** Small groups in place of the usual enemies, by section. With the same power in all, each enemy is stronger. */
  bands?: Record<number, Figure[]>;
}

export const CHAPTERS: Chapter[] = [
  {
    land: 1,
    lastLevel: 15,
    idleLevels: 0.12,
    front: ['gloop', 'puffcap', 'snatch', 'flapjack'],
    back: ['spike'],
    boss: 'gulp',
    champions: {},
    // These fights cost the player a hero or two. In the second he meets the legendary hero that he gets the next day.
    bands: {
      7: ['chomps'],
      10: ['nibble'],
      13: ['snatch', 'snatch', 'wick'],
      15: ['gulp', 'spike', 'spike'],
    },
  },
  {
    land: 2,
    lastLevel: 28,
    idleLevels: 0.24,
    front: ['inkcap', 'mothball', 'snatch', 'honey'],
    back: ['wick', 'spike'],
    boss: 'grumbo',
    champions: { 5: 'buzz', 10: 'nap' },
  },
  {
    land: 3,
    lastLevel: 41,
    idleLevels: 0.115,
    front: ['chomps', 'honey', 'rattles', 'snatch'],
    back: ['wick', 'spike'],
    boss: 'gulp',
    champions: { 5: 'brr' },
  },
  {
    land: 4,
    lastLevel: 54,
    idleLevels: 0.051,
    front: ['slush', 'chomps', 'pail', 'flurry'],
    back: ['meg', 'spike'],
    boss: 'scorch',
    champions: { 5: 'boo' },
  },
  {
    land: 8,
    lastLevel: 67,
    idleLevels: 0.028,
    front: ['rattles', 'snatch', 'booty', 'puffcap'],
    back: ['coral', 'pepper'],
    boss: 'grumbo',
    champions: { 10: 'bubbles' },
  },
  {
    land: 5,
    lastLevel: 80,
    idleLevels: 0.0255,
    front: ['sludge', 'inkcap', 'stump', 'mothball'],
    back: ['spore', 'wisp'],
    boss: 'gulp',
    champions: { 5: 'nibble' },
  },
  {
    land: 6,
    lastLevel: 93,
    idleLevels: 0.0228,
    front: ['snatch', 'rattles', 'chomps', 'ember'],
    back: ['wick', 'cinder'],
    boss: 'scorch',
    champions: { 10: 'cluck' },
  },
  {
    land: 7,
    lastLevel: 106,
    idleLevels: 0.0204,
    front: ['rattles', 'flapjack', 'nap', 'vault'],
    back: ['jingles', 'boo'],
    boss: 'grumbo',
    champions: { 5: 'bella' },
  },
];

/**
 * The hard track replays the first chapters, the nightmare track all. Each entry is a chapter: its `lastLevel` and its
 * `idleLevels`. Levels come far more slowly there, but the hourly amounts still have to rise with each chapter.
 */
export const HARD_CHAPTERS = replayed({ 115: 0.0151, 122: 0.0139, 129: 0.0129, 135: 0.012 });
export const NIGHTMARE_CHAPTERS = replayed({
  139: 0.012,
  143: 0.0108,
  148: 0.0096,
  152: 0.0087,
  157: 0.0077,
  162: 0.0069,
  168: 0.0061,
  174: 0.0053,
});

function replayed(idleByLevel: Record<number, number>): Chapter[] {
  return Object.entries(idleByLevel).map(([lastLevel, idleLevels], index) => ({
    ...CHAPTERS[index],
    lastLevel: Number(lastLevel),
    idleLevels,
    champions: {},
    bands: {},
  }));
}
