/** A new account on the real server, and what its screens would show. Any refusal throws. */
import type { UnlockName } from '#config/unlocks';
import type { EndpointKey } from '#game/network/endpoints';
import { countOf } from '#server/player/goods';
import type { Records } from '#server/player/records';
import { isUnlocked } from '#server/player/unlocks';
import { type Answer, TestClient } from '#server/testing/TestClient';

export class Account {
  private readonly client = new TestClient();
  /** Every record, kept up to date by the server's answers. */
  readonly shown: Records = this.client.records;
  /** Since the account was made: all seconds, and those spent playing. */
  age = 0;
  played = 0;

  /** A copy of what the server has, for what no record shows. */
  get player() {
    return this.client.player;
  }

  get now() {
    return this.client.now;
  }

  count(goods: string): number {
    return countOf(this.player, goods);
  }

  hasUnlocked(name: UnlockName): boolean {
    return isUnlocked(this.player, name);
  }

  call<T = Answer>(endpoint: EndpointKey, fields: Parameters<TestClient['call']>[1] = {}): T {
    const answer = this.client.call<T>(endpoint, fields);
    Object.assign(this.shown, answer);
    return answer;
  }

  spend(seconds: number) {
    this.played += seconds;
    this.pass(seconds);
  }

  comeBackAt(age: number) {
    this.pass(age - this.age);
    this.client.logIn();
    Object.assign(this.shown, this.client.records);
  }

  private pass(seconds: number) {
    this.age += seconds;
    this.client.passTime(seconds);
  }
}
