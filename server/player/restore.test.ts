import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { ErrorCode } from '#game/network/envelope';
import { Store } from '../core/Store';
import { TestClient } from '../testing/TestClient';

function withSave(change: (text: string) => string) {
  const store = new Store();
  const client = new TestClient({ store, preset: 'day1' });
  const { uid } = client.player;
  const save = () => store.row<{ save: string }>('SELECT save FROM accounts')?.save ?? '';
  const text = change(save());
  store.run('UPDATE accounts SET save = ?', text);
  return { client, uid, text, save };
}

// biome-ignore lint/suspicious/noExplicitAny: saves of other days fit no type of today
const edited = (change: (player: any) => void) => (text: string) => {
  const account = JSON.parse(text);
  change(account.player);
  return JSON.stringify(account);
};

test('fields that a save lacks get their starting values, at any depth', () => {
  const { client } = withSave(
    edited((player) => {
      player.quickPatrols = { made: 1 };
      player.deeds = player.barrier.hardPets = player.heroes[0].card = undefined;
      player.goods = { diamond: 500 };
    }),
  );
  expect(client.call('hangup_rewards_quick_got', { diamond: true })).toMatchObject({ diamondCnt: 1, diamond: 450 });
  expect(client.player).toMatchObject({ quickPatrols: { made: 2 }, barrier: { hardPets: {} } });
  expect(client.player.heroes[0].card).toBe(0);
});

test('a save with a hero or a stage that is no longer in the tables still works, and the hero is kept', () => {
  const gone = { uuid: 99_999, star: 9, card: 3 };
  const { client } = withSave(
    edited((player) => {
      player.heroes.push(gone);
      player.troop[0] = gone.uuid;
      Object.assign(player.barrier, { id: 9999, map: 2, largeLevel: 3, smallLevel: 9, next: 0 });
    }),
  );
  const { newHero, barrierInfo } = client.logIn();
  expect(newHero.troop[0]).toBe(0);
  expect(barrierInfo.id).toBe(configFile.barrierConfig.findLast((row) => row.map === 2 && row.largeLevel === 3)?.id);
  expect(client.send('barrier_show').errcode).toBe(ErrorCode.Ok);
  expect(client.player.retiredHeroes).toEqual([gone]);
});

test('counts that were written as text are numbers again', () => {
  const { client } = withSave(
    edited((player) => {
      player.goods.gold = '440000000';
      player.level = String(player.level);
      player.headImg = 'https://example.com/ann.png';
    }),
  );
  expect(client.logIn()).toMatchObject({ gold: 440_000_000, headImg: 'https://example.com/ann.png' });
  expect(client.player.level).toBeTypeOf('number');
});

test.each<[string, (text: string) => string]>([
  ['empty', () => ''],
  ['cut', (text) => text.slice(0, 200)],
  ['an empty object', () => '{}'],
  ['without its name', (text) => JSON.stringify({ player: JSON.parse(text).player })],
  ['without its player', (text) => JSON.stringify({ name: JSON.parse(text).name })],
  ['without its heroes', edited((player) => (player.heroes = undefined))],
  ['of another shape', edited((player) => (player.barrier = 7))],
  ['with a purse that holds no number', edited((player) => (player.goods.gold = '4x'))],
  ['with a level that is no number', edited((player) => (player.level = 'x'))],
])('a save that is %s is refused, named in the log and left as it is', (_, damage) => {
  const { client, uid, text, save } = withSave(damage);
  expect(client.send('backpack_show').errmsg).toContain('cannot be read');
  expect(client.send('user_login', { debug: client.name }).errmsg).toContain('cannot be read');
  expect(client.serverLog[0]).toContain(String(uid));
  expect(save()).toBe(text);
});
