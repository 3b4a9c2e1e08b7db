/** Effects as skeletons, so that the game plays them like figures: one slot that steps through the frames. */
import type { SkeletonFiles } from '../pack/bundle';
import { type Effect, effect } from '../scenery/effects';
import { pack, pieceOf, printPage } from './atlas';
import { roundTo } from './numbers';

export interface StripOptions {
  /** The names under which the game plays the effect. */
  animations?: string[];
  /** Skeleton units per drawing unit. */
  scale?: number;
  /** Corners of the shape `bullet_k` with which a projectile hits, in skeleton units. */
  hitShape?: number[];
  /** Skins that differ only in their tint, by name. */
  tints?: Record<string, string>;
}

/** The longest side of a page, in pixels. An effect that does not fit is drawn coarser, as large pages load slowly. */
const PAGE = 1024;
const densities = [1, 0.85, 0.7, 0.6, 0.5];

/** Equal frames share one region. */
function layOut(name: string, drawn: string[]) {
  for (const density of densities) {
    const pieces = [...new Set(drawn)].flatMap(
      (content) => pieceOf(`${drawn.indexOf(content)}`, content, density) ?? [],
    );
    const page = pack(pieces, PAGE);
    if (page) return { pieces, page, density };
  }
  throw new Error(`${name} is too large for one page`);
}

export function strip(
  { name, frames, fps, loop }: Effect,
  { animations = ['animation'], scale = 1, hitShape, tints = {} }: StripOptions = {},
): SkeletonFiles {
  const drawn = Array.from({ length: frames }, (_, frame) => effect(name, frame));
  const { pieces, page, density } = layOut(name, drawn);
  const regions = pieces.map(({ name: key, box, w, h }) => {
    const [width, height] = [w / density, h / density];
    const [x, y] = [box.x + width / 2, -box.y - height / 2];
    const region = {
      x: roundTo(x * scale),
      y: roundTo(y * scale),
      width: roundTo(width * scale),
      height: roundTo(height * scale),
    };
    return [key, region] as const;
  });
  const steps = drawn.map((content, frame) => ({
    time: roundTo(frame / fps, 3),
    name: pieces.find((piece) => piece.content === content)?.name,
  }));
  // A loop ends on its first frame, and a burst on nothing.
  steps.push({ time: roundTo(frames / fps, 3), name: loop ? steps[0].name : undefined });
  const collider = hitShape && { type: 'boundingbox', vertexCount: hitShape.length / 2, vertices: hitShape };
  const json = {
    skeleton: { hash: name, spine: '4.3.00' },
    bones: [{ name: 'root' }],
    slots: [
      { name: 'frame', bone: 'root' },
      ...(collider ? [{ name: 'bullet_k', bone: 'root', attachment: 'bullet_k' }] : []),
    ],
    skins: [
      {
        name: 'default',
        attachments: { frame: Object.fromEntries(regions), bullet_k: collider && { bullet_k: collider } },
      },
      ...Object.entries(tints).map(([skin, tint]) => ({
        name: skin,
        attachments: {
          frame: Object.fromEntries(regions.map(([key, one]) => [key, { ...one, color: `${tint.slice(1)}ff` }])),
        },
      })),
    ],
    animations: Object.fromEntries(animations.map((one) => [one, { slots: { frame: { attachment: steps } } }])),
  };
  return { json: JSON.stringify(json), ...printPage(name, page, density) };
}
