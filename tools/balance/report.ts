/** A run in words and figures. */
import { configFile } from '#config/index';
import { worth } from '#config/worth';
import { Track } from '#game/data/tables';
import { heroRow } from '#game/rules/heroRecord';
import { stageName, type Try } from './fighting';
import type { Effort } from './habits';
import { type Flow, type Ledger, PASSING_TIME } from './Ledger';
import type { Session } from './play';

/** The player's power divided by the enemy's: the bands in which wins are counted. */
const POWER_BANDS = [0, 0.8, 0.9, 1, 1.1, 1.2, Number.POSITIVE_INFINITY];

const TRACK_NAMES = [
  [Track.Normal, 'normal'],
  [Track.Hard, 'hard'],
  [Track.Nightmare, 'nightmare'],
] as const;

const heroName = (uuid: number) => heroRow(configFile, uuid).animation;

export function tryLine({ track, stage, win, seconds, level, power, enemyPower, minute }: Try): string {
  const result = `${stageName({ track, stage }).padEnd(8)}${win ? 'won ' : 'LOST'} in ${seconds.toFixed(0).padStart(2)} s`;
  const sides = `level ${level} v ${stage.teamGrade}, power ${power} v ${enemyPower}`;
  return `    min ${minute.toFixed(1).padStart(5)}  ${result}  ${sides}`;
}

export function sessionLines(session: Session): string[] {
  const { day, hour, minutes, tries, gained, quickPatrols, level, troop, diamonds, lacking } = session;
  const won = tries.filter((fought) => fought.win).map(stageName);
  const walls = new Set(tries.filter((fought) => !fought.win).map(stageName));
  const progress = won.length > 0 ? `won ${won[0]} to ${won.at(-1)} (${won.length})` : 'NOTHING WON';
  const gains = [`+${gained.levels} levels`, `+${gained.stars} stars`, ...gained.heroes.map(heroName)];
  return [
    `Day ${day}, ${hour}:00, ${minutes.toFixed(0)} min: ${progress}; walls ${[...walls].join(' ') || 'none'}`,
    `  ${gains.join(', ')}; ${quickPatrols} quick patrols; ${diamonds} diamonds left`,
    `  level ${level}, short of ${lacking.join(' and ') || 'nothing'}; ` +
      troop.map(({ uuid, star }) => `${heroName(uuid)} ${star}*`).join(', '),
  ];
}

export function summaryLines(sessions: Session[]): string[] {
  const tries = sessions.flatMap((session) => session.tries);
  const lengths = tries.map(({ seconds }) => Math.round(seconds)).sort((a, b) => a - b);
  const lengthAt = (share: number) => lengths[Math.floor(share * (lengths.length - 1))];
  const timedOut = tries.filter((fought) => fought.timedOut);
  const bands = POWER_BANDS.slice(0, -1).map((from, index) => {
    const inBand = tries.filter(({ power, enemyPower }) => {
      return power >= from * enemyPower && power < POWER_BANDS[index + 1] * enemyPower;
    });
    const won = inBand.filter((fought) => fought.win);
    return `from ${from}: ${won.length}/${inBand.length}`;
  });
  const ends = TRACK_NAMES.map(([track, name]) => {
    const day = sessions.find(({ finished }) => finished.includes(track))?.day;
    return `${name} ${day ? `on day ${day}` : 'not yet'}`;
  });
  return [
    `Tracks cleared in ${tries.at(-1)?.minute.toFixed(0)} minutes of play: ${ends.join(', ')}.`,
    `${tries.length} fights of ${lengthAt(0)} to ${lengthAt(1)} s at normal speed, ` +
      `nine in ten within ${lengthAt(0.05)} to ${lengthAt(0.95)} s; ${timedOut.length} ran out of time.`,
    `Wins by own power over the enemy's: ${bands.join(', ')}.`,
  ];
}

/** Points have no worth of their own: the rewards that they lead to are counted when the player gets them. */
const POINTS = /^(season|vipExp|petExp|petLow\d|heroExp)$/;

/** The worth of some goods in diamonds. Gold and experience are already counted in hours. */
function worthOfFlow({ goods }: Flow, count: number): number {
  if (POINTS.test(goods)) return 0;
  return count * worth(goods === 'gold' || goods === 'exp' ? `hang_${goods}_1` : goods);
}

export interface Activity extends Effort {
  name: string;
  /** What came in minus what went out, in diamonds; and the gold and experience among it, in hours of idle income. */
  pay: number;
  hours: number;
}

