/** `npm run seed -- <name> <preset> [--force]`: writes an account into the local server's data folder. */
import { parseArgs } from 'node:util';
import { Store } from '#server/core/Store';
import { dataFolder } from '#server/core/settings';
import { isPresetName, PRESETS } from '#server/player/presets';
import { GameServer } from '#server/service/GameServer';

const { values, positionals } = parseArgs({ options: { force: { type: 'boolean' } }, allowPositionals: true });
const [name, preset = ''] = positionals;

function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

if (!isPresetName(preset)) giveUp(`Usage: npm run seed -- <name> <${Object.keys(PRESETS).join(' | ')}> [--force]`);
const store = new Store(dataFolder);
const server = new GameServer({ store });
if (server.hasAccount(name) && !values.force) giveUp(`"${name}" exists already. --force replaces it for good.`);
server.seed(name, preset);
store.close();
console.log(`Open the page with ?uname=${name}: it is now a ${preset} account in ${dataFolder}.`);
