/** Plays from the hub through a search and a win to a promotion, its reward, the season's end and a lost defence. */
import { expect, test } from 'vitest';
import { arenaRankRewards } from '#config/arena';
import { Const } from '#game/data/Const';
import type { ArenaOffer, ArenaScores } from '#game/data/records';
import { seasonAt } from '#server/features/arena/state';
import { TestClient } from '#server/testing/TestClient';
import { wonLog } from '#server/testing/wonLog';
import { play } from './harness/play';

test('a win brings a badge and its reward, and the season ends with a mail', async () => {
  const game = await play({ preset: 'day3' });
  const { server } = game.site;
  const nextSeason = () => game.site.passTime((seasonAt(server.now()).nextAt - server.now()) / 1000 + 8 * 3600);
  const edit = async (change: Parameters<typeof server.edit>[1]) => {
    server.edit('tester', change);
    await game.page.evaluate(() => window.game.Http._ins.refetchState());
    await game.calm();
  };
  const enter = async () => {
    await game.tap('PKView/arena');
    await game.see('ArenaBadgeUpView/newSeason');
    await game.tap('ArenaBadgeUpView/anywhere');
  };
  nextSeason();
  await game.tap('btn_pk');
  await enter();
  await game.until(() => game.player.clientData[Const.ARENA_ACTIVITY_BADGE_RECORD] === 1);

  await game.tap('ArenaMainView/challenge');
  await game.see('ArenaEnemyView/fight');
  await edit((player) => {
    player.level += 40;
    Object.assign(player.arena, { score: arenaRankRewards[1].fraction - 1, bestBadge: 1, claimed: [] });
  });
  await game.tap('ArenaEnemyView/fight');
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('won/confirm'));
  await game.tap('won/confirm');
  await game.see('ArenaBadgeUpView/badgeName', 'Seeker');
  await game.tap('ArenaBadgeUpView/anywhere');
  await game.see('ArenaMainView/badgeName', 'Seeker');

  await game.tap('ArenaMainView/rewards');
  await game.tap('badge2/claim');
  await game.tap('CommonRewardView/anywhere');
  await game.tap('ArenaRewardView/close');
  await game.gone('ArenaMainView/rewards/red');
  await game.tap('ArenaMainView/back');

  const seasonMails = () =>
    game.player.mailbox.mails.filter(({ title }) => JSON.stringify(title).includes('Season Rewards')).length;
  const before = seasonMails();
  nextSeason();
  await enter();
  await game.see('own/score', '1000');
  expect(seasonMails()).toBe(before + 1);
  expect(game.problems).toEqual([]);
});

test('a defeat by another account shows at the next visit: points, dot and record', async () => {
  const game = await play({ preset: 'day3', setUp: ({ arena }) => Object.assign(arena, { hasNewRecord: false }) });
  await game.tap('btn_pk');
  await game.tap('PKView/arena');
  await game.see('own/score');
  await game.gone('ArenaMainView/record/red');

  const bob = new TestClient({ preset: 'day3' }, 'bob', { server: game.site.server, serverLog: [], clock: { now: 0 } });
  bob.edit(({ goods }) => Object.assign(goods, { gold: 1e12 }));
  let offer = bob.call<ArenaOffer>('arena_fight_show');
  for (let tries = 0; tries < 99 && offer.enemyPlayer.name !== game.player.name; tries++) {
    offer = bob.call<ArenaOffer>('arena_fight_refresh');
  }
  bob.call('arena_fight_cost');
  game.site.passTime(60);
  const report = { win: true, bld: {}, ebd: {}, check: wonLog(offer.enemyHeroes.heroes) };
  const { opponentPreScore, opponentGotScore } = bob.call<ArenaScores>('arena_fight_end', report);
  expect(opponentGotScore).toBeLessThan(0);

  await game.tap('ArenaMainView/back');
  await game.tap('PKView/arena');
  await game.see('ArenaMainView/record/red');
  await game.see('own/score', String(opponentPreScore + opponentGotScore));
  await game.tap('ArenaMainView/record');
  await game.see('fight1/name', bob.player.name);
  await game.see('fight1/points', String(opponentGotScore));
  expect(game.problems).toEqual([]);
});
