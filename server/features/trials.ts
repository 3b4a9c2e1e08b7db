/** The resource trials. A try is used up by a win or a sweep, never by a loss. */
import { SECTIONS_PER_CHAPTER } from '#config/chapters';
import { enemiesWith } from '#config/enemies';
import { parLevel } from '#config/par';
import { famSwitches, TRIAL_ROWS, trialStrength, unlockOfTrial } from '#config/trials';
import type { CountById, Enemy } from '#game/data/records';
import { TRIAL_PROGRESS, TRIALS, type Trial, type TrialRow, type TrialSwitchRow } from '#game/data/tables/trials';
import { sideOf } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import { HOUR_MS, secondsToNextDay, weekdayOf } from '../core/calendar';
import type { Call, Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse, refuseSilently } from '../core/Refusal';
import { addDeed } from '../player/deeds';
import { endFight } from '../player/fights';
import { charge, countOf, grant } from '../player/goods';
import type { Player } from '../player/Player';
import { isUnlocked, requireUnlocked } from '../player/unlocks';

declare module '../player/Player' {
  interface FeatureState {
    /** The highest difficulty won in each trial, and the free tries used there today. */
    trials: { won: CountById; used: CountById };
  }
}

const SHUT_TODAY = {
  en: 'This trial is not open today.',
  zh: '该试炼今日未开放',
  tw: '該試煉今日未開放',
  id: 'Ujian ini tidak dibuka hari ini.',
};
const NOT_THIS_DIFFICULTY = {
  en: 'This difficulty is not open.',
  zh: '该难度当前无法挑战',
  tw: '該難度目前無法挑戰',
  id: 'Tingkat kesulitan ini tidak terbuka.',
};

export const keeper: Keeper = {
  opens: ['trials', 'dustTrial'],
  start: () => ({ trials: { won: {}, used: {} } }),
  newDay: ({ trials }) => Object.assign(trials, { used: {} }),

  seed(player, d) {
    for (const trial of TRIALS.filter((one) => isUnlocked(player, unlockOfTrial(one)))) {
      player.trials.won[trial] = Math.floor(d / SECTIONS_PER_CHAPTER) - 1;
    }
  },

  records: (player, now) => ({ fam: trialsRecord(player, now) }),
};

export const handlers: Feature = {
  fam_show: ({ player, now }) => ({ fam: trialsRecord(player, now) }),

  fam_fight_show(call) {
    const { rules, row } = chosen(call);
    if (!isOpenAt(rules, call.now)) refuse(SHUT_TODAY);
    return enemyOf(row);
  },

  fam_sweep(call) {
    const { player, now } = call;
    const { rules, row } = chosen(call);
    if (!isOpenAt(rules, now)) refuse(SHUT_TODAY);
    if (row.id > highestWon(player, rules.copyType)) refuse(NOT_THIS_DIFFICULTY);
    return { rewards: useTry(player, rules, row) };
  },

  fam_fight_end(call) {
    const { player, now } = call;
    const { rules, row } = chosen(call);
    if (row.id <= highestWon(player, rules.copyType)) refuseSilently('Won already.');
    // In the first hour of a day, a fight may still be for the day before: its troop was being chosen at midnight.
    const among = player.fights.filter(({ since }) => isOpenAt(rules, since) || isOpenAt(rules, since - HOUR_MS));
    if (among.length === 0 && !isOpenAt(rules, now)) refuse(SHUT_TODAY);
    if (player.level < row.unlockGrade) refuse(NOT_THIS_DIFFICULTY);
    const { isWon, flag } = endFight(call, { enemies: enemyOf(row).enemyHeroes.heroes }, { among });
    if (isWon) player.trials.won[rules.copyType] = row.id;
    return { rewards: isWon ? useTry(player, rules, row) : {}, flag };
  },
};

function trialsRecord(player: Player, now: number) {
  return {
    open: famSwitches.filter((row) => isOpenAt(row, now)).map(({ copyType }) => copyType),
    valid: secondsToNextDay(now),
    free: Object.fromEntries(TRIALS.map((trial) => [trial, player.trials.used[trial] ?? 0])),
    key1: countOf(player, 'key1'),
    ...Object.fromEntries(TRIALS.map((trial) => [TRIAL_PROGRESS[trial], highestWon(player, trial)])),
  };
}

const isOpenAt = ({ hide, openTime }: TrialSwitchRow, time: number) => !hide && openTime.includes(weekdayOf(time) + 1);

const highestWon = ({ trials }: Player, trial: Trial) => trials.won[trial] ?? 0;

/** The trial and the difficulty that the form names; at most the first one that is not won. */
function chosen({ player, form }: Call<'act' | 'id'>) {
  const rules = form.row('act', famSwitches, 'copyType');
  const row = form.row('id', TRIAL_ROWS[rules.copyType], 'id');
  requireUnlocked(player, unlockOfTrial(rules.copyType));
  if (row.id > highestWon(player, rules.copyType) + 1) refuse(NOT_THIS_DIFFICULTY);
  return { rules, row };
}

function enemyOf({ id, heroId }: TrialRow): Enemy {
  const { distance, power } = trialStrength(id);
  return {
    enemyHeroes: sideOf(enemiesWith(heroId, power, distance), parLevel(distance)),
    enemyPlayer: { name: '', headImg: heroId[0], statueAdd: {} },
  };
}

function useTry(player: Player, { copyType, challengeFrequency, key1 }: TrialSwitchRow, row: TrialRow) {
  const used = player.trials.used[copyType] ?? 0;
  if (used < challengeFrequency) player.trials.used[copyType] = used + 1;
  else charge(player, { key1 });
  addDeed(player, 'trial');
  return grant(player, rewardsOfRow({ rewardType: row.type, rewardNum: row.num }));
}
