/** The headless player: a few sessions a day, each until it is stuck with nothing left to spend. */
import type { ChoreName } from '#config/chores';
import { DAILY_PLAN } from '#config/quests';
import { seededRandom } from '#engine/core/random';
import type { Hero } from '#game/data/records';
import { Track } from '#game/data/tables';
import type { CampaignState } from '#game/rules/campaign';
import { deedsSince, markDeeds } from '#server/player/deeds';
import type { Player } from '#server/player/Player';
import { PRESETS, type PresetName } from '#server/player/presets';
import { isUnlocked } from '#server/player/unlocks';
import { Account } from './Account';
import { type Habit, habits, runHabits } from './features';
import { pickTroop, type Try, troopPower, tryStage } from './fighting';
import { collectIdleIncome, lackingForLevel, starsOf, takeQuickPatrol } from './growing';
import { EFFORT, HOPELESS, LONGEST_SESSION_MINUTES, PATIENCE, POWER_EDGE, SESSION_HOURS } from './habits';
import type { Ledger } from './Ledger';
import { playTutorial } from './tutorial';

const HOUR = 3600;
/** The hour of the first session: for a new account, and for one that comes from a preset. */
const FIRST_HOURS = { new: 12, preset: SESSION_HOURS[0] };

export interface PlayOptions {
  days: number;
  seed: number;
  /** Where it starts; by default as a new player. */
  from?: PresetName;
  /** Buys levels and stars only after a loss. */
  lazy?: boolean;
  /** The track at whose end it stops; by default the last. */
  until?: Track;
}

export interface Session {
  day: number;
  hour: number;
  minutes: number;
  tries: Try[];
  gained: { levels: number; stars: number; heroes: number[] };
  quickPatrols: number;
  /** What the player had at the end of the session. */
  level: number;
  troop: Hero[];
  diamonds: number;
  lacking: string[];
  /** The tracks that are cleared. */
  finished: Track[];
  /** Quests of the day that were on offer and are not claimed yet. */
  questsLeft: ChoreName[];
}

export interface Run {
  /** The player after the last session. */
  player: Player;
  sessions: Session[];
  ledger: Ledger;
}

function finishedTracks({ full, hardFull, nightFull }: CampaignState): Track[] {
  return [Track.Normal, Track.Hard, Track.Nightmare].slice(0, full + hardFull + nightFull);
}

export function play({ days, seed, from = 'new', lazy = false, until = Track.Nightmare }: PlayOptions): Run {
  const random = seededRandom(seed);
  const [firstDay, firstHour] = [PRESETS[from].day, from === 'new' ? FIRST_HOURS.new : FIRST_HOURS.preset];
  const account = new Account(random, from, firstHour);
  const isDone = () => finishedTracks(account.shown.barrierInfo).includes(until);
  const nextSeed = () => Math.floor(random() * 2 ** 31);
  const sessions: Session[] = [];
  for (let day = firstDay; day < firstDay + days; day++) {
    for (const hour of SESSION_HOURS) {
      const age = ((day - firstDay) * 24 + hour - firstHour) * HOUR;
      if (age < 0 || isDone()) continue;
      account.comeBackAt(age);
      sessions.push({ day, hour, ...playSession(account, nextSeed, lazy, isDone) });
    }
  }
  return { player: account.player, sessions, ledger: account.ledger };
}

function playSession(account: Account, nextSeed: () => number, lazy: boolean, isDone: () => boolean) {
  const { shown } = account;
  const before = { played: account.played, level: shown.teamInfo.level, stars: starsOf(account), heroes: shown.heroes };
  const minutes = () => (account.played - before.played) / 60;
  const deeds = markDeeds(account.player);
  const tries: Try[] = [];
  const isNew = account.player.barrier.id === 1;

  account.spend(EFFORT.login);
  if (isNew) tries.push(...playTutorial(account, nextSeed));
  else collectIdleIncome(account);
  runHabits(account, 'atLogin');
  let vainLosses = 0;
  while (vainLosses < PATIENCE && minutes() < LONGEST_SESSION_MINUTES && !isDone()) {
    if (!lazy) spendAll(account);
    const fought = tryStage(account, nextSeed, tries.at(-1));
    const isWon = fought.every(({ win }) => win);
    tries.push(...fought);
    if (isWon) runHabits(account, 'afterWin');
    if (isWon) {
      vainLosses = 0;
      continue;
    }
    const lost = fought[fought.length - 1];
    const before = troopPower(account);
    vainLosses = getStronger(account, lost) ? 0 : vainLosses + 1;
    // Where several teams fight, each further try costs the other teams' fights as well.
    const odds = (lost.power / lost.enemyPower) * (troopPower(account) / before);
    if (lost.track !== Track.Normal && odds < HOPELESS) break;
  }

  runHabits(account, 'beforeLeaving');
  // A quick patrol is one of the day's quests, also for a player who has never been stuck.
  if (!lazy && questsLeft(account).includes('quickPatrol')) takeQuickPatrol(account);
  // What is not claimed by midnight is lost.
  if (!lazy) spendAll(account);

  const newcomers = shown.heroes.filter(({ uuid }) => !before.heroes.some((hero) => hero.uuid === uuid));
  return {
    minutes: minutes(),
    tries,
    gained: {
      levels: shown.teamInfo.level - before.level,
      stars: starsOf(account) - before.stars - newcomers.length,
      heroes: newcomers.map(({ uuid }) => uuid),
    },
    quickPatrols: deedsSince(account.player, deeds, 'quickPatrol'),
    level: shown.teamInfo.level,
    troop: pickTroop(shown.heroes),
    diamonds: shown.diamond,
    lacking: lackingForLevel(account),
    finished: finishedTracks(shown.barrierInfo),
    questsLeft: questsLeft(account),
  };
}

function questsLeft({ player }: Account): ChoreName[] {
  const { quests } = player.quests.day;
  const offered = DAILY_PLAN.quests.filter(({ unlock }) => !unlock || isUnlocked(player, unlock));
  return offered.filter(({ id }) => !quests.includes(id)).map(({ deed }) => deed);
}

/** Tells whether there was anything to buy. */
function spendAll(account: Account): boolean {
  let rounds = 0;
  const grows = (habit: Habit) => account.during(habit.name, () => habit.grow?.(account));
  while (habits.filter(grows).length > 0) rounds++;
  return rounds > 0;
}

/**
 * After a loss: buys what it can, empties the chest, and takes quick patrols until the troop should be strong enough.
 * Tells whether it has bought anything.
 */
function getStronger(account: Account, { power, enemyPower }: Try): boolean {
  const wanted = (POWER_EDGE * enemyPower * troopPower(account)) / power;
  collectIdleIncome(account);
  let hasGrown = spendAll(account);
  while (troopPower(account) < wanted && takeQuickPatrol(account)) hasGrown = spendAll(account) || hasGrown;
  return hasGrown;
}
