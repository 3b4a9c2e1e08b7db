/** The figures and lands that the screens borrow. Missing ones are replaced by plain stand-ins, so the screens can always be built. */
import { Resvg } from '@resvg/resvg-js';
import { camp, color, light, png, shade, svg } from '../style';
import { at, box, disc, fill, solid, stroke } from './draw';

const borrow = async (path) => {
  try {
    return await import(path);
  } catch (reason) {
    console.warn(`${path}: ${reason.message}`);
    return {};
  }
};
const figures = await borrow('../figures/index');
const scenery = await borrow('../scenery/index');

const attempt = (draw, standIn) => {
  try {
    return draw() ?? standIn();
  } catch (reason) {
    console.warn(reason.message);
    return standIn();
  }
};

const plain = (paint) =>
  solid('M10 92C4 40 20 12 50 12S96 40 90 92Z', paint, { cut: 9 }) +
  fill(disc(38, 50, 5, 8), color.ink) +
  fill(disc(64, 50, 5, 8), color.ink) +
  stroke('M40 70Q52 78 64 70', color.ink, 4);
const people = (list, count) => {
  const all = Object.values(list ?? {});
  return all.length ? all : Array.from({ length: count }, (_, i) => ({ name: `Nobody ${i + 1}`, camp: (i % 4) + 1 }));
};

export const heroes = people(figures.heroes, 12);
export const monsters = people(figures.monsters, 8);
export const bosses = people(figures.bosses, 3);
export const pets = people(figures.pets, 5);

const tint = (who) => camp[who?.camp] ?? '#b58ad6';
/** Feet at 0,0, about 300 tall. */
export const portrait = (who, options = {}) =>
  attempt(() => figures.portrait(who, options), () => at(-130, -260, plain(tint(who)), 2.7));
/** A face for a window of 100 × 100; shoulders reach beyond it, so the window has to cut them off. */
export const head = (who) =>
  attempt(() => at(50, 50, figures.head(who)), () => plain(tint(who)));

const sky = () => fill('M0 0H750V1334H0Z', '#bfe9ff') + fill(disc(180, 1100, 500, 420), '#b9e68c') + fill(disc(640, 1180, 460, 420), '#a4d977');
const land = (name) => attempt(() => scenery.scene(name), sky);
export const scene = land;
export const map = (chapter) => attempt(() => scenery.map(chapter), sky);
export const backdrop = (name) => attempt(() => scenery.backdrop(name), sky);
export const node = (kind) =>
  attempt(() => scenery.node(kind), () => solid(disc(0, 0, 30), light(color.yellow), { cut: 6 }));
export const mapNodes = (chapter) =>
  attempt(() => scenery.mapNodes(chapter), () => []);
export const clouds = (...options) =>
  attempt(
    () => scenery.clouds(...options),
    () => solid(disc(200, 300, 260, 120), '#ffffff', { cut: 0 }) + solid(disc(560, 900, 300, 140), '#ffffff', { cut: 0 }),
  );
/** One frame of an effect, centred at 0,0. */
export const effect = (name, frame = 2) =>
  attempt(() => scenery.effect(name, frame), () => fill(box(-4, -4, 8, 8, 4), shade(color.yellow)));
/** Turned to look the other way. */
export const flipped = (content) => `<g transform="scale(-1 1)">${content}</g>`;
/** A whole page drawn once and set in as a picture: for lands seen through small windows, which would be slow to clip shape by shape. */
const flat = new Map();
export function flattened(name, content) {
  if (!flat.has(name))
    flat.set(name, `<image width="750" height="1334" xlink:href="data:image/png;base64,${png(svg(750, 1334, content())).toString('base64')}"/>`);
  return flat.get(name);
}

/** How high a figure stands, for whatever hangs over its head. */
const heights = new Map();
export function tall(who) {
  if (!heights.has(who))
    heights.set(who, attempt(() => 900 - new Resvg(svg(1000, 1000, at(500, 900, portrait(who)))).getBBox().y, () => 260));
  return heights.get(who);
}
