/** What the numbers in the rows of skills, pet skills and auras stand for. N is a row's `triggerConditionNum`. */

export enum SKILL_TRIGGER {
  NONE,
  BEGIN,
  /** Each time the unit has lost the share N of its maximum health. */
  BLOOD_LOSE,
  /** At an attack, with the chance `triggerWeight`. */
  ATTACK,
  SECOND,
  /** Every N attacks. */
  ATTACK_TIME,
  DEADLY,
  DIE,
  HP_HIGHER,
  HP_LOWER,
  /** These three look at the enemy at which the unit swings. A ranged unit never swings, so they never fire for it. */
  ATTACK_HP_HIGHER,
  ATTACK_HP_LOWER,
  ATTACK_WARRIOR,
  BEGIN_SECOND,
  BEGIN_ATTACK,
  BEGIN_SECOND_ONCE,
}

/** The caster is not among its friends. */
export enum SKILL_TARGET {
  NONE,
  OWNER,
  FRIENDS,
  FRIEND_HP_PER_LESS,
  FRIEND_RANDOM,
  /** Whom the next hit reaches. */
  ENEMY_HITED,
  ENEMY_ALL,
  ENEMY_HP_LOWEST,
  FRIEND_FRONT,
  ENEMY_ATTACK_HIGHEST,
  /** The ground: under the caster for a buff, where the shot lands for a debuff. */
  WORLD,
  ENEMY_HP_HIGH,
  ENEMY_SYMETRIC,
  /** The ground, at the distance `coordinate` from the edge of the screen on the caster's side. */
  WORLD_POS,
}

export enum SKILL_EFFECT_TYPE {
  NONE,
  BUFF,
  DAMAGE,
  BULLET,
  RECOVERY,
  DEBUFF,
  RECOVERY_NO_ATTACK,
  SUCKING,
}

export enum PET_SKILL_TRIGGER {
  NONE,
  ENERGY,
  BEGIN,
  HERO_DIE,
  SECOND,
  SECOND_ONCE,
}

export enum PET_SKILL_TARGET {
  NONE,
  FRIENDS,
  ENEMY_HP_PER_LESS,
  ENEMY_FRONT,
  ENEMY_ALL,
  WORLD_POS,
  ENEMY_HITED,
  FRIEND_HP_PER_LESS,
  ENEMY_SHORT,
  ENEMY_LONG,
  ENEMY_ATTACK_HIGHEST,
  FRIEND_ATTACK_HIGHEST2,
  FRIEND_SHORT,
  FRIEND_LONG,
  FRIEND_ATTACK_HIGHEST1,
  ENEMY_FRONT2,
  WORLD,
  FRIEND_FRONT,
}

export enum PET_SKILL_EFFECT_TYPE {
  NONE,
  BUFF,
  DEBUFF,
  BULLET,
  DAMAGE,
}

export enum SUB_BUFF_EFF_TYPE {
  IN_SCOPE = 1,
}

export enum SUB_BUFF_EFF_TARGET {
  NONE,
  IN_SCOPE_ALL_FRIEND,
  IN_SCOPE_ALL_ENEMY,
}
