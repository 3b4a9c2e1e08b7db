/** A new account on the real server, and what its screens would show. Any refusal throws. */
import type { BarrierRecord, Hero, TeamRecord } from '#game/data/records';
import type { EndpointKey } from '#game/network/endpoints';
import { type Answer, TestClient } from '#server/testing/TestClient';

interface Shown {
  gold: number;
  diamond: number;
  teamInfo: TeamRecord;
  heroes: Hero[];
  barrierInfo: BarrierRecord;
}

export class Account {
  /** Made of the server's answers alone. */
  readonly shown: Shown;
  /** Since the account was made: all seconds, and those spent playing. */
  age = 0;
  played = 0;
  private readonly client = new TestClient();

  constructor() {
    const { gold, diamond, teamInfo, newHero, barrierInfo } = this.client.logIn();
    this.shown = { gold, diamond, teamInfo, heroes: newHero.heroes, barrierInfo };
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
  }

  private pass(seconds: number) {
    this.age += seconds;
    this.client.passTime(seconds);
  }
}
