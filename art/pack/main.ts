/** `npm run art` packs what has changed; `npm run art -- kit icons` looks at those bundles only. */
import { packArt } from './packArt';

let isPlayable = false;
const problems = await packArt({
  only: process.argv.slice(2),
  log: (line) => isPlayable || console.log(line),
  // Only `npm start` listens for this. From then on the server writes to the terminal.
  onPlayable:
    process.send &&
    (() => {
      isPlayable = true;
      process.send?.('playable');
    }),
});
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
