/** Every place of the game, be it a land, a page of the map or a backdrop, as layers from back to front. */
import { crop } from '../crop';
import { backdrops } from './backdrops';
import { at, put, screen, tile } from './draw';
import { lands } from './lands';
import { posed } from './living';
import { pages } from './map';

/** How fast each layer of a land passes when the troop walks: 0 stands still, 1 moves with the ground. */
const depths = { sky: 0.05, far: 0.2, middle: 0.55, ground: 1, front: 1.35 };

/** Layers of a land repeat to the side; the others are one page wide and stand still. */
const find = (name) =>
  lands[name] ? { parts: lands[name], width: tile, place: at } : { parts: backdrops[name] ?? pages[name], width: screen.width, place: put };

/** What moves in a place; see `living.ts` for how to play it. */
export function movers(name) {
  const { parts, width, place } = find(name);
  return parts.movers().flat().map((one) => {
    const { drift } = one.motion;
    if (!drift) return one;
    const [from, to] = place === at ? [0, width] : [-one.width / 2, width + one.width / 2];
    return { ...one, motion: { ...one.motion, drift: { speed: drift, from, to } } };
  });
}

function stack(name, { still = true, seconds = 0 } = {}) {
  const { parts, width, place } = find(name);
  const living = still ? movers(name) : [];
  return Object.keys(parts).filter((layer) => layer !== 'movers').map((layer) => ({
    name: layer,
    depth: place === at ? depths[layer] : 0,
    width,
    content: parts[layer]() + living.filter((one) => one.layer === layer).map((one) => posed(one, seconds, place)).join(''),
  }));
}

const page = [0, 0, screen.width, screen.height];

/** Each layer fits a picture `width` wide and as high as the screen. `still: false` leaves out what moves. */
export const layers = (name, how) =>
  stack(name, how).map((layer) => ({ ...layer, content: crop(layer.content, [0, 0, layer.width, screen.height]) }));

const flattened = (name, how) => crop(stack(name, how).map(({ content }) => content).join(''), page);

/** A picture behind a screen; `seconds` shows it at a later moment. */
export const backdrop = (name, how) => flattened(name, how);

/** One page of the campaign map, chapters counted from 1. */
export const map = (chapter, how) => flattened(chapter, how);

/** All layers of a land on one page; `walked` is how far the troop has come. */
export function scene(name, { width = screen.width, height = screen.height, walked = 0, ...how } = {}) {
  const drawn = stack(name, how).map(({ depth, content }) => {
    const shift = (((walked * depth) % tile) + tile) % tile;
    let row = '';
    for (let x = -shift; x < width; x += tile) row += `<g transform="translate(${x} 0)">${content}</g>`;
    return row;
  });
  return crop(`<g transform="translate(0 ${(height - screen.height) / 2})">${drawn.join('')}</g>`, [0, 0, width, height]);
}
