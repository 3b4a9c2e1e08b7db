/** A challenge from the list of opponents to the end of its third round. It is used up when it starts. */
import { upTo } from '#config/numbers';
import { PINNACLE } from '#config/pinnacle';
import type { LadderMatches, MatchEnd, MatchPlayer, PinnacleChallenge, Side } from '#game/data/records';
import { shuffled } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { beginFight, bookReport, endFight, isBelieved, type StartedFight } from '../../player/fights';
import { charge, countOf, grant } from '../../player/goods';
import type { Opposition } from '../../player/plausibility';
import { NO_CHALLENGES } from '../../player/refusals';
import { powerOf } from '../../player/troops';
import { byTeamNumber, contestantAt, entryAt, shownTeam, sidesOf, stillOwned, zonesOf } from './contestants';
import { keepMatch, type Match, recordOf } from './history';
import { holderOf, ladderPlaceAt, swapPlaces } from './ladder';
import { PLACE_CHANGED } from './refusals';
import { challengesLeft, incomeOf, type Offer, ownPlace, type TeamChoice, updateIncome } from './state';
import { chosenTeams, slotsByTeam } from './teamFields';

/** A challenge to an opponent as he was shown: if he changes his teams afterwards, the old ones are fought. */
interface Challenge extends Offer {
  face: MatchPlayer;
  teams: Side[];
  /** Set when it is paid for. Kept here, so that a win can still be reported after fights in other modes. */
  start?: { fight: StartedFight; paidWith: 'freeLeft' | 'boughtLeft'; attack?: TeamChoice };
  /** Earlier challenges that are paid for, and that another device may still report. The newest first. */
  unreported?: Challenge[];
}

type PaidChallenge = Challenge & Required<Pick<Challenge, 'start'>>;

declare module '../../world/World' {
  interface Documents {
    /** An attacker's challenge, by uid. It is too large for the account, which is copied at every request. */
    pinnacleChallenge: Challenge;
  }
}

const MOST_UNREPORTED = 2;
/** A search for opponents compares the power of at most this many players, each of whom is a whole account to read. */
const MOST_COMPARED = 40;
const ROUNDS_TO_WIN = 2;
const VOID = 1;

export const handlers: Feature = {
  pinnacle_match(call): LadderMatches {
    const { player, world } = call;
    const own = ownPlace(call);
    const places = nearPlaces(call, own);
    player.pinnacle.offers = places.map((place) => ({ place, uid: holderOf(world, place).uid }));
    const matches = places.map((place) => entryAt(call, place));
    return { ...ladderPlaceAt(own), matches, zones: zonesOf(call, [...places, own]) };
  },

  pinnacle_fight_show(call): PinnacleChallenge {
    const { player, world } = call;
    const offer = chosenOffer(call);
    const { uid, name, headImg, teamLevel, teams } = contestantAt(call, offer.place);
    const face = { u: uid, h: headImg, n: name, tg: teamLevel };
    const enemyTeam = [...teams()];
    const unreported = challengesOf(call).filter(isPaid).slice(0, MOST_UNREPORTED);
    world.put('pinnacleChallenge', player.uid, { ...offer, face, teams: enemyTeam, unreported });
    const { troops, pets } = stillOwned(player, player.pinnacle.attack);
    const enemyPlayer = { name, headImg, statueAdd: {} };
    return { troop: byTeamNumber(troops), pvpPets: byTeamNumber(pets), enemyPlayer, enemyTeam };
  },

  /** A start whose answer was lost may be tried again, and is paid once. */
  pinnacle_fight_start(call) {
    const { player, world, now } = call;
    const { uid } = chosenOffer(call);
    const challenge = world.get('pinnacleChallenge', player.uid);
    if (challenge?.uid !== uid) return refuse(PLACE_CHANGED);
    if (!challenge.start && challengesLeft(player) <= 0) refuse(NO_CHALLENGES);
    const { pinnacle } = player;
    pinnacle.attack = chosenTeams(call, 'troop');
    const fight = beginFight(player, now, ...pinnacle.attack.troops);
    const paidWith = challenge.start?.paidWith ?? (pinnacle.freeLeft > 0 ? 'freeLeft' : 'boughtLeft');
    if (!challenge.start) pinnacle[paidWith]--;
    challenge.start = { fight, paidWith, attack: pinnacle.attack };
  },

  pinnacle_fight_end(call): MatchEnd & { fightCnt?: number; valdorCurrency?: number } {
    const { player, form, world } = call;
    const opponent = form.int('u', Number.MIN_SAFE_INTEGER);
    const results = form.ints('record').map(Boolean);
    const challenges = challengesOf(call);
    const meant = challenges.filter(isPaid).filter(({ face }) => face.u === opponent);
    // Another device may have challenged the same opponent, who had another place and other teams by then.
    const won = meant.find((one) => isBelieved(call, one.start.fight, oppositionOf(one, results)));
    const challenge = (form.flag('win') && won) || meant.at(0);
    if (!challenge) return refuseSilently('No such challenge is under way.');
    if (results.length !== PINNACLE.teams || form.flag('win') !== results.filter(Boolean).length >= ROUNDS_TO_WIN) {
      refuse('The rounds do not fit the result.');
    }

    const [next, ...unreported] = challenges.filter((other) => other !== challenge);
    if (next) world.put('pinnacleChallenge', player.uid, { ...next, unreported });
    else world.remove('pinnacleChallenge', player.uid);
    // A match for a place that has changed hands does not count for quests either: the client ignores the records in
    // this answer.
    if (form.flag('win') && !isStillHeld(call, challenge)) {
      bookReport(call);
      player.pinnacle[challenge.start.paidWith]++;
      return { status: VOID };
    }

    const { isWon, flag } = endFight(call, oppositionOf(challenge, results), { among: [challenge.start.fight] });
    addDeed(player, 'pinnacleFight');
    const outcome = book(call, challenge, flag ? results.map(() => false) : results);
    return isWon
      ? { ...outcome, flag, fightCnt: challengesLeft(player) }
      : { ...outcome, flag, valdorCurrency: countOf(player, 'valdorCurrency') };
  },
};

