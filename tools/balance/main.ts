/** `npm run balance -- [--days 40] [--seed 1] [--lazy] [--fights]`; `config/README.md` says how to read it. */
import { parseArgs } from 'node:util';
import { play } from './play';
import { goodsLines, sessionLines, summaryLines, tryLine } from './report';

const { values } = parseArgs({
  options: {
    days: { type: 'string', default: '40' },
    seed: { type: 'string', default: '1' },
    lazy: { type: 'boolean' },
    fights: { type: 'boolean' },
  },
});

function wholeNumber(option: 'days' | 'seed'): number {
  if (!/^[1-9]\d*$/.test(values[option])) throw new Error(`--${option} takes a whole number from 1.`);
  return Number(values[option]);
}

const { sessions, ledger } = play({ days: wholeNumber('days'), seed: wholeNumber('seed'), lazy: values.lazy });
const lines = sessions.flatMap((session, index) => [
  ...sessionLines(session),
  ...(values.fights || index === 0 ? session.tries.map(tryLine) : []),
]);
console.log([...lines, '', ...summaryLines(sessions), '', ...goodsLines(ledger)].join('\n'));
