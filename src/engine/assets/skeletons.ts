/** Skeleton data by path. */
import { AtlasAttachmentLoader, SkeletonJson, SpineTexture, TextureAtlas } from '@esotericsoftware/spine-pixi-v8';
import { host } from '../core/host';
import { catalogue, normalPath } from './catalogue';
import { LoadCache } from './loading';
import { pages } from './pictures';

export const skeletons = new LoadCache(async (path) => {
  const entry = catalogue.skeletons[normalPath(path)];
  if (!entry) throw new Error(`Missing asset: ${path}`);
  const [json, regions, page] = await Promise.all([
    host().readText(entry.json),
    host().readText(entry.atlas),
    pages.load(entry.page),
  ]);
  const atlas = new TextureAtlas(regions);
  for (const sheet of atlas.pages) sheet.setTexture(SpineTexture.from(page));
  // Figures are mostly shown far smaller than they are drawn, whatever filter their atlas names.
  page.autoGenerateMipmaps = true;
  page.style.mipmapFilter = 'linear';
  return new SkeletonJson(new AtlasAttachmentLoader(atlas)).readSkeletonData(json);
});
