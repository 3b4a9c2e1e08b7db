/** Eggs, and the board on which pets are moved, locked and merged. */
import { upTo } from '#config/numbers';
import { EGGS, FIRST_MEETING_DIAMONDS, FRAGMENT_GRADES, HATCHES, MERGE, petsExchanges, SHRINE } from '#config/petBoard';
import { PET_SHARE, pets } from '#config/pets';
import { worth } from '#config/worth';
import type { PetDetail, Rewards } from '#game/data/records';
import { gradeOfExchange, PET_PLACES } from '#game/data/tables';
import { pickWeighted } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { flatBonus } from '../../player/flatBonus';
import { charge, grant } from '../../player/goods';
import { goodsCounts } from '../../player/goodsCounts';
import { CLAIMED, NOT_REACHED } from '../../player/refusals';
import { replaceMerged } from '../../player/teamPets';
import { requireUnlocked } from '../../player/unlocks';
import { petRecord } from './keeper';
import { addPet, atlasEntry, collectionBonus, drawPet, nextMerge, petBonuses, rankOf, unmetPets } from './kennel';

const NO_PET = {
  en: 'There is no Eudaemon there.',
  zh: '这里没有精灵',
  tw: '這裡沒有精靈',
  id: 'Tidak ada peliharaan di sana.',
};
const NO_MATCH = {
  en: 'These two cannot be merged.',
  zh: '这两只无法合成',
  tw: '這兩隻無法合成',
  id: 'Keduanya tidak bisa digabung.',
};
const AT_TOP = {
  en: 'The shrine is at its highest level.',
  zh: '神龛已达到最高等级',
  tw: '神龕已達到最高等級',
  id: 'Kuil sudah mencapai level tertinggi.',
};

export const handlers: Feature = {
  pets_sys_show: ({ player, now }) => ({
    petsSysInfo: { ...petRecord(player, now), ...goodsCounts(player).petsSysInfo },
  }),
  pets_sys_hatch: (call) => hatch(call, { petEgg: 1 }),
  pets_sys_hatch_diamond: (call) => hatch(call, { diamond: worth('petEgg') }),
  pets_sys_pet_lock: (call) => lock(call, 1),
  pets_sys_pet_unlock: (call) => lock(call, 0),

  pets_sys_merge_move(call) {
    const { player, form } = call;
    const { board, locks, merges } = player.kennel;
    const [from, to] = [takenPlace(call, 'from'), form.int('to', 1, PET_PLACES) - 1];
    if (!board[to]) {
      for (const list of [board, locks]) [list[to], list[from]] = [list[from], 0];
      // The client finds the place of its troop's pet anew only when an answer names that pet.
      return { pet: player.pet };
    }
    const rank = rankOf(board[from]);
    if (from === to || locks[from] || locks[to] || rank !== rankOf(board[to])) refuse(NO_MATCH);

    const merged = [board[from], board[to]];
    const { s, pid } = nextMerge(player, rank);
    merges[rank] = (merges[rank] ?? 0) + 1;
    board[from] = 0;
    addPet(player, pid, to);
    replaceMerged(player, merged, pid);
    const fragments = FRAGMENT_GRADES.includes(rank + 1) && {
      [`petLow${rank + 1}`]: s ? MERGE.fragments.merged : MERGE.fragments.failed,
    };
    return { success: s, pet: player.pet, rewards: grant(player, { petExp: MERGE.shrineExp(rank), ...fragments }) };
  },

  pets_sys_pet_detail(call): PetDetail {
    const { player } = call;
    const { board, shrineLevel } = player.kennel;
    const petId = board[takenPlace(call, 'id')];
    const { attack = 0, life = 0 } = petBonuses(player)[petId] ?? {};
    const shrine = flatBonus(player, PET_SHARE.ofShrine(shrineLevel));
    return {
      ...atlasEntry(player, petId),
      sLevel: shrineLevel,
      attack: [attack - shrine.attack, shrine.attack],
      life: [life - shrine.life, shrine.life],
    };
  },

  pets_sys_statue_levelUp({ player }) {
    const { kennel } = player;
    if (kennel.shrineLevel >= SHRINE.topLevel) refuse(AT_TOP);
    charge(player, { petExp: SHRINE.expToLeave(kennel.shrineLevel) });
    return { rewards: grant(player, SHRINE.rewardAt(++kennel.shrineLevel)) };
  },

  pets_sys_pic_detail: ({ player }) => ({
    detail: Object.fromEntries(pets.map(({ uuid }) => [uuid, atlasEntry(player, uuid)])),
  }),

  pets_sys_pic_add: ({ player }) => ({
    addAttr: Object.entries(collectionBonus(player)).map(([type, num]) => ({ type, num })),
  }),

  pets_sys_pic_click({ player, form }) {
    const { met, greeted } = player.kennel;
    const { uuid } = form.row('pid', pets, 'uuid');
    if (!met[uuid]) refuse(NOT_REACHED);
    if (greeted.includes(uuid)) refuse(CLAIMED);
    greeted.push(uuid);
    return { rewards: grant(player, { diamond: FIRST_MEETING_DIAMONDS }) };
  },

  pets_sys_hatch_exchange({ player, form, random }) {
    requireUnlocked(player, 'pets');
    const row = form.row('id', petsExchanges, 'id');
    charge(player, { [row.purchaseType]: row.purchaseNum });
    const petId =
      row === petsExchanges.at(-1) ? pets[pets.length - 1].uuid : drawPet(player, random, gradeOfExchange(row));
    return { id: addPet(player, petId) + 1 };
  },

  pets_sys_open_box({ player }) {
    if (player.kennel.score < EGGS.perBox) refuse(NOT_REACHED);
    player.kennel.score -= EGGS.perBox;
    return { rewards: grant(player, EGGS.box) };
  },
};

function hatch({ player, random }: Call, price: Rewards) {
  requireUnlocked(player, 'pets');
  charge(player, price);
  const { weights } = HATCHES.findLast(({ statueLevel }) => statueLevel <= player.kennel.shrineLevel) ?? HATCHES[0];
  const drawn = pickWeighted(random, [...weights.keys()], (index) => weights[index]) + 1;
  const rank = [drawn, ...upTo(weights.length)].find((one) => unmetPets(player, one).length > 0) ?? drawn;
  addPet(player, drawPet(player, random, rank));
  // Each egg also counts for pets that a high shrine hatches no more, or their collection pages could never be filled.
  const { met } = player.kennel;
  for (const { uuid, petRank } of pets) if (weights[petRank - 1] === 0) met[uuid] = (met[uuid] ?? 0) + 1;
  player.kennel.score++;
  addDeed(player, 'hatch');
}

function lock(call: Call, mark: number) {
  call.player.kennel.locks[takenPlace(call, 'id')] = mark;
}

/** Requests count the places from 1. */
function takenPlace<Field extends string>({ player, form }: Call<Field>, field: Field) {
  const place = form.int(field, 1, PET_PLACES) - 1;
  return player.kennel.board[place] ? place : refuse(NO_PET);
}
