/** What one file of this folder adds to the configuration file, and how all shares become one. */
import type { ConfigFile, TableList } from '#game/data/declared';
import { modulesIn } from './byPlace';

/** A file exports this as `tables`. It has rows for lists, and some of the keys of objects such as `constConfig`. */
export type TableShare = {
  [Key in keyof ConfigFile]?: ConfigFile[Key] extends unknown[] ? ConfigFile[Key] : Partial<ConfigFile[Key]>;
};

const declared = await modulesIn<{ default?: TableList }>(new URL('../src/game/data/tables/', import.meta.url));

export const TABLES: TableList = Object.assign({}, ...declared.map((module) => module.default));

export function joinShares(shares: TableShare[]): ConfigFile {
  // Every key is there, also those without rows.
  const file: ConfigFile = structuredClone(Object.assign({}, ...Object.values(TABLES)));
  for (const [name, share] of shares.flatMap((tables) => Object.entries(tables))) {
    const table: object = Reflect.get(file, name);
    if (Array.isArray(table) !== Array.isArray(share)) throw new Error(`A share of ${name} has the wrong shape.`);
    if (Array.isArray(table) && Array.isArray(share)) {
      table.push(...share);
      continue;
    }
    const taken = Object.keys(share).find((key) => key in table);
    if (taken) throw new Error(`Two files set ${name}.${taken}.`);
    Object.assign(table, share);
  }
  return file;
}
