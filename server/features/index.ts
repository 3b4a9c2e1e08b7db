/** Every module in and below this folder may export `handlers`, `openHandlers` and a `keeper`. */
import { modulesIn } from '#config/byPlace';
import type { Feature, OpenFeature } from '../core/Feature';
import { type Keeper, useKeepers } from '../core/Keeper';
import { guardDaysStock } from '../core/sameDay';

interface FeatureModule {
  handlers?: Feature;
  openHandlers?: OpenFeature;
  keeper?: Keeper;
}

const modules = await modulesIn<FeatureModule>(new URL('.', import.meta.url));

const keepers = modules.flatMap(({ keeper }) => keeper ?? []);
const daysStock = Object.assign({}, ...keepers.map((keeper) => keeper.daysStock));

export const features = modules.flatMap(({ handlers = {} }) => guardDaysStock(handlers, daysStock));
export const openFeatures = modules.flatMap(({ openHandlers }) => openHandlers ?? []);
useKeepers(keepers);
