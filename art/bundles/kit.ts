/** The parts that the widgets are made of, as `images/kit/<name>`. */
import type { Margins } from '#engine/assets/manifest';
import {
  BAR_HEIGHTS,
  BAR_PAINTS,
  BOX_PADDING,
  BOX_RADII,
  BUTTON_HEIGHTS,
  BUTTON_PAINTS,
  OUTLINE_WIDTHS,
  RIBBON_HEIGHTS,
  RIBBON_PAINTS,
  RIBBON_ROOM,
  RIBBON_WIDTHS,
  ROUND_BUTTON_SIZES,
} from '#game/common/widgets/kitSizes';
import { bar, campBadge, classBadge, dot, frame } from '../interface/badges';
import { candy, checkbox, chip, tab } from '../interface/controls';
import { at, box, disc, fill, stroke } from '../interface/draw';
import { bubble, paper, ribbon, separator } from '../interface/panels';
import type { Bundle, Picture } from '../pack/bundle';
import * as piece from '../screens/common/pieces';
import { frameTop, rankStar } from '../screens/common/signs';
import { color } from '../style';

const pictures: Record<string, Picture> = {};

function add(name: string, width: number, height: number, draw: () => string, more: Partial<Picture> = {}) {
  pictures[`images/kit/${name}`] = { width, height, draw, ...more };
}
const all = (margin: number): Margins => [margin, margin, margin, margin];
const sideways = (margin: number): Margins => [margin, 0, margin, 0];

// White boxes and outlines, which the widgets tint and lay over each other to make panels of any colour.
for (const radius of BOX_RADII) {
  const addSquare = (name: string, padding: number, paint: (outline: string) => string) => {
    const side = radius * 2 + 2;
    const draw = () => paint(box(padding, padding, side, side, radius));
    add(name, side + padding * 2, side + padding * 2, draw, { slice: all(radius + padding) });
  };
  addSquare(`box-${radius}`, BOX_PADDING, (outline) => fill(outline, color.white));
  for (const width of OUTLINE_WIDTHS) {
    addSquare(`outline-${radius}-${width}`, BOX_PADDING + width / 2, (outline) => stroke(outline, color.white, width));
  }
}
add('white', 8, 8, () => fill('M0 0H8V8H0Z', color.white), { slice: all(3) });
add('disc', 132, 132, () => fill(disc(66, 66, 64), color.white));
add('ellipse', 264, 66, () => fill(disc(132, 33, 128, 32), color.white));

add('paper', 160, 170, () => paper(160, 170), { slice: [60, 60, 60, 74] });
add('bubble', 200, 120, () => bubble(200, 120), { slice: [90, 40, 50, 66] });
add('tooltipTip', 44, 36, piece.tooltipTip);
add('separator', 64, 24, () => at(2, 12, separator(60)));
for (const paint of RIBBON_PAINTS) {
  for (const h of RIBBON_HEIGHTS) {
    const w = RIBBON_WIDTHS[h];
    const draw = () => at(4, h * RIBBON_ROOM.above, ribbon(w, h, paint));
    add(`ribbon-${paint}-${h}`, w + 8, Math.round(h * RIBBON_ROOM.height), draw, { slice: sideways(h) });
  }
}

for (const paint of BUTTON_PAINTS) {
  for (const pressed of [false, true]) {
    const state = pressed ? '-down' : '';
    for (const h of BUTTON_HEIGHTS) {
      const margin = Math.ceil(h * 0.4) + 4;
      const w = margin * 2 + 4;
      add(`button-${paint}-${h}${state}`, w, h, () => candy(w, h, paint, { pressed }), { slice: sideways(margin) });
    }
    for (const size of ROUND_BUTTON_SIZES) {
      const draw = () => candy(size, size + 4, paint, { radius: size / 2, lip: 9, pressed });
      add(`round-${paint}-${size}${state}`, size, size + 4, draw);
    }
  }
}
add('entry', 78, 76, piece.entryPlate);
add('door', 104, 100, piece.doorPlate);
add('tab-on', 80, 106, () => tab('', 80, true), { slice: sideways(36) });
add('tab-off', 80, 106, () => tab('', 80), { slice: sideways(36) });
add('chip-on', 64, 58, () => chip('', 64, true), { slice: sideways(30) });
add('chip-off', 64, 58, () => chip('', 64), { slice: sideways(30) });
add('checkbox', 52, 52, () => checkbox(false));
add('knob', 62, 62, piece.knob);
add('plus', 40, 40, piece.pillPlus);

for (const h of BAR_HEIGHTS) {
  const margin = h / 2 + 3;
  const w = margin * 2 + 4;
  const addBar = (name: string, draw: () => string) => add(`bar-${name}-${h}`, w, h, draw, { slice: sideways(margin) });
  addBar('track', () => bar(w, h, 0));
  addBar('ghost', () => bar(w, h, 0, 'green', { ghost: 1 }));
  for (const paint of BAR_PAINTS) addBar(paint, () => bar(w, h, 1, paint));
}

for (const q of [1, 2, 3, 4, 5]) add(`frameTop-${q}`, 164, 164, () => at(20, 20, frameTop(q)));
add('frame-grey', 164, 164, () => at(20, 20, frame(124, 124, 1, '', { grey: true })));
add('star-empty', 50, 50, () => at(0, 0, rankStar(0), 0.5));
for (const [index, role] of ['crusader', 'priest', 'ranger', 'mage'].entries()) {
  add(`camp-${index + 1}`, 48, 48, () => campBadge(24, 24, index + 1, 48));
  add(`class-${index + 1}`, 48, 48, () => classBadge(24, 24, role, 48));
}
add('dot', 34, 34, () => dot(17, 17));

add('twinkle', 52, 52, piece.twinkle);
for (const [index, draw] of piece.confettiShapes.entries()) add(`confetti-${index}`, 24, 24, draw);

/** The largest ribbons have their own bundle, `kit-banners`: they take as much graphics memory as all other parts. */
const BANNER = /^images\/kit\/ribbon-\w+-136/;
/** The parts that the login screen needs, as the bundle `kit-login`. All others load later. */
const OF_LOGIN = /^images\/kit\/(box-|outline-|white|paper|ribbon-blue-84|button-\w+-(92|104|114)|bar-\w+-38)/;

const entries = Object.entries(pictures);
const matching = (of: RegExp) => Object.fromEntries(entries.filter(([path]) => of.test(path)));
export const loginPictures = matching(OF_LOGIN);
export const banners = matching(BANNER);

const isElsewhere = (path: string) => path in loginPictures || path in banners;
export default { pictures: Object.fromEntries(entries.filter(([path]) => !isElsewhere(path))) } satisfies Bundle;
