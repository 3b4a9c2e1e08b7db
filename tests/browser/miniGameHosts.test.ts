/** Inside the packages for QQ and ByteDance, somebody watches a video, types, asks the customer service, and pays. */
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import { markAsSeen } from '#server/player/presets';
import { buildMiniGame } from './harness/miniGame';
import { play } from './harness/play';

const WEEK_SECONDS = 7 * 24 * 3600;

test.each([
  ['qq', 'ios'],
  ['tt', 'android'],
])('inside %s on %s, a video and a payment that is reported twice count once', async (edition, os) => {
  await buildMiniGame(join(process.env.TEST_CLIENT_BUILD as string, edition), edition);
  const game = await play({ path: `${edition}/`, host: { edition, os }, preset: 'day3', setUp: markAsSeen });
  const answer = (name: string) => game.page.getByRole('button', { name, exact: true }).click();
  if (edition === 'qq') await game.tap('UserAgreeView/agree');

  await game.tap('BattleView/chest');
  await game.tap('quick');
  await game.tap('byVideo');
  await answer('Watch it');
  await game.tap('CommonRewardView/anywhere');
  await game.tap('OnhookView/close');

  if (edition === 'tt') {
    await game.tap('MenuNode/player');
    // The app replaces forbidden words. The player sees that before he sends them.
    await game.tap('SettingView/codeBtn');
    await game.type('SettingCodeView/field', '坏话 12');
    await game.tap('SettingCodeView/confirm');
    await game.see('SettingCodeView/field', '** 12');
    expect(game.site.line.count(endpoints.redeem_get_reward)).toBe(0);
    await game.tap('SettingCodeView/close');
    await game.tap('SettingView/btnCustom');
    await answer('Contact');
    await answer('Back');
    await game.tap('SettingCustomerView/close');
    await game.tap('SettingView/close');
  }

  await game.tap('vipNode');
  await game.tap('VipView/week');
  await answer('Pay, and say so twice');
  if (edition === 'qq') {
    // The player pays in a browser, and comes back.
    await game.tap('CommonTipView/confirm');
    await game.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  }
  await game.until(() => game.player.orders[0].isDelivered);
  await game.calm();

  expect(game.site.line.count(endpoints.hangup_rewards_quick_got)).toBe(1);
  expect(await game.page.evaluate(() => window.game.Data.VipData.v)).toBeGreaterThan(WEEK_SECONDS - 60);
  expect(game.records.vip?.v).toBeLessThanOrEqual(WEEK_SECONDS);
  expect(game.problems).toEqual([]);
});
