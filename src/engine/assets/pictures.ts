/** Pictures by path, cut from their atlas pages. */
import { CanvasSource, DOMAdapter, Rectangle, Texture } from 'pixi.js';
import { warnOnce } from '../core/errors';
import { host } from '../core/host';
import { catalogue, lookUp, normalPath } from './catalogue';
import { isAddress, LoadCache, trackLoad } from './loading';
import type { PictureEntry } from './manifest';

const TILE_SIZE = 96;
const LARGEST_ICON = 300;

const pages = new LoadCache((file) => host().readImage(file, { isShownSmall: isShownSmall(file) }));
const textures = new Map<string, Texture>();

/** True for pages with nothing but icons or figures. Larger pictures are shown at about their own size. */
function isShownSmall(file: string) {
  const page = catalogue.pages.indexOf(file);
  return Object.values(catalogue.pictures).every(
    (picture) => picture.page !== page || (!picture.slice && Math.max(...picture.size) <= LARGEST_ICON),
  );
}

/** Fetches a page once, and each time makes it ready to be drawn. */
export function loadPage(file: string) {
  const { prepareImage } = host();
  const page = pages.load(file);
  if (!prepareImage) return page;
  const ready = page.then((image) => prepareImage(image));
  return trackLoad(
    ready.then(() => page),
    file,
  );
}

export const pictureEntry = (path: string): PictureEntry | undefined => catalogue.pictures[normalPath(path)];

/** The picture, if it can be shown without waiting. */
export function peekPicture(path: string): Texture | undefined {
  const known = textures.get(normalPath(path));
  if (known) return known;
  const entry = pictureEntry(path);
  if (!entry && !isAddress(path)) return catalogue.rest ? undefined : missingTile(path);
  const source = pages.peek(entry ? catalogue.pages[entry.page] : path);
  if (!source) return undefined;
  const texture = new Texture({ source, ...(entry && cutOf(entry)) });
  textures.set(normalPath(path), texture);
  return texture;
}

function cutOf({ frame, size, rim }: PictureEntry) {
  const cut = { frame: new Rectangle(...frame), orig: new Rectangle(0, 0, ...size) };
  if (!rim) return cut;
  const [[left, top, right, bottom], [, , width, height]] = [rim, frame];
  const [across, down] = [size[0] / (left + width + right), size[1] / (top + height + bottom)];
  return { ...cut, trim: new Rectangle(left * across, top * down, width * across, height * down) };
}

/** Never fails. Gives nothing if the download failed, and a tile for a path that does not exist. */
export async function loadPicture(path: string): Promise<Texture | undefined> {
  const warn = (error: unknown) => warnOnce(`${path}: ${error}`);
  if (catalogue.rest && !isAddress(path)) await lookUp(() => pictureEntry(path)).catch(warn);
  const entry = pictureEntry(path);
  if (entry || isAddress(path)) await loadPage(entry ? catalogue.pages[entry.page] : path).catch(warn);
  return peekPicture(path);
}

/** Whether the picture itself is there, and not a tile in its place. */
export const isPictureLoaded = (path: string) => textures.has(normalPath(path));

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
