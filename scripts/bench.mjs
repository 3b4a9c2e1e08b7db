/** `npm run bench`: runs every tests/bench/*.bench.ts, one after another. An argument picks files by name. */
import { readdirSync } from 'node:fs';
import { npm, prepare } from './prepare.mjs';

await prepare();
const wanted = process.argv[2] ?? '';
const files = readdirSync('tests/bench').filter((file) => file.endsWith('.bench.ts') && file.includes(wanted));

for (const file of files.sort()) {
  console.log(`\n== ${file.replace('.bench.ts', '')}`);
  if (!(await npm('exec', '--', 'node', '--expose-gc', 'scripts/run.mjs', `tests/bench/${file}`))) process.exitCode = 1;
}
