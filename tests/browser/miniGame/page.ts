/** A page that runs a mini-game's package as a chat or video app does: its scripts see the app's object and no web page. */
import { type Host, useHost } from '#engine/core/host';
import { channelKit } from '#game/platform/standIn/channelKit';
import { miniGameHost } from '#game/platform/standIn/miniGameHost';
import type { FriendProgram } from '#game/platform/standIn/openDataContext';
import { device, isOld, showMenuButton } from './device';
import { bytesOf, readPackage } from './files';

/** What a script sees besides the app's object: the language itself, timers, frames and the console. */
const SEEN = new Set(
  `Array ArrayBuffer BigInt BigInt64Array BigUint64Array Boolean DataView Date Error EvalError Float32Array Float64Array
  Function Infinity Int16Array Int32Array Int8Array JSON Map Math NaN Number Object Promise Proxy RangeError
  ReferenceError Reflect RegExp Set String Symbol SyntaxError TypeError URIError Uint16Array Uint32Array Uint8Array
  Uint8ClampedArray WeakMap WeakRef WeakSet decodeURI decodeURIComponent encodeURI encodeURIComponent eval isFinite isNaN
  parseFloat parseInt undefined console setTimeout clearTimeout setInterval clearInterval requestAnimationFrame
  cancelAnimationFrame`.split(/\s+/),
);

type Script = (require: (name: string) => object, module: { exports: object }, exports: object) => void;
type Scope = Record<string, unknown>;

declare global {
  interface Window {
    /** Called by each script of the package, with a function that runs it. */
    define(path: string, inScope: (scope: Scope) => Script): void;
  }
}

const options = Object.fromEntries(new URLSearchParams(location.search));
const { edition } = options;
window.hostCalls = [];
useHost({ storage: localStorage } as unknown as Host);
const phone = {
  os: options.os === 'ios' ? ('ios' as const) : ('android' as const),
  account: options.uname || 'player',
  options,
  note: (...call: (typeof window.hostCalls)[number]) => void window.hostCalls.push(call),
};
/** The program that lists friends is a folder that the package has to name. It has an object of its own and no files. */
const friendProgram: FriendProgram = (host) => {
  const { openDataContext } = JSON.parse(textOf('game.json'));
  scriptOf(`${openDataContext}/index.js`, { [edition]: host })(() => ({}), { exports: {} }, {});
};
const standIn = miniGameHost(phone, () => ({}), friendProgram);
const system = () => ({ ...standIn.getSystemInfoSync(), ...device.getSystemInfoSync() });
const app = { ...standIn, ...device, getSystemInfoSync: system };
/** A package for QQ also brings the channel's kit along. */
const shared = { PexaMiniSDK: channelKit(phone) };

/** A test build puts `game` there. */
const testWindow = {} as Window;
Object.defineProperty(window, 'game', { get: () => testWindow.game });

const scripts = new Map<string, (scope: Scope) => Script>();
window.define = (path, inScope) => void scripts.set(path, inScope);

function scriptOf(path: string, scope: Scope) {
  const inScope = scripts.get(path);
  if (!inScope) throw new Error(`The package has no ${path}`);
  return inScope(scope);
}

const textOf = (path: string) => new TextDecoder().decode(bytesOf(path));

const names: string[] = await (await fetch('package/files.json')).json();
await readPackage(names);
const hidden = Object.getOwnPropertyNames(window).filter((name) => /^[a-z_$][\w$]*$/i.test(name) && !SEEN.has(name));
const params = [...new Set([...hidden, edition, 'GameGlobal', 'window', 'globalThis'])].join();
for (const path of names.filter((name) => name.endsWith('.js'))) {
  const wrapped = `define(${JSON.stringify(path)}, ({${params}}) => function (require, module, exports) {${textOf(path)}\n})`;
  const script = document.createElement('script');
  script.src = URL.createObjectURL(new Blob([wrapped], { type: 'text/javascript' }));
  await new Promise((resolve) => {
    script.onload = resolve;
    document.head.append(script);
  });
}

const modules = new Map<string, { exports: object }>();

function load(path: string) {
  const known = modules.get(path);
  if (known) return known.exports;
  const script = scriptOf(path, { [edition]: app, GameGlobal: shared, window: testWindow });
  const module = { exports: {} };
  modules.set(path, module);
  const near = (name: string) => load(new URL(name, `file:///${path}`).pathname.slice(1));
  script.call(undefined, near, module, module.exports);
  return module.exports;
}

if (isOld) {
  for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with']) {
    Reflect.deleteProperty(Array.prototype, name);
  }
  Reflect.deleteProperty(String.prototype, 'at');
  Reflect.deleteProperty(Object, 'hasOwn');
}
load('game.js');
showMenuButton();
