/** The login request, against the real server. */
import { beforeEach, expect, test, vi } from 'vitest';
import { Data } from '#game/data/Data';
import { connect } from '#tests/headless/logIn';
import { openGame } from '#tests/headless/openGame';
import { Http } from './Http';
import { loginServer } from './login';
import { ServerMsg } from './ServerMsg';

let game: ReturnType<typeof connect>;
let ended: string[];

function logInAs(debug: string) {
  loginServer(
    { debug, imei: '', channel: '' },
    ({ name }) => ended.push(`${name} is in as ${Data.PlayerData.name}`),
    (problem) => ended.push(`${debug} failed ${problem && ('errcode' in problem ? problem.errcode : 'broken')}`),
  );
}

beforeEach(async () => {
  for (const level of ['debug', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  game = connect(await openGame());
  ended = [];
});

test('of two logins under way only the later fills the store, before it calls back', async () => {
  logInAs('Ann');
  logInAs('Ben');
  await game.settle();
  expect(ended).toEqual(['Ann failed undefined', 'Ben is in as Ben']);
});

test.each([
  ['refused', () => game.line.next(ServerMsg.user_login, { refuse: 40001 }), '40001'],
  ['cut', () => game.line.next(ServerMsg.user_login, 'cutAnswer'), undefined],
  [
    'incomplete',
    () => vi.spyOn(game.server, 'answer').mockReturnValueOnce('{"errcode":0,"data":{"gold":5}}'),
    'broken',
  ],
])('a login that is %s fails once and stores nothing, and the next one gets in', async (_, spoil, code) => {
  spoil();
  logInAs('Ann');
  await game.settle();
  expect([ended, Data.PlayerData.gold]).toEqual([[`Ann failed ${code}`], undefined]);
  logInAs('Ann');
  await game.settle();
  expect([ended[1], Http._ins.isInStep]).toEqual(['Ann is in as Ann', true]);
});
