/** The files of one version of the apps, as the manifests of the hot update list them. */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join, sep } from 'node:path';

/** Each version has its own two manifests, which are fetched apart from its files. Source maps are not for players. */
const NOT_LISTED = /^(version|project)\.manifest$|\.map$/;

export function filesIn(folder: string) {
  const all = existsSync(folder) ? readdirSync(folder, { recursive: true, encoding: 'utf8' }) : [];
  const files = all.filter((path) => !NOT_LISTED.test(path) && statSync(join(folder, path)).isFile());
  return files.map((path) => path.replaceAll(sep, '/'));
}

export const assetsIn = (folder: string) =>
  Object.fromEntries(filesIn(folder).map((file) => [file, describe(readFileSync(join(folder, file)))]));

const describe = (content: Buffer) => ({ size: content.length, md5: createHash('md5').update(content).digest('hex') });
