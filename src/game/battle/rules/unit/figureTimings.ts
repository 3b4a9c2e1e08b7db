/** What the rules need to know of the art. All figures share these times and reaches. A test checks the skeletons. */

export const HERO_SPINE_NAME = {
  INIT: 'init',
  IDLE: 'idle',
  WALK: 'walk',
  START: 'start',
  PREPARE: 'prepare',
  ATTACK: 'attack',
  ATTACK_SLOW: 'attack_slow',
  ATTACK2: 'attack2',
  REPEL: 'repel',
  DIE: 'die',
  APPEAR: 'appear',
} as const;
export type AnimationName = (typeof HERO_SPINE_NAME)[keyof typeof HERO_SPINE_NAME];

export interface Timing {
  seconds: number;
  /** Seconds until the skeleton's event of the same name. A figure's `attack` has only one of the two. */
  hit?: number;
  fire?: number;
}

/** The animations that play once; all others loop. */
export const FIGURE_TIMINGS: Partial<Record<AnimationName, Timing>> = {
  attack: { seconds: 0.7, hit: 0.3, fire: 0.13 },
  attack_slow: { seconds: 1.05, hit: 0.45 },
  attack2: { seconds: 1.15, hit: 0.58 },
  start: { seconds: 0.8 },
  repel: { seconds: 0.3 },
  die: { seconds: 0.8 },
  appear: { seconds: 0.65 },
};

export const FIGURE_REACH = {
  /** The length of the weapon's hit shape, which rests in front of the figure's middle. */
  weaponLength: 42,
  /** How far the weapon's tip gets beyond the front of the body when a blow lands. */
  blow: 42,
  /** How long the weapon stays fully out after the hit. It takes as long to go out, and to come back. */
  blowSeconds: 0.08,
  /** How far in front of the figure's middle a projectile starts. */
  muzzle: 40,
  bulletLength: 40,
};

/** The banner of a pet's cast: when its blow falls, and how long it plays. */
export const PET_TIMINGS = { hit: 0.6, show: 1.5 };

/** The length of the end animation that some debuffs have. */
export const LINGER_SECONDS = 0.5;
