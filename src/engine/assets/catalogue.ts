/** What is known of the packed assets: the whole manifest, or at first only a share of it. */
import { host } from '../core/host';
import { LoadCache } from './loading';
import type { AssetManifest } from './manifest';

export interface StartList extends AssetManifest {
  /** The file with more entries: the whole manifest or, while the art is first being packed, a larger part. */
  rest?: string;
}

export const catalogue: StartList = {
  pages: [],
  bundles: {},
  pictures: {},
  skeletons: {},
  sounds: {},
  data: {},
  fonts: {},
};

const manifests = new LoadCache(async (file) => {
  Object.assign(catalogue, { rest: undefined }, JSON.parse(await host().readText(file)));
});

export async function completeCatalogue() {
  if (catalogue.rest) await manifests.load(catalogue.rest);
}

/** Reads more of the manifest until `find` finds something, or all of it is known. */
export async function lookUp<T>(find: () => T | undefined) {
  while (catalogue.rest && find() === undefined) await completeCatalogue();
  return find();
}

/** Paths come with and without a leading slash. */
export const normalPath = (path: string) => path.replace(/^\//, '');
