import { expect, test } from 'vitest';
import { Data } from '#game/data/Data';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import { withKeeper } from '#server/testing/withKeeper';
import { expectStoreInStep } from '../checks/inStep';
import { enterMainScene } from './enterMainScene';

test('a new day reaches store and screen with the next answer, even one that its caller does not read', async () => {
  withKeeper({ newDay: (player) => void grant(player, { diamond: 7 }) });
  const game = await enterMainScene({ preset: 'guided' });
  const { diamond } = Data.PlayerData;
  game.server.edit('tester', (player) => player.day--);
  Http._ins.postReq(ServerMsg.illustrate_dot, '');
  await game.settle();
  await game.stage.play(3);
  expect(game.stage.text('MenuNode/diamond')).toBe(String(diamond + 7));
  expectStoreInStep(Data, game);
});
