/** The bundle of a place: a picture for each layer and each drawing of a moving part, and the data that joins them. */
import { contentsOf } from '#game/common/scenery/pose';
import { type LayerData, MAP_EDGE, type MoverData, type SceneryData } from '#game/common/scenery/sceneryData';
import { extent } from '../crop';
import type { Bundle, Picture } from '../pack/bundle';
import { overscan, put, repeatWidth, screen } from './draw';
import { level } from './lands/ground';
import type { Mover } from './living';
import { pages, roadPoints } from './map';
import { isLand, layers, movers } from './place';

/** Pixels per design unit for the layers of a land. They are wide, and what is far away need not be sharp. */
const landDensities: Record<string, number> = { sky: 0.75, far: 1, middle: 1.25, ground: 1.25, front: 1.25 };
const DENSITY = 1.5;
/** No layer takes more than 9 MB of a phone's memory: a larger one is drawn that much coarser. */
const MOST_PIXELS = 2_260_000;
/** How far the strips of a map page overlap, so that no seam shows between them. */
const OVERLAP = 2;
const MOVER_DENSITY = 1.25;
/** Room for the soft edge of a line. */
const SLACK = 2;

type Layer = ReturnType<typeof layers>[number];
type Band = [top: number, bottom: number];
type Pictures = Record<string, Picture>;

/** `without` leaves out the movers whose names fit it. */
export function placeBundle(place: string, { without }: { without?: RegExp } = {}): Bundle {
  const pictures: Pictures = {};
  const living = movers(place).filter(({ name }) => !without?.test(name));
  const data: SceneryData = {
    repeat: isLand(place) ? repeatWidth : undefined,
    layers: layers(place).flatMap((layer) => {
      const own = living.filter((one) => one.layer === layer.name).map((one) => addMover(pictures, place, one));
      return visibleBands(place, layer).map((band, index, { length }) => ({
        ...addLayer(pictures, place, length > 1 ? { ...layer, name: `${layer.name}-${index}` } : layer, band),
        movers: index === length - 1 ? own : [],
      }));
    }),
    road: place in pages ? roadPoints(Object.keys(pages).indexOf(place) + 1) : undefined,
  };
  return { pictures, data: { [`data/scenery/${place}`]: () => data } };
}

/** The heights between which a layer can be seen. A map page has its edges apart, as the neighbours show them too. */
function visibleBands(place: string, { name }: Layer): Band[] {
  if (place in pages) {
    return [
      [0, MAP_EDGE],
      [MAP_EDGE - OVERLAP, screen.height - MAP_EDGE + OVERLAP],
      [screen.height - MAP_EDGE, screen.height],
    ];
  }
  if (name === 'front') return [[-overscan, screen.height + SLACK]];
  const behindGround = isLand(place) && name !== 'ground';
  return [[-overscan, behindGround ? level.road + 20 : screen.height + overscan]];
}

function addLayer(pictures: Pictures, place: string, layer: Layer, [highest, lowest]: Band): Omit<LayerData, 'movers'> {
  const { name, depth, content } = layer;
  const [, paintedTop, , paintedBottom] = extent(content);
  const top = Math.max(highest, Math.floor(paintedTop) - SLACK);
  const bottom = Math.min(lowest, Math.ceil(paintedBottom) + SLACK);
  const picture = `images/scenery/${place}/${name}`;
  pictures[picture] = {
    width: isLand(place) ? repeatWidth : screen.width,
    height: bottom - top,
    density: isLand(place) || name === 'sky' ? landDensities[name] : backdropDensity(bottom - top),
    alone: true,
    draw: () => put(0, -top, content),
  };
  return { picture, top, depth, grounded: name === 'front' && bottom > screen.height };
}

const backdropDensity = (height: number) => Math.min(DENSITY, Math.sqrt(MOST_PIXELS / screen.width / height));

/** All drawings of a mover get the same box, so that they share one pivot. */
export function addMover(pictures: Pictures, place: string, one: Mover): MoverData {
  const drawings = contentsOf(one);
  const boxes = drawings.map(extent);
  const [left, top] = [0, 1].map((side) => Math.floor(Math.min(...boxes.map((box) => box[side]))) - SLACK);
  const [right, bottom] = [2, 3].map((side) => Math.ceil(Math.max(...boxes.map((box) => box[side]))) + SLACK);
  const [width, height] = [right - left, bottom - top];
  const pathOf = (drawing: string) => drawing && `images/scenery/${place}/${one.name}-${drawings.indexOf(drawing)}`;
  for (const drawing of drawings) {
    pictures[pathOf(drawing)] = { width, height, density: MOVER_DENSITY, draw: () => put(-left, -top, drawing) };
  }
  const { x, y, track, motion } = one;
  const { blink, rise } = motion;
  return {
    x,
    y,
    track,
    content: pathOf(one.content),
    motion: { ...motion, blink: blink && { ...blink, frames: blink.frames.map(pathOf) } },
    anchor: [-left / width, bottom / height],
    reach: Math.ceil(Math.hypot(Math.max(-left, right), Math.max(-top, bottom)) * Math.max(1, ...(rise?.grow ?? []))),
  };
}
