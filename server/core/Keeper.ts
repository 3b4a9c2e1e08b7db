/** How a feature keeps its own state, and takes part in what all features share. Every member is optional. */
import type { UnlockName } from '#config/unlocks';
import type { Changes, Hero, LoginAnswer, Rewards, Side } from '#game/data/records';
import type { Attributes } from '#game/data/tables';
import type { EndpointKey } from '#game/network/endpoints';
import type { HeroBonus } from '#game/rules/heroBonus';
import type { OwnedHero } from '#game/rules/heroRecord';
import type { TimedEvent } from '../player/events';
import type { Player } from '../player/Player';
import type { Preset } from '../player/presets';
import type { Standing } from '../player/standings';
import type { Letters, World } from '../world/World';
import type { Call, CallOf, Context } from './Feature';
import type { Form } from './Form';
import type { Product } from './Product';

/** Several features may each give some fields of one record. */
export type RecordParts<Records> = {
  [Key in keyof Records]?: NonNullable<Records[Key]> extends unknown[] ? Records[Key] : Partial<Records[Key]>;
};

/** Goods that live in a feature's own state instead of `player.goods`. */
export interface OwnGoods {
  keys: RegExp;
  count(player: Player, key: string): number;
  /** `count` is negative when goods are taken, and the player has enough. May return other rewards to show instead. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most goods are shown under their own key
  add(player: Player, key: string, count: number): Rewards | void;
}

export type DaysStock = { [Key in EndpointKey]?: true | ((call: CallOf<Key>) => boolean) };

export interface Keeper {
  /**
   * The feature's fields of a new player. Older saves get those that they lack, at any depth, so a map whose keys may
   * be deleted has to start empty.
   */
  start?(now: number): Partial<Player>;
  /** After a save is read: repairs what starting values cannot, such as ids that are no longer in the tables. */
  mend?(player: Player): void;
  /**
   * Gives a preset what a player who pays nothing has after clearing `d` sections. Stage, level and heroes are set
   * already.
   */
  seed?(player: Player, d: number, preset: Preset & Context & { now: number }): void;

  /**
   * The feature's records, for the login and for every answer to a request that changes them. They depend on nothing
   * but these arguments and the tables. Must not change anything, and is called again only if something that it has
   * read has changed.
   */
  records?(player: Player, now: number, world: World): RecordParts<Changes>;
  /** Fields that only the login answer has. */
  atLogin?(player: Player, now: number, world: World): RecordParts<LoginAnswer>;

  /** At a person's very first login, and not for later roles in other zones. `form` has the login's fields. */
  welcome?(player: Player, form: Form, context: Context): void;
  /** At every login, once what was due is settled. */
  loggedIn?(player: Player, now: number): void;
  /** When the player's push channel closes, also because the line broke. What is due by then is not settled yet. */
  left?(player: Player, now: number): void;
  /** Before a day's first request, on the account's first day too. Called once, however many days have passed. */
  newDay?(player: Player, now: number, context: Context): void;
  newWeek?(player: Player, now: number, context: Context): void;
  /** Before every request: refills, restocks, a season's end. Changes the player only when something is due. */
  catchUp?(player: Player, now: number, context: Context): void;
  /** Takes in the letters that other players' requests have posted to this player. */
  receive?: { [Kind in keyof Letters]?: (player: Player, letter: Letters[Kind], now: number) => void };
  /** After every handler that did not refuse. `before` is the player as it was before the handler, for reading only. */
  after?(call: Call, before: Player): void;

  /** The unlocks that open this feature. Their quests and achievements are offered only if a keeper names them. */
  opens?: UnlockName[];
  /** The feature's timed events, whose rounds begin and close by the calendar. */
  events?: TimedEvent[];
  /** Further goods that an hour of patrol brings, such as those of a running event. */
  idleFinds?(player: Player, now: number): Rewards;
  goods?: OwnGoods[];
  /**
   * Requests that choose from goods or prices that change every day; a function may limit this to some of them. They
   * are refused if the player has seen another day's offer: what was shown before midnight must not buy something else.
   */
  daysStock?: DaysStock;
  /** What the feature sells for money, or gives through `vip_free` at a price of 0. */
  products?: Product[];
  standings?: { [Name in Standing]?: (player: Player) => number };
  /** The name of any player's guild, including computer players. It is called for every row of a ranking. */
  guildNameOf?(world: World, uid: number): string | undefined;
  /** What the feature adds to every hero alike. */
  bonusOfAll?(player: Player): HeroBonus;
  /** What the feature adds to one hero. `bare` are the attributes from level and stars alone. */
  heroBonus?(player: Player, hero: OwnedHero, bare: Attributes): HeroBonus;
  /** The pets' part of the player's side in a fight. */
  petFields?(player: Player): Pick<Side, 'petAdd' | 'petStatueLvl'>;
  /** The feature's fields of a hero's record, such as `equip`: new objects, not parts of the player's state. */
  heroFields?(player: Player, hero: OwnedHero): Partial<Hero>;
}

let found: readonly Keeper[] | undefined;
let foundGoods: readonly OwnGoods[] = [];

/** Sets the keepers. The code that calls them cannot import the features, because the features import that code. */
export function useKeepers(all: readonly Keeper[]) {
  found = all;
  foundGoods = all.flatMap(({ goods }) => goods ?? []);
}

/** The `goods` of all keepers, collected once: a request asks hundreds of times which feature keeps a key. */
export const goodsKeepers = () => foundGoods;

export function keepers(): readonly Keeper[] {
  if (!found) throw new Error("The features are not loaded: import 'server/features' first.");
  return found;
}
