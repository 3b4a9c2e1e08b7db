/**
 * After each road and the way home, a full refetch changes no text on the screen: it has followed what it shows. Until
 * then sound answers have needed none.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { director } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Http } from '#game/network/Http';
import { heard } from './heard';
import { Monkey } from './Monkey';
import { ROADS } from './roads';
import { enterRoad, takeRoad } from './takeRoad';
import { textsUnder } from './texts';
import { walkHome } from './walkHome';

vi.setConfig({ testTimeout: 60_000 });
afterEach(() => vi.restoreAllMocks());

test.each(ROADS)('%s', async (_endpoint, taps, account) => {
  for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const game = await enterRoad(1, account);
  const { stage } = game;
  const refetches = heard(EventConst.STATE_RESYNCED);
  await takeRoad(game, taps);
  await game.settle();
  await stage.play(8);
  await walkHome(game, new Monkey(stage, 1));
  await stage.play(4);
  const shown = textsUnder(director.scene);
  expect(refetches).toEqual([]);
  Http._ins.refetchState();
  await game.settle();
  await stage.play(3);
  expect(shown).toEqual(textsUnder(director.scene));
});
