/** The bag, and the artifacts in it. */
import type { CountById, Dot, Rewards } from './common';

export interface ArtifactInstance {
  uuid: number;
  artifactId: number;
  level: number;
  exp: number;
  /** The wearer's id, 0 for none. */
  hero: number;
  randAttrs: Record<string, number>[];
  randSkill: number;
}

export interface BackpackRecord {
  /** Vouchers, scrolls and all other goods that are in neither of the next two lists. Each entry has one key. */
  boxes: Rewards[];
  /** Heroes' fragments and soul stones. */
  tools: Rewards[];
  /** The dust that artifacts are enhanced with. */
  artifacts: Rewards[];
  /** The artifacts themselves. */
  specials: ArtifactInstance[];
  /** Artifact instances not yet looked at. */
  newArtifacts: number[];
  /** How many can be used now, by goods key. */
  ceil: CountById;
  /** 1 while the player has enough pieces of something in `boxes` for one use (`redType` in its row). */
  boxDot: Dot;
  /** The same for `tools`: there are enough pieces for a hero. */
  toolDot: Dot;
  /** There is an artifact that the player has not looked at. */
  artifactDot: Dot;
}

/** One cell of the bag. */
export interface BagRecord {
  /** A goods key. For an artifact, `num` is not a count but the artifact's uuid. */
  icon: string;
  num: number;
  /** How many can be used at once. */
  _gotMax?: number;
  _isUsedItem: boolean;
  _isBag: boolean;
}
