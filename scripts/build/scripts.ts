/**
 * How a build is cut into scripts:
 * - `start`: the first screen;
 * - `home`: the framework, the home screen and the fight, fetched behind the login's bar;
 * - one for each feature, each kind of host, each language's texts and each heavy library, fetched at first use. These
 *   import only the two above and are imported by none, so one that did not come can be fetched again under another
 *   address.
 */
import { posix } from 'node:path';
import { normalizePath, type Plugin, type Rolldown } from 'vite';
import { FRAMEWORK } from '../importRules.ts';

/** The modules of the script `start`. All that they import goes with them. */
const START = /\/src\/(main|miniGame|game\/devHooks)\.ts$|\/(LoadingScene|Toast|LoadMask)\.prefab\.tsx$/;
/** A fight's result is among them: no tap opens it, so no second tap could ask again for a script that did not come. */
const HOME_SCREENS =
  /\/game\/(main\/(MainScene|BattleView|FightView|FingerShow)|setting\/UserIdView|battleResult\/\w+)\.prefab\.tsx$/;
const SHARED_ENGINE = /\/src\/engine\/(?!assets\/skeletonRuntime|components\/(Figure|CanvasView)|browser\/sound)/;
const CIPHER = /\/game\/network\/cipher\.ts$/;
const SHARED_SCRIPTS = ['index', 'rolldown-runtime', 'start', 'home'];
/** Modules without side effects: of these, the first screen gets only those that it uses. */
const PURE = /\/src\/(engine\/(?!\w+\/(start|language))|game\/(common\/widgets|data\/tables)\/)/;

type Modules = Rolldown.ChunkingContext;

const gameFolder = (id: string) => /\/src\/game\/([^/]+)\//.exec(normalizePath(id))?.[1];
const isFramework = (id: string) => FRAMEWORK.includes(gameFolder(id) ?? '');
/** A browser does not need the other editions' adapters. The hot update goes into the script of the apps' adapter. */
const hostKind = (id: string) =>
  /\/game\/platform\/(miniGame|native|update|standIn)\//.exec(normalizePath(id))?.[1].replace('update', 'native');
const matches = (pattern: RegExp) => (id: string) => pattern.test(normalizePath(id));
const isHome = (id: string) =>
  (isFramework(id) && !hostKind(id) && !matches(CIPHER)(id)) || matches(HOME_SCREENS)(id) || matches(SHARED_ENGINE)(id);

/** A rule that only one feature imports goes into its script. It lies in `rules` because the server reads it too. */
function askedOnlyBy(id: string, modules: Modules) {
  if (gameFolder(id) !== 'rules') return undefined;
  const [feature, ...others] = new Set(modules.getModuleInfo(id)?.importers.map(gameFolder));
  return feature && others.length === 0 && !FRAMEWORK.includes(feature) ? feature : undefined;
}

export const codeSplitting = {
  groups: [
    { name: 'start', test: matches(START), priority: 2 },
    { debugName: 'home', name: (id, modules) => (askedOnlyBy(id, modules) ? null : 'home'), test: isHome, priority: 1 },
    {
      debugName: 'features',
      name: (id, modules) => askedOnlyBy(id, modules) ?? hostKind(id) ?? gameFolder(id) ?? null,
    },
  ],
} satisfies Rolldown.OutputOptions['codeSplitting'];

export function cutScripts(): Plugin {
  return {
    name: 'cut-scripts',
    apply: 'build',
    enforce: 'pre',
    transform: (_, id) => (matches(PURE)(id) ? { moduleSideEffects: false } : undefined),

    renderChunk(code, chunk, _, { chunks }) {
      const isShared = (file: string) => SHARED_SCRIPTS.includes(chunks[file].name);
      // The simulated hosts may import what they like, since no player gets them.
      for (const file of chunk.imports.filter((one) => !isShared(one) && chunk.name !== 'standIn')) {
        this.warn(`${chunk.name} imports ${chunks[file].name}, which then cannot be fetched again after a failure.`);
      }
      if (chunk.name === 'home') {
        for (const id of chunk.moduleIds.filter(isFeatureScreen)) this.warn(`Home's script has to carry ${id}.`);
      }
      // Before each `import()`, Vite would load styles and further scripts. Here no script names any.
      const slim = code.replace('__VITE_IS_MODERN__', 'false');
      const cut = slim.replace(/\bimport\("(\.\/[^"]+)"\)/g, (plain, path: string) =>
        isShared(posix.join(posix.dirname(chunk.fileName), path))
          ? plain
          : `importScript(new URL("${path}", import.meta.url).href)`,
      );
      return { code: cut, map: null };
    },
  };
}

/** An entry or a mode that imports one of its feature's screens brings it along to every player. */
function isFeatureScreen(id: string) {
  return (
    /(View\.tsx?|\.prefab\.tsx)$/.test(id) &&
    !isFramework(id) &&
    !id.includes('/UserIdView.') &&
    ![undefined, 'main', 'battleResult'].includes(gameFolder(id))
  );
}
