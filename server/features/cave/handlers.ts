/** Answers the cave's requests: searches, mining, fights with the guards, raids and revenge. */
import { isRecord } from '#game/data/shapes';
import { MineStatus } from '#game/rules/cave';
import type { Call, Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { beginFight } from '../../player/fights';
import { charge, countOf } from '../../player/goods';
import { requireOwnPets } from '../../player/teamPets';
import { requireOwnTroops, TROOP_SLOTS } from '../../player/troops';
import { requireUnlocked } from '../../player/unlocks';
import { playerCardOf } from '../../world/cards';
import { crewOf, endDig, freeQueue, isFinished, planRaid, startDig, workOf } from './digging';
import { beginAssault, endStage, hasSparePet, startStage } from './guards';
import { abandonLoot, beginLoot, beginRevenge, endLoot, isContested, startLoot } from './looting';
import { BEING_LOOTED, CAVE_CHANGED, NO_FREE_QUEUE, NO_SUCH_PLAYER, NOT_FREE } from './refusals';
import { renewHolders, scout, searchPrice } from './scouting';
import { caveDot, caveRecord, messagesOf, minesAndQueues, minesOf, statusOf } from './shown';
import { type Dig, REVENGE } from './state';

export const handlers: Feature = {
  cave_show(call) {
    requireUnlocked(call.player, 'cave');
    if (call.player.cave.layout === 0) scout(call);
    renewHolders(call);
    return caveRecord(call);
  },

  cave_refresh(call) {
    const { player } = call;
    requireUnlocked(player, 'cave');
    charge(player, { gold: searchPrice(player) });
    player.cave.searchesToday++;
    abandonLoot(call);
    scout(call);
    return { ...caveRecord(call), gold: countOf(player, 'gold') };
  },

  cave_mine_show(call) {
    const { player } = call;
    renewHolders(call);
    const place = chosenPlace(call);
    const { id, type, holder } = place;
    // The client sends no cancel for a revenge that is not fought after all.
    abandonLoot(call);
    const dig = player.cave.digs.find((one) => one.id === id);
    if (dig) return visitDig(call, dig);
    const mines = minesOf(call);
    if (place.isCleared) return { status: MineStatus.Minable, ...crewOf(player), mines };
    if (!holder) return { ...beginAssault(player, place), mines };
    if (isContested(call, holder)) return { status: MineStatus.Contested, mines };
    return beginLoot(call, { ...holder, id, type });
  },

  /**
   * The client sends this before every fight in the cave; a revenge has no other start. Only the keys of `attr` are
   * used, as the troop: the server works out the attributes itself.
   */
  fight_attr(call) {
    const { player, form, now } = call;
    const sums = form.json('attr');
    const heroes = isRecord(sums) ? Object.keys(sums).map(Number) : [];
    beginFight(player, now, [...heroes, ...Array(Math.max(0, TROOP_SLOTS - heroes.length)).fill(0)]);
    const { loot } = player.cave;
    if (loot?.id === REVENGE) startLoot(call, loot);
  },

  cave_mine_check(call) {
    const { player, form, now } = call;
    renewHolders(call);
    const place = chosenPlace(call);
    const { id, type, holder } = place;
    const troop = form.ints('hero');
    const [pet] = requireOwnPets(call);
    beginFight(player, now, troop);
    if (!holder) return startStage(player, place, troop, pet);
    if (isContested(call, holder)) refuse(BEING_LOOTED);
    startLoot(call, { ...holder, id, type });
  },

  cave_mine_fight_end: (call) => ({ flag: endStage(call, chosenPlace(call)), mines: minesOf(call) }),

  cave_mine_exploit(call) {
    const { player, form, now, random } = call;
    const place = chosenPlace(call);
    if (statusOf(player, place, now) !== MineStatus.Minable) refuse(CAVE_CHANGED);
    const queue = freeQueue(player) ?? refuse(NO_FREE_QUEUE);
    const troop = form.ints('hero');
    const [pet] = requireOwnPets(call);
    const { canUse, usedPet } = crewOf(player);
    requireOwnTroops(player, troop);
    if (!troop.every((hero) => canUse.includes(hero)) || !hasSparePet(player, pet, usedPet)) refuse(NOT_FREE);
    planRaid(player, startDig(call, place, { queue, troop, pet }), random);
    return minesAndQueues(call);
  },

  cave_mine_interrupt(call) {
    const isOnMap = call.form.optional('mIdx') !== undefined;
    return collect(call, isOnMap ? chosenDig(call, 'mIdx', 'id') : chosenDig(call, 'qIdx', 'queue'));
  },

  cave_queue_finish: (call) => visitDig(call, chosenDig(call, 'qId', 'queue')),

  cave_mine_plunder(call) {
    const id = call.form.int('id', 1);
    return endLoot(call, (loot) => loot.id === id);
  },

  cave_plunder_cancel(call) {
    if (call.form.int('id') === call.player.cave.loot?.id) abandonLoot(call);
  },

  cave_plunder_record(call) {
    call.player.cave.hasNews = false;
    return { record: messagesOf(call), caveDot: caveDot(call.player, call.now) };
  },

  cave_plunder_revenge: (call) => beginRevenge(call, call.form.int('op')),

  cave_plunder_revenge_res(call) {
    const uid = call.form.int('op');
    return endLoot(call, (loot) => loot.id === REVENGE && loot.uid === uid);
  },

  /** Any player's card: guilds and the pinnacle ask for it too. */
  cave_opponent_detail: ({ form, world }) => playerCardOf(world, form.int('op')) ?? refuse(NO_SUCH_PLAYER),
};

function chosenPlace({ player, form }: Call<'id'>) {
  const id = form.int('id');
  return player.cave.places.find((place) => place.id === id) ?? refuse(CAVE_CHANGED);
}

function chosenDig<Field extends string>({ player, form }: Call<Field>, field: Field, by: 'id' | 'queue') {
  const number = form.int(field);
  return player.cave.digs.find((dig) => dig[by] === number) ?? refuse(CAVE_CHANGED);
}

function collect(call: Call, dig: Dig) {
  return { rewards: endDig(call, dig), ...minesAndQueues(call), caveDot: caveDot(call.player, call.now) };
}

function visitDig(call: Call, dig: Dig) {
  if (isFinished(dig, call.now)) return { status: MineStatus.Finished, ...collect(call, dig) };
  return { status: MineStatus.Mining, ...workOf(dig, call.now) };
}
