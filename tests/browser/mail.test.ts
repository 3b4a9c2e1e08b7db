/** Plays from the notices that open by themselves to an emptied mailbox. */
import { expect, test } from 'vitest';
import { sendMail } from '#server/player/mail';
import { play } from './harness/play';
import { START_TIME } from './harness/site';

test('the notices are read, the goods of three mails are paid once, and an unread mail survives deleting', async () => {
  const game = await play({
    preset: 'day1',
    setUp(player) {
      player.noticeSeen = 0;
      for (const rewards of [undefined, { diamond: 1 }, { diamond: 10 }, { diamond: 100 }]) {
        sendMail(player, { title: '<b>Sheep</b>', content: 'Sorry about that.', rewards }, START_TIME);
      }
    },
  });
  const before = game.player.goods.diamond;
  await game.see('MailView/notice');
  await game.tap('MailView/back');
  await game.tap('rightArrowNode');
  await game.tap('btnMail');
  await game.see('mail2/title', '<b>Sheep</b>');
  await game.tap('mail2');
  await game.tap('MailContentView/claim');
  await game.tap('CommonRewardView/anywhere');
  await game.see('mail2/read');

  await game.tap('claimAll');
  await game.tap('CommonRewardView/anywhere');
  await game.tap('deleteAll');
  await game.tap('CommonTipView/confirm');
  await game.gone('mail4');
  await game.tap('mail1');
  await game.tap('MailContentView/confirm');
  await game.gone('mailTab/red');
  expect(game.player.goods.diamond - before).toBe(111);
  expect(game.problems).toEqual([]);
});
