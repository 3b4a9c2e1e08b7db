import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import { ErrorCode } from '#game/network/envelope';
import { TestClient } from '../testing/TestClient';

const { videoInterval } = configFile.constConfig;
const SPECIALS_TAB = 1;

test('a login brings the waits that a reload has lost, each until the server takes the next video', () => {
  const client = new TestClient({ preset: 'day8' });
  const watch = (endpoint: 'hangup_rewards_quick_got' | 'shop_refresh_hero' | 'energy_add') =>
    client.send(endpoint, { diamond: false, useVideo: true }).errcode;
  watch('hangup_rewards_quick_got');
  client.passTime(1);
  watch('shop_refresh_hero');

  expect(storeLoginAnswer(client.logIn())).toBe(true);
  expect([Data.ADCDList[VIDEO_SLOT.quickPatrol], Data.RefreshCDList[0]]).toEqual([
    videoInterval - 1,
    videoInterval - 1,
  ]);
  expect([Data.ADCDList[VIDEO_SLOT.specials], Data.RefreshCDList[SPECIALS_TAB]]).toEqual([
    videoInterval,
    videoInterval,
  ]);
  expect(Data.ADCDList[VIDEO_SLOT.energy]).toBe(-1);
  expect([watch('hangup_rewards_quick_got'), watch('energy_add')]).toEqual([ErrorCode.Refused, ErrorCode.Ok]);
  client.passTime(videoInterval);
  expect(watch('hangup_rewards_quick_got')).toBe(ErrorCode.Ok);
});
