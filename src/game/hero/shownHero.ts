/** A hero as the cards and the detail screen get it: its record, and the list that it was picked from. */
import { Data } from '#game/data/Data';
import type { ArtifactInstance, Hero } from '#game/data/records';
import { COLLECTION_LEVEL } from '#game/rules/heroRecord';

/** The list that a hero was picked from. The number is also the list's index in `Data.ShowHeroList`. */
export const ShowListType = { Roster: 1, Collection: 2, Fight: 3, OtherPlayer: 4 } as const;

export interface ShownHero extends Hero {
  showListType: number;
  isOther?: boolean;
  /** The team level of the player whose hero it is. */
  otherLv?: number;
  /** The artifact of that player's hero. Without one it is absent, or has no `artifactId`. */
  otherArtifact?: Partial<ArtifactInstance>;
}

export function isOwn({ showListType }: ShownHero) {
  return showListType === ShowListType.Roster || showListType === ShowListType.Fight;
}

export function levelOf(hero: ShownHero) {
  if (hero.showListType === ShowListType.Collection) return COLLECTION_LEVEL;
  return isOwn(hero) ? Data.TeamData.level : (hero.otherLv ?? 0);
}
