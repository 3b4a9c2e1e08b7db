/** All that needs the skeletons' runtime. It is imported with the first skeleton, since the first screen shows none. */
import {
  AtlasAttachmentLoader,
  SkeletonJson,
  SpinePipe,
  SpineTexture,
  TextureAtlas,
} from '@esotericsoftware/spine-pixi-v8';
import type { Renderer, TextureSource } from 'pixi.js';
import { Figure } from '../components/Figure';

export function readSkeleton(json: string, regions: string, page: TextureSource) {
  const atlas = new TextureAtlas(regions);
  for (const sheet of atlas.pages) sheet.setTexture(SpineTexture.from(page));
  // Most figures are shown far smaller than their pictures, so they need mipmaps, whatever their atlas says.
  page.autoGenerateMipmaps = true;
  page.style.mipmapFilter = 'linear';
  const skeletonData = new SkeletonJson(new AtlasAttachmentLoader(atlas)).readSkeletonData(json);
  return { createFigure: () => new Figure({ skeletonData, autoUpdate: false }) };
}

/** Lets the renderer draw skeletons. It was created before this file was loaded, so it cannot do so yet. */
export function teachRenderer(renderer: Renderer) {
  if (!(SpinePipe.extension.name in renderer.renderPipes)) {
    Object.assign(renderer.renderPipes, { [SpinePipe.extension.name]: new SpinePipe(renderer) });
  }
}
