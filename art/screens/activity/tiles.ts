/** The pictures of the hubs' tiles: a mode's place, half hidden by a curtain on which the words stand. */
import { crop } from '../../crop';
import { at, box, each, fill, soft, solid } from '../../interface/draw';
import { backdrop, isLand, scene } from '../../scenery/place';
import { light } from '../../style';

export const TILE = { w: 702, h: 190 };
export const DOOR = { w: 702, h: 486 };

export interface View {
  place: string;
  /** The point of the place that lies in the picture's upper left corner. */
  from: [x: number, y: number];
  paint: string;
}

function glimpse({ place, from: [x, y] }: View, { w, h }: typeof TILE, zoom = 1) {
  return crop(at(-x, -y, isLand(place) ? scene(place) : backdrop(place), zoom), [0, 0, w, h]);
}

const curtain = (hem: string, cloth: string, paint: string) =>
  fill(hem, light(paint, 0.25), 'opacity=".8"') + fill(cloth, paint);

export function tile(view: View, size = TILE) {
  const { h } = size;
  const drape = (edge: number) => `M0 0H${edge}Q${edge + 83} ${h / 2} ${edge} ${h}H0Z`;
  return glimpse(view, size) + curtain(drape(362), drape(348), view.paint);
}

export function door(view: View) {
  const { w, h } = DOOR;
  const drape = (top: number) => `M0 ${top + 22}Q${w / 2} ${top - 22} ${w} ${top + 22}V${h}H0Z`;
  return glimpse(view, DOOR, 0.94) + curtain(drape(256), drape(268), view.paint);
}

/** A tower with its lights on; its foot is at 0,0. */
export const keep = (roof: string) =>
  solid(soft([-25, 0, -21, -74, 21, -74, 25, 0], 4), '#f4e6cf', { cut: 7 }) +
  solid(box(-28, -88, 56, 20, 6), '#fff5de', { cut: 4 }) +
  solid(soft([-32, -86, 0, -132, 32, -86], 5), roof, { cut: 8, rim: 4 }) +
  each([-12, 12], (x) => solid(box(x - 6, -58, 12, 18, 5), '#ffe27a', { cut: 0, width: 3.5 })) +
  solid('M-10 0V-18A10 12 0 0 1 10 -18V0Z', '#6b4a3c', { cut: 0, width: 4 });

/** The lighter band behind the menu's top bar ends in this curve. */
export const swag = () => fill('M0 0H750V4Q375 104 0 4Z', '#9a7ad0');
