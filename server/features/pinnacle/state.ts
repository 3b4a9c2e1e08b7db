/** A player's own share of the pinnacle: teams, challenges, the box and the records. The place is in `ladder.ts`. */
import { PINNACLE } from '#config/pinnacle';
import type { CountById, MatchRecord, Troop } from '#game/data/records';
import type { Call } from '../../core/Feature';
import { heroRecords } from '../../player/heroes';
import type { Player } from '../../player/Player';
import { TROOP_SLOTS } from '../../player/troops';
import { requireUnlocked } from '../../player/unlocks';
import { addLast, placeOf, speedAt } from './ladder';

export interface TeamChoice {
  troops: Troop[];
  /** Pet ids by team, 0 for none. */
  pets: number[];
}

export interface Offer {
  uid: number;
  place: number;
}

declare module '../../player/Player' {
  interface FeatureState {
    pinnacle: {
      /** The best place ever; 0 until the player has come to the ladder. */
      best: number;
      attack: TeamChoice;
      defence: TeamChoice;
      freeLeft: number;
      /** Bought challenges outlast the day. */
      boughtLeft: number;
      purchasesToday: number;
      /** The opponents as they were last listed. */
      offers: Offer[];
      /** What the box held at `since`, fractions too, and what it earns per hour from then on. */
      box: { coins: number; since: number; speed: number };
      /** The stages whose reward is claimed, by the id of their row. */
      claimed: CountById;
      /** Matches in older saves. Newer ones are kept in `history.ts`. */
      matches?: MatchRecord[];
      hasUnseenMatch: boolean;
    };
  }
}

const HOUR_MS = 3_600_000;

/** The player's place; a newcomer gets the last one. */
export function ownPlace({ player, world, now }: Pick<Call, 'player' | 'world' | 'now'>): number {
  requireUnlocked(player, 'pinnacle');
  const place = placeOf(world, player.uid) || addLast(world, { uid: player.uid, zone: player.zone });
  if (!player.pinnacle.best) {
    player.pinnacle.best = place;
    updateIncome(player, place, now);
  }
  return place;
}

/** The heroes are dealt in turn, so that no team stays empty. */
export function strongestTeams(player: Player): Troop[] {
  const ranked = heroRecords(player).toSorted((a, b) => b.power - a.power);
  return Array.from({ length: PINNACLE.teams }, (_, team) =>
    Array.from({ length: TROOP_SLOTS }, (_, slot) => ranked.at(slot * PINNACLE.teams + team)?.uuid ?? 0),
  );
}

export const challengesLeft = ({ pinnacle }: Player) => pinnacle.freeLeft + pinnacle.boughtLeft;

export const incomeOf = ({ pinnacle: { box } }: Player) => ({ speed: box.speed, ceil: box.speed * PINNACLE.boxHours });

/** A box that has become smaller with a lost place keeps its coins. */
export function coinsInBox(player: Player, now: number): number {
  const { coins, since, speed } = player.pinnacle.box;
  const earned = (Math.max(0, now - since) * speed) / HOUR_MS;
  return Math.max(coins, Math.min(coins + earned, incomeOf(player).ceil));
}

/** Changes the box's speed to that of a new place; up to `time` it has filled at the old speed. */
export function updateIncome(player: Player, place: number, time: number) {
  const since = Math.max(time, player.pinnacle.box.since);
  player.pinnacle.box = { coins: coinsInBox(player, time), since, speed: speedAt(place) };
}
