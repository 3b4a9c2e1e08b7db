/** What the engine needs of the place it runs in. `browser/`, `miniGame/` and `headless/` each provide it. */
import type { Renderer, TextureSource } from 'pixi.js';
import type { Rect } from './geometry';

export interface EngineOptions {
  assetFolder: string;
  /** `start.json` has only the first screen's assets. The whole manifest is then read when it is first needed. */
  list?: 'manifest.json' | 'start.json';
  background: string;
  /** A picture with an atlas page of its own, for the web page around the game: its style gets it as `--surround`. */
  surround?: string;
  /** A file failed to load. Components ask for an asset again by themselves; a script is fetched at its next use. */
  onDownloadFailed?: (kind: 'asset' | 'script', address: string) => void;
}

export interface Voice {
  stop(): void;
  pause(): void;
  resume(): void;
  setVolume(volume: number): void;
}

export interface VoiceOptions {
  volume: number;
  loop: boolean;
  rate: number;
  /** Its file is heavy, and may wait until the line is free. */
  isMusic?: boolean;
  /** Called when the sound has ended, or its file did not come or came too late; but not after `stop`. */
  onEnd(): void;
}

export interface TextInput {
  /** In world space. */
  box: Rect;
  value: string;
  maxLength: number;
  /** Only for a text that wraps inside the box: the height of a line as a multiple of the font size. */
  lineSpacing?: number;
  font: string;
  fontSize: number;
  color: string;
  align: 'left' | 'center' | 'right';
  /** The text is on one line and at most `maxLength` long. */
  onChange(value: string): void;
  onEnd(): void;
}

/** The field that the player types into. */
export interface OpenInput {
  /** Replaces what it holds. While an input method is composing a word, that happens only at the word's end. */
  show(text: string): void;
  /** In world space. Absent where the host shows the text elsewhere, so that the game has to show it too. */
  place?(box: Rect, fontSize: number): void;
  close(): void;
}

/** A `file` is named as in the manifest. */
export interface Host {
  /** False where nothing is shown, so that nothing is painted. */
  draws: boolean;
  renderer?: Renderer;
  readText(file: string): Promise<string>;
  /** Also takes a web address. */
  readImage(file: string, use: { isShownSmall: boolean }): Promise<TextureSource>;
  /** Decodes the image ahead, so that the frame that first draws it has less to do. */
  prepareImage?(image: TextureSource): Promise<void>;
  /** An image comes into sight with its screen. A host that has to load it again keeps the last frame until then. */
  expectImage?(image: TextureSource): void;
  /** Keeps the image itself too, from which texts draw. Some hosts hand it to the graphics card alone. */
  keepImage?(image: TextureSource): Promise<void>;
  /** See `assets.saveMemory`. */
  saveMemory?(isSaving: boolean): void;
  /** Gives the family's name, which some hosts choose themselves. */
  addFont(family: string, file: string): Promise<string>;
  playSound(file: string, options: VoiceOptions): Voice;
  /** Fetches it once the line is free, so that it is at hand when it is first played. */
  prepareSound?(file: string): void;
  openInput(input: TextInput): OpenInput;
  storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;
}

let current: Host | undefined;

export function useHost(next: Host) {
  current = next;
}

export function host(): Host {
  if (!current) throw new Error('The engine has not been started');
  return current;
}
