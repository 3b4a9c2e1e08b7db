/** Leaves out of a build what PixiJS registers or names, but what a game drawn by WebGL alone never runs. */
import { readFileSync } from 'node:fs';
import { normalizePath, type Plugin } from 'vite';

/** The libraries' own events, accessibility, loaders and debug drawing: imported only for their side effects. */
const NEVER_IMPORTED =
  /\/pixi\.js\/.*\/((browser|webworker)All|spritesheet\/init)\.mjs$|\/spine-pixi-v8\/dist\/(assets\/\w+|SpineDebugRenderer)\.js$/;
/** PixiJS's loaders, canvas renderer, particles, WebGPU, SVG, video, compressed textures: others import them by name. */
const NEVER_CALLED =
  /\/pixi\.js\/lib\/(assets\/Assets|.*\/(Canvas\w+(Pipe|System)|Gpu(Program|UboSystem)|\w+(\.wgsl|WGSL)|ParticleBuffer|SVGParser|parseSVGPath|VideoSource|glUpload(Compressed|Video)\w+))\.mjs$/;

/** Takes the place of each such export. PixiJS reads its extension's type, calls `from` and adds to its prototype. */
const NOTHING = 'const nothing = { extension: { type: [] }, from() {}, prototype: {} };';

export function slimPixi(): Plugin {
  return {
    name: 'slim-pixi',
    apply: 'build',
    enforce: 'pre',
    load(id) {
      const path = normalizePath(id);
      if (NEVER_IMPORTED.test(path)) return '';
      if (!NEVER_CALLED.test(path)) return undefined;
      const names = /^export \{ (.+) \};/m.exec(readFileSync(id, 'utf8'))?.[1].split(', ');
      if (!names) return this.error(`${id} has no list of exports.`);
      return `${NOTHING} export { ${names.map((name) => `nothing as ${name.split(' as ').at(-1)}`)} };`;
    },
  };
}
