/** Reads all tables and follows each reference, from row to row and to text keys. */
import { describe, expect, test } from 'vitest';
import { SPECIEL_BOSS } from '#game/data/Const';
import { type RewardColumns, Track } from '#game/data/tables';
import { hasText } from '#game/i18n/tables';
import { rewardsOfRow } from '#game/rules/rewards';
import { eventBossRows } from './eventBosses';
import { heroRows } from './heroes';
import { idleProduction } from './idle';
import { configFile as file } from './index';
import { START } from './start';
import { worthOf } from './worth';

const TEXT_FIELDS = [
  'name',
  'occupation',
  'duty',
  'describe',
  'description',
  'des',
  'key',
  'mapName',
  'talentName',
  'talentDec',
  'talentUpgradeDec',
];

/** Columns whose words are attributes, pictures or kinds, and need no row or text. */
const OWN_WORDS =
  /attribute|^(animation|hitEffect|(buff|bullet)Res|pet(Cartoon|Effect)|icon|(picture|event|prop|display)Type|theme|action)$/i;

const tracks = {
  [Track.Normal]: file.barrierConfig,
  [Track.Hard]: file.hardBarriers,
  [Track.Nightmare]: file.nightBarriers,
};
const stages = Object.values(tracks).flat();
const allRows = Object.values(file).flatMap((table): object[] => (Array.isArray(table) ? table : []));
/** Rows whose icon names goods. Those of VIP's benefits and the abyss's buffs don't, and a number is a badge. */
const iconRows = allRows.filter(
  (row) => !('privilegeSort' in row || 'additionHero' in row) && typeof Reflect.get(row, 'icon') !== 'number',
);
const column = (rows: object[], field: string): unknown[] => rows.flatMap((row) => Reflect.get(row, field) ?? []);
const columns = (fields: string[]) => fields.flatMap((field) => column(allRows, field));

