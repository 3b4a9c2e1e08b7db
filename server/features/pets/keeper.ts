/** How the pets take part in what all features share, such as eggs that grow with time, records and bonuses. */

import { upTo } from '#config/numbers';
import { EGGS, FRAGMENT_GRADES, SHRINE } from '#config/petBoard';
import { pets } from '#config/pets';
import type { PetRecord } from '#game/data/records';
import { PET_PLACES } from '#game/data/tables';
import { sumOfBonuses } from '#game/rules/heroBonus';
import { secondsUntil } from '../../core/calendar';
import { diceOf } from '../../core/dice';
import type { Keeper } from '../../core/Keeper';
import { countOf, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';
import { addPet, collectionBonus, drawPet, nextMerges, petBonuses, rankOf } from './kennel';

const EGG_MS = EGGS.minutes * 60_000;

const noPlaces = () => Array.from({ length: PET_PLACES }, () => 0);
const roomForEggs = (player: Player) => Math.max(0, EGGS.most - countOf(player, 'petEgg'));

export const keeper: Keeper = {
  opens: ['pets'],
  start: () => ({
    kennel: {
      board: noPlaces(),
      locks: noPlaces(),
      shrineLevel: 1,
      eggSince: 0,
      score: 0,
      merges: {},
      met: {},
      greeted: [],
    },
  }),

  mend({ kennel }) {
    kennel.board = kennel.board.map((petId) => (rankOf(petId) ? petId : 0));
  },

  seed(player, d) {
    if (!isUnlocked(player, 'pets')) return;
    const random = diceOf('pets', d);
    const bestRank = Math.min(6, Math.floor(Math.log2(d)) - 1);
    for (const rank of upTo(bestRank)) addPet(player, drawPet(player, random, rank), bestRank - rank);
    // Only the highest pets are still on the board, so lower ones must have hatched before.
    for (const { uuid, petRank } of pets) if (petRank < bestRank) player.kennel.met[uuid] ??= 1;
    player.pet = player.kennel.board[0];
    player.kennel.greeted = Object.keys(player.kennel.met).map(Number);
    player.kennel.shrineLevel = Math.ceil(d / 8);
  },

  /** The pets begin with a full nest. While it is full, no egg grows. */
  catchUp(player, now) {
    if (!isUnlocked(player, 'pets')) return;
    const { kennel } = player;
    const grown = Math.min(roomForEggs(player), Math.floor((now - kennel.eggSince) / EGG_MS));
    if (grown <= 0) return;
    grant(player, { petEgg: grown });
    kennel.eggSince += grown * EGG_MS;
  },

  after({ player, now }, before) {
    if (roomForEggs(before) === 0 && roomForEggs(player) > 0) player.kennel.eggSince = now;
  },

  records: (player, now) => ({ petsSysInfo: petRecord(player, now) }),

  petFields: (player) => ({ petAdd: petBonuses(player), petStatueLvl: player.kennel.shrineLevel }),

  bonusOfAll(player) {
    const level = player.kennel.shrineLevel;
    const woken = ({ level: needed, share }: typeof SHRINE.life) => (level >= needed ? share : 0);
    return sumOfBonuses([collectionBonus(player), { lifeLimit: woken(SHRINE.life), damagePre: woken(SHRINE.attack) }]);
  },
};

export function petRecord(player: Player, now: number): Omit<PetRecord, 'egg'> {
  const { board, locks, shrineLevel, eggSince, score, met, greeted } = player.kennel;
  const isGrowing = isUnlocked(player, 'pets') && roomForEggs(player) > 0;
  return {
    sProgress: [countOf(player, 'petExp'), SHRINE.expToLeave(shrineLevel)],
    pets: [...board],
    lock: [...locks],
    petsAdd: petBonuses(player),
    fraction: score,
    sLevel: shrineLevel,
    sFull: Number(shrineLevel >= SHRINE.topLevel),
    countDown: isGrowing ? Math.max(1, secondsUntil(eggSince + EGG_MS, now)) : 0,
    nextMerge: nextMerges(player),
    pieces: Object.fromEntries(FRAGMENT_GRADES.map((grade) => [grade, countOf(player, `petLow${grade}`)])),
    click: Object.fromEntries(greeted.map((petId) => [petId, 1])),
    picDot: Number(Object.keys(met).length > greeted.length),
  };
}
