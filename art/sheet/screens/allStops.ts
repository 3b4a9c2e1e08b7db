/** Every screen in its main states: the tables in `stops/`, one file for each feature. */
import { readdirSync } from 'node:fs';
import type { Stops } from './steps';

const folder = new URL('stops/', import.meta.url);
const tables: { default: Stops }[] = await Promise.all(
  readdirSync(folder).map((file) => import(/* @vite-ignore */ new URL(file, folder).href)),
);

export const allStops: Stops = Object.assign({}, ...tables.map((table) => table.default));

export const isBeforeLogin = (name: string) => name.startsWith('login/LoadingScene');
