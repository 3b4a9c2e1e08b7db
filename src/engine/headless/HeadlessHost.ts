/** The host in Node.js: it reads the packed assets from disk, draws nothing and notes what would be heard. */
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { GlobalFonts } from '@napi-rs/canvas';
import { TextureSource } from 'pixi.js';
import type { AssetManifest } from '../assets/manifest';
import type { Host, OpenInput, TextInput, Voice } from '../core/host';
import { memoryStorage } from '../core/storage';

const pathOf = (file: string) => fileURLToPath(new URL(`../../../public/assets/${file}`, import.meta.url));

export function readManifest(): AssetManifest {
  if (!existsSync(pathOf('manifest.json'))) throw new Error('The art is not packed yet. Run `npm run art` once.');
  return JSON.parse(readFileSync(pathOf('manifest.json'), 'utf8'));
}

export class HeadlessHost implements Host {
  readonly draws = false;
  readonly storage = memoryStorage();
  readonly playedFiles: string[] = [];
  /** The open field, and what closes it. */
  input?: TextInput & { close(): void };

  async readText(file: string) {
    return readFileSync(pathOf(file), 'utf8');
  }

  async readImage() {
    return new TextureSource({ width: 64, height: 64 });
  }

  async addFont(family: string, file: string) {
    GlobalFonts.registerFromPath(pathOf(file), family);
    return family;
  }

  playSound(file: string): Voice {
    this.playedFiles.push(file);
    return { stop() {}, pause() {}, resume() {}, setVolume() {} };
  }

  openInput(input: TextInput): OpenInput {
    this.input?.close();
    const close = () => {
      if (this.input !== field) return;
      this.input = undefined;
      input.onEnd();
    };
    const field = { ...input, close };
    this.input = field;
    return {
      show: (text) => Object.assign(field, { value: text }),
      place: (box) => Object.assign(field, { box }),
      close,
    };
  }
}
