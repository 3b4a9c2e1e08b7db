import { expect, test } from 'vitest';
import { placeAt } from '#config/par';
import { UNLOCKS, type UnlockName, unlockColumns } from '#config/unlocks';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import { PLACES } from '#game/data/recordTable';
import { UnlockKind } from '#game/data/tables';
import { accountDay } from '../core/calendar';
import { TestClient } from '../testing/TestClient';
import { clearUpTo, distanceOf } from './campaign';
import { newPlayer } from './Player';
import { PRESETS, type PresetName } from './presets';
import { isUnlocked } from './unlocks';

test.each(Object.keys(PRESETS) as PresetName[])('preset %s stands where its table says, and can log in', (preset) => {
  const client = new TestClient({ preset });
  expect(storeLoginAnswer(client.logIn())).toBe(true);
  expect(PRESETS[preset]).toMatchObject({ d: distanceOf(client.player), day: accountDay(client.player, client.now) });
  client.call('fight_update', { troop: client.player.troop });
});

test('the client knows every record that a feature sends', () => {
  const { records } = new TestClient({ preset: 'day30' });
  expect(PLACES.map(({ key }) => key)).toEqual(expect.arrayContaining(Object.keys(records)));
});

test('at every section, server and client agree on what is unlocked', () => {
  for (let d = 1; d <= 240; d++) {
    const player = newPlayer(1, 0);
    clearUpTo(player, placeAt(d));
    expect(distanceOf(player)).toBe(d);
    for (const name of Object.keys(UNLOCKS) as UnlockName[]) {
      const { unlockingCondition, unlockingNum } = unlockColumns(name);
      if (unlockingCondition !== UnlockKind.StagePassed) continue;
      expect(isUnlocked(player, name), `${name} at ${d}`).toBe(player.barrier.id > unlockingNum);
    }
  }
});
