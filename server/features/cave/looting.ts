/**
 * Raids on other players' mines, and revenge for theirs. Stamina is taken at the start, so leaving a fight costs it
 * too.
 */
import { LOOT } from '#config/cave';
import type { MineEnemy, Side } from '#game/data/records';
import { MineStatus } from '#game/rules/cave';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { endFight, payStart, refuseRepeated, unpaidStart } from '../../player/fights';
import { grant } from '../../player/goods';
import { troopSide } from '../../player/troops';
import { cardOf, sideOfOther } from '../../world/cards';
import type { World } from '../../world/World';
import { CAVE_CHANGED, NO_REVENGE, NO_SUCH_PLAYER } from './refusals';
import { lootOfRival } from './scouting';
import { canAvenge, minesOf } from './shown';
import { spendStamina } from './stamina';
import {
  type CaveState,
  caveTypeOf,
  goodsOfType,
  type Holder,
  type Loot,
  mineKey,
  type PaidLoot,
  REVENGE,
} from './state';

const MOST_UNREPORTED = 3;

const mineOf = (world: World, { uid, dig }: Holder) => dig && world.get('mine', mineKey(uid, dig.id));

function defendersOf(world: World, { uid, dig }: Holder): Side {
  const owner = dig && world.other(uid);
  return (owner ? troopSide(owner, dig.troop, dig.pet) : sideOfOther(world, uid)) ?? refuse(NO_SUCH_PLAYER);
}

export function isContested({ player, now, world }: Call, holder: Holder): boolean {
  const heldBy = mineOf(world, holder)?.heldBy;
  return heldBy !== undefined && heldBy.uid !== player.uid && heldBy.until > now;
}

/** Begins a raid in place of the previous one, which can still be reported if it was paid for. */
export function holdLoot(call: Call, loot: Loot) {
  abandonLoot(call);
  delete call.player.cave.booked;
  keepOthersOut(call, loot);
}

/**
 * Keeps other players from raiding the same mine. That ends by itself after a while, since a game that is closed never
 * ends it.
 */
function keepOthersOut({ player, now, world }: Call, loot: Loot) {
  player.cave.loot = loot;
  const mine = mineOf(world, loot);
  if (mine) mine.heldBy = { uid: player.uid, until: now + LOOT.holdSeconds * 1000 };
}

export function abandonLoot({ player, world }: Call) {
  const { cave } = player;
  const mine = cave.loot && mineOf(world, cave.loot);
  if (mine?.heldBy?.uid === player.uid) delete mine.heldBy;
  cave.unreported = paidLoots(cave).slice(0, MOST_UNREPORTED);
  delete cave.loot;
  cave.start = unpaidStart();
}

/** The raids that a report may belong to, the newest first. */
function paidLoots({ loot, start: { fight }, unreported = [] }: CaveState): PaidLoot[] {
  return loot && fight ? [{ loot, fight }, ...unreported] : unreported;
}

/** Call it after `beginFight`: it pays for that fight. */
export function startLoot(call: Call, loot: Loot) {
  const { player, now } = call;
  const { cave } = player;
  if (cave.loot?.id === loot.id) keepOthersOut(call, loot);
  else holdLoot(call, loot);
  payStart(player, cave.start, () => spendStamina(player, caveTypeOf(loot).displayEnergy, now));
}

export function beginLoot(call: Call, loot: Loot): MineEnemy {
  const { uid, name, headImg } = cardOf(call.world, loot.uid) ?? refuse(NO_SUCH_PLAYER);
  holdLoot(call, loot);
  return {
    status: MineStatus.Occupied,
    enemyPlayer: { uid, name, headImg, statueAdd: {} },
    enemyTeam: [defendersOf(call.world, loot)],
    num: loot.loot,
  };
}

const raidToAvenge = ({ log }: CaveState, uid: number) => log.find((visit) => visit.uid === uid && canAvenge(visit));

/**
 * Begins a revenge on a player who has raided this player's mine, against his main troop. It brings at least what was
 * taken, and the other player loses nothing.
 */
export function beginRevenge(call: Call, uid: number) {
  const visit = raidToAvenge(call.player.cave, uid) ?? refuse(NO_REVENGE);
  const { type } = visit;
  return { type, ...beginLoot(call, { id: REVENGE, type, uid, loot: Math.max(visit.taken, lootOfRival(visit)) }) };
}

/**
 * Ends a raid. A win that is reported again gets the same answer and is paid once. A win takes the cave off the map and
 * ends all other raids there; several revenges on one player can go on as long as there is something to avenge.
 */
export function endLoot(
  call: Call<'check' | 'endedAt' | 'win'>,
  isMeant: (loot: { id: number; uid: number }) => boolean,
) {
  const { player, world } = call;
  const { cave } = player;
  const { booked } = cave;
  const meant = paidLoots(cave).filter(({ loot }) => isMeant(loot));
  if (meant.length === 0 && booked && isMeant(booked)) {
    return { flag: 0, rewards: booked.rewards, mines: minesOf(call) };
  }
  if (meant.length === 0) {
    refuseRepeated(call);
    return call.form.flag('win') ? refuse(CAVE_CHANGED) : { flag: 0 };
  }

  const [{ loot }] = meant;
  const among = meant.map(({ fight }) => fight);
  const { isWon, flag, fight } = endFight(call, { enemies: defendersOf(world, loot).heroes }, { among });
  const avenged = isWon && loot.id === REVENGE && raidToAvenge(cave, loot.uid);
  if (avenged) avenged.isAvenged = true;
  const isLast = isWon && !(avenged && raidToAvenge(cave, loot.uid));
  const isOver = (one: PaidLoot) => one.fight.since === fight?.since || (isLast && isMeant(one.loot));
  const goOn = paidLoots(cave).filter((one) => !isOver(one));
  if (cave.loot && isMeant(cave.loot)) abandonLoot(call);
  cave.unreported = goOn.filter((one) => one.loot !== cave.loot);
  tellOwner(call, loot, isWon ? loot.loot : 0);
  if (!isWon) return { flag };

  cave.places = cave.places.filter(({ id }) => id !== loot.id);
  cave.booked = { id: loot.id, uid: loot.uid, rewards: grant(player, goodsOfType(loot, loot.loot)) };
  addDeed(player, 'caveLoot');
  return { flag, rewards: cave.booked.rewards, mines: minesOf(call) };
}

function tellOwner({ player: { uid }, now, world }: Call, loot: Loot, taken: number) {
  const mine = mineOf(world, loot);
  if (!mine) return;
  // If the raid took longer than others were kept out, they may already have taken all that the owner can lose.
  if (taken > 0 && mine.looters.push(uid) > LOOT.mostLooters) return;
  world.post(mine.uid, 'caveVisit', { digId: mine.dig.id, uid, at: now, type: mine.type, taken });
}
