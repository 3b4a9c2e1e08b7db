/** A day of quests and the sign-in, by taps. */
import { expect, test } from 'vitest';
import { addDeed } from '#server/player/deeds';
import { play } from './harness/play';

test('a quest is done through its button "Go", claimed and its box opened; the next day quests and sign-in are new', async () => {
  const game = await play({ preset: 'guided' });
  game.site.server.edit('tester', (player) => addDeed(player, 'idleClaim'));
  const take = async (button: string) => {
    await game.tap(button);
    await game.tap('CommonRewardView/anywhere');
    await game.gone('CommonRewardView');
  };
  const claimQuest = async () => {
    await game.tap('btnTask');
    await game.tap('TaskView/claim');
  };
  await game.tap('signBtn');
  await take('SignView/claim');
  await game.see('SignView/signed');
  await game.tap('SignView/close');

  game.site.passTime(600);
  await claimQuest();
  await game.see('TaskView/score', '10');
  await game.tap('quest2/go');
  await game.tap('OnhookView/collect');
  await game.gone('OnhookView');
  await claimQuest();
  await game.see('TaskView/score', '20');
  await take('box1');
  expect(game.player.quests.day).toEqual({ quests: [1, 2], boxes: 1 });
  await game.tap('TaskView/back');

  game.site.passTime(24 * 3600);
  await game.tap('btnTask');
  await game.see('TaskView/score', '0');
  await game.tap('TaskView/back');
  await game.see('signBtn/red');
  await game.tap('signBtn');
  await game.tap('SignView/claim');
  await game.see('ShopHighQView/name', 'Sanguine Count');
  expect(game.player.signIn.taken).toBe(2);
  expect(game.problems).toEqual([]);
});
