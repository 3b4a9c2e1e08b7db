/** `npm test`: types, lint, and all tests. Every step runs; arguments go to the test runner. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setPriority } from 'node:os';
import { PassThrough } from 'node:stream';
import { npm, prepare } from './prepare.mjs';

/** The priority of all other tests: they run while the browser tests wait, and do not hold them up. */
const LESS_URGENT = 5;

await prepare();
const browser = startTests('browser');
const others = startTests('!browser');
setPriority(others.pid, LESS_URGENT);

const failedChecks = [];
for (const check of ['types', 'lint']) if (!(await npm('run', check))) failedChecks.push(check);
const passed = [await finish(others), await finish(browser)];

for (const check of failedChecks) console.error(`Failed: npm run ${check} (see above).`);
process.exitCode = passed.every(Boolean) && failedChecks.length === 0 ? 0 : 1;

/** The output is held back until `finish`. */
function startTests(project) {
  const args = ['run', '--project', project, '--passWithNoTests', ...process.argv.slice(2)];
  const env = { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) };
  const run = spawn(process.execPath, ['node_modules/vitest/vitest.mjs', ...args], { env });
  const hold = (output) => output.pipe(new PassThrough({ highWaterMark: Number.MAX_SAFE_INTEGER }));
  return { pid: run.pid, ended: once(run, 'exit'), said: hold(run.stdout), complained: hold(run.stderr) };
}

/** Tells whether all have passed. */
async function finish({ ended, said, complained }) {
  said.pipe(process.stdout, { end: false });
  complained.pipe(process.stderr, { end: false });
  const [[code]] = await Promise.all([ended, once(said, 'end'), once(complained, 'end')]);
  return code === 0;
}
