import { expect, test } from 'vitest';
import { tables } from '#config/index';
import { par } from '#config/par';
import type { FightSides } from '#game/battle/rules/contract';
import { simulateFight } from '#game/battle/rules/simulateFight';
import type { Side } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import type { Handlers } from '../core/Feature';
import { charge } from '../player/goods';
import { postMail } from '../player/mail';
import { powerOf, powerWithPet } from '../player/troops';
import { TestClient } from '../testing/TestClient';
import { cardOf, sideOfOther, troopFields, zoneOfPlayer } from './cards';
import { LAST_RANK } from './Ranking';
import { RIVALS, rivalsNear, teamsOf } from './rivals';

const raid: Handlers = {
  shop_buy(call) {
    const { player, form, world } = call;
    (world.get('testPot', 1) ?? world.put('testPot', 1, { gold: 0 })).gold++;
    world.ranking('raids').set(player.uid, form.int('price'));
    postMail(call, form.int('victim'), { title: 'Raided', content: '' });
    charge(player, { gold: form.int('price') });
  },
};

test('documents, scores and letters are saved if the request succeeds, and dropped if it is refused', () => {
  const ann = new TestClient({ features: [raid] });
  const bob = ann.another('bob');
  const victim = bob.player.uid;
  for (const price of [1, 2]) ann.call('shop_buy', { victim, price });
  expect(ann.send('shop_buy', { victim, price: 1e9 }).errcode).toBe(ErrorCode.Refused);

  bob.logIn();
  bob.logIn();
  expect(bob.player.mailbox.mails).toMatchObject([{ id: 2, title: 'Raided', at: ann.now }, { id: 1 }]);
  ann.edit(({ uid }, { world }) => {
    expect([world.some('testPot', 5), world.ranking('raids').scoreOf(uid)]).toEqual([[{ gold: 2 }], 2]);
  });
});

test('real and computer players stand in one list, and a rank is the place in it', () => {
  const client = new TestClient();
  const scores = ({ d }: { d: number }) => (d > 200 && d < 240 ? d : undefined);
  for (const [index, score] of [230, 300, 230, 1, 230].entries()) {
    client.passTime(1);
    client.edit((_, { world }) => world.ranking('tower').set(9 - index, score));
  }
  // A player who reaches the same score once more keeps the place.
  client.edit((_, { world }) => world.ranking('tower').set(9, 230));
  client.edit((_, { world }) => {
    const ranking = world.ranking('tower', scores);
    const list = ranking.top(100);
    expect(list.filter(({ uid }) => uid < 10).map(({ uid }) => uid)).toEqual([8, 9, 7, 5, 6]);
    expect(list.map(({ uid }) => ranking.rankOf(uid))).toEqual(list.map((_, index) => index + 1));
    expect(ranking.near(290, 2).map(({ score }) => score)).toEqual([300, 239]);
    for (let uid = 5000; uid < 5000 + LAST_RANK; uid++) ranking.set(uid, 2);
    expect([ranking.rankOf(6), ranking.rankOf(4)]).toEqual([undefined, undefined]);
  });
});

test('every computer player has its own name and three full teams of the planned power, and everybody finds equals', () => {
  expect(new Set(RIVALS.map(({ name }) => name)).size).toBe(300);
  for (const rival of RIVALS) {
    const teams = teamsOf(rival);
    expect(new Set(teams.flatMap(({ troop }) => troop.filter(Boolean))).size).toBe(15);
    for (const { heroes } of teams) expect(Math.abs(powerOf(heroes) / par(rival.d) - 0.975)).toBeLessThan(0.13);
  }
  for (const power of [1, par(17), par(240), 1e12]) expect(rivalsNear(power, 3).length).toBeGreaterThanOrEqual(3);
});

test('the equipment of computer players is shown, but changes no fight', () => {
  const [mine, other] = teamsOf(RIVALS[299]);
  expect(troopFields(mine.heroes).troop[0].equip.every((level) => level > 10)).toBe(true);
  const undressed = (side: Side) => ({ ...side, heroes: side.heroes.map((hero) => ({ ...hero, equip: [] })) });
  const fight = (sides: FightSides) => simulateFight(sides, tables, 1);
  expect(fight({ mine, other })).toEqual(fight({ mine: undressed(mine), other: undressed(other) }));
});

test("a player's card follows the account, and shows the side that others will fight", () => {
  const ann = new TestClient();
  const bob = ann.another('bob', 'day1');
  // Two pieces are worn, and were never enhanced.
  bob.edit((player) => Object.assign(player, { equipment: {} }));
  bob.call('hero_new_levelUp');
  ann.edit((_, { world }) => {
    expect(cardOf(world, bob.player.uid)).toMatchObject({ name: 'bob', level: bob.player.level, d: 30 });
    for (const uid of [bob.player.uid, RIVALS[40].uid]) {
      const side = sideOfOther(world, uid) ?? expect.unreachable();
      expect(cardOf(world, uid)?.power).toBe(powerWithPet(side));
    }
    expect(cardOf(world, bob.player.uid)?.troop[0].equip).toEqual([1, 1, 0, 0]);
    expect([cardOf(world, 5), sideOfOther(world, 5)]).toEqual([undefined, undefined]);
  });
});

test("a player's zone comes from the card, or from the account if the card of an older save lacks it", () => {
  const ann = new TestClient();
  const bob = ann.another('bob');
  bob.call('zone_choose', { id: 2 });
  bob.logIn();
  ann.edit((_, { world }) => {
    const card = cardOf(world, bob.player.uid) ?? expect.unreachable();
    expect([card.zone, zoneOfPlayer(world, bob.player.uid)]).toEqual([2, 2]);
    delete card.zone;
    expect(zoneOfPlayer(world, bob.player.uid)).toBe(2);
  });
});
