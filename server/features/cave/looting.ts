/** Loots and revenges. Their stamina is taken at the start, so a fight that is left costs it too. */
import { LOOT } from '#config/cave';
import type { MineEnemy, Side } from '#game/data/records';
import { MineStatus } from '#game/rules/cave';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { did } from '../../player/deeds';
import { endFight, notPaid, payStart, takePaidStart } from '../../player/fights';
import { grant } from '../../player/goods';
import { troopSide } from '../../player/troops';
import { cardOf, sideOfOther } from '../../world/cards';
import type { World } from '../../world/World';
import { CAVE_CHANGED, NO_REVENGE, NO_SUCH_PLAYER } from './refusals';
import { lootOfRival } from './scouting';
import { canAvenge, minesOf } from './shown';
import { spendStamina } from './stamina';
import { type CaveState, goodsOfType, type Holder, mineKey, REVENGE, typeOf } from './state';

type Loot = NonNullable<CaveState['loot']>;

const mineOf = (world: World, { uid, dig }: Holder) => dig && world.get('mine', mineKey(uid, dig.id));

function defendersOf(world: World, { uid, dig }: Holder): Side {
  const owner = dig && world.other(uid);
  return (owner ? troopSide(owner, dig.troop, dig.pet) : sideOfOther(world, uid)) ?? refuse(NO_SUCH_PLAYER);
}

export function isContested({ player, now, world }: Call, holder: Holder): boolean {
  const heldBy = mineOf(world, holder)?.heldBy;
  return heldBy !== undefined && heldBy.uid !== player.uid && heldBy.until > now;
}

/** Keeps other looters out for a while: a game that is closed meanwhile never says that it has gone. */
export function holdLoot(call: Call, loot: Loot) {
  const { player, now, world } = call;
  dropLoot(call);
  player.cave.loot = loot;
  delete player.cave.booked;
  const mine = mineOf(world, loot);
  if (mine) mine.heldBy = { uid: player.uid, until: now + LOOT.holdSeconds * 1000 };
}

export function dropLoot({ player, world }: Call) {
  const mine = player.cave.loot && mineOf(world, player.cave.loot);
  if (mine?.heldBy?.uid === player.uid) delete mine.heldBy;
  delete player.cave.loot;
  player.cave.start = notPaid();
}

/** Follows `beginFight`. */
export function startLoot(call: Call, loot: Loot) {
  const { player, now } = call;
  const { cave } = player;
  const start = cave.loot?.id === loot.id ? cave.start : notPaid();
  payStart(player, start, () => spendStamina(player, typeOf(loot).displayEnergy, now));
  holdLoot(call, loot);
  cave.start = start;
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

const grudgeAgainst = ({ log }: CaveState, uid: number) => log.find((visit) => visit.uid === uid && canAvenge(visit));

/** It is fought against the looter's main troop, and brings at least what was taken. The looter keeps what he has. */
export function beginRevenge(call: Call, uid: number) {
  const visit = grudgeAgainst(call.player.cave, uid) ?? refuse(NO_REVENGE);
  const { type } = visit;
  return { type, ...beginLoot(call, { id: REVENGE, type, uid, loot: Math.max(visit.taken, lootOfRival(visit)) }) };
}

/** A win that is reported again is answered as before, and paid once. */
export function endLoot(call: Call, isMeant: (loot: { id: number; uid: number }) => boolean) {
  const { player, world } = call;
  const { cave } = player;
  const { loot, booked } = cave;
  if (booked && isMeant(booked)) return { flag: 0, rewards: booked.rewards, mines: minesOf(call) };
  const fight = loot && isMeant(loot) ? takePaidStart(cave.start) : undefined;
  if (!loot || !fight) return call.form.flag('win') ? refuse(CAVE_CHANGED) : { flag: 0 };

  const { isWon, flag } = endFight(call, { enemies: defendersOf(world, loot).heroes }, { among: [fight] });
  dropLoot(call);
  tellOwner(call, loot, isWon ? loot.loot : 0);
  if (!isWon) return { flag };

  const grudge = loot.id === REVENGE && grudgeAgainst(cave, loot.uid);
  if (grudge) grudge.isAvenged = true;
  cave.places = cave.places.filter(({ id }) => id !== loot.id);
  cave.booked = { id: loot.id, uid: loot.uid, rewards: grant(player, goodsOfType(loot, loot.loot)) };
  did(player, 'caveLoot');
  return { flag, rewards: cave.booked.rewards, mines: minesOf(call) };
}

function tellOwner({ player: { uid }, now, world }: Call, loot: Loot, taken: number) {
  const mine = mineOf(world, loot);
  if (!mine) return;
  // A looter who has outstayed his hold may find that others have had all that the owner can lose.
  if (taken > 0 && mine.looters.push(uid) > LOOT.mostLooters) return;
  world.post(mine.uid, 'caveVisit', { digId: mine.dig.id, uid, at: now, type: mine.type, taken });
}
