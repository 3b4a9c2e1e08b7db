/** Plays from the hub through the choice of a mode, a sweep, a revival and the last floors to the final box. */
import { expect, test } from 'vitest';
import { SWEEP_TO_FLOOR } from '#config/abyss';
import { play } from './harness/play';
import { fightResult } from './steps';

test('the abyss is swept, fought with a revived hero, and cleared', async () => {
  const game = await play({ preset: 'day8', setUp: ({ goods }) => Object.assign(goods, { vipExp: 1000 }) });
  await game.tap('btn_active');
  await game.tap('ActivityView/abyss');
  await game.tap('AbyssDiffSelView/normal');
  await game.tap('CommonTipView/confirm');
  await game.tap('AbyssView/sweep');
  await game.tap('CommonTipView/confirm');
  await game.tap('CommonRewardView/anywhere');

  // Of all boxes only one is left, and the other floors have guards who cannot win.
  const [fallen] = game.player.troop;
  game.site.server.edit('tester', ({ abyss }) => {
    Object.assign(abyss, { distance: 20, blood: { [fallen]: 0 }, sweepOffers: { 3: abyss.sweepOffers[3] } });
  });
  await game.page.evaluate(() => window.game.Http._ins.refetchState());
  await game.tap('AbyssView/heroes');
  await game.tap(`hero${fallen}`);
  await game.tap('AbyssHeroReviveView/confirm');
  await game.gone('AbyssHeroReviveView');
  await game.tap('AbyssHeroView/back');
  await game.tap('sweepBox3');
  await game.tap('card1');

  for (const y of [600, 300]) await game.drag('AbyssView/map', { x: 0, y });
  const TOP = 15;
  for (let floor = SWEEP_TO_FLOOR + 1; floor <= TOP; floor++) {
    await game.tap(`floor${floor}`);
    await game.tap('AbyssBarrierView/challenge');
    await game.tap('AbyssFightView/start');
    expect(await fightResult(game)).toBe('win');
    await game.tap('win/anywhere');
    if (floor < TOP) await game.tap('card3');
  }
  await game.tap('finalBox');
  await game.see('CommonRewardView/anywhere');
  expect(game.player.abyss).toMatchObject({ cleared: TOP, isBoxOpen: true, buffs: { length: TOP - SWEEP_TO_FLOOR } });
  expect(game.player.troop).toContain(fallen);
  expect(game.problems).toEqual([]);
});
