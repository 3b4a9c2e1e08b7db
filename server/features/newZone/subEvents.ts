/** The six sub-events of an account's first week: when each runs, and what its rows ask for and pay. */
import { configFile as file } from '#config/index';
import { ZONE_DAYS } from '#config/newZone';
import type { RankedPlayer } from '#game/data/records';
import type { NewZoneEventName, PrizeRow, RaceName } from '#game/data/tables';
import { rewardsOfRows } from '#game/rules/rewards';
import { accountDay } from '../../core/calendar';
import { TimedEvent } from '../../player/events';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';

/** The player's entry in a race; it is deleted when the race's prize is mailed. */
export interface RaceEntry {
  /** The player's best score so far. */
  score: number;
  /** The race's leaders as the hub last showed them: to rank them at every request would cost too much. */
  leaders: RankedPlayer[];
}

declare module '../../player/Player' {
  interface FeatureState {
    races: Partial<Record<RaceName, RaceEntry>>;
  }
}

export const PACK_OFFER = { list: 'pack', id: 1 };

export class SubEvent<Row extends PrizeRow = PrizeRow> {
  readonly timed: TimedEvent;

  constructor(
    readonly name: NewZoneEventName,
    readonly rows: Row[],
    private readonly rule: { isReached(player: Player, row: Row, at: number): boolean },
  ) {
    this.timed = new TimedEvent({
      name,
      calendar: { accountDays: ZONE_DAYS[name][1] },
      unlock: 'newZone',
      daily: ['free'],
      owed: (player, at) => (this.isOffered(player, at) ? rewardsOfRows(this.waiting(player, at)) : {}),
    });
  }

  hasBegun(player: Player, now: number) {
    return accountDay(player, now) >= ZONE_DAYS[this.name][0];
  }

  isOffered(player: Player, now: number) {
    return this.hasBegun(player, now) && this.timed.isOpen(player, now);
  }

  isReached(player: Player, row: Row, at: number) {
    return this.rule.isReached(player, row, at);
  }

  /** The rows that are reached and not claimed. */
  waiting(player: Player, at: number) {
    const got = this.timed.taken(player, 'rows', at);
    return this.rows.filter((row) => !got[row.id] && this.isReached(player, row, at));
  }
}

const chaptersCleared = ({ barrier }: Player) => barrier.map - Number(!barrier.next && !barrier.full);

export const racedPower = (player: Player) => player.races.grandPower?.score ?? 0;
export const heroesWith = (player: Player, stars: number) => player.heroes.filter(({ star }) => star >= stars).length;
/** What the player has paid since the event began, in ¥. */
export const toppedUp = (player: Player): number => SUB_EVENT.grandRecharge.timed.count(player, 'payment');
export const hasPack = (player: Player, at: number): boolean =>
  PACK_OFFER.id in SUB_EVENT.grandGift.timed.taken(player, PACK_OFFER.list, at);

export const SUB_EVENT: Record<NewZoneEventName, SubEvent> = {
  grandThrough: new SubEvent('grandThrough', file.grandThroughs, {
    isReached: (player, { conditionNum: [chapter] }) => chaptersCleared(player) >= chapter,
  }),
  grandPower: new SubEvent('grandPower', file.grandPowers, {
    isReached: (player, { taskCond }) => racedPower(player) >= taskCond,
  }),
  grandThrone: new SubEvent('grandThrone', file.grandThrones, {
    isReached: (player, { conditionNum }) => standing(player, 'towerFloor') >= [conditionNum].flat()[0],
  }),
  grandStrong: new SubEvent('grandStrong', file.grandStrongs, {
    isReached: (player, { conditionNum: [heroes, stars] }) => heroesWith(player, stars) >= heroes,
  }),
  // A player who buys late gets the past days at once, so that every pack is complete on the last day.
  grandGift: new SubEvent('grandGift', file.grandGifts, {
    isReached: (player, { id }, at) => hasPack(player, at) && accountDay(player, at) >= id,
  }),
  grandRecharge: new SubEvent('grandRecharge', file.grandRecharges, {
    isReached: (player, { taskCond }) => toppedUp(player) >= taskCond,
  }),
};
