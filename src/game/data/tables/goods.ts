/** Rows of goods, equipment, artifacts and pets. */
import type { TablesOf } from '../declared';

export interface GoodsRow {
  /** The goods key. */
  type: string;
  name: string;
  description: string;
  sort: number;
  /** How many pieces one use takes. A red dot in the bag tells that the player has as many; 0 lights none. */
  redType: number;
  /** 0: its count always reads 0. */
  display: number;
  /** Set for goods that are kept in the bag. */
  displayGoods: number;
}

/** A box from which the player chooses. */
export interface GoodsPropRow {
  type: string;
  boxGoods: string[];
  basicsNum: number[];
  heroId: number;
}

export interface CommodityRow {
  id: number;
  productKey: string;
  commodityPrice: number;
  key: string;
}

export interface ShopRefreshRow {
  id: number;
  /** Diamonds by the number of paid refreshes made so far. */
  diamondConsume: number[];
}

export interface EquipRow {
  equipId: number;
  heroId: number;
  name: string;
  /** The team level that opens it. */
  equipUnlockCondition: number;
  addAttributes: string[];
  addAttributesNum: number[];
  addAttributesGrowNum: number[];
  /** One more attribute, and its share from each tenth level on. */
  affixAttributes: string[];
  affixAttributes10: number[];
  affixAttributes20: number[];
  affixAttributes30: number[];
  affixAttributes40: number[];
}

export interface EquipUpgradeRow {
  /** The level that it buys. */
  id: number;
  /** 1 to 3 the common irons, 4 that of the owner's class. */
  type: number;
  num: number;
}

export interface ArtifactRow {
  artifactId: number;
  artifactType: number;
  name: string;
  quality: number;
  addAttributes: string[];
  addAttributesNum: number[];
  randomSkillId: number[];
}

export interface SpecifiedArtifactRow extends ArtifactRow {
  /** The hero that it is made for. */
  display: number;
}

export interface ArtifactUpgradeRow {
  quality: number;
  level: number;
  attributeBonus: number;
  /** Experience to come here from the level below, and what an artifact of this level gives as material. */
  costExp: number;
  taskExp: number;
}

export interface ArtifactSkillRow {
  randomAttributesId: number;
  heroId: number;
  name: string;
  name1: string;
}

export interface PetRow {
  uuid: number;
  name: string;
  petRank: number;
  /** The skeleton's name. */
  petCartoon: string;
  /** What it adds to every hero of its troop, before the statue. */
  damage: number;
  life: number;
  /** Skill ids; 0 is none. */
  energyAbility: number;
  touchAbility: number[];
  initialEnergy: number;
  energyConsume: number;
  /** Gained every second, and for each enemy that falls. */
  energyReply: number;
  killEnergy: number;
  /** The effect that appears on each unit it hits. */
  petEffect: string;
}

export interface PetHatchRow {
  statueLevel: number;
  eggType: number[];
  hatchFraction: number[];
}

const tables = {
  equipConfig: { equipsConfig: [] as EquipRow[] },
  /** Its one row is the price. */
  equipResetConfig: { equipReset: [] as { type: string; num: number }[] },
  equipUpgradeConfig: { equipUpgrade: [] as EquipUpgradeRow[] },
  artifactsConfig: { artifacts: [] as ArtifactRow[] },
  artifactSkillsConfig: { artifactSkills: [] as ArtifactSkillRow[] },
  artifactUpgradeCostsConfig: { artifactUpgradeCosts: [] as ArtifactUpgradeRow[] },
  artifactSpecifiedConfig: { artifactSpecified: [] as SpecifiedArtifactRow[] },
  goodsConfig: { goodTools: [] as GoodsRow[] },
  goodPropsConfig: { goodProps: [] as GoodsPropRow[] },
  petConfig: { pets: [] as PetRow[] },
  petHatchesConfig: { petsHatches: [] as PetHatchRow[] },
  shopRefreshConfig: { shopRefresh: [] as ShopRefreshRow[] },
  commodityConfig: { commodities: [] as CommodityRow[] },
  equipCfg: { equipsConfig: [] as EquipRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
