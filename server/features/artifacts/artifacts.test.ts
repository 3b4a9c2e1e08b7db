import { expect, test } from 'vitest';
import type { BackpackRecord } from '#game/data/records';
import { grant } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';

const [FIGHTER, MAGE] = [102, 402];
/** The uuids of the artifacts that `owner` grants, in this order. */
const [RARE, SPARE, MYTHIC] = [1, 2, 3];

function owner() {
  const client = new TestClient();
  client.edit((player) => {
    Object.assign(player, { level: 35, goods: { gold: 10_000, dust1: 20, dust2: 100 } });
    grant(player, { special1: 2, special4: 1 });
  });
  return Object.assign(client, {
    put: (heroId: number, artifactId: number) => client.call('artifact_put', { heroId, artifactId }),
    feed: (dust: number[], artifacts: number[] = []) =>
      client.send('artifact_upgrade', { artifactId: RARE, dust, artifacts }),
    wearers: () => client.player.artifacts.owned.map(({ hero }) => hero),
    hero: (id: number) => client.records.heroes.filter(({ uuid }) => uuid === id)[0],
  });
}

test('the bag shows each granted artifact, as new until it is looked at', () => {
  const client = owner();
  client.call('artifact_new', { id: SPARE });
  const { backpack } = client.call<{ backpack: BackpackRecord }>('backpack_show');
  expect(backpack).toMatchObject({ newArtifacts: [RARE, MYTHIC], artifactDot: 1, boxes: [] });
  expect(backpack.specials.map(({ randAttrs, randSkill }) => [randAttrs.length, randSkill > 0])).toEqual([
    [0, false],
    [0, false],
    [2, true],
  ]);
});

test('an artifact is worn, moved to a hero who gives up its own, and taken off', () => {
  const client = owner();
  const bare = client.hero(FIGHTER).power;
  client.put(FIGHTER, MYTHIC);
  client.put(MAGE, RARE);
  expect(client.hero(FIGHTER).power).toBeGreaterThan(bare);
  expect(client.hero(FIGHTER)).toMatchObject({
    artifact: MYTHIC,
    artifactSkill: client.player.artifacts.owned[2].randSkill,
  });
  client.put(MAGE, MYTHIC);
  expect(client.wearers()).toEqual([0, 0, MAGE]);
  expect(client.hero(FIGHTER)).toMatchObject({ power: bare, artifact: 0, artifactSkill: 0 });
  client.put(MAGE, MYTHIC);
  expect(client.wearers()).toEqual([0, 0, 0]);
});

test('feeding uses up its materials and strengthens the wearer', () => {
  const client = owner();
  client.put(FIGHTER, RARE);
  const { power } = client.hero(FIGHTER);
  client.edit(({ artifacts }) => Object.assign(artifacts.owned[1], { exp: 20 }));
  // 30 + 50 + 80 + 16 experience; the levels cost 25, 50 and 75.
  client.feed([3, 1], [SPARE]);
  expect(client.player.artifacts.owned).toMatchObject([{ level: 3, exp: 26 }, { uuid: MYTHIC }]);
  expect(client.player.goods).toMatchObject({ gold: 10_000 - 176 * 5, dust1: 17, dust2: 99 });
  expect(client.hero(FIGHTER).power).toBeGreaterThan(power);
});

test('experience beyond the top level costs no gold and comes back as dust', () => {
  const client = owner();
  // The highest level is 1375 experience away.
  client.feed([0, 31]);
  expect(client.player.artifacts.owned[0]).toMatchObject({ level: 10, exp: 0 });
  expect(client.player.goods).toMatchObject({ gold: 10_000 - 1375 * 5, dust1: 22, dust2: 72 });
  expect(client.feed([1, 0]).errmsg).toMatch(/max level/);
});

test.each([
  ['itself', [0, 0], [RARE]],
  ['a worn one', [0, 0], [MYTHIC]],
  ['one twice', [0, 0], [SPARE, SPARE]],
  ['one that is not owned', [0, 0], [9]],
  ['more dust than there is', [21, 0], []],
  ['nothing', [0, 0], []],
])('an artifact cannot be fed %s', (_, dust, artifacts) => {
  const client = owner();
  client.put(MAGE, MYTHIC);
  const before = client.player;
  expect(client.feed(dust, artifacts).errcode).not.toBe(0);
  expect([client.player.artifacts, client.player.goods]).toEqual([before.artifacts, before.goods]);
});
