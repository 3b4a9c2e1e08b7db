/** `npm test`: types, lint, then all tests. Every step runs; arguments go to the test runner. */
import { npm, prepare } from './prepare.mjs';

await prepare();
const failedChecks = ['types', 'lint'].filter((check) => !npm('run', check));
const testsPassed = npm('exec', '--', 'vitest', 'run', ...process.argv.slice(2));

for (const check of failedChecks) console.error(`Failed: npm run ${check} (see above).`);
process.exitCode = testsPassed && failedChecks.length === 0 ? 0 : 1;
