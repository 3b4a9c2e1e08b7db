/** Pictures by path, cut from their atlas pages. */
import { CanvasSource, DOMAdapter, Rectangle, Texture } from 'pixi.js';
import { warnOnce } from '../core/errors';
import { host } from '../core/host';
import { catalogue, normalPath } from './catalogue';
import { LoadCache } from './loading';
import type { PictureEntry } from './manifest';

const TILE_SIZE = 96;

export const pages = new LoadCache((file) => host().readImage(file));
const textures = new Map<string, Texture>();

const isAddress = (path: string) => /^https?:/.test(path);

export const pictureEntry = (path: string): PictureEntry | undefined => catalogue.pictures[normalPath(path)];

/** The picture, if it can be shown without waiting. */
export function peekPicture(path: string): Texture | undefined {
  const known = textures.get(normalPath(path));
  if (known) return known;
  const entry = pictureEntry(path);
  if (!entry && !isAddress(path)) return missingTile(path);
  const source = pages.peek(entry ? catalogue.pages[entry.page] : path);
  if (!source) return undefined;
  const cut = entry && { frame: new Rectangle(...entry.frame), orig: new Rectangle(0, 0, ...entry.size) };
  const texture = new Texture({ source, ...cut });
  textures.set(normalPath(path), texture);
  return texture;
}

/** Never fails. Nothing if its page did not come, which is worth another try; whatever else can't be had is a tile. */
export async function loadPicture(path: string): Promise<Texture | undefined> {
  const entry = pictureEntry(path);
  if (entry || isAddress(path)) {
    await pages.load(entry ? catalogue.pages[entry.page] : path).catch((error) => warnOnce(`${path}: ${error}`));
  }
  return peekPicture(path) ?? (entry ? undefined : missingTile(path));
}

/** Whether the picture itself is there, and not a tile in its place. */
export const hasCome = (path: string) => textures.has(normalPath(path));

const tiles = new Map<string, Texture>();

/** A framed tile with the end of the path on it. */
export function missingTile(path: string): Texture {
  warnOnce(`Missing asset: ${path}`);
  let tile = tiles.get(path);
  if (!tile) {
    const canvas = DOMAdapter.get().createCanvas(TILE_SIZE, TILE_SIZE);
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    pen.fillStyle = '#555566';
    pen.fillRect(0, 0, TILE_SIZE, TILE_SIZE);
    pen.fillStyle = '#e8e4ee';
    pen.fillRect(4, 4, TILE_SIZE - 8, TILE_SIZE - 8);
    pen.fillStyle = '#555566';
    pen.font = '16px sans-serif';
    pen.textAlign = 'center';
    pen.fillText(path.split('/').at(-1) ?? '', TILE_SIZE / 2, TILE_SIZE / 2 + 5, TILE_SIZE - 12);
    tile = new Texture({ source: new CanvasSource({ resource: canvas }) });
    tiles.set(path, tile);
  }
  return tile;
}
