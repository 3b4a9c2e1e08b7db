/** The configuration file, and the tables of `Data` that it becomes. */

import type { AbyssBuffRow, AbyssFloorRow } from './abyss';
import type * as arena from './arena';
import type { AttributeRow } from './attributes';
import type * as campaign from './campaign';
import type * as cave from './cave';
import type * as corps from './corps';
import type { CycleTables } from './cycle';
import type { EliteStageRow, StarBoxRow, StarConditionRow } from './elite';
import type { BatFightTable } from './encounters';
import type { FestivalTables } from './festival';
import { FILE_KEY_OF_TABLE, type FileKey, holdsObject, type TableName } from './fileKeys';
import type * as goods from './goods';
import type * as heroes from './heroes';
import type { HolidayTables } from './holiday';
import type { InviteRow, ShareStageRow } from './invitations';
import type * as market from './market';
import type { MiningTables } from './mining';
import type { NewYearBossTables } from './newYearBoss';
import type { PerksTables } from './perks';
import type * as petBoard from './petBoard';
import type * as pinnacle from './pinnacle';
import type * as shop from './shop';
import type * as skills from './skills';
import type { SmithyTables } from './smithy';
import type * as tasks from './tasks';
import type { TowerFloorRow, TowerTimeRow } from './tower';
import type { TrialRow, TrialSwitchRow } from './trials';
import type * as vip from './vip';

type Floors = TowerFloorRow[];

