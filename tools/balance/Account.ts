/**
 * A new account under the server's own handlers and keepers, and what its screens would show. Any refusal throws.
 * A month is many thousands of requests, so the player stays in memory and a record is made only when it is read.
 */
import type { UnlockName } from '#config/unlocks';
import type { EndpointKey } from '#game/network/endpoints';
import { accountDay } from '#server/core/calendar';
import type { Call, Feature } from '#server/core/Feature';
import { Form } from '#server/core/Form';
import { keepers } from '#server/core/Keeper';
import { Store } from '#server/core/Store';
import { features } from '#server/features/index';
import { campaignRecord } from '#server/player/campaign';
import { countOf } from '#server/player/goods';
import { goodsCounts } from '#server/player/goodsCounts';
import { heroRecords, teamRecord } from '#server/player/heroes';
import type { Player } from '#server/player/Player';
import { type PresetName, presetPlayer } from '#server/player/presets';
import { lightRecords, mergeLayers, type Records, records } from '#server/player/records';
import { isUnlocked } from '#server/player/unlocks';
import { settle } from '#server/service/settle';
import { FIRST_NOON } from '#server/testing/eventDates';
import { type Answer, type Fields, formText } from '#server/testing/TestClient';
import { Accounts } from '#server/world/Accounts';
import { publishCard } from '#server/world/cards';
import { World } from '#server/world/World';
import { EFFORT, type Effort, effort } from './habits';
import { Ledger, PASSING_TIME } from './Ledger';

/** The towers open by the weekday on the player's device: without this a run would end differently elsewhere. */
process.env.TZ = 'UTC';

const NAME = 'balance';
const HOUR_MS = 3_600_000;
const handlers: Feature = Object.assign({}, ...features);

export class Account {
  /** The seconds since the account was made: all of them, and those spent playing. */
  age = 0;
  played = 0;

  private readonly store = new Store();
  private readonly accounts = new Accounts(this.store, () => this.now, console.log);
  /** The player as the server has it, for what no record shows. Only requests may change it. */
  readonly player: Player;
  readonly ledger: Ledger;

  /** The records that were read since the last request. */
  private read: Partial<Records> = {};
  /** Every record as it stands. */
  readonly shown = new Proxy({} as Records, { get: (_, key: keyof Records) => this.record(key) });

  /** `random` is the server's dice; `hour` is when it starts to play. */
  constructor(
    private readonly random: () => number,
    from: PresetName,
    private readonly hour: number,
  ) {
    const { uid } = this.accounts.findOrCreate(NAME).player;
    const context = this.context();
    this.player = presetPlayer(uid, NAME, from, this.now, context);
    // The world posts letters only to accounts that have been saved.
    this.accounts.save({ name: this.accounts.ownerOf(NAME).key, player: this.player });
    context.world.save();
    this.ledger = new Ledger(this.player);
  }

  /** The day of the account's life, from 1. */
  get day() {
    return accountDay(this.player, this.now);
  }

  get now() {
    return FIRST_NOON + Math.round((this.hour - 12) * HOUR_MS + this.age * 1000);
  }

  count(goods: string): number {
    return countOf(this.player, goods);
  }

  hasUnlocked(name: UnlockName): boolean {
    return isUnlocked(this.player, name);
  }

  /** Gives only what the handler itself answers; the records are in `shown`. */
  call<T = Answer>(endpoint: EndpointKey, fields: Fields = {}): T {
    const call = this.settled(fields);
    const before = JSON.parse(JSON.stringify(this.player));
    try {
      const handler = handlers[endpoint];
      if (!handler) throw new Error('No feature answers it.');
      const answer = handler(call) ?? {};
      for (const keeper of keepers()) keeper.after?.(call, before);
      call.world.save();
      this.ledger.note(this.day, endpoint);
      return JSON.parse(JSON.stringify(answer));
    } catch (cause) {
      throw new Error(`${endpoint} failed with ${formText(fields)}`, { cause });
    }
  }

  /** Lets time pass, and notes it in the ledger under the present activity. */
  spend({ taps, seconds }: Effort, times = 1) {
    this.played += seconds * times;
    this.age += seconds * times;
    this.ledger.noteEffort(this.day, { taps: taps * times, seconds: seconds * times });
  }

  /** Counts the time of a fight, which is played at double speed, and of the taps around it. */
  sitThrough(seconds: number, byItself = false) {
    this.spend(byItself ? EFFORT.betweenFights : EFFORT.aroundFight);
    this.spend(effort(0, seconds / 2));
  }

  /** Lets the ledger note all that `act` earns and spends, and its time, under `activity`. */
  during<T>(activity: string, act: () => T): T {
    const before = this.ledger.activity;
    this.ledger.activity = activity;
    try {
      return act();
    } finally {
      this.ledger.activity = before;
    }
  }

  comeBackAt(age: number) {
    this.age = age;
    const { world } = this.settled({});
    publishCard(world, this.player);
    world.save();
  }

  private settled(fields: Fields): Call {
    const { player, now } = this;
    const context = this.context();
    settle(player, now, context);
    this.ledger.note(this.day, PASSING_TIME);
    this.read = {};
    const openCall = { form: new Form(formText(fields)), now, origin: '', language: 'en', log: console.log };
    return { ...openCall, ...context, player, owner: this.accounts.ownerOf(NAME) };
  }

  private context() {
    return { world: new World(this.store, this.accounts, this.now), random: this.random, push() {} };
  }

  /** Makes a record in the cheapest way that there is for it. */
  private record(key: keyof Records) {
    const { player, now, read } = this;
    if (key === 'gold' || key === 'diamond') return this.count(key);
    if (key === 'teamInfo') return teamRecord(player);
    if (key === 'barrierInfo') return campaignRecord(player);
    if (key === 'heroes') read.heroes ??= [...heroRecords(player)];
    const world = new World(this.store, this.accounts, now);
    if (!(key in read)) Object.assign(read, mergeLayers(lightRecords(player, now, world), goodsCounts(player)));
    if (!(key in read)) Object.assign(read, { [key]: undefined }, records(player, now, world));
    return read[key];
  }
}
