/**
 * What the game and its libraries use of a web page's own functions, as far as they use it. A build for mini-games puts
 * these in their place: see `scripts/build/miniGame.ts`.
 */
import { apps, device, readText } from './device.ts';
import { keepAnswer, keptAnswer } from './keptAnswer.ts';

declare const GameGlobal: object | undefined;

/** Here other scripts of the package, such as a channel's kit, put what they offer. */
const shared = typeof GameGlobal === 'undefined' ? {} : GameGlobal;
const scope = Object.setPrototypeOf({ ...apps }, shared);

export { scope as globalThis };

export const navigator = { userAgent: '' };

let [lastTime, elapsed] = [Date.now(), 0];

/** Goes on evenly when the player sets the phone's clock back. */
export const performance = {
  now() {
    const time = Date.now();
    elapsed += Math.max(0, time - lastTime);
    lastTime = time;
    return elapsed;
  },
};

export const queueMicrotask = (act: () => void) => void Promise.resolve().then(act);

/** For records, which are plain data. */
export function structuredClone<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(structuredClone) as T;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, structuredClone(part)])) as T;
}

export class TextEncoder {
  encode(text: string) {
    const bytes = encodeURIComponent(text).replace(/%(..)/g, (_, hex) => String.fromCharCode(Number.parseInt(hex, 16)));
    return Uint8Array.from(bytes, (byte) => byte.charCodeAt(0));
  }
}

/** Throws when the bytes are no text. */
export class TextDecoder {
  decode(bytes: Uint8Array) {
    return decodeURIComponent(Array.from(bytes, (byte) => `%${byte.toString(16).padStart(2, '0')}`).join(''));
  }
}

export const localStorage = {
  getItem: (key: string) => device.getStorageSync(key) || null,
  setItem: (key: string, value: string) => device.setStorageSync(key, value),
  removeItem: (key: string) => device.removeStorageSync(key),
};

export class URLSearchParams {
  private readonly fields: Map<string, string>;

  constructor(text = '') {
    const decode = (part = '') => decodeURIComponent(part.replaceAll('+', ' '));
    const pairs = text.split('&').map((field) => /^([^=]*)=?(.*)$/s.exec(field) ?? []);
    this.fields = new Map(pairs.map(([, name, value]) => [decode(name), decode(value)]));
  }

  has = (name: string) => this.fields.has(name);
  get = (name: string) => this.fields.get(name) ?? null;
}

export class AbortController {
  readonly signal = { aborted: false, onabort: () => {} };

  abort() {
    this.signal.aborted = true;
    this.signal.onabort();
  }
}

export const AbortSignal = {
  timeout(ms: number) {
    const controller = new AbortController();
    setTimeout(() => controller.abort(), ms);
    return controller.signal;
  },
};

interface Options {
  method?: string;
  headers?: object;
  body?: string;
  signal?: AbortController['signal'];
  /** With `no-cache` the answer is kept, and the server is asked each time whether it is still current. */
  cache?: string;
}

const answerOf = (data: string, status = 200, header: object = {}) => ({
  ok: status >= 200 && status < 300,
  status,
  /** By their names in lower case. */
  headers: new Map(Object.entries(header).map(([name, value]) => [name.toLowerCase(), value])),
  text: async () => data,
});

/** A relative address is that of a file in the package. */
export async function fetch(url: string, options: Options = {}) {
  if (!/^https?:/.test(url)) return answerOf(await readText(decodeURIComponent(url)));
  if (options.cache !== 'no-cache') return request(url, options);
  const kept = await keptAnswer(url);
  const headers = kept ? { ...options.headers, 'If-None-Match': kept.tag } : options.headers;
  // An app may take the answer "not modified" for a failure.
  const answer = await request(url, { ...options, headers }).catch(() => request(url, options));
  if (kept && answer.status === 304) return answerOf(kept.text);
  const tag = answer.headers.get('etag');
  if (answer.ok && tag) keepAnswer({ url, tag, text: await answer.text() });
  return answer;
}

function request(url: string, { method = 'GET', headers, body, signal }: Options) {
  return new Promise<ReturnType<typeof answerOf>>((resolve, reject) => {
    const fail = ({ errMsg }: { errMsg?: string }) =>
      reject(Object.assign(new Error(errMsg), { name: signal?.aborted ? 'AbortError' : 'TypeError' }));
    if (signal?.aborted) return fail({ errMsg: 'aborted' });
    const task = device.request({
      // An address may contain a typed text. A browser escapes it by itself; an iPhone refuses it unescaped.
      url: url.replace(/[^\w\-.~:/?#[\]@!$&'()*+,;=%]+/g, encodeURIComponent),
      method,
      header: headers,
      data: body,
      dataType: 'string',
      responseType: 'text',
      success: ({ data, statusCode, header }) => resolve(answerOf(data, statusCode, header)),
      fail,
    });
    if (!signal) return;
    signal.onabort = () => {
      task.abort();
      // Not every app answers a request that was ended.
      fail({ errMsg: 'aborted' });
    };
  });
}

export class WebSocket {
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onerror?: () => void;
  onclose?: () => void;
  private readonly task: ReturnType<typeof device.connectSocket>;
  private isClosed = false;

  constructor(url: string) {
    this.task = device.connectSocket({ url });
    // An app does not close a line that is still opening.
    this.task.onOpen(() => (this.isClosed ? this.close() : this.onopen?.()));
    this.task.onMessage((event) => this.onmessage?.(event));
    // A line that could not be opened may never be said to have closed.
    this.task.onError(() => {
      this.onerror?.();
      this.onclose?.();
    });
    this.task.onClose(() => this.onclose?.());
  }

  send(data: string) {
    this.task.send({ data });
  }

  close() {
    this.isClosed = true;
    this.task.close({});
  }
}