function challengesOf({ player, world }: Call): Challenge[] {
  const newest = world.get('pinnacleChallenge', player.uid);
  return newest ? [{ ...newest, unreported: undefined }, ...(newest.unreported ?? [])] : [];
}

const isPaid = (one: Challenge): one is PaidChallenge => one.start !== undefined;

/** The log may name the enemies of all rounds, but only those of the won ones had to fall. */
function oppositionOf({ teams }: Challenge, results: boolean[]): Opposition {
  const enemies = teams.flatMap(({ heroes }) => heroes);
  const beaten = teams.filter((_, round) => results[round]).flatMap(({ heroes }) => heroes);
  return { enemies, lifeLeft: powerOf(beaten) / powerOf(enemies) };
}

/**
 * Some of the places ahead whose holders are about as strong as the player, the best first. Nobody is ahead of the first
 * player, and computer players never take a place back: he fights those behind him, and keeps his place.
 */
function nearPlaces(call: Call, own: number): number[] {
  const { offers, alike, reach } = PINNACLE;
  const power = powerAt(call, own);
  const within = Math.max(reach.least, Math.round(own * reach.share));
  const reachable = own > 1 ? upTo(own - 1).slice(-within) : upTo(within).map((behind) => own + behind);
  const near = shuffled(call.random, reachable)
    .slice(0, MOST_COMPARED)
    .map((place) => ({ place, gap: Math.abs(Math.log(powerAt(call, place) / power)) }))
    .sort((a, b) => a.gap - b.gap)
    .slice(0, alike);
  return shuffled(call.random, near)
    .slice(0, offers)
    .map(({ place }) => place)
    .sort((a, b) => a - b);
}

const powerAt = (call: Call, place: number) =>
  powerOf([...contestantAt(call, place).teams()].flatMap(({ heroes }) => heroes));

const isStillHeld = ({ world }: Call, { uid, place }: Offer) => holderOf(world, place).uid === uid;

function chosenOffer(call: Call<'idx'>): Offer {
  ownPlace(call);
  const offer = call.player.pinnacle.offers.at(call.form.int('idx'));
  return offer && isStillHeld(call, offer) ? offer : refuse(PLACE_CHANGED);
}

/** Stores a match's result: places, coins, and a record for both players. */
function book(call: Call, challenge: Challenge, results: boolean[]): MatchEnd {
  const { player, world, now } = call;
  const { pinnacle } = player;
  const won = results.filter(Boolean).length;
  const isWon = won >= ROUNDS_TO_WIN;
  const before = { place: ownPlace(call), speed: pinnacle.box.speed };
  const place = isWon ? Math.min(before.place, challenge.place) : before.place;
  const [rAdd, hrAdd] = [before.place - place, Math.max(0, pinnacle.best - place)];
  if (rAdd > 0) swapPlaces(world, before.place, place);
  updateIncome(player, place, now);
  pinnacle.best -= hrAdd;
  if (!isWon) charge(player, { valdorCurrency: Math.min(PINNACLE.coinsForLoss, countOf(player, 'valdorCurrency')) });

  const match: Match = {
    s: { u: player.uid, h: player.headImg, n: player.name, tg: player.level },
    e: challenge.face,
    d: roundsOf(call, challenge, results),
    fw: Number(isWon),
    at: now,
    a: 1,
    ra: rAdd,
  };
  keepMatch(world, player.uid, match);
  keepMatch(world, challenge.uid, seenByDefender(match));
  const lostTo = rAdd > 0 ? before.place : undefined;
  world.post(challenge.uid, 'pinnacleDefence', { lostTo, time: now });
  call.push(challenge.uid, 'pinRecord');

  const rewards = hrAdd > 0 ? grant(player, { diamond: hrAdd * PINNACLE.diamondsPerBestPlace }) : {};
  const gains = { rAdd, hrAdd, sAdd: pinnacle.box.speed - before.speed };
  const record = recordOf(match);
  return {
    ...ladderPlaceAt(place),
    ...incomeOf(player),
    ...gains,
    scores: [won, results.length - won],
    record,
    rewards,
  };
}

function roundsOf({ player, form }: Call, { teams, start }: Challenge, results: boolean[]) {
  const [alive, enemyAlive] = [slotsByTeam(form, 'alive'), slotsByTeam(form, 'eAlive')];
  return sidesOf(player, start?.attack ?? player.pinnacle.attack).map((side, round) => ({
    w: Number(results[round]),
    st: { ...shownTeam(side), a: alive[round] },
    et: { ...shownTeam(teams[round]), a: enemyAlive[round] },
  }));
}

function seenByDefender({ s, e, d, fw, at, ra }: Match): Match {
  const rounds = d?.map(({ w, st, et }) => ({ w: 1 - w, st: et, et: st }));
  return { s: e, e: s, d: rounds, fw: 1 - fw, at, a: 0, ra: -ra };
}
