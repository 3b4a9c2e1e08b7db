/** The holders of the places as others see and fight them. */
import type { LadderEntry, ShownTeam, Side, Troop } from '#game/data/records';
import { levelOnCard } from '#game/rules/equipment';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import type { Player } from '../../player/Player';
import { powerOf, troopSide } from '../../player/troops';
import { rivalOf, teamsOf } from '../../world/rivals';
import { FOUNDERS, holderOf, ladderPlaceAt, speedAt } from './ladder';
import { PLACE_CHANGED } from './refusals';
import { strongestTeams, type TeamChoice } from './state';

export interface Contestant {
  /** Below 0 for the stand-in of a deleted account. */
  uid: number;
  name: string;
  headImg: number | string;
  teamLevel: number;
  zone: number;
  /** Worked out only when called, because rankings do not need the teams. */
  teams(): readonly Side[];
}

export function contestantAt({ player, world }: Call, place: number): Contestant {
  const { uid, zone } = holderOf(world, place);
  const rival = rivalOf(uid);
  // Rankings read the small card instead of the whole account.
  const shown = uid === player.uid ? player : !rival && world.get('card', uid);
  if (shown) {
    const { name, headImg, level } = shown;
    const teams = () => {
      const account = uid === player.uid ? player : (world.other(uid) ?? refuse(PLACE_CHANGED));
      return sidesOf(account, defenceOf(account));
    };
    return { uid, zone, name, headImg, teamLevel: level, teams };
  }
  // Somebody has to defend the place of a deleted account, or nobody could ever take it.
  const actor = rival ?? FOUNDERS[Math.min(place, FOUNDERS.length) - 1];
  const who = rival ? { uid, name: rival.name } : { uid: -uid, name: `Squire ${place}` };
  return { ...who, zone, headImg: actor.headImg, teamLevel: actor.level, teams: () => teamsOf(actor) };
}

export function entryAt(call: Call, place: number): LadderEntry {
  const { uid, name, headImg, teamLevel, teams } = contestantAt(call, place);
  const heroes = teams().flatMap((side) => side.heroes);
  // The strongest hero is the same for most computer players, so they show the hero of their portrait.
  const [strongest] = heroes.toSorted((a, b) => b.power - a.power);
  const hero = rivalOf(uid) ? Number(headImg) : (strongest?.uuid ?? 0);
  return { uid, name, hero, teamLevel, power: powerOf(heroes), speed: speedAt(place), ...ladderPlaceAt(place) };
}

/** The lowest and the highest zone among these places, or the only one. */
export function zonesOf({ world }: Call, places: number[]): number[] {
  const zones = places.map((place) => holderOf(world, place).zone);
  return [...new Set([Math.min(...zones), Math.max(...zones)])];
}

/** The teams without the heroes and pets that the player has lost since choosing them. */
export function stillOwned(player: Player, { troops, pets }: TeamChoice): TeamChoice {
  const free = [...player.kennel.board];
  const takePet = (id: number) => (free.includes(id) ? free.splice(free.indexOf(id), 1)[0] : 0);
  const ownHero = (id: number) => (player.heroes.some(({ uuid }) => uuid === id) ? id : 0);
  return { troops: troops.map((troop) => troop.map(ownHero)), pets: pets.map(takePet) };
}

/**
 * Until the player saves a defence, it is made of the strongest heroes of the day. Only a saved one lists pets: older
 * accounts also keep the teams that were formed for them when they came.
 */
export function defenceOf(player: Player): TeamChoice {
  const { troops, pets } = stillOwned(player, player.pinnacle.defence);
  const isManned = pets.length > 0 && troops.every((troop) => troop.some(Boolean));
  return { troops: isManned ? troops : strongestTeams(player), pets };
}

export const sidesOf = (player: Player, { troops, pets }: TeamChoice): Side[] =>
  troops.map((troop, team) => ({ ...troopSide(player, troop, pets[team] ?? 0), troop }));

export function shownTeam({ troop, heroes }: Side): ShownTeam {
  const slots = troop.map((id) => heroes.find(({ uuid }) => uuid === id));
  return {
    t: troop,
    s: slots.map((hero) => hero?.star ?? 0),
    e: slots.map((hero) => hero?.equip.map(levelOnCard) ?? []),
    p: powerOf(heroes),
  };
}

export const byTeamNumber = <T extends Troop | number>(list: T[]) =>
  Object.fromEntries(list.map((entry, team) => [team + 1, entry]));
