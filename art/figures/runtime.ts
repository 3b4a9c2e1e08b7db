/** Plays exported skeletons with the official runtime: to prove them and to draw film strips of them. */
import {
  AnimationState, AnimationStateData, AtlasAttachmentLoader, BoundingBoxAttachment, Physics, RegionAttachment, Skeleton, SkeletonJson, Texture, TextureAtlas,
} from '@esotericsoftware/spine-core';
import { png, svg } from '../style';

class Page extends Texture {
  setFilters() {}
  setWraps() {}
  dispose() {}
}

export function load({ json, atlas, page }) {
  const regions = new TextureAtlas(atlas);
  for (const sheet of regions.pages) sheet.setTexture(new Page({ width: sheet.width, height: sheet.height }));
  const data = new SkeletonJson(new AtlasAttachmentLoader(regions)).readSkeletonData(json);
  return { data, page, atlas: regions };
}

/** The skeleton `time` seconds into an animation, and the events on the way. */
export function sample({ data }, animation, time) {
  const skeleton = new Skeleton(data);
  skeleton.setupPose();
  const state = new AnimationState(new AnimationStateData(data));
  const events = [];
  state.addListener({ event: (_, event) => events.push({ name: event.data.name, time: event.time }) });
  state.setAnimation(0, animation, false);
  state.apply(skeleton);
  state.update(time);
  state.apply(skeleton);
  skeleton.updateWorldTransform(Physics.update);
  return { skeleton, events };
}

/** How far ahead of the root the box of the blow reaches. */
export function reach(skeleton) {
  const slot = skeleton.findSlot('weapon_k');
  const box = slot.appliedPose.attachment;
  if (!(box instanceof BoundingBoxAttachment)) return 0;
  const corners = new Array(box.worldVerticesLength).fill(0);
  box.computeWorldVertices(skeleton, slot, 0, corners.length, corners, 0, 2);
  return Math.max(...corners.filter((_, i) => i % 2 === 0));
}

const r = (value) => Math.round(value * 1e4) / 1e4;
const partId = (id, { x, y }) => `${id}-${x}-${y}`;

/** SVG content of a sampled skeleton; `id` is the name its parts have in the picture's `defs`. */
export function paint(skeleton, id) {
  const corners = new Float32Array(8);
  return skeleton.drawOrder.appliedPose
    .map((slot) => {
      const pose = slot.appliedPose;
      const part = pose.attachment;
      if (!(part instanceof RegionAttachment)) return '';
      part.computeWorldVertices(slot, part.getOffsets(pose), corners, 0, 2);
      const region = part.sequence.regions[part.sequence.resolveIndex(pose)];
      const { width, height } = region;
      const [blX, blY, tlX, tlY, trX, trY] = corners;
      const matrix = [(trX - tlX) / width, (tlY - trY) / width, (blX - tlX) / height, (tlY - blY) / height, tlX, -tlY].map(r);
      return `<use xlink:href="#${partId(id, region)}" transform="matrix(${matrix})"/>`;
    })
    .join('');
}

/** The parts of a skeleton, cut from its atlas page. */
export function parts({ page, atlas }, id) {
  const source = `data:image/png;base64,${page.toString('base64')}`;
  return atlas.regions
    .map((region) => {
      const { x, y, width, height } = region;
      const cut = png(svg(width, height, `<image x="${-x}" y="${-y}" width="${region.page.width}" height="${region.page.height}" xlink:href="${source}"/>`));
      return `<image id="${partId(id, region)}" width="${width}" height="${height}" xlink:href="data:image/png;base64,${cut.toString('base64')}"/>`;
    })
    .join('');
}
