/** A page that runs a mini-game's package as a chat or video app does: its scripts see the app's object and no web page. */
import { type Host, useHost } from '#engine/core/host';
import { Http } from '#game/network/Http';
import { channelKit } from '#game/platform/standIn/channelKit';
import { miniGameCheckout } from '#game/platform/standIn/checkout';
import { miniGameHost } from '#game/platform/standIn/miniGameHost';
import type { FriendProgram } from '#game/platform/standIn/openDataContext';
import { device, showMenuButton } from './device';
import { asDocumented } from './documented';
import { bytesOf, isOld, readPackage, refuse } from './files';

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
  allowOnlyOnScreen(host.getSharedCanvas());
  const { shareMessageToFriend } = host;
  // The app would send a picture of the screen instead.
  host.shareMessageToFriend = (message) =>
    bytesOf(message.imageUrl) ? shareMessageToFriend(message) : refuse(`to share the picture ${message.imageUrl}`);
  scriptOf(`${openDataContext}/index.js`, { [edition]: host })(() => ({}), { exports: {} }, {});
};
const standIn = miniGameHost(phone, miniGameCheckout, friendProgram);
const system = () => ({ ...standIn.getSystemInfoSync(), ...device.getSystemInfoSync() });
const createContactButton: typeof standIn.createContactButton = (button) =>
  (bytesOf(button.image ?? '') && standIn.createContactButton?.(button)) || refuse('a button without its picture');
const app = asDocumented(edition, { ...standIn, ...device, getSystemInfoSync: system, createContactButton });

function allowOnlyOnScreen(sharedCanvas: HTMLCanvasElement) {
  const { drawImage } = CanvasRenderingContext2D.prototype;
  CanvasRenderingContext2D.prototype.drawImage = function (...values: unknown[]) {
    if (values[0] === sharedCanvas) refuse('to draw the shared canvas anywhere but on the screen');
    Reflect.apply(drawImage, this, values);
  };
}

/** What all scripts share: the kit that a package for QQ brings along, and the `game` of a test build. */
const GameGlobal = { PexaMiniSDK: channelKit(phone) } as unknown as Window;
Object.defineProperty(window, 'game', { get: () => GameGlobal.game });

/** The stand-in tells the server of a payment through the game, which then fetches what that has changed. */
Http.prototype.postReq = (...request) => {
  const http = GameGlobal.game.Http._ins;
  http.postReq(...request);
  http.refetchState();
};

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
const known = [window, Window.prototype, EventTarget.prototype].flatMap(Object.getOwnPropertyNames);
const hidden = known.filter((name) => /^[a-z_$][\w$]*$/i.test(name) && !SEEN.has(name));
const params = [...new Set([...hidden, edition, 'GameGlobal'])].join();
for (const path of names.filter((name) => name.endsWith('.js'))) {
  const text = textOf(path);
  // Without the tables of Unicode, a phone refuses the whole script.
  if (text.includes('\\p{')) refuse(`the character class in ${path}`);
  if (!text.startsWith('"use strict";')) refuse(`${path}, as it is not in strict mode`);
  const wrapped = `define(${JSON.stringify(path)}, ({${params}}) => function (require, module, exports) {${text}\n})`;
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
  const script = scriptOf(path, { [edition]: app, GameGlobal });
  const module = { exports: {} };
  modules.set(path, module);
  const near = (name: string) =>
    name.startsWith('./') ? load(new URL(name, `file:///${path}`).pathname.slice(1)) : refuse(`to require ${name}`);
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
