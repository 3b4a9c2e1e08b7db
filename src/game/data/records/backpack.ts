/** The bag and the pets. */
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
  /** Each entry has one key. */
  boxes: Rewards[];
  tools: Rewards[];
  artifacts: Rewards[];
  specials: ArtifactInstance[];
  /** Artifact instances not yet looked at. */
  newArtifacts: number[];
  /** Goods key to how many can be used now. */
  ceil: CountById;
  boxDot: Dot;
  toolDot: Dot;
  artifactDot: Dot;
}

/** One cell of the bag. */
export interface BagRecord {
  /** A goods key; for one of the player's artifacts, `num` is its uuid. */
  icon: string;
  num: number;
  /** How many can be used at once. */
  _gotMax?: number;
  _isUsedItem: boolean;
  _isBag: boolean;
}