describe('references', () => {
  test.each([
    ['enemies', column(stages, 'heroId'), column(file.heroDetails, 'uuid')],
    ['starting heroes', START.troop, column(heroRows, 'uuid')],
    ['heroes who are shown on an artifact', column(file.artifactSkills, 'heroId'), column(heroRows, 'uuid')],
    ['bullets', column(file.heroDetails, 'bulletType'), column(file.heroBullets, 'bulletType')],
    ['skills', column(file.heroDetails, 'talentType'), column(file.heroSkills, 'talentType')],
    ['initial stars', column(file.heroDetails, 'quality'), column(file.heroInitialStars, 'id')],
    ['stars', columns(['heroStar', 'star']), column(file.heroStarUp, 'level')],
    ['camps', column(file.heroDetails, 'campsite'), column(file.campAdds, 'campsiteType')],
    ['attributes', columns(['campsiteAttribute', 'trammelsAttribute']), column(file.attrs, 'addAttributes')],
    [
      'goods',
      columns(['rewardType', 'goodsType', 'nowProp', 'nextProp', 'upgradeProp']),
      column(file.goodTools, 'type'),
    ],
    ['icons', column(iconRows, 'icon'), column(file.goodTools, 'type')],
    ['levels', columns(['teamLevel', 'teamGrade']), column(file.teamGrades, 'level')],
    ['stages', [file.constConfig.battleAccelerate, file.constConfig.automaticBattle], column(file.barrierConfig, 'id')],
  ])('%s have their rows', (_, named, known) => {
    expect(named.length).toBeGreaterThan(0);
    expect(named.filter((id) => id !== 0 && !known.includes(id))).toEqual([]);
  });

  test('every text key has a wording', () => {
    expect(columns(TEXT_FIELDS).filter((key) => typeof key === 'string' && key !== '' && !hasText(key))).toEqual([]);
  });

  /** A player can look up the skills of heroes and of the guild's bosses. Other monsters' skills need no texts. */
  test('every skill that a player can look up is described', () => {
    const described = [...heroRows, ...eventBossRows.filter(({ uuid }) => uuid in SPECIEL_BOSS)];
    const skills = file.heroSkills.filter((row) => described.some(({ talentType }) => talentType === row.talentType));
    expect(skills.length).toBeGreaterThan(described.length);
    expect(skills.filter(({ talentName, talentDec }) => !talentName || !talentDec)).toEqual([]);
  });

  test('every text of a row names goods, a wording, an attribute or a product', () => {
    const known = [
      column(file.goodTools, 'type'),
      column(file.attrs, 'addAttributes'),
      column(file.commodities, 'productKey'),
    ];
    const names = new Set(known.flat());
    /** All words in a value. Of a reward such as `{ diamond: 5 }` these are the keys. */
    const textsIn = (value: unknown): string[] => {
      if (typeof value === 'string') return [value];
      return value instanceof Object ? (Array.isArray(value) ? value.flatMap(textsIn) : Object.keys(value)) : [];
    };
    const unknown = Object.entries(file).flatMap(([table, rows]) =>
      (Array.isArray(rows) ? rows : []).flatMap((row: object) =>
        Object.entries(row)
          .filter(([field]) => !OWN_WORDS.test(field))
          .flatMap(([field, value]) =>
            textsIn(value)
              .filter((text) => !names.has(text) && !/^[\d.:%]*$/.test(text) && !hasText(text))
              .map((text) => `${table}.${field}: ${text}`),
          ),
      ),
    );
    expect([...new Set(unknown)]).toEqual([]);
  });

  test('the configuration survives JSON, and no reward is empty', () => {
    expect(JSON.parse(JSON.stringify(file))).toStrictEqual(file);
    expect(columns(['rewardNum']).filter((count) => !Number.isInteger(count) || Number(count) < 1)).toEqual([]);
  });

  test('no rank is left out of the rewards for a ranking, and none pays less than the rank behind it', () => {
    const tables = Object.values(file).flatMap((rows) => (Array.isArray(rows) ? [rows as RewardColumns[]] : []));
    const rankings = tables.flatMap((rows) => {
      const ranks = Object.keys(rows[0] ?? {}).find((field) => /ranking$/i.test(field));
      return ranks
        ? [rows.map((row) => ({ ranks: [Reflect.get(row, ranks)].flat(), worth: worthOf(rewardsOfRow(row)) }))]
        : [];
    });
    expect(rankings.length).toBeGreaterThan(6);
    for (const rows of rankings) {
      for (const [index, { ranks, worth }] of rows.entries()) {
        // Rank 1 begins a list. The league's table has one list for each division.
        if (ranks[0] === 1) continue;
        expect(ranks[0]).toBe(Number(rows[index - 1].ranks.at(-1)) + 1);
        expect(worth).toBeLessThanOrEqual(rows[index - 1].worth);
      }
    }
  });

  test('every chapter has an idle preview and earns more than the one before', () => {
    const chapters = Object.entries(tracks).flatMap(([track, rows]) =>
      [...new Set(rows.map((row) => row.map))].map((map) => [Number(track), map]),
    );
    expect(file.hangupFrontShows.map((row) => row.copyType)).toEqual(chapters);
    const gold = chapters.map(([track, map]) => idleProduction(track, map).gold);
    expect(gold.filter((rate, index) => rate <= gold[index - 1])).toEqual([]);
  });

  test('the button "Next", which keeps the troop, is not offered after a win that brings a new hero', () => {
    const gifts = file.barrierConfig.filter(({ rewardType }) => rewardType.some((key) => key.startsWith('hero_')));
    expect(gifts.filter(({ id }) => id >= file.constConfig.continuityBattle)).toEqual([]);
  });
});

describe('what fights rely on', () => {
  test('a unit shoots exactly when it has a range, and its shots reach that far', () => {
    for (const { name, attackRange, bulletType } of file.heroDetails) {
      const bullet = file.heroBullets.find((row) => row.bulletType === bulletType);
      expect(Boolean(bullet), name).toBe(attackRange > file.constConfig.remoteAttack);
      expect(bullet?.bulletRange ?? 0, name).toBeGreaterThanOrEqual(attackRange);
    }
  });
});
