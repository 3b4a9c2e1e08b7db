import { expect, test } from 'vitest';
import { play } from './harness/play';

test('a code pays for a new name, and another zone has a role of its own', async () => {
  const game = await play({ preset: 'day3', setUp: (player) => Object.assign(player.goods, { diamond: 0 }) });
  const { uid } = game.player;
  await game.see('UserIdView/idLab', `${uid} | v3.0.6`);
  await game.tap('MenuNode/player');
  await game.tap('SettingView/agreement');
  await game.tap('PrivacyView/close');

  await game.tapBoth('SettingView/music', 'SettingView/effect');
  for (const option of ['music', 'effect']) await game.see(`${option}/switch_off`);

  await game.tap('codeBtn');
  await game.type('field', 'naptime');
  await game.tap('SettingCodeView/confirm');
  await game.tap('CommonRewardView/anywhere');
  await game.tap('SettingCodeView/close');

  await game.tap('changeNameBtn');
  // The last word is still being composed, and so the field shows all of it. Only 16 letters count.
  await game.type('field', 'Lord of the Dragons');
  await game.tap('SettingNameView/confirm');
  await game.see('SettingNameView/field', 'Lord of the Drag');
  expect(game.player.name).toBe('tester');
  await game.type('field', '<b>A&B</b>');
  await game.tap('SettingNameView/confirm');
  await game.see('SettingView/name', '<b>A&B</b>');
  expect(game.player.goods.diamond).toBe(100);

  await game.tap('btnServer');
  await game.tap('zone24');
  await game.tap('CommonTipView/confirm');
  await game.gone('SettingView');
  await game.see('UserIdView/idLab');
  expect([game.player.zone, await game.text('UserIdView/idLab')]).toEqual([24, `${game.player.uid} | v3.0.6`]);
  expect(game.problems).toEqual([]);
});