/** The time and the pay of each activity on an average day. Goods that refill by themselves cost nothing to use. */
export function activities(ledger: Ledger, from: number): Activity[] {
  const { pastimes } = ledger;
  const refilled = ledger.flows
    .filter(({ source, earned }) => source === PASSING_TIME && earned > 0)
    .map(({ goods }) => goods);
  const flows = ledger.flows
    .filter(({ source }) => source !== PASSING_TIME)
    .map((flow) => (refilled.includes(flow.goods) ? { ...flow, spent: 0 } : flow));
  const days = Math.max(...flows.map(({ day }) => day)) - from + 1;
  const names = [...new Set(pastimes.map(({ activity }) => activity))];
  return names.map((name) => {
    const isIts = (one: { activity: string; day: number }) => one.activity === name && one.day >= from;
    const [its, spent] = [flows.filter(isIts), pastimes.filter(isIts)];
    const sum = <T>(list: T[], of: (one: T) => number) => list.reduce((all, one) => all + of(one), 0) / days;
    return {
      name,
      taps: sum(spent, ({ taps }) => taps),
      seconds: sum(spent, ({ seconds }) => seconds),
      pay: sum(its, (flow) => worthOfFlow(flow, flow.earned - flow.spent)),
      hours: sum(its, ({ goods, earned }) => (goods === 'gold' || goods === 'exp' ? earned / 2 : 0)),
    };
  });
}

export function activityLines(ledger: Ledger): string[] {
  const from = ordinaryFrom(ledger);
  const list = activities(ledger, from).sort((a, b) => b.seconds - a.seconds);
  const sum = (of: (one: Activity) => number) => list.reduce((all, one) => all + of(one), 0);
  const total = { name: 'all', taps: sum(({ taps }) => taps), seconds: sum(({ seconds }) => seconds) };
  const figure = (value: number, places = 0) => value.toFixed(places).padStart(8);
  return [
    `A day from day ${from} on: taps, minutes; pay in diamonds, a minute; hours of idling among it.`,
    ...[{ ...total, pay: sum(({ pay }) => pay), hours: sum(({ hours }) => hours) }, ...list].map(
      ({ name, taps, seconds, pay, hours }) =>
        name.padEnd(12) +
        figure(taps) +
        figure(seconds / 60, 1) +
        figure(pay) +
        figure((60 * pay) / seconds) +
        figure(hours, 1),
    ),
  ];
}

/** Averages are taken from this day on, since the first week brings more. */
const ORDINARY_FROM = 8;
const SOURCES_NAMED = 4;

const ordinaryFrom = ({ flows }: Ledger) => Math.min(ORDINARY_FROM, Math.max(...flows.map(({ day }) => day)));

/** All goods on an average day: what came in and went out, what is left at the end, and where most came from. */
export function goodsLines(ledger: Ledger): string[] {
  const flows = ledger.flows.filter(({ goods }) => !goods.startsWith('hero_'));
  const lastDay = Math.max(...flows.map(({ day }) => day));
  const from = ordinaryFrom(ledger);
  const days = lastDay - from + 1;
  const sum = (some: Flow[], of: (flow: Flow) => number) => some.reduce((all, flow) => all + of(flow), 0);
  const amount = (count: number) => (count < 10 ? count.toFixed(1) : count.toFixed(0));

  const lines = [...new Set(flows.map(({ goods }) => goods))].sort().map((goods) => {
    const ever = flows.filter((flow) => flow.goods === goods);
    const lately = ever.filter(({ day }) => day >= from);
    const earnedFrom = (source: string) => sum(lately, (flow) => (flow.source === source ? flow.earned : 0)) / days;
    const sources = [...new Set(lately.map(({ source }) => source))]
      .map((source) => ({ source, earned: earnedFrom(source) }))
      .filter(({ earned }) => earned > 0)
      .sort((a, b) => b.earned - a.earned)
      .slice(0, SOURCES_NAMED);
    const [earned, spent] = [sum(lately, (flow) => flow.earned) / days, sum(lately, (flow) => flow.spent) / days];
    const left = sum(ever, (flow) => flow.earned - flow.spent);
    const figures = [earned, spent, left].map((count) => amount(Math.abs(count)).padStart(7)).join('');
    return `${goods.padEnd(18)}${figures}  ${sources.map((one) => `${one.source} ${amount(one.earned)}`).join(', ')}`;
  });
  return [`A day from day ${from} on: earned, spent; left at the end; gold and exp in hours of idling.`, ...lines];
}
