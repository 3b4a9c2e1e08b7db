/** The hand that shows where to tap: its finger tip is at the origin. */
import { pack, pieceOf, printPage } from '../figures/atlas';
import { at, disc, flip, stroke } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle, SkeletonFiles } from '../pack/bundle';
import { color } from '../style';

const DENSITY = 1.5;
/** Seconds from the start of the animation. */
const [TOUCH, LIFT, END] = [0.3, 0.5, 1];

const drawings = {
  ring: stroke(disc(0, 0, 39), color.white, 6) + stroke(disc(0, 0, 60), color.white, 4, 'opacity=".6"'),
  // The game mirrors the skeleton.
  hand: flip(at(-42, -3, icon('finger'), 1.3, -14)),
};

function pointingHand(): SkeletonFiles {
  const pieces = Object.entries(drawings).flatMap(([name, content]) => pieceOf(name, content, DENSITY) ?? []);
  const page = pack(pieces, 512);
  if (!page) throw new Error('The hand is too large for its page');
  const attachments = pieces.map(({ name, box, w, h }) => {
    const [width, height] = [w / DENSITY, h / DENSITY];
    return [name, { [name]: { x: box.x + width / 2, y: -box.y - height / 2, width, height } }];
  });
  const raised = { x: -16, y: -26 };
  const animation = {
    bones: {
      hand: { translate: [raised, { time: TOUCH }, { time: LIFT }, { time: END, ...raised }] },
      ring: {
        scale: [
          { x: 0, y: 0, curve: 'stepped' },
          { time: TOUCH, x: 0.4, y: 0.4 },
          { time: END, x: 1.2, y: 1.2 },
        ],
      },
    },
    slots: { ring: { alpha: [{ value: 1 }, { time: LIFT, value: 1 }, { time: END, value: 0 }] } },
  };
  const json = {
    skeleton: { spine: '4.3.00' },
    bones: [{ name: 'root' }, ...pieces.map(({ name }) => ({ name, parent: 'root' }))],
    slots: pieces.map(({ name }) => ({ name, bone: name, attachment: name })),
    skins: [{ name: 'default', attachments: Object.fromEntries(attachments) }],
    animations: { animation },
  };
  return { json: JSON.stringify(json), ...printPage('guide_hand', page, DENSITY) };
}

export default { skeletons: { 'spine/ui/guide_hand': pointingHand } } satisfies Bundle;
