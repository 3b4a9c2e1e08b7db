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
  /** 0: the player's count of these goods is always taken as 0. */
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
  /** The prices in diamonds of the first paid refresh, of the second, and so on. */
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
  /** One more attribute, which the equipment has from level 10 on. */
  affixAttributes: string[];
  /** Its value from level 10 on; the next columns have those from levels 20, 30 and 40 on. */
  affixAttributes10: number[];
  affixAttributes20: number[];
  affixAttributes30: number[];
  affixAttributes40: number[];
}

export interface EquipUpgradeRow {
  /** The level that is reached. */
  id: number;
  /** The iron that the level costs: 1 to 3 are the common ones, 4 is that of the hero's class. */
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
  /** The experience from the level below to this one. */
  costExp: number;
  /** The experience in an artifact of this level, of which it passes a share on when it is fed to another. */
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
  /** What the pet adds to every hero of its troop, without the statue's bonus. */
  damage: number;
  life: number;
  /** Skill ids; 0 is none. */
  energyAbility: number;
  touchAbility: number[];
  initialEnergy: number;
  energyConsume: number;
  /** Energy gained every second. */
  energyReply: number;
  /** Energy gained for each enemy that falls. */
  killEnergy: number;
  /** The effect that appears on each unit that the pet hits. */
  petEffect: string;
}

export interface PetHatchRow {
  statueLevel: number;
  eggType: number[];
  hatchFraction: number[];
}

const tables = {
  equipConfig: { equipsConfig: [] as EquipRow[] },
  /** The price of resetting equipment, in a single row. */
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
