/** Every place of the game, be it a land, a page of the map or a backdrop, as layers from back to front. */
import { crop } from '../crop';
import { backdrops } from './backdrops';
import { at, put, repeatWidth, screen } from './draw';
import { lands } from './lands';
import { type Mover, posed } from './living';
import { pages } from './map';

/** Every member besides `movers` draws one layer. They are listed from back to front. */
interface Drawings {
  movers: () => (Mover | Mover[])[];
}

const places: Record<string, Drawings> = { ...lands, ...backdrops, ...pages };

/** How fast each layer of a land passes when the troop walks: 0 stands still, 1 moves with the ground. */
const depths: Record<string, number> = { sky: 0.05, far: 0.2, middle: 0.55, ground: 1, front: 1.35 };

export const placeNames = Object.keys(places);

/** Layers of a land repeat to the side; the others are one page wide and stand still. */
export const isLand = (name: string) => name in lands;

function drawingsOf(name: string) {
  if (!places[name]) throw new Error(`No such place: ${name}`);
  return places[name];
}

export function movers(name: string): Mover[] {
  return drawingsOf(name)
    .movers()
    .flat()
    .map((one) => {
      if (!one.motion.drift) return one;
      return { ...one, track: isLand(name) ? [0, repeatWidth] : [-one.width / 2, screen.width + one.width / 2] };
    });
}

/** The layers of a place without its movers. */
export function layers(name: string) {
  const { movers: _, ...drawings } = drawingsOf(name);
  return Object.entries<() => string>(drawings).map(([layer, draw]) => ({
    name: layer,
    depth: isLand(name) ? depths[layer] : 0,
    content: draw(),
  }));
}

/** The layers of a place with its movers, as they stand at second 0. */
function stills(name: string) {
  const living = movers(name);
  return layers(name).map(({ name: layer, depth, content }) => {
    const parts = living.filter((one) => one.layer === layer).map((one) => posed(one, 0, isLand(name) ? at : put));
    return { depth, content: content + parts.join('') };
  });
}

/** A still picture of a backdrop. */
export function backdrop(name: string) {
  const drawn = stills(name).map(({ content }) => content);
  return crop(drawn.join(''), [0, 0, screen.width, screen.height]);
}

/** A still picture of a land; `walked` is how far the troop has come. */
export function scene(name: string, { width = screen.width, height = screen.height, walked = 0 } = {}) {
  const drawn = stills(name).map(({ depth, content }) => {
    const shift = (((walked * depth) % repeatWidth) + repeatWidth) % repeatWidth;
    let row = '';
    for (let x = -shift; x < width; x += repeatWidth) row += `<g transform="translate(${x} 0)">${content}</g>`;
    return row;
  });
  return crop(`<g transform="translate(0 ${(height - screen.height) / 2})">${drawn.join('')}</g>`, [
    0,
    0,
    width,
    height,
  ]);
}
