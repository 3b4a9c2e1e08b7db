import { host } from '../core/host';
import { catalogue, lookUp, normalPath } from './catalogue';
import { LoadCache } from './loading';
import { loadPage } from './pictures';

export const skeletons = new LoadCache(async (path) => {
  const entry = await lookUp(() => catalogue.skeletons[normalPath(path)]);
  if (!entry) throw new Error(`Missing asset: ${path}`);
  const [runtime, json, regions, page] = await Promise.all([
    import('./skeletonRuntime'),
    host().readText(entry.json),
    host().readText(entry.atlas),
    loadPage(entry.page),
  ]);
  const { renderer } = host();
  if (renderer) runtime.teachRenderer(renderer);
  return runtime.readSkeleton(json, regions, page);
});

export type LoadedSkeleton = Awaited<ReturnType<typeof skeletons.load>>;
