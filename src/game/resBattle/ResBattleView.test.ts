import { expect, test, vi } from 'vitest';
import { Data } from '#game/data/Data';
import { Trial } from '#game/data/tables';
import { ViewType } from '#game/module/ViewType';
import { atSection } from '#tests/headless/campaign';
import { logIn } from '#tests/headless/logIn';
import { resBattleRed } from './trials';

vi.setConfig({ testTimeout: 60_000 });

async function hub(trials: { won: Record<number, number>; used: Record<number, number> }) {
  const game = await logIn({
    setUp(player) {
      atSection(3, 1)(player);
      Object.assign(player, { level: 30 });
    },
  });
  game.server.edit('tester', (player) => Object.assign(player, { trials }));
  Object.assign(Data.FamData, game.records.fam);
  await game.stage.open(ViewType.ResBattleView);
  return game;
}

test('a shut tile says why, and only free tries light the dot', async () => {
  const { stage } = await hub({ won: {}, used: { 1: 1, 3: 1 } });
  expect([stage.text('trial4/why'), stage.text('trial1/cost')]).toEqual([
    'Clear Stage 3-8 to unlock',
    expect.stringContaining('x1'),
  ]);
  stage.tap('trial4');
  await stage.play(1);
  expect([stage.isOpen(ViewType.ResBarrierView), resBattleRed()]).toEqual([false, true]);
  Data.FamData.free[Trial.Exp] = 1;
  expect(resBattleRed()).toBe(false);
});

test.each([
  ['the first that is not won', 1, 'challenge'],
  ['one above the team level', 6, 'lock'],
  ['the last of all, once it is won', 15, 'sweep'],
])('the stage screen opens on %s', async (_, won, way) => {
  const { stage } = await hub({ won: { 1: won }, used: {} });
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  expect(['challenge', 'lock', 'sweep'].filter((name) => stage.shows(`ResBarrierView/${name}`))).toEqual([way]);
});

test('without a try the key pack opens; at midnight the free try comes back under the open screens', async () => {
  const game = await hub({ won: { 1: 1 }, used: { 1: 1 } });
  const { stage } = game;
  await stage.open(ViewType.ResBarrierView, Trial.Gold);
  stage.tap('ResBarrierView/challenge');
  await stage.until(() => stage.isOpen(ViewType.ResBuyView));
  stage.step(Data.FamData.valid + 1);
  await stage.until(() => stage.shows('ResBarrierView/free'));
});
