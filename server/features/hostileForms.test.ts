/** Sends malformed forms to every endpoint; it finds the endpoints and the fields that they read by itself. */
import { afterEach, expect, test, vi } from 'vitest';
import type { EndpointKey } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { Form } from '../core/Form';
import { TestClient } from '../testing/TestClient';
import { features } from '.';

const HOSTILE = [
  '',
  '-1',
  '1.5',
  '1e9',
  '99999999999999999999',
  '2000000000',
  '__proto__',
  '[-1]',
  '[1,1]',
  '{"a":[]}',
];
/** Harmless values for a field. They are tried in turn until the handler accepts one and reads the next field. */
const HARMLESS = ['1', '[1]', '{}'];

afterEach(() => vi.restoreAllMocks());

test.each(features.flatMap(Object.keys) as EndpointKey[])(
  '%s survives hostile input, and a refusal changes nothing',
  (endpoint) => {
    const client = new TestClient({ preset: 'day8' });
    const read = vi.spyOn(Form.prototype, 'optional');
    const send = (fields: Record<string, string>) => {
      const before = client.player;
      const { errcode, errmsg } = client.send(endpoint, fields);
      const after = client.player;
      const what = JSON.stringify(fields);
      expect(client.serverLog, what).toEqual([]);
      if (errcode !== ErrorCode.Ok) expect(after, what).toEqual(before);
      expect(
        Object.values(after.goods).filter((count) => !Number.isSafeInteger(count) || count < 0),
        what,
      ).toEqual([]);
      return errmsg;
    };

    const form: Record<string, string> = {};
    const untried = () => read.mock.calls.flat().find((name) => name !== 'time' && !(name in form));
    send(form);
    for (let name = untried(); name; name = untried()) {
      for (const value of HOSTILE) send({ ...form, [name]: value });
      form[name] = HARMLESS.find((value) => !send({ ...form, [name]: value }).includes(`"${name}"`)) ?? '1';
    }
  },
);
