/** One bundle's share of the manifest, and how the shares are joined. */
import type { AssetManifest } from '#engine/assets/manifest';

/** Page numbers count within the bundle. */
export interface Packed extends Omit<AssetManifest, 'bundles'> {
  /** Pages that the bundle's pictures share. They come first; the others load only when shown. */
  sharedPages: number;
  /** All files that were written for the bundle. */
  files: string[];
}

export const emptyLists = (): Omit<AssetManifest, 'bundles'> => ({
  pages: [],
  pictures: {},
  skeletons: {},
  sounds: {},
  data: {},
  fonts: {},
});

export const pathsOf = ({ pictures, skeletons, sounds, data }: Omit<AssetManifest, 'bundles'>) =>
  [pictures, skeletons, sounds, data].flatMap(Object.keys);

export function joinBundles(bundles: Map<string, Packed>): { manifest: AssetManifest; problems: string[] } {
  const manifest: AssetManifest = { ...emptyLists(), bundles: {} };
  const owners = new Map<string, string>();
  const problems: string[] = [];

  for (const [name, packed] of bundles) {
    for (const path of pathsOf(packed)) {
      if (owners.has(path)) problems.push(`${path} is in two bundles: ${owners.get(path)} and ${name}`);
      owners.set(path, name);
    }
    const firstPage = manifest.pages.length;
    manifest.pages.push(...packed.pages);
    manifest.bundles[name] = Array.from({ length: packed.sharedPages }, (_, page) => firstPage + page);
    for (const [path, picture] of Object.entries(packed.pictures)) {
      manifest.pictures[path] = { ...picture, page: firstPage + picture.page };
    }
    for (const list of ['skeletons', 'sounds', 'data', 'fonts'] as const) Object.assign(manifest[list], packed[list]);
  }
  return { manifest, problems };
}
