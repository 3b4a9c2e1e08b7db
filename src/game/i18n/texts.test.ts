import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { GOOD_NEWS } from '#game/module/goodNews';
import { hasText, spareFiles, textFiles, translate } from './tables';
import { LANGUAGES, type Language, type Texts } from './wording';

/** Mainland notices, features of the Chinese channels, and a few fillers that some languages do without. */
const MAY_BE_EMPTY = [
  /^(LOGIN_[123]|AGE_(TITLE|DESC)|HERO_BUFF_(130|134|14[5-9])|NAME_SMRZ_\d|OFFICIAL_QQ|INVITE_\w+)$/,
  /^(ACTIVITIE_PURCHASE_\d|MAIL_EQUIP_\d|PIC_17|KF_JDC_17|christma_\d+|SHOP_PACK|HERO_ZCZ_148_\d)$/,
];

/** Names that a language's texts may not use, as the glossary has others for the same things. */
const FORMER_NAMES: Record<Language, RegExp> = {
  en: /\b(pets?|guilds?|pinnacle|storeroom|crit rate|team level|pass points|blueprints?)\b/i,
  zh: /宠物|招募|升星|小队|瓦尔特权|特权积分|战令积分|巅峰|高塔|铸造币|圣诞|贡献|魔法(?!遗迹)/,
  tw: /寵物|招募|升星|小隊|瓦爾特權|特權積分|戰令積分|巔峰|高塔|鑄造幣|冰雪|貢獻|魔法(?!遺跡)|精英|捲軸|支付|短片|圖紙|匹配|獲取|啟動|售罄/,
  id: /\b(gems?|gold|abyss|pets?|guild|cangkang|lencana|kerusakan|penyembuhan|segarkan|serbuk|gudang|besi cor|serap hp|kontribusi)\b/i,
};

const entriesOf = (files: Record<string, Texts>) => Object.values(files).flatMap((texts) => Object.entries(texts));
const entries = entriesOf(textFiles);
const spares = entriesOf(spareFiles);
const placeholdersOf = (text: string) => [...(text.match(/%\{\w+\}/g) ?? [])];
const familyOf = (key: string) => key.split('_')[0];

function sourceFiles() {
  return ['src/game', 'server', 'config'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
      .map((file) => `${folder}/${file}`),
  );
}

/** Keys at a lookup, and any other quoted word that looks like a member of a family of keys. */
function keysNamedIn(source: string) {
  const families = new Set(entries.map(([key]) => familyOf(key)));
  const lookedUp = source.matchAll(/(?:i18n\.t\(|i18nUtil\.t\([^,()]+,|textKey[=:])\s*['"](\w+)['"]/g);
  const quoted = source.matchAll(/(?<!(?:setting|isSettingOn)\()['"]([A-Z][A-Z0-9]*(?:_[A-Z0-9]+)+)['"]/g);
  const likelyKeys = [...quoted]
    .map(([, word]) => word)
    .filter((word) => families.has(familyOf(word)) && !(word in EventConst) && !(word in Const));
  return [...[...lookedUp].map(([, key]) => key), ...likelyKeys];
}

/** The beginnings of the keys that a screen completes with an id. */
const familiesBuiltIn = (source: string) =>
  [...source.matchAll(/(?:i18n\.t\(|i18nUtil\.t\([^,()]+,|text=\{)\s*`(\w+)\$\{/g)].map(([, family]) => family);

describe('the text files', () => {
  it.each([
    ['', entries],
    [' among the spare ones', spares],
  ])('define no key twice%s', (_, ofKind) => {
    const keys = ofKind.map(([key]) => key);
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });

  it('word every key in every language, with no placeholder that the Chinese wording lacks', () => {
    const faults = [...entries, ...spares].flatMap(([key, wordings]) =>
      LANGUAGES.filter((language) => {
        const text = wordings[language];
        if (!text) return !MAY_BE_EMPTY.some((keys) => keys.test(key));
        return placeholdersOf(text).some((placeholder) => !wordings.zh.includes(placeholder));
      }).map((language) => `${language}.${key}`),
    );
    expect(faults).toEqual([]);
  });

  it('leave no Chinese in English or Indonesian', () => {
    const withChinese = [...entries, ...spares]
      .filter(([, { en, id }]) => /\p{Script=Han}/u.test(en + id))
      .map(([key]) => key);
    expect(withChinese.filter((key) => !key.startsWith('LANGUAGE_'))).toEqual([]);
  });

  it('call things by their names in the glossary, and the server does too', () => {
    const strays = sourceFiles().flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(/\b(en|zh|tw|id):\s*(['"`])(.*?)\2/g)]
        .filter(([, language, , text]) => FORMER_NAMES[language as Language].test(text))
        .map(([wording]) => `${wording} in ${file}`),
    );
    expect(strays).toEqual([]);
  });

  it('have texts for each start of a key that a screen completes with an id', () => {
    const families = sourceFiles().flatMap((file) => familiesBuiltIn(readFileSync(file, 'utf8')));
    expect(families.length).toBeGreaterThan(5);
    expect(families.filter((family) => !entries.some(([key]) => key.startsWith(family)))).toEqual([]);
  });

  it('hold every key that the sources name', () => {
    const missing = sourceFiles()
      .filter((file) => !/i18n[\\/]spare/.test(file))
      .flatMap((file) =>
        keysNamedIn(readFileSync(file, 'utf8'))
          .filter((key) => !hasText(key))
          .map((key) => `${key} in ${file}`),
      );
    expect(missing).toEqual([]);
  });

  it('have no success for a toast that goodNews.ts lacks', () => {
    const said = sourceFiles().flatMap((file) => [
      ...readFileSync(file, 'utf8').matchAll(/Toast\.show\(i18n\.t\('(\w+)'/g),
    ]);
    const successes = said.map(([, key]) => key).filter((key) => translate('zh', key).endsWith('成功'));
    expect(successes.length).toBeGreaterThan(5);
    expect(successes.filter((key) => !GOOD_NEWS.includes(key))).toEqual([]);
  });
});

it.each([
  ['UNLOCK_TIP', { 1: 3, 2: 0 }, 'Clear Stage 3-0 to unlock'],
  ['UNLOCK_TIP', { 2: 5, 9: 1 }, 'Clear Stage %{1}-5 to unlock'],
  ['UNLOCK_TIP', { 1: '%{2}$&', 2: 5 }, 'Clear Stage %{2}$&-5 to unlock'],
  ['UNLOCK_TIP', { 1: () => 'x', 2: 5 }, 'Clear Stage x-5 to unlock'],
  ['LOGIN_1', undefined, ''],
  ['constructor', undefined, 'en.constructor'],
])('looks up %s with %j', (key, values, text) => {
  expect(translate('en', key, values)).toBe(text);
});
