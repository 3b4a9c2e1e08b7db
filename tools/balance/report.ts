/** A run in words and figures. */
import { configFile } from '#config/index';
import { heroRow } from '#game/rules/heroRecord';
import { stageName, type Try } from './fighting';
import type { Session } from './play';

/** Own power over the enemy's: the bands in which wins are counted. */
const POWER_BANDS = [0, 0.8, 0.9, 1, 1.1, 1.2, Number.POSITIVE_INFINITY];

const heroName = (uuid: number) => heroRow(configFile, uuid).animation;

export function tryLine({ stage, win, seconds, level, power, enemyPower, minute }: Try): string {
  const result = `${stageName(stage).padEnd(7)}${win ? 'won ' : 'LOST'} in ${seconds.toFixed(0).padStart(2)} s`;
  const sides = `level ${level} v ${stage.teamGrade}, power ${power} v ${enemyPower}`;
  return `    min ${minute.toFixed(1).padStart(5)}  ${result}  ${sides}`;
}

export function sessionLines(session: Session): string[] {
  const { day, hour, minutes, tries, gained, patrols, level, troop, diamonds, lacking } = session;
  const won = tries.filter((fought) => fought.win).map(({ stage }) => stageName(stage));
  const walls = new Set(tries.filter((fought) => !fought.win).map(({ stage }) => stageName(stage)));
  const progress = won.length > 0 ? `won ${won[0]} to ${won.at(-1)} (${won.length})` : 'NOTHING WON';
  const gains = [`+${gained.levels} levels`, `+${gained.stars} stars`, ...gained.heroes.map(heroName)];
  return [
    `Day ${day}, ${hour}:00, ${minutes.toFixed(0)} min: ${progress}; walls ${[...walls].join(' ') || 'none'}`,
    `  ${gains.join(', ')}; patrols ${patrols.video} by video, ${patrols.diamond} paid; ${diamonds} diamonds left`,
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
  const last = sessions[sessions.length - 1];
  return [
    `The campaign is ${last.isFinished ? 'finished on' : 'not finished by'} day ${last.day}, ` +
      `after ${tries.at(-1)?.minute.toFixed(0)} minutes of play.`,
    `${tries.length} fights of ${lengthAt(0)} to ${lengthAt(1)} s at normal speed, ` +
      `nine in ten within ${lengthAt(0.05)} to ${lengthAt(0.95)} s; ${timedOut.length} ran out of time.`,
    `Wins by own power over the enemy's: ${bands.join(', ')}.`,
  ];
}
