/** Turns a rig into a skeleton: Spine 4.3 JSON, text atlas and one PNG page. */
import { createHash } from 'node:crypto';
import type { SkeletonFiles } from '../pack/bundle';
import { type Piece, pack, pieceOf, printPage } from './atlas';
import { animations } from './motion';
import { stand } from './motion/stance';
import { roundTo } from './numbers';
import { standOf, timelines } from './timelines';
import type { Rig } from './types';

/** A hero of 300 drawing units stands 150 tall at scale 1. */
const UNIT = 0.5;
const LARGEST_PAGE = 2048;
const blowShape = { type: 'boundingbox', vertexCount: 4, vertices: [0, -22, 42, -22, 42, 22, 0, 22] };

/** The values that a skeleton's reader assumes, so that the file can leave them out. */
const usual: Record<string, number> = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const slim = (row: object) => Object.fromEntries(Object.entries(row).filter(([name, value]) => value !== usual[name]));

/** Where each slot's drawings hang on their bone. Equal parts, such as the two legs, share one piece. */
function regions(rig: Rig, density: number, pieces: Map<string, Piece>, prefix = '') {
  const scale = UNIT * rig.size;
  const attachments: Record<string, Record<string, object>> = {};
  for (const { name, art } of rig.slots) {
    for (const [key, content] of Object.entries(art)) {
      const piece = pieces.get(content) ?? pieceOf(prefix + key, content, density);
      if (!piece) continue;
      pieces.set(content, piece);
      const [width, height] = [piece.w / density, piece.h / density];
      attachments[name] ??= {};
      attachments[name][key] = {
        path: piece.name === key ? undefined : piece.name,
        x: roundTo((piece.box.x + width / 2) * scale, 1),
        y: roundTo(-(piece.box.y + height / 2) * scale, 1),
        width: roundTo(width * scale, 1),
        height: roundTo(height * scale, 1),
      };
    }
  }
  return attachments;
}

/** `sharpness` is in pixels per drawing unit. `skins` are rigs with the same bones and slots, but other drawings. */
export function exportSkeleton(
  id: string,
  rig: Rig,
  sharpness: number,
  skins: Record<string, Rig> = {},
): SkeletonFiles {
  const scale = UNIT * rig.size;
  const density = sharpness * rig.size;
  const setup = stand(rig);
  const pieces = new Map<string, Piece>();
  const attachments = regions(rig, density, pieces);
  attachments.weapon_k = { weapon_k: blowShape };
  const dressed = Object.entries(skins).map(([name, skin]) => ({
    name,
    attachments: regions(skin, density, pieces, `${name}/`),
  }));
  const page = pack([...pieces.values()], LARGEST_PAGE);
  if (!page) throw new Error(`${id} is too large for one page`);

  const json = {
    skeleton: {
      hash: '',
      spine: '4.3.00',
      x: roundTo(-90 * rig.size),
      y: 0,
      width: roundTo(180 * rig.size),
      height: roundTo(170 * rig.size),
    },
    bones: rig.bones.map(({ name, parent, x, y }) => {
      const { turn, x: dx, y: dy, sx, sy } = standOf(setup, name);
      return slim({
        name,
        parent,
        x: roundTo((x + dx) * scale, 1),
        y: roundTo(-(y + dy) * scale, 1),
        rotation: roundTo(-turn, 1),
        scaleX: roundTo(sx, 3),
        scaleY: roundTo(sy, 3),
      });
    }),
    slots: [...rig.slots, { name: 'weapon_k', bone: 'weapon_k', show: 'weapon_k' }].map(({ name, bone, show }) => ({
      name,
      bone,
      attachment: attachments[name]?.[show] && show,
    })),
    skins: [{ name: 'default', attachments }, ...dressed],
    events: { hit: {}, fire: {} },
    animations: Object.fromEntries(
      Object.entries(animations(rig)).map(([name, animation]) => [name, timelines(rig, animation, setup, scale)]),
    ),
  };
  json.skeleton.hash = createHash('sha1').update(JSON.stringify(json)).digest('base64').slice(0, 11);
  return { json: JSON.stringify(json), ...printPage(id, page, density) };
}
