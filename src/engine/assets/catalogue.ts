/** What is known of the packed assets: the whole manifest, or at first only the first screen's share of it. */
import { host } from '../core/host';
import { LoadCache } from './loading';
import type { AssetManifest } from './manifest';

export interface StartList extends AssetManifest {
  /** The file of the whole manifest, until that has been read. */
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
  Object.assign(catalogue, JSON.parse(await host().readText(file)), { rest: undefined });
});

export async function completeCatalogue() {
  if (catalogue.rest) await manifests.load(catalogue.rest);
}

/** Reads the whole manifest if `find` finds nothing in the share that is known. */
export async function lookUp<T>(find: () => T | undefined) {
  if (catalogue.rest && find() === undefined) await completeCatalogue();
  return find();
}

/** Paths come with and without a leading slash. */
export const normalPath = (path: string) => path.replace(/^\//, '');
