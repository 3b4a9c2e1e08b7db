/** The four resource trials. Each difficulty is as hard as the next chapter of the campaign. */
import type { Rewards } from '#game/data/records';
import { TRIALS, Trial, type TrialRow, type TrialSwitchRow } from '#game/data/tables/trials';
import { SECTIONS_PER_CHAPTER } from './chapters';
import { FIGURE_IDS, type Figure } from './figureIds';
import { idleProduction } from './idle';
import { type Curve, interpolate, roundOff, upTo } from './numbers';
import { par, parLevel } from './par';
import { ROAD } from './places';
import type { TableShare } from './tableShare';
import { lastStageOf, UNLOCKS } from './unlocks';

/** Difficulty n pays like chapter n + 1, so the last one pays like the last chapter. */
const DIFFICULTIES = ROAD.length - 1;
const SHARE_OF_PAR = 0.9;
/** A difficulty turns away a team that is more than this many levels below its enemies. */
const WIDEST_LEVEL_GAP = 10;
/** How many hours of their chapter's idle income the trials of gold and experience pay. */
const IDLE_HOURS = 5;
const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7];

/** What the trials of irons and dust pay at each difficulty. */
const PAID: Record<string, Curve> = {
  blue: { 1: 80, 4: 60, 9: 0 },
  purple: { 1: 0, 2: 11, 8: 26, 12: 32, 14: 0 },
  yellow: { 3: 0, 4: 4, 8: 13, 12: 17, 14: 31, [DIFFICULTIES]: 40 },
  dust1: { 1: 40, 8: 50, [DIFFICULTIES]: 75 },
  dust2: { 3: 0, 4: 2, 8: 5, [DIFFICULTIES]: 10 },
};

const paying =
  (...keys: string[]) =>
  (id: number) =>
    Object.fromEntries(keys.map((key) => [key, roundOff(interpolate(PAID[key], id))]));
const idling = (key: 'gold' | 'exp') => (id: number) => ({
  [key]: roundOff(IDLE_HOURS * idleProduction(ROAD[id].track, ROAD[id].map)[key]),
});

interface TrialPlan {
  land: number;
  enemies: Figure[];
  pays(id: number): Rewards;
  openTime: number[];
  keys: number;
}

const PLANS: Record<Trial, TrialPlan> = {
  [Trial.Gold]: {
    land: 7,
    enemies: ['penny', 'snatch', 'gloop', 'rattles', 'wick'],
    pays: idling('gold'),
    openTime: EVERY_DAY,
    keys: 1,
  },
  [Trial.Exp]: {
    land: 302,
    enemies: ['quiz', 'rattles', 'gloop', 'flapjack', 'puffcap'],
    pays: idling('exp'),
    openTime: EVERY_DAY,
    keys: 1,
  },
  [Trial.Iron]: {
    land: 6,
    enemies: ['rivet', 'chomps', 'snatch', 'wick', 'flapjack'],
    pays: paying('blue', 'purple', 'yellow'),
    openTime: [1, 3, 5, 7],
    keys: 2,
  },
  [Trial.Dust]: {
    land: 5,
    enemies: ['bramble', 'gloop', 'snatch', 'flapjack', 'puffcap'],
    pays: paying('dust1', 'dust2'),
    openTime: [2, 4, 6, 7],
    keys: 2,
  },
};

/** How far in the campaign a player should be for a difficulty, in sections, and the power of its enemies. */
export const trialStrength = (id: number) => ({
  distance: SECTIONS_PER_CHAPTER * id,
  power: SHARE_OF_PAR * par(SECTIONS_PER_CHAPTER * id),
});

function difficultiesOf(trial: Trial): TrialRow[] {
  const { land, enemies, pays } = PLANS[trial];
  return upTo(DIFFICULTIES).map((id) => {
    const paid = Object.entries(pays(id)).filter(([, count]) => count > 0);
    return {
      id,
      type: paid.map(([key]) => key),
      num: paid.map(([, count]) => count),
      unlockGrade: Math.max(1, parLevel(trialStrength(id).distance) - WIDEST_LEVEL_GAP),
      mapName: land,
      heroId: enemies.map((figure) => FIGURE_IDS[figure]),
    };
  });
}

export const unlockOfTrial = (trial: Trial) => (trial === Trial.Dust ? 'dustTrial' : 'trials');

export const famSwitches = TRIALS.map(
  (trial): TrialSwitchRow => ({
    copyType: trial,
    challengeFrequency: 1,
    key1: PLANS[trial].keys,
    openTime: PLANS[trial].openTime,
    unlockCondition: lastStageOf(UNLOCKS[unlockOfTrial(trial)].after[0], UNLOCKS[unlockOfTrial(trial)].after[1]),
    hide: 0,
  }),
);

const [famGold, famExp, famIron, famDust] = TRIALS.map(difficultiesOf);

export const TRIAL_ROWS = { [Trial.Gold]: famGold, [Trial.Exp]: famExp, [Trial.Iron]: famIron, [Trial.Dust]: famDust };

export const tables: TableShare = { famGold, famExp, famIron, famDust, famSwitches };
