/** Plays exported skeletons with the official runtime, for the tests. */
import {
  AnimationState,
  AnimationStateData,
  AtlasAttachmentLoader,
  BoundingBoxAttachment,
  Physics,
  Skeleton,
  type SkeletonData,
  SkeletonJson,
  Texture,
  TextureAtlas,
} from '@esotericsoftware/spine-core';
import type { SkeletonFiles } from '../pack/bundle';

class BlankPage extends Texture {
  setFilters() {}
  setWraps() {}
  dispose() {}
}

export function load({ json, atlas }: SkeletonFiles): SkeletonData {
  const regions = new TextureAtlas(atlas);
  for (const page of regions.pages) page.setTexture(new BlankPage({ width: page.width, height: page.height }));
  return new SkeletonJson(new AtlasAttachmentLoader(regions)).readSkeletonData(json);
}

function found<T>(thing: T | null, name: string): T {
  if (thing === null) throw new Error(`The skeleton has no ${name}`);
  return thing;
}

export const lengthOf = (data: SkeletonData, animation: string) =>
  found(data.findAnimation(animation), animation).duration;

/** The skeleton `time` seconds into an animation, and the events on the way. */
export function sample(data: SkeletonData, animation: string, time: number) {
  const skeleton = new Skeleton(data);
  skeleton.setupPose();
  const state = new AnimationState(new AnimationStateData(data));
  const events: { name: string; time: number }[] = [];
  state.addListener({ event: (_, event) => events.push({ name: event.data.name, time: event.time }) });
  state.setAnimation(0, animation, false);
  state.apply(skeleton);
  state.update(time);
  state.apply(skeleton);
  skeleton.updateWorldTransform(Physics.update);
  const slot = (name: string) => found(skeleton.findSlot(name), name);
  return {
    events,
    bone: (name: string) => found(skeleton.findBone(name), name).appliedPose,
    shownIn: (name: string) => slot(name).appliedPose.attachment?.name,
    /** How far ahead of the root the hit shape in a slot reaches. */
    reachOf(name: string) {
      const box = slot(name).appliedPose.attachment;
      if (!(box instanceof BoundingBoxAttachment)) throw new Error(`${name} holds no hit shape`);
      const corners = new Array<number>(box.worldVerticesLength).fill(0);
      box.computeWorldVertices(skeleton, slot(name), 0, corners.length, corners, 0, 2);
      return Math.max(...corners.filter((_, i) => i % 2 === 0));
    },
  };
}
