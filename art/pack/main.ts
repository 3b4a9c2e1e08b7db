/** `npm run art` packs what has changed; `npm run art -- kit fonts` does so for the named bundles only. */
import { packArt } from './packArt';

const problems = await packArt({ only: process.argv.slice(2) });
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
