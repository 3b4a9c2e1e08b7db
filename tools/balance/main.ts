/** `npm run balance -- [--days 40] [--seed 1] [--from day8] [--lazy] [--fights]`; `config/README.md` explains it. */
import { parseArgs } from 'node:util';
import { isPresetName, PRESETS } from '#server/player/presets';
import { play } from './play';
import { activityLines, goodsLines, sessionLines, summaryLines, tryLine } from './report';

const { values } = parseArgs({
  options: {
    days: { type: 'string', default: '40' },
    seed: { type: 'string', default: '1' },
    from: { type: 'string', default: 'new' },
    lazy: { type: 'boolean' },
    fights: { type: 'boolean' },
  },
});

function wholeNumber(option: 'days' | 'seed'): number {
  if (!/^[1-9]\d*$/.test(values[option])) throw new Error(`--${option} takes a whole number from 1.`);
  return Number(values[option]);
}

const { from, lazy } = values;
if (!isPresetName(from)) throw new Error(`--from takes one of ${Object.keys(PRESETS).join(', ')}.`);
const { sessions, ledger } = play({ days: wholeNumber('days'), seed: wholeNumber('seed'), from, lazy });
const lines = sessions.flatMap((session, index) => [
  ...sessionLines(session),
  ...(values.fights || index === 0 ? session.tries.map(tryLine) : []),
]);
console.log(
  [...lines, '', ...summaryLines(sessions), '', ...activityLines(ledger), '', ...goodsLines(ledger)].join('\n'),
);