interface TypedKeys
  extends HolidayTables,
    MiningTables,
    PerksTables,
    NewYearBossTables,
    FestivalTables,
    SmithyTables,
    CycleTables {
  constConfig: campaign.ConstTable;
  heroDetails: heroes.HeroRow[];
  heroSkills: skills.SkillRow[];
  heroBuffs: skills.BuffRow[];
  heroDebuffs: skills.DebuffRow[];
  heroBullets: heroes.BulletRow[];
  attrs: AttributeRow[];
  levelSupresses: heroes.LevelSuppressRow[];
  campAdds: heroes.CampAddRow[];
  campBondages: heroes.CampBondageRow[];
  heroStarUp: heroes.HeroStarUpRow[];
  heroInitialStars: heroes.HeroInitialStarRow[];
  teamGrades: heroes.TeamGradeRow[];
  teamUpgradeReward: heroes.TeamUpgradeRewardRow[];

  equipsConfig: goods.EquipRow[];
  equipUpgrade: goods.EquipUpgradeRow[];
  /** Its one row is the price. */
  equipReset: { type: string; num: number }[];
  artifacts: goods.ArtifactRow[];
  artifactSkills: goods.ArtifactSkillRow[];
  artifactUpgradeCosts: goods.ArtifactUpgradeRow[];
  artifactSpecified: goods.SpecifiedArtifactRow[];
  goodTools: goods.GoodsRow[];
  goodProps: goods.GoodsPropRow[];
  pets: goods.PetRow[];
  petSkills: skills.PetSkillRow[];
  petsHatches: goods.PetHatchRow[];
  petsExchanges: petBoard.PetExchangeRow[];
  petsStatueAbilities: petBoard.PetStatueAbilityRow[];
  petsCollects: petBoard.PetCollectRow[];
  petIllustrates: petBoard.PetIllustrateRow[];
  petsConst: BatFightTable;

  barrierConfig: campaign.StageRow[];
  hardBarriers: campaign.StageRow[];
  nightBarriers: campaign.StageRow[];
  hardBarrierRewards: campaign.SectionRewardRow[];
  nightBarrierRewards: campaign.SectionRewardRow[];
  barrierTaskConfig: campaign.BarrierTaskRow[];
  hangupFrontShows: campaign.IdlePreviewRow[];
  unlockingConfig: campaign.UnlockRow[];
  functionOrders: campaign.FunctionOrderRow[];
  activities1: campaign.ActivityRow[];
  activities2: campaign.ActivityRow[];
  noviceBarrierTask: campaign.NoviceTaskRow[];
  noviceChapterShow: tasks.NoviceChapterRow[];
  guideTalk: Record<string, { key: string; guideNpcAnimation: number } | undefined>;
  statueGrade: tasks.PrizeRow[];
  dailyTask: tasks.QuestRow[];
  dailyTaskScore: tasks.PrizeRow[];
  weeklyTask: tasks.QuestRow[];
  weeklyTaskScore: tasks.PrizeRow[];
  shareRewards: ShareStageRow[];
  inviteNewConfig: InviteRow[];
  /** `name` is a text key. */
  reports: { id: number; name: string }[];
  desktopRewards: tasks.PrizeRow[];

  kingTimes: TowerTimeRow[];
  kingTowers: Floors;
  valdorPalaces: Floors;
  magicRemains: Floors;
  huntingGrounds: Floors;
  famGold: TrialRow[];
  famExp: TrialRow[];
  famIron: TrialRow[];
  famDust: TrialRow[];
  famSwitches: TrialSwitchRow[];
  arenaRankRewards: arena.ArenaBadgeRow[];
  arenaDayRewards: arena.ArenaDayRow[];
  arenaWeekRewards: arena.ArenaSeasonRow[];
  arenaBuyTicket: arena.ArenaTicketRow[];
  abyssBuffs: AbyssBuffRow[];
  normalAbysses: AbyssFloorRow[];
  nightmareAbysses: AbyssFloorRow[];
  counterpartBarriers: EliteStageRow[];
  counterpartStarConditions: StarConditionRow[];
  counterpartStarBoxes: StarBoxRow[];
  treasureTypes: cave.MineTypeRow[];
  queueUnlockConditions: cave.QueueUnlockRow[];
  powerAdds: cave.MinePowerRow[];
  pinnacleRankRewards: pinnacle.PinnacleStageRow[];
  pinnacleBuyCnts: pinnacle.PinnacleBuyRow[];
  pinnacleMaps: pinnacle.PinnacleMapRow[];

  commodities: goods.CommodityRow[];
  shop: shop.ShopBoxRow[];
  recruitWeights: shop.RecruitWeightRow[];
  artifactBoxes: shop.WishRateRow[];
  arenaShops: shop.CoinShopRow[];
  abyssShops: shop.CoinShopRow[];
  corpsHuntingShops: shop.CoinShopRow[];
  pinnacleShops: shop.CoinShopRow[];
  shopRefresh: goods.ShopRefreshRow[];
  specialSales: { id: number; unlockingNum: number }[];
  privileges: vip.VipBenefitRow[];
  valdorAddType: vip.PrivilegeLevelRow[];
  valdorAddAttr: vip.PrivilegeLineRow[];
  valdorDisplayRule: vip.PrivilegeDisplayRow[];
  firstReward: vip.FirstRechargeRow[];
  timeLimitTriggers: vip.GiftTriggerRow[];
  timeLimitPackage2s: vip.GiftPackRow[];
  payGoodChoices: vip.PayGoodChoiceRow[];
  payOpenConditions: market.PayOpenRow[];
  smallMonthCards: market.MonthCardRow[];
  bigMonthCards: market.MonthCardRow[];
  newbieDeals1: market.DealRow[];
  dailyDeals: market.DealRow[];
  weeklyDeals: market.DealRow[];
  monthlyDeals: market.DealRow[];
  heroRecruitmentDeals: market.DealRow[];
  paySpecialOffers: market.ChoiceDealRow[];
  payValueCollections: market.ChoiceDealRow[];
  buyDiamond: market.GemPackRow[];
  growPackage: market.FundRow[];
  towerPackage: market.FundRow[];
  battlePass: market.PassRow[];

  corpsGrades: corps.CorpsGradeRow[];
  corpsJoinLimits: corps.CorpsJoinLimitRow[];
  corpsMedals: corps.CorpsMedalRow[];
  corpsSignDraws: corps.CorpsSignDrawRow[];
  corpsAskBoxs: corps.CorpsAskBoxRow[];
  corpsHuntingCycles: corps.HuntCycleRow[];
  corpsHuntingRewards: corps.DamageTierRow[];
  corpsHuntingCreeps: corps.CreepWaveRow[];
  corpsHuntingRankRewards: corps.HuntRankRewardRow[];
}

/** No feature reads the other tables. */
export type ConfigFile = { [Key in FileKey]: Key extends keyof TypedKeys ? TypedKeys[Key] : Record<string, unknown>[] };

export type Tables = { -readonly [Name in TableName]: ConfigFile[(typeof FILE_KEY_OF_TABLE)[Name]] };

/** A file with every key and no rows. */
export function emptyConfigFile(): ConfigFile {
  const entries = Object.values(FILE_KEY_OF_TABLE).map((key) => [key, holdsObject(key) ? {} : []]);
  return Object.fromEntries(entries);
}

/** The file's values under the names that `Data` gives them. */
export function tablesOf(file: ConfigFile): Tables {
  return Object.fromEntries(Object.entries(FILE_KEY_OF_TABLE).map(([name, key]) => [name, file[key]])) as Tables;
}
