/** Who may import whom. Paths are from the root of the repository. */

/** The framework's folders, the lowest first. Every other folder of the game is a feature. */
export const FRAMEWORK = [
  'base',
  'data',
  'rules',
  'i18n',
  'platform',
  'module',
  'network',
  'common',
  'battle',
  'fight',
];
const ENGINE_LIBRARIES = /^(pixi\.js|@esotericsoftware)(\/|$)/;
const FACADES = /^src\/game\/common\/(Utils|UIUtils|DataProxy|ViewManager)$/;
/** What the server and its tables share with the client. */
const SHARED =
  /^src\/game\/(data\/|rules\/|i18n\/wording$|network\/(cipher|encoding|endpoints|envelope|transport|wire)$)/;
/** Fights and formulas, which also run without the engine. */
const RULES = /^src\/game\/(rules|battle\/rules)\//;
/** These put the game together, so they may import all of it. */
const ASSEMBLY = /^src\/(main|miniGame|game\/(start|scenes|devHooks))(\.ts)?$/;
/** This simulates a payment system, so it may import the network, which lies above it. No build ships it. */
const CHECKOUT = 'src/game/platform/standIn/checkout.ts';
const TESTS = /\.test\.tsx?$|^server\/testing\//;

/** The server's layers, the lowest first. Player and world may import each other. */
const SERVER_LAYERS = [['core'], ['player', 'world'], ['features'], ['service']];
/** These describe features, and may import types from the layers above for that. */
const CONTRACTS = /^server\/core\/(Feature|Keeper|Product)\.ts$/;

const gameFolder = (path: string) => /^src\/game\/([^/]+)\//.exec(path)?.[1];
const serverLayer = (path: string) => SERVER_LAYERS.findIndex((layer) => layer.includes(path.split('/')[1]));
const serverFeature = (path: string) => /^server\/features\/([^/.]+)/.exec(path)?.[1];

/** Why `file` may not import `target` (a path without its ending, or a package's name); nothing if it may. */
export function objection(file: string, target: string): string | undefined {
  if (TESTS.test(file)) return undefined;
  if (FACADES.test(target) && file !== 'src/game/devHooks.ts') return "Import a helper from its subject's module.";
  if (file.startsWith('src/engine/')) {
    return /^(src\/game|server|config|tests)\//.test(target) ? 'The engine knows nothing of the game.' : undefined;
  }
  if (file.startsWith('src/')) return fromClient(file, target);
  if (/^(server|config)\//.test(file)) return fromServer(file, target);
  return undefined;
}

function fromClient(file: string, target: string) {
  if (/^(server|config|tests|tools|art)\//.test(target)) return 'The client knows the server only through requests.';
  if (ENGINE_LIBRARIES.test(target)) return 'Only the engine talks to this library.';
  if (RULES.test(file) && target.startsWith('src/') && !RULES.test(target) && gameFolder(target) !== 'data') {
    return 'Rules know tables and records, and nothing that draws.';
  }
  const isDoor =
    target === 'src/engine/index' || (file === 'src/miniGame.ts' && target === 'src/engine/miniGame/start');
  if (target.startsWith('src/engine/') && !isDoor) return 'The door to the engine is #engine.';

  const [own, other] = [gameFolder(file), gameFolder(target)];
  if (ASSEMBLY.test(file) || file === CHECKOUT) return undefined;
  if (ASSEMBLY.test(target)) return 'What puts the game together lies above all of it.';
  if (!other || own === other) return undefined;
  if (!FRAMEWORK.includes(other)) return `"${other}" is a feature: open its screens by key, or move the shared down.`;
  const isUpward = own && FRAMEWORK.includes(own) && FRAMEWORK.indexOf(other) > FRAMEWORK.indexOf(own);
  return isUpward ? `"${own}" lies below "${other}".` : undefined;
}

function fromServer(file: string, target: string) {
  if (target.startsWith('src/') && !SHARED.test(target)) {
    return 'The server takes from the client only data, rules, wordings and the wire format.';
  }
  if (/^(tests|server\/testing)\//.test(target)) return 'Only tests use the harnesses.';
  if (file.startsWith('config/') && target.startsWith('server/')) return 'The tables lie below the server.';
  const isUpward = target.startsWith('server/') && serverLayer(target) > serverLayer(file);
  if (isUpward && serverLayer(file) >= 0 && !CONTRACTS.test(file)) return 'It lies above.';
  const [own, other] = [serverFeature(file), serverFeature(target)];
  if (other && own !== other && own !== 'index' && other !== 'index')
    return 'What two features share lies in server/player.';
  return undefined;
}
