import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeAll, expect, test } from 'vitest';
import { configFile } from '#config/index';
import { getBulletSpine, getHeadImg, getHeroSpine, getHitSpine, getSkillIconSpr } from '#game/common/utils/assetPaths';
import { getRwdBgPath, getRwdPath } from '#game/common/utils/goodsPictures';
import { SALE_COINS } from '#game/data/tables';
import type { Bundle } from './pack/bundle';
import { filesIn } from './pack/files';
import { repository } from './pack/places';

/** Beginnings of paths that functions can return, but that no screen and no table row uses. */
const NOT_SHOWN = [
  'images/bigImg/',
  // The narrator speaks a line if there is a file for it. No voices are recorded yet.
  'audio/guide/',
  'spine/monster/monsters_spine_warrior_',
];

const PATH = /['"`]\/?((?:images|spine|audio|data)\/[^'"`\n]*)['"`]/g;
const ICON = /\b(?:icon|mark)="(\w+)"/g;
const ENTRY_ICON = /\bicon: '(\w+)'/g;
const COMMENT = /\/\*[\s\S]*?\*\/|^\s*\/\/.*/gm;

let paths: string[];

beforeAll(async () => {
  const files = Object.values(import.meta.glob<Bundle>('./bundles/*.ts', { import: 'default' }));
  const bundles = await Promise.all(files.map((load) => load()));
  paths = bundles.flatMap((bundle) => Object.values(bundle).flatMap(Object.keys));
});

/** Whether a file fits a path as code writes it. Anything fits a `${…}`, and the open end of a path on "/" or "_". */
function hasFile(written: string) {
  const pattern = new RegExp(`^${written.replace(/\$\{[^}]*\}?|(?<=[_/])$/g, '.*')}(/|$)`);
  return paths.some((path) => pattern.test(path));
}

test("every path in the game's sources has a file", () => {
  const folder = join(repository, 'src/game');
  const used = filesIn(folder)
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => {
      const source = readFileSync(join(folder, file), 'utf8').replace(COMMENT, '');
      const icons = [ICON, ...(/\.(entry|tile)\./.test(file) ? [ENTRY_ICON] : [])];
      return [
        ...[...source.matchAll(PATH)].map(([, path]) => ({ path, file })),
        ...icons
          .flatMap((pattern) => [...source.matchAll(pattern)])
          .map(([, name]) => ({ path: `images/icon/${name}`, file })),
      ];
    });
  const missing = used.filter(({ path }) => !hasFile(path) && !NOT_SHOWN.some((start) => path.startsWith(start)));

  expect(used).not.toEqual([]);
  expect(missing.map(({ path, file }) => `${path} in ${file}`)).toEqual([]);
});

test('every figure of the sample configuration has its portrait, skeleton, skill icon, projectile and hit effect', () => {
  const used = [
    ...configFile.heroDetails.flatMap((hero) => [
      getHeadImg(hero.uuid),
      getHeroSpine(hero.uuid, hero.animation),
      getHitSpine(hero.hitEffect),
      ...(hero.talentType ? [getSkillIconSpr(hero.talentType)] : []),
    ]),
    ...configFile.heroBullets.map((bullet) => getBulletSpine(bullet.bulletRes)),
  ];
  expect(used.filter((path) => !paths.includes(path))).toEqual([]);
});

test('all goods have their icon and frame', () => {
  const things = configFile.goodTools.map(({ type }) => type).filter((key) => !/^(hero_|fragment_|special)/.test(key));
  const used = [...things, ...SALE_COINS].flatMap((key) => [getRwdPath(key), getRwdBgPath(key)]);
  expect(used.filter((path) => !paths.includes(path))).toEqual([]);
});
