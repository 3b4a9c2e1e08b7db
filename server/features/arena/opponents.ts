/** Who is offered as an opponent, and with which troop. */
import { ARENA_SCORE } from '#config/arena';
import type { Side } from '#game/data/records';
import { pick } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { heroRecords } from '../../player/heroes';
import type { Player } from '../../player/Player';
import { powerOf, TROOP_SLOTS, troopHeroes, troopSide } from '../../player/troops';
import { cardOf } from '../../world/cards';
import type { Ranking } from '../../world/Ranking';
import { type Rival, rivalOf, rivalsNear, teamsOf } from '../../world/rivals';
import { ladderAt, rivalScore } from './ladder';
import { hasFought } from './state';

/** The power of an opponent, as a share of the player's. */
const PEER = { least: 0.8, most: 1.1 };
/** The same for a player's first fight, which has to be easy. */
const SPARRING = { least: 0.65, most: 0.85 };
const FEWEST_RIVALS = 8;
/** With `REAL_CHANCE`, a real player of similar power is offered, out of this many neighbours on the ladder. */
const NEIGHBOURS = 100;
const REAL_CHANCE = 0.5;

export interface Contestant {
  uid: number;
  name: string;
  headImg: number | string;
  score: number;
  side: Side;
}

export function defenceOf(player: Player): Side {
  const { troop, pet } = player.arena.defence;
  if (troopHeroes(player, troop).length === 0) return troopSide(player);
  return troopSide(player, troop, player.kennel.board.includes(pet) ? pet : 0);
}

export const asContestant = ({ uid, name, headImg, arena }: Player, side: Side): Contestant => ({
  uid,
  name,
  headImg,
  side,
  score: arena.score,
});

export function rivalAsContestant(rival: Rival, time: number): Contestant {
  const { uid, name, headImg } = rival;
  return { uid, name, headImg, score: rivalScore(rival, time) ?? ARENA_SCORE.start, side: teamsOf(rival)[0] };
}

/**
 * The power of the main troop with all places filled. Taking heroes out must not lead to easier opponents, as they can
 * be put back before the fight.
 */
const bestPower = (player: Player) =>
  powerOf(
    heroRecords(player)
      .toSorted((a, b) => b.power - a.power)
      .slice(0, TROOP_SLOTS),
  );

export const peersOf = (power: number) => rivalsNear(power, FEWEST_RIVALS, PEER.least, PEER.most);

/** Finds an opponent other than the last one. */
export function findOpponent(call: Call, lastUid?: number): Contestant {
  const { player, now, random } = call;
  // Computer players field no pet, so they have to be as strong as the player is with his.
  const { pet, petAdd } = troopSide(player);
  const power = bestPower(player) * (1 + (petAdd[pet]?.ratio ?? 0));
  const among = (rivals: Rival[]) =>
    rivalAsContestant(
      pick(
        random,
        rivals.filter(({ uid }) => uid !== lastUid),
      ),
      now,
    );
  if (!hasFought(player)) return among(rivalsNear(power, 2, SPARRING.least, SPARRING.most));
  const real = random() < REAL_CHANCE ? realPeer(call, ladderAt(call.world, now), power, lastUid) : undefined;
  return real ?? among(peersOf(power));
}

function realPeer({ player, world, random }: Call, ladder: Ranking, power: number, lastUid?: number) {
  const peers = ladder.near(player.arena.score, NEIGHBOURS).filter(({ uid }) => {
    if (uid === player.uid || uid === lastUid || rivalOf(uid)) return false;
    const share = (cardOf(world, uid)?.power ?? 0) / power;
    return share >= PEER.least && share <= PEER.most;
  });
  if (peers.length === 0) return undefined;
  const { uid, score } = pick(random, peers);
  const other = world.other(uid);
  // The ladder has the present score. The account's own lacks the attacks since the owner's last request.
  return other && { ...asContestant(other, defenceOf(other)), score };
}
