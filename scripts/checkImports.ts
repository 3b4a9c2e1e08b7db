/** Checks every import of the sources against `importRules`. Part of `npm run lint`. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { parseSync } from 'vite';
import { objection } from './importRules';

const ALIASES: Record<string, string> = {
  engine: 'src/engine',
  game: 'src/game',
  config: 'config',
  server: 'server',
  tests: 'tests',
};

const sources = ['src', 'server', 'config'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => `${folder}/${name.replaceAll('\\', '/')}`),
);

function importsOf(file: string) {
  const text = readFileSync(file, 'utf8');
  const { staticImports, staticExports } = parseSync(file, text).module;
  return [
    ...staticImports.map(({ moduleRequest }) => moduleRequest.value),
    ...staticExports.flatMap(({ entries }) => entries.flatMap(({ moduleRequest }) => moduleRequest?.value ?? [])),
    // `import()` is looked for in the text, since the parser does not list those that stand in a type.
    ...Array.from(text.matchAll(/\bimport\(\s*'(.+?)'/g), ([, name]) => name),
  ];
}

function resolve(file: string, name: string) {
  if (!/^[.#/]/.test(name)) return name;
  const base = name.startsWith('.') ? posix.dirname(file) : '.';
  const path = posix.join(
    base,
    name.replace(/^#(\w+)/, (_, alias) => ALIASES[alias]),
  );
  const isFolder = existsSync(`${path}/index.ts`) && !existsSync(`${path}.ts`);
  return isFolder ? posix.join(path, 'index') : path.replace(/\.[jt]sx?$/, '');
}

let count = 0;
for (const file of sources) {
  for (const name of new Set(importsOf(file))) {
    count++;
    const reason = objection(file, resolve(file, name));
    if (!reason) continue;
    console.error(`${file}: imports ${name}. ${reason}`);
    process.exitCode = 1;
  }
}
console.log(`Checked ${count} imports in ${sources.length} files.`);
