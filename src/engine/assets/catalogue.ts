/** The manifest that was read at start. */
import type { AssetManifest } from './manifest';

export const catalogue: AssetManifest = {
  pages: [],
  bundles: {},
  pictures: {},
  skeletons: {},
  sounds: {},
  data: {},
  fonts: {},
};

/** Paths come with and without a leading slash. */
export const normalPath = (path: string) => path.replace(/^\//, '');
