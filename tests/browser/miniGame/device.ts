/** What a chat or video app gives to a game, made of what a browser has. */
import type { Device } from '#engine/miniGame/device';
import type { MiniGameHost } from '#game/platform/miniGame/host';
import {
  addressOf,
  blobOf,
  bytesOf,
  downloadFile,
  fileSystem,
  isOld,
  load,
  refuse,
  SITE,
  USER_DATA_PATH,
} from './files';

/** An object of the page that shows only these of its properties. */
function only<T extends object>(element: T, names: string[]) {
  const shown = {};
  for (const name of names) {
    let owner: object | null = Object.getPrototypeOf(element);
    while (owner && !Object.hasOwn(owner, name)) owner = Object.getPrototypeOf(owner);
    if (owner) Object.defineProperty(shown, name, Object.getOwnPropertyDescriptor(owner, name) as PropertyDescriptor);
  }
  return Object.setPrototypeOf(element, shown) as T;
}

/** Pictures and canvases are sent to the graphics card only by the calls of WebGL 1: no others are documented. */
const { texImage2D } = WebGL2RenderingContext.prototype;
WebGL2RenderingContext.prototype.texImage2D = function (...values: unknown[]) {
  const picture = values[8];
  if (picture && !ArrayBuffer.isView(picture)) refuse('a picture in the manner of WebGL 2');
  Reflect.apply(texImage2D, this, values);
};

let screen: HTMLCanvasElement | undefined;

function createCanvas() {
  const canvas = document.createElement('canvas');
  const getContext = canvas.getContext.bind(canvas) as (type: string, options?: object) => object | null;
  if (!screen) {
    screen = canvas;
    canvas.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;touch-action:none';
    document.body.append(canvas);
    listenToPointer(canvas);
    // Without this, a browser would never give a lost graphics card back. The game itself hears nothing of it.
    canvas.addEventListener('webglcontextlost', (event) => event.preventDefault());
  }
  Object.assign(canvas, {
    getContext(type: string, options?: object) {
      // Only the screen has WebGL, and nothing else.
      if ((canvas === screen) === (type === '2d')) refuse(`a canvas the context ${type}`);
      return isOld && type === 'webgl2' ? null : getContext(type, options);
    },
  });
  // The stand-in host lays its buttons over the screen, and measures it for that.
  return only(canvas, ['width', 'height', 'getContext', ...(canvas === screen ? ['getBoundingClientRect'] : [])]);
}

function createImage() {
  const image = new Image();
  const { set } = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src') as Required<PropertyDescriptor>;
  only(image, ['onload', 'onerror', 'width', 'height']);
  return Object.defineProperty(image, 'src', {
    set(path: string) {
      // The stand-in's own portrait comes from this page, which has no TLS.
      const address = path
        .replace(`https:${SITE}`, location.origin)
        .replace(`https://${location.host}`, location.origin);
      const isOnWeb = address.startsWith('https:') || address.startsWith(location.origin);
      set.call(image, blobOf(path, 'picture') ?? (isOnWeb ? address : refuse(`the picture ${path}`)));
    },
  });
}

type Finger = Parameters<Parameters<Device['onTouchStart']>[0]>[0];
const onTouch = { pointerdown: [], pointermove: [], pointerup: [], pointercancel: [] } as Record<
  string,
  ((event: Finger) => void)[]
>;

function listenToPointer(canvas: HTMLCanvasElement) {
  // The mouse events that follow a touch would close the keyboard that the touch has opened.
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  for (const [type, listeners] of Object.entries(onTouch)) {
    canvas.addEventListener(type, (event) => {
      const { pointerId: identifier, clientX, clientY, pointerType, buttons } = event as PointerEvent;
      if (type === 'pointermove' && pointerType === 'mouse' && !buttons) return;
      for (const listener of listeners) listener({ changedTouches: [{ identifier, clientX, clientY }] });
    });
  }
}

/** The files by the name inside them. */
const fonts = new Map<string, string>();

/** Of two files with the same name inside, an app may know only one. */
function loadFont(path: string) {
  const bytes = bytesOf(path);
  const family = bytes && familyOf(new DataView(bytes));
  if (!family || (fonts.get(family) ?? path) !== path) return null;
  if (!fonts.has(family)) document.fonts.add(new FontFace(family, bytes, { weight: '1 1000' }));
  fonts.set(family, path);
  return family;
}

/** The name inside a TrueType font. */
function familyOf(font: DataView<ArrayBuffer>) {
  if (font.getUint32(0) !== 0x10000) return undefined;
  const text = (start: number, length: number) =>
    String.fromCharCode(...new Uint8Array(font.buffer, start, length)).replaceAll('\0', '');
  let entry = 12;
  while (text(entry, 4) !== 'name') entry += 16;
  const table = font.getUint32(entry + 8);
  let record = table + 6;
  while (font.getUint16(record + 6) !== 1) record += 12;
  return text(table + font.getUint16(table + 4) + font.getUint16(record + 10), font.getUint16(record + 8));
}

let field: HTMLInputElement | HTMLTextAreaElement | undefined;
type Typed = (event: { value: string }) => void;
const onInput = new Set<Typed>();
const onComplete = new Set<Typed>();

