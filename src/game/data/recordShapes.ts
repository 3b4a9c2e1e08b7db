/** What heroes, sides and the player's records must look like before they are used. */
import type { RecordsOf } from './declared';
import type {
  ArtifactInstance,
  BackpackRecord,
  BarrierRecord,
  Enemy,
  FightHero,
  HangUpgrade,
  Hero,
  HeroAttr,
  HeroEquip,
  HeroRecord,
  PetBonuses,
  Quest,
  QuestPeriod,
  ScoreBox,
  Side,
  TeamRecord,
} from './records';
import {
  amount,
  anything,
  each,
  type Fields,
  isGiven,
  listOf,
  mapOf,
  mark,
  needed,
  optional,
  pairOf,
  recordWith,
  refine,
  rewards,
  type Shape,
  spare,
  text,
  textOrNumber,
} from './shapes';
import type { AttributeKey } from './tables/attributes';

export const troop = listOf(amount);

const EQUIPMENT: Fields<HeroEquip> = {
  ...each(['uuid', 'pos', 'level', 'status', 'power'], amount),
  ...each(['full', 'dot'], mark),
  attr: mapOf(amount),
};

/** An opponent's equipment may come without a status, and is then worn (1). */
const wornEquipment = recordWith<HeroEquip>({
  ...EQUIPMENT,
  status: (value, before, notes) => amount(value ?? 1, before, notes),
});

const FIGHT_HERO: Fields<FightHero> = {
  ...each(['uuid', 'star', 'power'], amount),
  ...each(['artifact', 'artifactSkill'], spare(amount)),
  attrs: listOf(recordWith<HeroAttr>({ id: amount, type: text as Shape<AttributeKey>, num: amount })),
  equip: listOf(wornEquipment),
};

export const hero = recordWith<Hero>({
  ...FIGHT_HERO,
  equip: listOf(recordWith<HeroEquip>(EQUIPMENT)),
  ...each(['card', 'needCard'], amount),
  ...each(['full', 'dot'], mark),
});

export const petBonuses: Shape<PetBonuses> = mapOf(
  recordWith({ attack: amount, life: amount, ratio: optional(amount) }),
);

export const HERO_FIELDS = {
  heroes: needed(listOf(hero)),
  petAdd: petBonuses,
  ...each(['heroExp', 'blue', 'purple', 'yellow', 'super1', 'super2', 'super3', 'super4'], amount),
  ...each(['props', 'pet', 'petStatueLvl'], amount),
};

const newHero = recordWith<HeroRecord>({
  ...HERO_FIELDS,
  ...each(['hasGot', 'hasNotGot'], listOf(hero)),
  troop: needed(troop),
  resetScroll: amount,
});

/** Needs health: an opponent without any would fall at once, and the fight would count as won. */
const opponent = refine(recordWith(FIGHT_HERO), ({ uuid, attrs }) => {
  return uuid > 0 && attrs.some(({ type, num }) => type === 'life' && num > 0);
});

export const side = recordWith<Side>({
  heroes: needed(listOf(opponent)),
  troop,
  petAdd: petBonuses,
  ...each(['teamLevel', 'pet', 'petStatueLvl'], amount),
});

/** The fields of an answer that opens a fight. */
export const ENEMY: Fields<Enemy> = {
  enemyHeroes: side,
  // Only another player has a name, a face and a statue.
  enemyPlayer: spare(
    recordWith({
      name: text,
      headImg: textOrNumber,
      statueAdd: recordWith({ finalLifeRecovery: optional(amount) }),
    }),
  ),
};

const team = recordWith<TeamRecord>({ level: needed(amount), exp: amount, full: mark });

const campaign = recordWith<BarrierRecord>({
  ...each(['id', 'map', 'largeLevel', 'smallLevel'], needed(amount)),
  taskId: amount,
  ...each(['hardMap', 'hardLevel', 'nightMap', 'nightLevel'], spare(amount)),
  ...each(['next', 'full', 'enable', 'hardFull', 'nightFull'], mark),
  progress: pairOf(amount),
  hardProgress: mapOf(amount),
  hardTroop: mapOf(troop),
  hardPets: mapOf(amount),
});

const artifact = recordWith<ArtifactInstance>({
  ...each(['uuid', 'artifactId', 'level', 'exp'], amount),
  ...each(['hero', 'randSkill'], spare(amount)),
  randAttrs: listOf(mapOf(amount)),
});

/** An answer may bring only some of the bag's fields. */
const backpack = recordWith<Partial<BackpackRecord>>({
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

const records = {
  HeroData: { wholeAtLogin: { newHero }, fields: HERO_FIELDS, empty: {} as HeroRecord },
  HeroAtlasData: { whole: { illustrate: HERO_FIELDS.heroes }, empty: [] as Hero[] },
  TeamData: { whole: { teamInfo: team } },
  /** No screen reads this: each hero's record has its own equipment. */
  EquipData: { whole: { equip: mapOf(anything) } },
  barrierData: { whole: { barrierInfo: campaign } },
  HangUpgrade: { empty: {} as HangUpgrade },
  /** The seconds until an activity opens, by its uuid. */
  FuncOpenCD: { wholeAtLogin: { actOpens: mapOf(amount) }, empty: {} as Record<string, number> },
  BackpackData: {
    whole: { backpack },
    /** An answer changes only the fields that a login has brought. */
    join: (old: object, given: Partial<BackpackRecord>) =>
      Object.assign(
        old,
        Object.fromEntries(Object.entries(given).filter(([key, value]) => key in old && isGiven(value))),
      ),
    empty: {} as BackpackRecord,
  },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
