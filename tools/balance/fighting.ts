/** One try at the current stage, with the requests and the fight of the real client. */
import { configFile } from '#config/index';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { Enemy, FightHero, Hero, Side } from '#game/data/records';
import { HeroClass, type StageRow, tablesOf } from '#game/data/tables';
import { sideOf } from '#game/rules/enemySide';
import { heroRow } from '#game/rules/heroRecord';
import type { Account } from './Account';
import { FIGHTERS, SECONDS } from './habits';

const TROOP_SIZE = 5;
const tables = tablesOf(configFile);

export interface Try {
  stage: StageRow;
  win: boolean;
  /** At normal speed. */
  seconds: number;
  timedOut: boolean;
  level: number;
  power: number;
  enemyPower: number;
  /** Minutes of play when the fight was over. */
  minute: number;
}

export const stageName = ({ map, largeLevel, smallLevel }: StageRow) =>
  `${map}-${largeLevel}${smallLevel > 1 ? `.${smallLevel}` : ''}`;

const powerOf = (heroes: FightHero[]) => heroes.reduce((sum, hero) => sum + hero.power, 0);

export function pickTroop(heroes: Hero[]): Hero[] {
  const ranked = heroes.toSorted((a, b) => b.power - a.power);
  const fighters = ranked.filter(({ uuid }) => heroRow(configFile, uuid).heroType === HeroClass.Fighter);
  return [...new Set([...fighters.slice(0, FIGHTERS), ...ranked])].slice(0, TROOP_SIZE);
}

/** Posts the start and fights; the time and the report are the caller's. */
export function fightWithMainTroop(account: Account, other: Side, seed: number) {
  const mine = sideOf(pickTroop(account.shown.heroes), account.shown.teamInfo.level);
  account.call('fight_update', { troop: mine.troop });
  return { mine, ...simulateFight({ mine, other }, tables, seed) };
}

export function tryStage(account: Account, seed: number): Try {
  const { barrierInfo, heroes, teamInfo } = account.shown;
  const stage = configFile.barrierConfig.find(({ id }) => id === barrierInfo.id);
  if (!stage) throw new Error(`The configuration has no stage ${barrierInfo.id}.`);

  const other = account.call<Enemy>('barrier_show').enemyHeroes;
  const { mine, win, seconds, check } = fightWithMainTroop(account, other, seed);
  // The game turns double speed on as soon as it is unlocked.
  account.spend(stage.id > configFile.constConfig.battleAccelerate ? seconds / 2 : seconds);
  const { flag } = account.call('barrier_end', { id: stage.id, win, check });
  if (flag) throw new Error(`The server doubted an honest win at ${stageName(stage)}.`);
  account.spend(SECONDS.aroundFight + SECONDS.newHero * (account.shown.heroes.length - heroes.length));

  return {
    stage,
    win,
    seconds,
    timedOut: seconds >= configFile.constConfig.countDown,
    level: teamInfo.level,
    power: powerOf(mine.heroes),
    enemyPower: powerOf(other.heroes),
    minute: account.played / 60,
  };
}
