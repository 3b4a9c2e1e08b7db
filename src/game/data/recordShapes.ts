/** What heroes, sides and the player's records must look like before they are used. */
import type {
  ArtifactInstance,
  BackpackRecord,
  BarrierRecord,
  Enemy,
  FamRecord,
  FightHero,
  Hero,
  HeroAttr,
  HeroEquip,
  Quest,
  QuestPeriod,
  ScoreBox,
  Side,
  TeamRecord,
} from './records';
import {
  amount,
  each,
  type Fields,
  listOf,
  mapOf,
  mark,
  oneOf,
  optional,
  pairOf,
  recordWith,
  rewards,
  text,
  textOrNumber,
} from './shapes';
import { ATTRIBUTE_KEYS } from './tables/attributes';

export const troop = listOf(amount);

const equipment = recordWith<HeroEquip>({
  ...each(['uuid', 'pos', 'level', 'status', 'power'], amount),
  ...each(['full', 'dot'], mark),
  attr: mapOf(amount),
});

const FIGHT_HERO: Fields<FightHero> = {
  ...each(['uuid', 'star', 'power', 'artifact', 'artifactSkill'], amount),
  attrs: listOf(recordWith<HeroAttr>({ id: amount, type: oneOf(ATTRIBUTE_KEYS), num: amount })),
  equip: listOf(equipment),
};

export const fightHero = recordWith(FIGHT_HERO);

export const hero = recordWith<Hero>({
  ...FIGHT_HERO,
  ...each(['lvl', 'card', 'needCard'], amount),
  ...each(['full', 'dot'], mark),
});

export const petBonuses = mapOf(recordWith({ attack: amount, life: amount, ratio: optional(amount) }));

export const side = recordWith<Side>({
  heroes: listOf(fightHero),
  troop,
  petAdd: petBonuses,
  ...each(['teamLevel', 'pet', 'petStatueLvl'], amount),
});

/** The fields of an answer that opens a fight. */
export const ENEMY: Fields<Enemy> = {
  enemyHeroes: side,
  enemyPlayer: recordWith({
    name: text,
    headImg: textOrNumber,
    statueAdd: recordWith({ finalLifeRecovery: optional(amount) }),
  }),
};

export const team = recordWith<TeamRecord>({ level: amount, exp: amount, full: mark });

export const campaign = recordWith<BarrierRecord>({
  ...each(['id', 'map', 'largeLevel', 'smallLevel', 'taskId'], amount),
  ...each(['hardMap', 'hardLevel', 'nightMap', 'nightLevel'], amount),
  ...each(['next', 'full', 'enable', 'hardFull', 'nightFull'], mark),
  progress: pairOf(amount),
  hardProgress: mapOf(amount),
  hardTroop: mapOf(troop),
  hardPets: mapOf(amount),
});

const artifact = recordWith<ArtifactInstance>({
  ...each(['uuid', 'artifactId', 'level', 'exp', 'hero', 'randSkill'], amount),
  randAttrs: listOf(mapOf(amount)),
});

/** An answer may bring only some of the bag's fields. */
export const backpack = recordWith<Partial<BackpackRecord>>({
  ...each(['boxes', 'tools', 'artifacts'], optional(listOf(rewards))),
  ...each(['boxDot', 'toolDot', 'artifactDot'], optional(mark)),
  specials: optional(listOf(artifact)),
  newArtifacts: optional(listOf(amount)),
  ceil: optional(mapOf(amount)),
});

export const questPeriod = recordWith<QuestPeriod>({
  task: listOf(
    recordWith<Quest>({
      ...each(['id', 'needCnt', 'nowCnt', 'score', 'jump'], amount),
      ...each(['got', 'hide'], mark),
      des: text,
    }),
  ),
  scoreReward: listOf(recordWith<ScoreBox>({ ...each(['id', 'needScore', 'nowScore'], amount), got: mark })),
  remainTime: amount,
});

export const trials = recordWith<FamRecord>({
  open: listOf(amount),
  free: mapOf(amount),
  ...each(['valid', 'key1', 'gold', 'exp', 'iron', 'dust'], amount),
});
