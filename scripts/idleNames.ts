/**
 * Names that servers and hosts of this game use but the game itself does not, with the reason. A check for unused code
 * reads this list too: a name of `kept` stands in the code on purpose.
 */

interface IdleNames {
  names: string;
  reason: string;
}

/** Names that are not in the code. */
export const missing: IdleNames[] = [
  {
    names: `MatchRankView MatchLvView MatchRankDetailView RankView EquipView EquipGetView EquipLvUpView ShopBoxView
      ShopWelfareBoxView ShopGoldView OnhookQuickView BattleResultView BattleReportView BattleEndView BattleTransView
      BattleTransView2 QuickBoxView RwdPreview QuickRewardView QuickRewardHelpView TeamLvUpView Gift2View`,
    reason: 'Keys without a screen, which nothing opens',
  },
  { names: 'BattleView.onClickRank', reason: 'On home it would open RankView. Each mode has a ranking of its own' },
  { names: 'luckBoxNode onClickLuckBox initLuckBox', reason: 'Home has no luck box' },
  { names: 'showEquipView showEquipBuy', reason: 'Gear is made from a hero, not in a shop or on a tab' },
  {
    names: 'GuideStepEndType GuideMaskType HollowOutShape GuideEventType',
    reason: 'A step of the tutorial has a target or none, dims around it, and belongs to the one guide with steps',
  },
  {
    names: 'GuideCustemHeader GuideFirstEnd GuideVersion GuideTeam',
    reason: 'The keys of the client data have one name each, in Const',
  },
  {
    names: `AbyssFightHeroItem DiffcultHeroItem EliteHeroItem MineFightHeroItem PvpHeroItem ArenaTroopHeroItem
      PvpTroopHeroItem DefencePetItem`,
    reason: 'BarrierHeroItem and FightPetItem are the cells of all modes',
  },
  {
    names: 'MailContentItem MarketBpBuyItem StatueRwdItem TowerRwdItem',
    reason: 'All rewards are shown by the goods cells of common/cells',
  },
  {
    names: 'DEggExchangeItem DEggSignItem NewYearSignItem NewYearWordItem',
    reason: 'The winter festivals share FestivalExchangeItem and FestivalSignItem',
  },
  {
    names: 'HeroArtifactEquipPropItem PetSkillInfoDesItem PvpPreHeroItem SettingLangItem',
    reason: 'Too little for a class: ArtifactLines, PetSkillInfoItem, TeamCards and SettingLaguageView draw them',
  },
  { names: 'BloodBarCell', reason: 'BloodBar knows its own parts, so they need no marks' },
  {
    names: 'getInstance getGuideStepInfo getTalkSound deleteFigerByName showTaskFinger SETTING_ANTI_ADDICTION',
    reason:
      'The guide opens its own overlay and reads its rows, hands go with their reason, and that badge never shows',
  },
  { names: 'loadMaterial loadFont', reason: 'Colours need no materials, and the fonts come with their language' },
  { names: 'msgPrefabs', reason: 'ChatRow draws every kind of chat message' },
  { names: 'NewZoneEventType', reason: 'The type NewZoneEventName lists the races and pages of a new zone' },
];

/** Names that are in the code, though nothing in the game calls, opens or raises them. */
export const kept: IdleNames[] = [
  { names: 'UPDATE_LUCK_BOX SHOW_EQUIP_BUY', reason: 'Events of the luck box and the gear shop, which do not exist' },
  { names: 'VIP_CHANGED EQUIP_ACTIVATION', reason: 'Screens follow the records, so nobody has to tell them' },
  {
    names: `SHOW_MENU SHOW_GRAY_NODE HIDE_GRAY_NODE OPEN_BARRIER_VIEW UPDATE_BAG_PREVIEW_GOODS SHOW_EQUIP_QUICK_BATTLE
      SHOW_EQUIP_MATCH_BATTLE`,
    reason: 'Events that screens hear and obey, for whoever wants to raise them',
  },
  {
    names: 'onClickEneygyAdd onClickBtnDegg onClickBtnMine getShowFuncIds',
    reason: 'Ways from the menu and from home for which the present layout has no button',
  },
  {
    names: 'showHttpLoading',
    reason: 'It would keep the finger out during a request. `waitNote` tells who waits long, and lets him go on',
  },
  { names: 'EliteCoinView FirstRecharge2View', reason: 'Whole screens to which nothing leads' },
  {
    names: 'preLoad BtnGotType CorpsMemberPost PrivilegeAddType FUNCTION_ID',
    reason: 'For code that looks for them in the module where others have them',
  },
  { names: 'setGuideEnd setGuideFirstEnd', reason: 'No screen lets a player skip the tutorial' },
  { names: 'equip_lv_up open_box congratulations quick_box_pro', reason: 'Clips that no moment of the game plays' },
  { names: 'getGuideTeam', reason: 'The tutorial fields all heroes, whoever fought last' },
];

export const namesOf = (list: IdleNames[]) => list.flatMap(({ names }) => names.split(/\s+/));
