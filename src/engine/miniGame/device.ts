/** What the engine asks of a chat or video app. All of them offer it under the same names, but for the optional calls. */

interface Report<Result = unknown> {
  success?(result: Result): void;
  fail?(error: { errMsg?: string }): void;
}

interface Touches {
  changedTouches: { identifier: number; clientX: number; clientY: number }[];
}

type Listener<Event> = (listener: (event: Event) => void) => void;
type KeyboardListener = Listener<{ value: string }>;

export interface Sound {
  src: string;
  loop: boolean;
  volume: number;
  playbackRate: number;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onEnded(listener: () => void): void;
  onError(listener: (error: { errMsg?: string }) => void): void;
}

interface FileSystem {
  /** Some apps read the whole file in any case. */
  readFile(
    options: { filePath: string; encoding: 'utf8' | 'latin1'; length?: number } & Report<{ data: string }>,
  ): void;
  /** Replaces what the file had. */
  writeFile(options: { filePath: string; data: string; encoding: 'utf8' } & Report): void;
  access(options: { path: string } & Report): void;
  copyFile(options: { srcPath: string; destPath: string } & Report): void;
  rename(options: { oldPath: string; newPath: string } & Report): void;
  unlink(options: { filePath: string } & Report): void;
  readdir(options: { dirPath: string } & Report<{ files: string[] }>): void;
}

export interface Device {
  env: { USER_DATA_PATH: string };
  /** The first one is the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;
  /** Gives the family's name, or null. */
  loadFont(path: string): string | null;
  getSystemInfoSync(): { windowWidth: number; windowHeight: number; pixelRatio: number };
  onWindowResize?: Listener<unknown>;
  onTouchStart: Listener<Touches>;
  onTouchMove: Listener<Touches>;
  onTouchEnd: Listener<Touches>;
  onTouchCancel: Listener<Touches>;
  onShow: Listener<unknown>;
  onAudioInterruptionEnd?: Listener<unknown>;
  onMemoryWarning?: Listener<unknown>;

  showKeyboard(options: {
    defaultValue: string;
    maxLength: number;
    multiple: boolean;
    confirmHold: boolean;
    confirmType: 'done';
    keyboardType: 'text';
  }): void;
  updateKeyboard?(options: { value: string }): void;
  hideKeyboard(): void;
  onKeyboardInput: KeyboardListener;
  /** The keyboard has gone. One app replaces forbidden words only in this text. */
  onKeyboardComplete: KeyboardListener;

  request(
    options: {
      url: string;
      method?: string;
      header?: object;
      data?: string;
      /** The only name for text that all apps know. */
      dataType: 'string';
      responseType: 'text';
    } & Report<{ data: string; statusCode: number; header: Record<string, string> }>,
  ): { abort(): void };
  downloadFile(options: { url: string } & Report<{ statusCode: number; tempFilePath: string }>): {
    abort(): void;
    /** `progress` is a percentage. */
    onProgressUpdate(listener: (event: { progress: number }) => void): void;
  };
  connectSocket(options: { url: string }): {
    onOpen: Listener<unknown>;
    onMessage: Listener<{ data: string }>;
    onError: Listener<unknown>;
    onClose: Listener<unknown>;
    send(options: { data: string }): void;
    close(options: object): void;
  };
  getFileSystemManager(): FileSystem;
  createInnerAudioContext(): Sound;
  getStorageSync(key: string): string;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
}

declare const wx: Device | undefined;
declare const qq: Device | undefined;
declare const tt: Device | undefined;

/** Each app has only its own, and perhaps no `globalThis`. */
export const apps = {
  wx: typeof wx === 'undefined' ? undefined : wx,
  qq: typeof qq === 'undefined' ? undefined : qq,
  tt: typeof tt === 'undefined' ? undefined : tt,
};

export const device = (apps.qq ?? apps.tt ?? apps.wx) as Device;

/** `act` starts one of the app's operations, and passes the report on to it. */
export const resultOf = <Result>(act: (report: Required<Report<Result>>) => void) =>
  new Promise<Result>((success, reject) => act({ success, fail: ({ errMsg }) => reject(new Error(errMsg)) }));

export async function readText(filePath: string) {
  const files = device.getFileSystemManager();
  const read = resultOf<{ data: string }>((report) => files.readFile({ filePath, encoding: 'utf8', ...report }));
  return (await read).data;
}
