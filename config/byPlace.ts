/** Finds modules by where they lie, so that nothing has to list them. Works under plain Node.js loaders and Vite's. */
import { readdirSync } from 'node:fs';

/** All modules in and below a folder, without tests and indexes. If one imports the caller, loading never ends. */
export async function modulesIn<Module>(folder: URL): Promise<Module[]> {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((name) => name.replaceAll('\\', '/'))
    .filter((name) => name.endsWith('.ts') && !/\.test\.ts$|^index\.ts$/.test(name));
  const modules: Module[] = [];
  for (const name of names.sort()) modules.push(await import(/* @vite-ignore */ new URL(name, folder).href));
  return modules;
}
