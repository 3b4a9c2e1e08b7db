/** Tries at the current stage, with the requests and the fights of the real client. */
import { configFile, tables } from '#config/index';
import { upTo } from '#config/numbers';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { Enemy, FightHero, Hero, Side } from '#game/data/records';
import { HeroClass, type StageRow, Track } from '#game/data/tables';
import { campaignPosition } from '#game/rules/campaign';
import { sideOf } from '#game/rules/enemySide';
import { heroRow } from '#game/rules/heroRecord';
import type { Account } from './Account';
import { EFFORT, effort, FIGHTERS, POWER_EDGE } from './habits';

const TROOP_SIZE = 5;
/** How many teams a request names, also where the stage needs fewer. */
const POSTED_TEAMS = 5;

const TRACKS = {
  [Track.Normal]: { sign: '', stages: configFile.barrierConfig },
  [Track.Hard]: { sign: 'H', stages: configFile.hardBarriers },
  [Track.Nightmare]: { sign: 'N', stages: configFile.nightBarriers },
};

export interface Try {
  track: Track;
  stage: StageRow;
  win: boolean;
  /** How long the fight took at normal speed. */
  seconds: number;
  timedOut: boolean;
  level: number;
  power: number;
  enemyPower: number;
  /** Minutes of play when the fight was over. */
  minute: number;
}

export const stageName = ({ track, stage: { map, largeLevel, smallLevel } }: Pick<Try, 'track' | 'stage'>) =>
  `${TRACKS[track].sign}${map}-${largeLevel}${smallLevel > 1 ? `.${smallLevel}` : ''}`;

const powerOf = (heroes: FightHero[]) => heroes.reduce((sum, hero) => sum + hero.power, 0);

/** A team's power with its pet, as the fight screen shows it. */
const fullPower = ({ heroes, pet, petAdd }: Side) => powerOf(heroes) * (1 + (petAdd[pet]?.ratio ?? 0));

export const troopPower = (account: Account) => fullPower(pickTeams(account, 1)[0]);

/** Whether the player leaves after a look at the line-ups. If a loss costs next to nothing, a lower `edge` will do. */
export function isOutmatched(account: Account, mine: Side, other: Side, edge = POWER_EDGE): boolean {
  const isIt = fullPower(mine) < edge * powerOf(other.heroes);
  if (isIt) account.spend(EFFORT.look);
  return isIt;
}

export function pickTroop(heroes: Hero[]): Hero[] {
  const ranked = heroes.toSorted((a, b) => b.power - a.power);
  const fighters = ranked.filter(({ uuid }) => heroRow(configFile, uuid).heroType === HeroClass.Fighter);
  return [...new Set([...fighters.slice(0, FIGHTERS), ...ranked])].slice(0, TROOP_SIZE);
}

/** Each team takes the best heroes and the best pet that those before it have left. */
export function pickTeams({ shown }: Account, count: number, heroes = shown.heroes): Side[] {
  const { pets = [], petsAdd: petAdd = {}, sLevel: petStatueLvl = 0 } = shown.petsSysInfo ?? {};
  const bestPets = pets.filter(Boolean).sort((a, b) => (petAdd[b]?.ratio ?? 0) - (petAdd[a]?.ratio ?? 0));
  let bench = heroes;
  return Array.from({ length: count }, (_, team) => {
    const troop = pickTroop(bench);
    bench = bench.filter((hero) => !troop.includes(hero));
    return { ...sideOf(troop, shown.teamInfo.level), pet: bestPets[team] ?? 0, petAdd, petStatueLvl };
  });
}

/** Sends the start of a fight and fights it. The caller counts its time and reports its result. */
export function fightWithMainTroop(
  account: Account,
  other: Side,
  seed: number,
  mode?: Parameters<typeof simulateFight>[3],
) {
  const [mine] = pickTeams(account, 1);
  account.call('fight_update', { troop: mine.troop, pt: { 1: mine.pet } });
  return { mine, ...simulateFight({ mine, other }, tables, seed, mode) };
}

/** One fight on the normal track. On the later ones, one for each team that the stage needs, until one is lost. */
export function tryStage(account: Account, nextSeed: () => number, last?: Try): Try[] {
  const { track, map, section, stage } = campaignPosition(account.shown.barrierInfo);
  const fights = TRACKS[track].stages.filter((row) => row.map === map && row.largeLevel === section);
  if (track !== Track.Normal) return tryWithTeams(account, track, fights, nextSeed, last);

  const other = account.call<Enemy>('barrier_show').enemyHeroes;
  const fought = fightWithMainTroop(account, other, nextSeed());
  return [report(account, { track, stage: fights[stage - 1], other, ...fought }, last)];
}

function tryWithTeams(account: Account, track: Track, fights: StageRow[], nextSeed: () => number, last?: Try): Try[] {
  const teams = pickTeams(account, fights.length);
  const troop = Object.fromEntries(upTo(POSTED_TEAMS).map((team) => [team, (teams[team - 1] ?? sideOf([], 1)).troop]));
  const pt = Object.fromEntries(teams.map(({ pet }, team) => [team + 1, pet]));
  const show = track === Track.Hard ? 'barrier_hard_fight_show' : 'barrier_night_fight_show';
  const tries: Try[] = [];
  for (const [team, stage] of fights.entries()) {
    const [mine, small] = [teams[team], stage.smallLevel];
    const other = account.call<Enemy>(show, { small }).enemyHeroes;
    account.call('barrier_update_troop', { small, troop, pt });
    const outcome = simulateFight({ mine, other }, tables, nextSeed());
    const fought = report(account, { track, stage, mine, other, ...outcome }, tries.at(-1) ?? last);
    tries.push(fought);
    if (fought.win) continue;
    // Leaving the stage to get stronger gives up the fights that were won there.
    if (team > 0) account.call('barrier_clear_record');
    break;
  }
  return tries;
}

type Fought = Pick<Try, 'track' | 'stage'> & { mine: Side; other: Side } & ReturnType<typeof simulateFight>;

/** `last` is the fight before it, if any. */
function report(account: Account, { track, stage, mine, other, win, seconds, check }: Fought, last?: Try): Try {
  const { battleAccelerate, automaticBattle, countDown } = configFile.constConfig;
  const hasStayed = last?.win && last.minute === account.played / 60;
  account.spend(
    hasStayed && account.shown.barrierInfo.id > automaticBattle ? EFFORT.betweenFights : EFFORT.aroundFight,
  );
  const owned = account.shown.heroes.length;
  // The game turns double speed on as soon as it is unlocked.
  account.spend(effort(0, account.shown.barrierInfo.id > battleAccelerate ? seconds / 2 : seconds));
  const teamEnd = track === Track.Hard ? 'barrier_hard_fight_end' : 'barrier_night_fight_end';
  const { flag } =
    track === Track.Normal
      ? account.call('barrier_end', { id: stage.id, win, check })
      : account.call(teamEnd, { small: stage.smallLevel, win, check });
  if (flag) throw new Error(`The server doubted an honest win at ${stageName({ track, stage })}.`);
  account.spend(EFFORT.newHero, account.shown.heroes.length - owned);

  return {
    track,
    stage,
    win,
    seconds,
    timedOut: seconds >= countDown,
    level: mine.teamLevel,
    power: Math.round(fullPower(mine)),
    enemyPower: powerOf(other.heroes),
    minute: account.played / 60,
  };
}
