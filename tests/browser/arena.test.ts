/** From the hub through a search and a win to a promotion, its reward, and the end of the season. */
import { expect, test } from 'vitest';
import { arenaRankRewards } from '#config/arena';
import { Const } from '#game/data/Const';
import { seasonAt } from '#server/features/arena/state';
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
