/** Plays an event day by day for eight weeks, and checks what every event has to do. */
import { expect } from 'vitest';
import type { EndpointKey } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { type EventName, runOf } from '../core/calendar';
import { ENDED } from '../player/refusals';
import { type Fields, TestClient } from './TestClient';

export type Request = [EndpointKey, Fields];

export interface EventPlay {
  event: EventName;
  /** Whether the records show the event as open. */
  isOpen(client: TestClient): unknown;
  /** What the records show as counted and claimed. It must be the same at the start of each round. */
  progress(client: TestClient): unknown;
  /** Does all that the rewards ask for, on a round's first day. */
  earn(client: TestClient): void;
  /** Every reward of the round that begins, in an order in which they can be claimed. */
  claims(client: TestClient): Request[];
}

/** Gives the number of rounds played. */
export function playEightWeeks({ event, isOpen, progress, earn, claims }: EventPlay): number {
  const client = new TestClient({ preset: 'day8' });
  const starts: unknown[] = [];
  let paid: Request[] = [];
  for (let day = 0; day < 56; day++, client.passTime(24 * 3600)) {
    client.logIn();
    const run = runOf(event, client.now);
    expect(Boolean(isOpen(client)), `open on day ${day}`).toBe(run.phase !== 'over');
    if (run.day === 0) {
      starts.push(progress(client));
      earn(client);
      paid = claims(client);
      for (const [place, request] of paid.entries()) {
        const { errcode, data } = client.send(...request);
        // An earlier claim may have included this one.
        if (place > 0 && errcode === ErrorCode.Silent) continue;
        expect([errcode, data?.rewards], JSON.stringify(request)).toEqual([ErrorCode.Ok, expect.anything()]);
        expect(data.rewards, JSON.stringify(request)).not.toEqual({});
      }
    }
    const { goods } = client.player;
    // All rewards are claimed again on the first day and at the end. On other days one is enough to show that a new day
    // does not bring them back.
    const isEdge = run.day === 0 || runOf(event, client.now - 24 * 3_600_000).phase !== run.phase;
    for (const request of isEdge ? paid : paid.slice(0, 1)) {
      const { errcode, errmsg } = client.send(...request);
      expect([ErrorCode.Refused, ErrorCode.Silent], `${JSON.stringify(request)} again on day ${day}`).toContain(
        errcode,
      );
      expect(errmsg === ENDED.en, errmsg).toBe(run.phase === 'over');
    }
    expect(client.player.goods).toEqual(goods);
  }
  for (const start of starts) expect(start).toEqual(starts[0]);
  return starts.length;
}
