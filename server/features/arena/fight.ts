/** An arena match, from the search to the end of the fight. The opponent is fought as it was shown. */
import { ARENA } from '#config/arena';
import { roundOff } from '#config/numbers';
import type { ArenaOffer, ArenaScores, Rewards } from '#game/data/records';
import { dayOf } from '../../core/calendar';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { beginFight, endFight, type StartedFight } from '../../player/fights';
import { charge, grant } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { troopSide } from '../../player/troops';
import { requireUnlocked } from '../../player/unlocks';
import { rivalOf } from '../../world/rivals';
import { noteFight } from './history';
import { ladderAt, pointsMoved } from './ladder';
import { asContestant, type Contestant, findOpponent } from './opponents';
import { addPoints, isRanked, seasonAt } from './state';

declare module '../../world/World' {
  interface Documents {
    /** A challenger's match, by uid. */
    arenaMatch: Match;
  }
  interface Letters {
    arenaDefence: { season: number; change: number };
  }
}

interface Match {
  /** The number of the search, counted for each account. */
  id?: number;
  opponent: Contestant;
  offeredOn: number;
  /** Set when the match is paid for. Kept here, so that a win can still be reported after fights in other modes. */
  fight?: StartedFight;
  /** Set when the match is over, as the answer to a report that comes again. */
  result?: ArenaScores & { rewards: Rewards; flag: number };
  /** Earlier matches that are paid for, and that another device may still report. The newest first. */
  unreported?: Match[];
}

const MOST_UNREPORTED = 3;

const BREAK = {
  en: 'The season is over. The next one starts soon.',
  zh: '本赛季已结束，新赛季即将开始',
  tw: '本賽季已結束，新賽季即將開始',
  id: 'Musim sudah berakhir. Musim baru segera dimulai.',
};
const NO_OPPONENT = {
  en: 'Search for an opponent first.',
  zh: '请先匹配对手',
  tw: '請先尋找對手',
  id: 'Cari lawan terlebih dahulu.',
};

export const handlers: Feature = {
  arena_fight_show(call) {
    const match = matchInSeason(call);
    const isFresh = match && !match.fight && match.offeredOn === dayOf(call.now);
    return offerOf(call.player, isFresh ? match : search(call, match));
  },

  arena_fight_refresh(call) {
    const { player } = call;
    const match = matchInSeason(call);
    charge(player, { gold: changePrice(player) });
    player.arena.today.changes++;
    return offerOf(player, search(call, match));
  },

  /** A start whose answer was lost may be tried again, and is paid once. */
  arena_fight_cost(call) {
    const { player, now } = call;
    const match = matchInSeason(call);
    if (!match || match.result || !isMeant(call, match)) return refuse(NO_OPPONENT);
    if (!match.fight) {
      charge(player, { arenaTicket: fightPrice(player) });
      player.arena.today.fights++;
    }
    match.fight = beginFight(player, now, player.troop);
  },

  arena_fight_end(call) {
    const { player, world } = call;
    const newest = world.get('arenaMatch', player.uid);
    const match = [newest, ...(newest?.unreported ?? [])].find((one) => one && isMeant(call, one));
    if (newest && !match) return refuseSilently('Booked already.');
    if (!match?.fight) return refuse(NO_OPPONENT);
    match.result ??= bookResult(call, match.opponent, match.fight);
    return match.result;
  },
};

/** A client that names no match means the newest. */
const isMeant = ({ form }: Call<'match'>, { id }: Match) =>
  form.optional('match') === undefined || form.int('match') === id;

const fightPrice = ({ arena }: Player) => Number(arena.today.fights >= ARENA.freeFights);

function changePrice(player: Player) {
  return player.arena.today.changes < ARENA.freeChanges ? 0 : roundOff(idleHours(player, 'gold', ARENA.changeHours));
}

function matchInSeason({ player, now, world }: Call) {
  requireUnlocked(player, 'arena');
  if (!seasonAt(now).isRunning) refuse(BREAK);
  return world.get('arenaMatch', player.uid);
}

function search(call: Call, last?: Match): Match {
  const opponent = findOpponent(call, last?.opponent.uid);
  const before = last ? [{ ...last, unreported: undefined }, ...(last.unreported ?? [])] : [];
  const unreported = before.filter(({ fight, result }) => fight && !result).slice(0, MOST_UNREPORTED);
  const match = { id: (last?.id ?? 0) + 1, opponent, offeredOn: dayOf(call.now), unreported };
  return call.world.put('arenaMatch', call.player.uid, match);
}

function offerOf(player: Player, { id, opponent: { name, headImg, score, side } }: Match): ArenaOffer {
  return {
    match: id,
    enemyPlayer: { name, headImg, statueAdd: {} },
    enemyHeroes: side,
    score,
    fightCost: fightPrice(player),
    refreshCost: changePrice(player),
  };
}

function bookResult(
  call: Call<'bld' | 'check' | 'ebd' | 'win'>,
  opponent: Contestant,
  fight: StartedFight,
): Match['result'] {
  const { player, form, now, world } = call;
  const { isWon, flag } = endFight(call, { enemies: opponent.side.heroes }, { among: [fight] });
  const attacker = asContestant(player, troopSide(player, fight.heroes));
  const { score, moved } = movePoints(call, opponent, { isWon, since: fight.since });
  const parties = {
    attacker: { ...attacker, change: moved.attacker, standing: form.intMap('bld') },
    defender: { ...opponent, score, change: moved.defender, standing: form.intMap('ebd') },
  };
  noteFight(world, parties, { isWon, at: now });
  addDeed(player, 'arenaFight', 1, isWon ? 'won' : 'lost');
  return {
    preScore: attacker.score,
    gotScore: moved.attacker,
    opponentPreScore: score,
    opponentGotScore: moved.defender,
    rewards: isWon ? grant(player, ARENA.win) : {},
    flag,
  };
}

/** A fight that outlasts its season moves no points. The `score` returned is the opponent's before the fight. */
function movePoints(call: Call, opponent: Contestant, { isWon, since }: { isWon: boolean; since: number }) {
  const { player, now, world } = call;
  const ladder = ladderAt(world, now);
  const listed = ladder.scoreOf(opponent.uid);
  const score = listed ?? opponent.score;
  const counts = now < seasonAt(since).closesAt;
  const moved = counts ? pointsMoved({ attacker: player.arena.score, defender: score }, { isWon }) : undefined;
  if (moved) {
    addPoints(player, moved.attacker);
    ladder.set(player.uid, player.arena.score);
    if (!isRanked(player)) player.arena.settledAt = now;
  }
  if (!rivalOf(opponent.uid)) {
    const change = listed === undefined ? 0 : (moved?.defender ?? 0);
    if (change !== 0) ladder.set(opponent.uid, score + change);
    world.post(opponent.uid, 'arenaDefence', { season: player.arena.season, change });
  }
  return { score, moved: moved ?? { attacker: 0, defender: 0 } };
}
