import { expect, test } from 'vitest';
import { TestClient } from '../testing/TestClient';

test('three players a day can be reported, each once and for a known reason', () => {
  const client = new TestClient();
  const report = (op: number, type = 1) => client.send('report_user', { op, type }).errcode === 0;
  expect([report(999), report(1001, 0), report(1001, 6)]).not.toContain(true);
  expect([1001, 1001, 1002, 1003, 1004].map((uid) => report(uid))).toEqual([true, false, true, true, false]);
  client.passTime(24 * 3600);
  expect(client.call('report_user', { op: 1001, type: 5 }).reportList).toEqual([1001]);
});