const keyboard = {
  showKeyboard({ defaultValue, maxLength, multiple }) {
    field?.blur();
    const opened = document.createElement(multiple ? 'textarea' : 'input');
    field = opened;
    Object.assign(opened, { value: defaultValue, maxLength });
    opened.style.cssText = 'position:fixed;inset:auto 0 0;z-index:3;width:100%;height:60px;font-size:24px';
    const tell = (listeners: Set<Typed>) => {
      for (const listener of [...listeners]) listener({ value: opened.value });
    };
    opened.oninput = () => tell(onInput);
    opened.onkeydown = (event) => (event as KeyboardEvent).key === 'Enter' && opened.blur();
    opened.onblur = () => {
      field = undefined;
      opened.remove();
      tell(onComplete);
    };
    document.body.append(opened);
    opened.focus();
  },
  updateKeyboard({ value }) {
    if (field) field.value = value;
  },
  hideKeyboard() {
    const closing = field;
    setTimeout(() => closing?.blur(), 200);
  },
  onKeyboardInput: (listener) => void onInput.add(listener),
  onKeyboardComplete: (listener) => void onComplete.add(listener),
} satisfies Partial<Device>;

let sounds = 0;

function createInnerAudioContext() {
  if (++sounds > 10) refuse('more than ten sounds');
  const sound = new Audio();
  let src = '';
  return {
    get src() {
      return src;
    },
    set src(path) {
      src = path;
      sound.src = blobOf(path, 'sound') ?? refuse(`the sound ${path}`);
    },
    set loop(value: boolean) {
      sound.loop = value;
    },
    set volume(value: number) {
      sound.volume = value;
    },
    set playbackRate(value: number) {
      sound.playbackRate = value;
    },
    play: () => void sound.play().catch(() => {}),
    pause: () => sound.pause(),
    stop() {
      sound.pause();
      sound.currentTime = 0;
    },
    destroy() {
      sounds--;
      sound.pause();
    },
    onEnded: (listener: () => void) => sound.addEventListener('ended', listener),
    onError: (listener: (error: object) => void) => sound.addEventListener('error', () => listener({ errMsg: src })),
  };
}

/** The app's own button in the upper right corner, which lies lower on a phone with a notch. */
function menuButton() {
  const unit = Math.min(innerWidth, innerHeight / 1.7) / 375;
  const box = { top: (innerHeight > 2 * innerWidth ? 48 : 26) * unit, width: 90 * unit, height: 35 * unit };
  return { ...box, left: innerWidth - 97 * unit, right: innerWidth - 7 * unit, bottom: box.top + box.height };
}

export function showMenuButton() {
  const { left, top, width, height } = menuButton();
  const button = document.createElement('div');
  button.style.cssText = `position:fixed;z-index:4;left:${left}px;top:${top}px;width:${width}px;height:${height}px;border-radius:99px;background:#0006;border:1px solid #fff`;
  document.body.append(button);
}

export const device: Omit<Device, 'onShow'> & Pick<MiniGameHost, 'getMenuButtonBoundingClientRect'> = {
  getMenuButtonBoundingClientRect: menuButton,
  env: { USER_DATA_PATH },
  createCanvas,
  createImage,
  loadFont,
  getSystemInfoSync: () => ({ windowWidth: innerWidth, windowHeight: innerHeight, pixelRatio: devicePixelRatio }),
  onWindowResize: (listener) => addEventListener('resize', listener),
  onTouchStart: (listener) => void onTouch.pointerdown.push(listener),
  onTouchMove: (listener) => void onTouch.pointermove.push(listener),
  onTouchEnd: (listener) => void onTouch.pointerup.push(listener),
  onTouchCancel: (listener) => void onTouch.pointercancel.push(listener),
  onAudioInterruptionEnd() {},
  ...keyboard,
  request({ url, method, header, data, success, fail }) {
    const aborter = new AbortController();
    load(url, { method, headers: header as HeadersInit, body: data, signal: aborter.signal }).then(
      ({ bytes, ...answer }) => {
        // The server names the address by which it was asked.
        const text = new TextDecoder().decode(bytes).replaceAll(location.origin, `https:${SITE}`);
        success?.({ data: text, ...answer });
      },
      (error) => fail?.({ errMsg: String(error) }),
    );
    return { abort: () => aborter.abort() };
  },
  downloadFile,
  connectSocket({ url }) {
    const socket = new WebSocket(addressOf(url));
    return {
      onOpen: (listener) => socket.addEventListener('open', listener),
      onMessage: (listener) => socket.addEventListener('message', ({ data }) => listener({ data })),
      onError: (listener) => socket.addEventListener('error', listener),
      onClose: (listener) => socket.addEventListener('close', listener),
      send: ({ data }) => socket.send(data),
      close: () => socket.close(),
    };
  },
  getFileSystemManager: () => fileSystem,
  createInnerAudioContext,
  getStorageSync: (key) => localStorage.getItem(key) ?? '',
  setStorageSync: (key, value) => localStorage.setItem(key, value),
  removeStorageSync: (key) => localStorage.removeItem(key),
};
