import { expect, test } from 'vitest';
import { IDLE, idleProduction } from '#config/idle';
import { START } from '#config/start';
import { Track } from '#game/data/tables';
import { ServerMsg } from '#game/network/ServerMsg';
import { play } from './harness/play';

const HOURLY = idleProduction(Track.Normal, 1);

test('patrol rewards are paid once, whatever the taps, the line and a reload do', async () => {
  const game = await play();
  await game.see('MenuNode/gold', String(START.gold));
  await game.shot('main/MenuNode');

  game.site.passTime(5 * 3600);
  await game.tap('BattleView/chest');
  await game.see('OnhookView/time', /^05:0/);
  await game.see('earned');
  await game.shot('main/OnhookView');
  await game.tap('preview');
  await game.see('next/find');
  await game.shot('main/OnhookPreviewView');
  await game.tap('OnhookPreviewView/veil');

  await game.tap('quick');
  await game.see('byDiamonds', String(IDLE.quickPrices[0]));
  await game.shot('main/OnhookTipQuickView');
  game.site.line.next(ServerMsg.hangup_rewards_quick_got, 'cutAnswer');
  await game.tap('byDiamonds', 2);
  await game.tap('CommonRewardView/anywhere');
  await game.see('MenuNode/gold', String(START.gold + HOURLY.gold * IDLE.quickHours));
  await game.see('MenuNode/diamond', String(START.diamond - IDLE.quickPrices[0]));

  // The server pays, and the page is gone before it hears of it.
  const before = game.player.goods.gold;
  game.site.line.next(ServerMsg.hangup_rewards_got, 'silence');
  await game.tap('collect', 2);
  await game.until(() => game.player.goods.gold > before);
  await game.reload();
  await game.see('MenuNode/gold', String(game.player.goods.gold));
  expect(Math.round((game.player.goods.gold - before) / HOURLY.gold)).toBe(5);

  await game.tap('BattleView/chest');
  await game.see('OnhookView/time', /^00:0/);
  await game.shot('main/OnhookView-empty');
  await game.tap('OnhookView/close');
  await game.tap('MenuNode/btn_card');
  await game.see('HeroView');
  await game.gone('BattleView');
  await game.shot('main/MenuNode-hero');
  expect(game.problems).toEqual([]);
});
