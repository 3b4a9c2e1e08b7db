/** Every module in and below this folder may export `handlers`, `openHandlers` and a `keeper`. */
import { modulesIn } from '#config/byPlace';
import type { Feature, OpenFeature } from '../core/Feature';
import { type Keeper, useKeepers } from '../core/Keeper';

interface FeatureModule {
  handlers?: Feature;
  openHandlers?: OpenFeature;
  keeper?: Keeper;
}

const modules = await modulesIn<FeatureModule>(new URL('.', import.meta.url));

export const features = modules.flatMap(({ handlers }) => handlers ?? []);
export const openFeatures = modules.flatMap(({ openHandlers }) => openHandlers ?? []);
useKeepers(modules.flatMap(({ keeper }) => keeper ?? []));
