/** Every screen in its main states: the tables in `stops/`, one file for each feature. */
import { modulesIn } from '#config/byPlace';
import type { Stops } from './steps';

const tables = await modulesIn<{ default: Stops }>(new URL('stops/', import.meta.url));

export const allStops: Stops = Object.assign({}, ...tables.map((table) => table.default));

export const isBeforeLogin = (name: string) => name.startsWith('login/LoadingScene');
