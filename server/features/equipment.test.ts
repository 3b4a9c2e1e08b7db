import { expect, test } from 'vitest';
import { equipmentOf, equipUpgrade } from '#config/equipment';
import { configFile } from '#config/index';
import { EQUIPMENT_LEVELS } from '#config/unlocks';
import { priceOf } from '#game/rules/equipment';
import { levelledSkill } from '#game/rules/skillRows';
import { deedsEver } from '../player/deeds';
import { sumOf } from '../player/goods';
import { TestClient } from '../testing/TestClient';

const HERO = 402;
const MAGE = 4;
/** The irons that raise one piece from +0 to its top level. */
const IRONS = sumOf(...equipUpgrade.map((step) => priceOf(step, MAGE)));
const WEAPON = { opt: 2, hero: HERO, pos: 1 };

function clientWith(goods: Record<string, number>, level = EQUIPMENT_LEVELS[0]) {
  const client = new TestClient();
  client.edit((player) => Object.assign(player, { level, goods: { ...goods } }));
  return client;
}
const heroOf = (client: TestClient) => client.records.heroes.filter(({ uuid }) => uuid === HERO)[0];

test('a level-up that opens a slot names the slot, and every hero wears its piece', () => {
  const client = clientWith({ gold: 1e6, exp: 1e6 }, EQUIPMENT_LEVELS[1] - 2);
  expect(client.call('hero_new_levelUp').pos).toBe(0);
  expect(client.call('hero_new_levelUp').pos).toBe(2);
  for (const { equip } of client.records.heroes) expect(equip.map(({ status }) => status)).toEqual([1, 1, -1, -1]);
});

test("a piece is enhanced to its top level with all kinds of iron, which raises its owner's power and skill", () => {
  const client = clientWith(IRONS);
  const skillOf = () => {
    const equipLevels = Object.fromEntries(heroOf(client).equip.map(({ pos, level }) => [pos, level]));
    const { talentType } = configFile.heroDetails.filter(({ uuid }) => uuid === HERO)[0];
    return (
      levelledSkill(configFile.heroSkills, talentType, { level: 1, equipLevels, artifactSkill: 0 })?.info
        .talentNum[0] ?? 0
    );
  };
  const skillBefore = skillOf();
  for (let level = 1; level <= 40; level++) {
    const { power } = heroOf(client);
    client.call('hero_new_equip', WEAPON);
    expect(heroOf(client).power).toBeGreaterThan(power);
  }
  expect(heroOf(client).equip[0]).toMatchObject({ level: 40, full: 1, dot: 0 });
  expect(skillOf()).toBeGreaterThan(skillBefore);
  expect(client.player.goods).toEqual({ blue: 0, purple: 0, yellow: 0, super4: 0 });
  expect(deedsEver(client.player, 'equipUp')).toBe(40);
  expect(client.send('hero_new_equip', WEAPON).errmsg).toMatch(/Max Level/);
});

test('irons light a red dot only for heroes of the main troop', () => {
  const client = clientWith(IRONS);
  const dotWhileFielded = (hero: number) => {
    client.edit((player) => Object.assign(player, { troop: [hero, 0, 0, 0, 0] }));
    return heroOf(client).equip[0].dot;
  };
  const other = client.player.heroes.find(({ uuid }) => uuid !== HERO)?.uuid ?? 0;
  expect([HERO, other].map(dotWhileFielded)).toEqual([1, 0]);
});

test('a reset gives back all that was paid, whatever the prices are now, and only once', () => {
  const next = priceOf(equipUpgrade[12], MAGE);
  const client = clientWith(sumOf(next, { diamond: 40, yellow: 5 }));
  client.edit((player) => {
    player.equipment[equipmentOf(HERO)[0].equipId] = { level: 12, spent: { blue: 7, purple: 1 } };
  });
  client.call('hero_new_equip', WEAPON);
  const others = { blue: 7, purple: 1, yellow: 5, super1: 0, super2: 0, super3: 0, super4: 0, diamond: 20 };
  const totals = sumOf(next, others);
  expect(client.call('hero_new_equip_reset', WEAPON)).toMatchObject(totals);
  expect(heroOf(client).equip[0].level).toBe(0);
  expect(client.send('hero_new_equip_reset', WEAPON).errmsg).toMatch(/not been enhanced/);
});

test.each([
  ['a locked slot', { blue: 9 }, { pos: 2 }, /not unlocked/],
  ["somebody else's hero", { blue: 9 }, { hero: 105 }, /not have/],
  ['the wrong iron', { purple: 9 }, {}, /Not enough/],
])('refuses %s', (_, goods, fields, message) => {
  expect(clientWith(goods).send('hero_new_equip', { ...WEAPON, ...fields }).errmsg).toMatch(message);
});
