/** A player's pets: the board, how a new pet is drawn and two are merged, and the bonuses that they give. */
import { MERGE, MET_BY_LEVEL, petIllustrates, petSkillPower } from '#config/petBoard';
import { breedOf, PET_SHARE, pets } from '#config/pets';
import type { CountById, MergeOutcome, PetAtlasEntry, PetBonuses } from '#game/data/records';
import { PET_GRADES } from '#game/data/tables';
import { type HeroBonus, sumOfBonuses } from '#game/rules/heroBonus';
import { diceOf, pick, type Random } from '../../core/dice';
import { refuse } from '../../core/Refusal';
import { flatBonus } from '../../player/flatBonus';
import { memoized } from '../../player/memoized';
import type { Player } from '../../player/Player';

export interface Kennel {
  /** For each place on the board: the id of its pet or 0, and 1 if that pet is locked. */
  board: number[];
  locks: number[];
  shrineLevel: number;
  /** When the next egg began to grow; 0 before the first. */
  eggSince: number;
  score: number;
  /**
   * How many merges the player has made, by grade. The number is the seed for the next one's outcome, which the client
   * is told in advance.
   */
  merges: CountById;
  /** How often the player has got each pet, by its id. */
  met: CountById;
  greeted: number[];
}

declare module '../../player/Player' {
  interface FeatureState {
    kennel: Kennel;
  }
}

const BOARD_FULL = { en: 'Eudaemon Slots Full', zh: '精灵栏位已满', tw: '精靈欄位已滿', id: 'Slot peliharaan penuh' };

export const rankOf = (petId: number) => pets.find(({ uuid }) => uuid === petId)?.petRank ?? 0;

/** The pets of a grade whose breeds the player has not met. */
export function unmetPets({ kennel }: Player, rank: number) {
  const known = Object.keys(kennel.met).map((petId) => breedOf(Number(petId)));
  return pets.filter(({ uuid, petRank }) => petRank === rank && !known.includes(breedOf(uuid)));
}

/** New breeds come first, so that the first pets do not look alike. */
export function drawPet(player: Player, random: Random, rank: number) {
  const fresh = unmetPets(player, rank);
  return pick(random, fresh.length > 0 ? fresh : pets.filter(({ petRank }) => petRank === rank)).uuid;
}

/** Puts a new pet on the first free place, and returns the place. */
export function addPet({ kennel }: Player, petId: number, place = kennel.board.indexOf(0)) {
  if (place < 0) refuse(BOARD_FULL);
  kennel.board[place] = petId;
  kennel.met[petId] = (kennel.met[petId] ?? 0) + 1;
  return place;
}

/** The next merge's outcome. A failure leaves one pet of the same grade. The first merge that could fail succeeds. */
export function nextMerge(player: Player, rank: number): MergeOutcome {
  const merged = player.kennel.merges[rank] ?? 0;
  const random = diceOf('merge', player.uid, rank, merged);
  const isFirstRisk = merged === 0 && MERGE.chances.findIndex((chance) => chance < 1) === rank - 1;
  const s = Number(random() < MERGE.chances[rank - 1] || isFirstRisk);
  return { s, pid: drawPet(player, random, Math.min(rank + s, PET_GRADES.length)) };
}

/** The next merge's outcome for each grade, by the grade's name. */
export const nextMerges = memoized((player) =>
  Object.fromEntries(MERGE.chances.map((_, index) => [PET_GRADES[index], nextMerge(player, index + 1)])),
);

export function atlasEntry({ kennel }: Player, petId: number): PetAtlasEntry {
  const met = kennel.met[petId] ?? 0;
  const level = MET_BY_LEVEL.filter((needed) => met >= needed).length;
  const [reached = 0, next = reached] = [MET_BY_LEVEL[level - 1], MET_BY_LEVEL.at(level)];
  return { got: Number(met > 0), level, full: Number(next === reached), progress: [met - reached, next - reached] };
}

export function collectionBonus({ kennel }: Player): HeroBonus {
  const reached = petIllustrates.filter(
    ({ petId, pictureStage }) => (kennel.met[petId] ?? 0) >= MET_BY_LEVEL[pictureStage - 1],
  );
  return sumOfBonuses(reached.map((row) => ({ [row.pictureAddition]: row.pictureAdditionNum })));
}

/** What each pet on the board would add to every hero of its troop. */
export const petBonuses = memoized((player): PetBonuses => {
  const { board, shrineLevel } = player.kennel;
  return Object.fromEntries(
    board.filter(Boolean).map((petId) => {
      const share = PET_SHARE.ofGrade(rankOf(petId)) + PET_SHARE.ofShrine(shrineLevel);
      return [petId, { ...flatBonus(player, share), ratio: share + petSkillPower(rankOf(petId)) }];
    }),
  );
});
