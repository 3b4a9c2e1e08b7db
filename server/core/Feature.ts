/** What a feature module is: one handler for each of its endpoints. */
import type { EndpointKey, endpoints, FormOf } from '#game/network/endpoints';
import type { Player } from '../player/Player';
import type { Owner } from '../world/Owner';
import type { World } from '../world/World';
import type { Random } from './dice';
import type { Form } from './Form';

/** What every handler gets, also without a login. */
export interface OpenCall<Field extends string = string> {
  /** The request's fields. All requests have a `time`, and most name the day that the player's screens show. */
  form: Form<Field | 'time' | 'seenDay'>;
  /** The time on the server's clock, in milliseconds. Handlers never call `Date`. */
  now: number;
  /** The server's own address as the client sees it, without a final "/". */
  origin: string;
  /** The player's language, for `wordingIn`. */
  language: string;
  log(line: string): void;
}

export interface Context {
  /** Other players, and all that accounts share. */
  world: World;
  /** The source of random numbers: handlers never call `Math.random`. */
  random: Random;
  /** Sends a notice over a player's push socket, once the change is saved. */
  push(uid: number, type: string, content?: object): void;
}

export interface Call<Field extends string = never> extends OpenCall<Field>, Context {
  /** May be changed freely. The changes are saved when the handler returns, and dropped when it refuses or throws. */
  player: Player;
  /** The person behind `player`, who may have a role in each zone. */
  owner: Owner;
}

/**
 * Returns what the answer holds besides the player's records, such as `rewards`. Each record that the handler has
 * changed is added automatically, as a whole.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler with nothing to add returns nothing
export type Handler<Given = Call<string>> = (call: Given) => object | void;

type FieldsOf<Form extends string> = Form extends `${infer Name}=${infer Rest}`
  ? Name | (Rest extends `${string}&${infer Others}` ? FieldsOf<Others> : never)
  : string extends Form
    ? string
    : never;

/** Handlers that may read any field of the form, whatever their endpoint declares. */
export type Handlers = Partial<Record<EndpointKey, Handler>>;

export type CallOf<Key extends EndpointKey> = Call<FieldsOf<FormOf<(typeof endpoints)[Key]>>>;
export type Feature = { [Key in EndpointKey]?: Handler<CallOf<Key>> };

/** Endpoints that answer without a login. */
export type OpenFeature = Partial<Record<EndpointKey, Handler<OpenCall>>>;
