/** The table of all screens. A value is the screen's path under src/game; its key names the class and the root node. */

export const ViewType = {
  AbyssDiffSelView: 'abyss/AbyssDiffSelView',
  AbyssView: 'abyss/AbyssView',
  AbyssFightView: 'abyss/AbyssFightView',
  AbyssShopView: 'abyss/AbyssShopView',
  AbyssShopSaleView: 'abyss/AbyssShopSaleView',
  AbyssShopRefView: 'abyss/AbyssShopRefView',
  AbyssHeroReviveView: 'abyss/AbyssHeroReviveView',
  AbyssHeroView: 'abyss/AbyssHeroView',
  AbyssBuffView: 'abyss/AbyssBuffView',
  AbyssHelpView: 'abyss/AbyssHelpView',
  AbyssBarrierView: 'abyss/AbyssBarrierView',
  Abyss3to1View: 'abyss/Abyss3to1View',
  AbyssShopSaleExchangeView: 'abyss/AbyssShopSaleExchangeView',

  ActivityView: 'activity/ActivityView',
  PKView: 'activity/PKView',

  ArenaMainView: 'arena/ArenaMainView',
  ArenaTroopView: 'arena/ArenaTroopView',
  ArenaSearchView: 'arena/ArenaSearchView',
  ArenaEnemyView: 'arena/ArenaEnemyView',
  ArenaTicketView: 'arena/ArenaTicketView',
  ArenaHelpView: 'arena/ArenaHelpView',
  ArenaPlayerInfoView: 'arena/ArenaPlayerInfoView',
  ArenaRecordInfoView: 'arena/ArenaRecordInfoView',
  ArenaRecordView: 'arena/ArenaRecordView',
  ArenaRewardView: 'arena/ArenaRewardView',
  ArenaBadgeUpView: 'arena/ArenaBadgeUpView',

  BatFightView: 'batFight/BatFightView',

  BattleResult1: 'battleResult/BattleResult1',
  BattleResult2: 'battleResult/BattleResult2',
  BattleResult3: 'battleResult/BattleResult3',

  BlacksmithHighSaleView: 'blacksmith/BlacksmithHighSaleView',
  BlacksmithResultView: 'blacksmith/BlacksmithResultView',
  BlacksmithView: 'blacksmith/BlacksmithView',
  BlacksmithOrderView: 'blacksmith/BlacksmithOrderView',
  BlacksmithRefreshHighView: 'blacksmith/BlacksmithRefreshHighView',
  BlacksmithRefreshView: 'blacksmith/BlacksmithRefreshView',
  BlacksmithChangeView: 'blacksmith/BlacksmithChangeView',
  BlacksmithToolView: 'blacksmith/BlacksmithToolView',
  BlacksmithToolPropView: 'blacksmith/BlacksmithToolPropView',
  BlacksmithTimeTipView: 'blacksmith/BlacksmithTimeTipView',
  BlacksmithSpeedView: 'blacksmith/BlacksmithSpeedView',
  BlacksmithShelfView: 'blacksmith/BlacksmithShelfView',
  BlacksmithSellTipView: 'blacksmith/BlacksmithSellTipView',
  BlacksmithMaterialView: 'blacksmith/BlacksmithMaterialView',
  BlacksmithDexListView: 'blacksmith/BlacksmithDexListView',
  BlacksmithDexView: 'blacksmith/BlacksmithDexView',
  BlacksmithShopView: 'blacksmith/BlacksmithShopView',
  BlacksmithInShelfView: 'blacksmith/BlacksmithInShelfView',
  BlacksmithDexInfoView: 'blacksmith/BlacksmithDexInfoView',
  BlacksmithResult2View: 'blacksmith/BlacksmithResult2View',
  BlacksmithCardView: 'blacksmith/BlacksmithCardView',
  BlacksmithAutoView: 'blacksmith/BlacksmithAutoView',

  MenuNode: 'common/MenuNode',
  RewardView: 'common/RewardView',
  UnlockView: 'common/UnlockView',
  UpdateTipView: 'common/UpdateTipView',
  CommonRewardView: 'common/CommonRewardView',
  PreviewGoods: 'common/PreviewGoods',
  CommonTipView: 'common/CommonTipView',
  CommonUnlockTipView: 'common/CommonUnlockTipView',
  CommonHelpView: 'common/CommonHelpView',
  PreviewGoodsBag: 'common/PreviewGoodsBag',
  PreviewGoodsExchange: 'common/PreviewGoodsExchange',
  PreviewGoodsExchange2: 'common/PreviewGoodsExchange2',
  PreviewGoodsArtifact: 'common/PreviewGoodsArtifact',
  SatisfactionView: 'common/SatisfactionView',
  GratitudeView: 'common/GratitudeView',

  CorpsView: 'corps/CorpsView',
  CorpsInfoView: 'corps/CorpsInfoView',
  CorpsCreateView: 'corps/CorpsCreateView',
  CorpsChangeIconView: 'corps/CorpsChangeIconView',
  CorpsApplicationView: 'corps/CorpsApplicationView',
  CorpsChangeNameView: 'corps/CorpsChangeNameView',
  CorpsDisbandView: 'corps/CorpsDisbandView',
  CorpsMenberView: 'corps/CorpsMenberView',
  CorpsPlayerInfoView: 'corps/CorpsPlayerInfoView',
  CorpsFirstInView: 'corps/CorpsFirstInView',
  CorpsSignView: 'corps/CorpsSignView',
  CorpsBossView: 'corps/CorpsBossView',
  CorpsHelpView: 'corps/CorpsHelpView',
  CorpsBossRankView: 'corps/CorpsBossRankView',
  CorpsBossRewardView: 'corps/CorpsBossRewardView',

  DEggMainView: 'dEgg/active/DEggMainView',
  DEggSignView: 'dEgg/active/DEggSignView',
  DEggExchangeView: 'dEgg/active/DEggExchangeView',
  DEggGiftView: 'dEgg/active/DEggGiftView',
  DeggRateView: 'dEgg/active/DeggRateView',
  DEggDeerView: 'dEgg/active/DEggDeerView',
  DEggGetView: 'dEgg/active/DEggGetView',
  DEggMapView: 'dEgg/active/DEggMapView',

  DEggMineView: 'dEgg/mine/DEggMineView',
  DEggMineRankView: 'dEgg/mine/DEggMineRankView',
  DEggMineBPView: 'dEgg/mine/DEggMineBPView',
  DEggMineBPUnlockView: 'dEgg/mine/DEggMineBPUnlockView',
  DEggMineBPAddView: 'dEgg/mine/DEggMineBPAddView',

  EliteFightView: 'elite/EliteFightView',
  EliteTroopLessView: 'elite/EliteTroopLessView',
  EliteView: 'elite/EliteView',
  EliteCoinView: 'elite/EliteCoinView',
  EliteBarrierView: 'elite/EliteBarrierView',
  EliteCntGetView: 'elite/EliteCntGetView',
  EliteBoxView: 'elite/EliteBoxView',
  EliteRankView: 'elite/EliteRankView',
  EliteHelpView: 'elite/EliteHelpView',

  AccruedView: 'gift/accrued/AccruedView',

  CycleActivityView: 'gift/cycle/CycleActivityView',
  HeroChangeSelView: 'gift/cycle/HeroChangeSelView',
  HeroChangeTipView: 'gift/cycle/HeroChangeTipView',
  HeroChangeEndView: 'gift/cycle/HeroChangeEndView',

  NationalDayView: 'gift/nationalDay/NationalDayView',
  NationalDayLotteryHelpView: 'gift/nationalDay/NationalDayLotteryHelpView',
  NationalDayGiftView: 'gift/nationalDay/NationalDayGiftView',

  NewZoneView: 'gift/newZone/NewZoneView',
  NewZoneBuyView: 'gift/newZone/NewZoneBuyView',
  NewZoneDateView: 'gift/newZone/NewZoneDateView',
  NewZoneRankView: 'gift/newZone/NewZoneRankView',

  PerksView: 'gift/perks/PerksView',

  SevenDaysView: 'gift/sevenDays/SevenDaysView',

  SmithyGiftView: 'gift/smithy/SmithyGiftView',

  GuideNode: 'guide/GuideNode',
  RandomNameView: 'guide/RandomNameView',

  HeroView: 'hero/HeroView',
  HeroInfoView: 'hero/HeroInfoView',
  HeroLvUpView: 'hero/HeroLvUpView',
  HeroPropView: 'hero/HeroPropView',
  HeroEquipView: 'hero/HeroEquipView',
  HeroEquipActivationView: 'hero/HeroEquipActivationView',
  HeroEquipResetView: 'hero/HeroEquipResetView',
  HeroEquipResetEndView: 'hero/HeroEquipResetEndView',
  HeroStarUpEndView: 'hero/HeroStarUpEndView',
  HeroStarUpView: 'hero/HeroStarUpView',
  PropDescView: 'hero/PropDescView',
  SkillInfoView: 'hero/SkillInfoView',
  HeroArtifactEnhanceView: 'hero/HeroArtifactEnhanceView',
  HeroArtifactEquipView: 'hero/HeroArtifactEquipView',
  HeroArtifactEnhanceReturnView: 'hero/HeroArtifactEnhanceReturnView',
  HeroLevelUpView: 'hero/HeroLevelUpView',

  InviteShareView: 'invite/InviteShareView',
  InviteRecordView: 'invite/InviteRecordView',

  MailView: 'mail/MailView',
  MailContentView: 'mail/MailContentView',

  BattleView: 'main/BattleView',
  FingerShow: 'main/FingerShow',
  DiamondLessView: 'main/DiamondLessView',
  OnhookView: 'main/OnhookView',
  OnhookPreviewView: 'main/OnhookPreviewView',
  CampAddView: 'main/CampAddView',
  EnergyGetView: 'main/EnergyGetView',
  BarrierView: 'main/BarrierView',
  BarrierTaskView: 'main/BarrierTaskView',
  FightView: 'main/FightView',
  HardNextView: 'main/HardNextView',
  BarrierNextView: 'main/BarrierNextView',
  CoinGetView: 'main/CoinGetView',
  NextMapAddView: 'main/NextMapAddView',
  ForbidView: 'main/ForbidView',
  BagView: 'main/BagView',
  OnhookTipQuickView: 'main/OnhookTipQuickView',

  MarketView: 'market/MarketView',
  MarketBpBuyView: 'market/MarketBpBuyView',
  MCHelpView: 'market/MCHelpView',
  MarketSelHeroView: 'market/MarketSelHeroView',
  MarketNormalGiftView: 'market/MarketNormalGiftView',
  MarketPrivilegeView: 'market/MarketPrivilegeView',

  MineView: 'mine/MineView',
  MineExploitView: 'mine/MineExploitView',
  MineBarrierView: 'mine/MineBarrierView',
  MineFightView: 'mine/MineFightView',
  MineExploitingView: 'mine/MineExploitingView',
  MineSearchTipView: 'mine/MineSearchTipView',
  MineMessageView: 'mine/MineMessageView',

  NewYearMainView: 'newYear/NewYearMainView',
  NewYearBossView: 'newYear/NewYearBossView',
  NewYearBPView: 'newYear/NewYearBPView',
  NewYearBPTaskView: 'newYear/NewYearBPTaskView',
  NewYearBossUpgradeView: 'newYear/NewYearBossUpgradeView',
  NewYearBossRwdView: 'newYear/NewYearBossRwdView',
  NewYearBossEndView: 'newYear/NewYearBossEndView',
  NewYearWishView: 'newYear/NewYearWishView',
  NewYearSignView: 'newYear/NewYearSignView',
  NewYearWordView: 'newYear/NewYearWordView',
  NewYearGetView: 'newYear/NewYearGetView',
  NewYearGiftView: 'newYear/NewYearGiftView',
  NewYearBPUnlockView: 'newYear/NewYearBPUnlockView',
  NewYearBossDrumstickView: 'newYear/NewYearBossDrumstickView',
  HeroChangeView: 'newYear/HeroChangeView',
  NewYearBossHelpView: 'newYear/NewYearBossHelpView',
  NewYearBossRanksView: 'newYear/NewYearBossRanksView',
  NewYearBossRanksRwdView: 'newYear/NewYearBossRanksRwdView',
  NewYearBossRanksEndView: 'newYear/NewYearBossRanksEndView',

  PetView: 'pet/PetView',
  PetStatueView: 'pet/PetStatueView',
  PetStatueLvUpView: 'pet/PetStatueLvUpView',
  PetExchangeView: 'pet/PetExchangeView',
  PetInfoView: 'pet/PetInfoView',
  PetAtlasAddView: 'pet/PetAtlasAddView',
  PetAtlasView: 'pet/PetAtlasView',
  PetHelpView: 'pet/PetHelpView',
  PetSkillInfoView: 'pet/PetSkillInfoView',

  PvpMainView: 'pvp/PvpMainView',
  PvpTowerView: 'pvp/PvpTowerView',
  PvpPlayerInfoView: 'pvp/PvpPlayerInfoView',
  PvpRecordView: 'pvp/PvpRecordView',
  PvpFightPreView: 'pvp/PvpFightPreView',
  PvpTroopView: 'pvp/PvpTroopView',
  PvpTroopTipView: 'pvp/PvpTroopTipView',
  PvpRecordInfoView: 'pvp/PvpRecordInfoView',
  PvpHelpView: 'pvp/PvpHelpView',
  PvpRewardView: 'pvp/PvpRewardView',
  PvpRankView: 'pvp/PvpRankView',
  PvpFightTipView: 'pvp/PvpFightTipView',

  ResBattleView: 'resBattle/ResBattleView',
  ResBarrierView: 'resBattle/ResBarrierView',
  ResBuyView: 'resBattle/ResBuyView',
  ResHelpView: 'resBattle/ResHelpView',

  SettingView: 'setting/SettingView',
  SettingHeadView: 'setting/SettingHeadView',
  SettingNameView: 'setting/SettingNameView',
  SettingCodeView: 'setting/SettingCodeView',
  SettingHeroView: 'setting/SettingHeroView',
  SettingLaguageView: 'setting/SettingLaguageView',
  SettingBindingView: 'setting/SettingBindingView',
  SettingLoginWayView: 'setting/SettingLoginWayView',
  VertifyView: 'setting/VertifyView',
  SettingCopyView: 'setting/SettingCopyView',
  SettingMoreView: 'setting/SettingMoreView',
  SettingServerView: 'setting/SettingServerView',
  SettingCustomerView: 'setting/SettingCustomerView',
  UserIdView: 'setting/UserIdView',
  SettingPrivacyView: 'setting/SettingPrivacyView',
  SettingUserInfoView: 'setting/SettingUserInfoView',
  PrivacyView: 'setting/PrivacyView',
  UserAgreeView: 'setting/UserAgreeView',
  AgeView: 'setting/AgeView',
  QQDesktopView: 'setting/QQDesktopView',

  ShopView: 'shop/ShopView',
  ShopHeroGetView: 'shop/ShopHeroGetView',
  ShopHighQView: 'shop/ShopHighQView',
  ShopDCGetView: 'shop/ShopDCGetView',
  ShopSaleRefView: 'shop/ShopSaleRefView',
  ShopArtifactGetView: 'shop/ShopArtifactGetView',
  ShopArtifactHighQView: 'shop/ShopArtifactHighQView',
  ShopHeroRateView: 'shop/ShopHeroRateView',
  ShopArtifactRateView: 'shop/ShopArtifactRateView',

  SignView: 'sign/SignView',

  TaskView: 'task/TaskView',
  StatueView: 'task/StatueView',
  StatueLvUpView: 'task/StatueLvUpView',

  TowerView: 'tower/TowerView',
  TowerHelpView: 'tower/TowerHelpView',
  TowerRankView: 'tower/TowerRankView',
  TowerRankDetailView: 'tower/TowerRankDetailView',
  TowerEnergyView: 'tower/TowerEnergyView',
  TowerJumpView: 'tower/TowerJumpView',

  VipView: 'vip/VipView',
  FirstRechargeView: 'vip/FirstRechargeView',
  FirstRecharge2View: 'vip/FirstRecharge2View',
  VipOpenView: 'vip/VipOpenView',
  Gift1View: 'vip/Gift1View',
  RewardSelView: 'vip/RewardSelView',
} as const;

export type ViewKey = keyof typeof ViewType;
export type ViewType = (typeof ViewType)[ViewKey];

/** The login loads these, so that they are ready for the main scene. */
export const HOME_VIEWS = [ViewType.MenuNode, ViewType.BattleView];

/**
 * What each screen is opened with. A screen adds its line in its own file, so that callers are checked
 * without importing it:
 *
 *     declare module '#game/module/ViewType' {
 *       interface ViewData { CommonTipView: TipData }
 *     }
 *
 * Data that may be left out is declared with `| undefined`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the screens
export interface ViewData {}

type KeyOf<Path extends string> = Path extends `${string}/${infer Rest}` ? KeyOf<Rest> : Path;

export type DataOf<Path extends ViewType> = Path extends unknown
  ? KeyOf<Path> extends keyof ViewData
    ? ViewData[KeyOf<Path>]
    : unknown
  : never;

/** The last segment of a path: the name of the screen's class and of its root node. */
export function viewName(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}
