/** All that can be unlocked, in the order in which it is announced. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isListed } from '#game/common/modes';
import type { UnlockData } from '#game/common/UnlockView';
import { isFunctionUnlock, isFuncUnlock } from '#game/common/utils/unlocks';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { type ActivityRow, UnlockKind } from '#game/data/tables';
import { mainMenu, updateMenuRed } from '#game/module/services/mainMenu';
import { ViewType } from '#game/module/ViewType';
import { isAuditHide } from '#game/platform/Platform';

export interface UnlockStep {
  /** The key of the client data that is set once it is unlocked. */
  mark: number;
  /** Where it leads. While that is not built, it is neither marked nor announced. */
  view: ViewType;
  isMet: boolean;
  /** "spent": it shows no banner, and leaves none for the steps after it. */
  banner?: UnlockData | 'spent';
  /** At once, and when the mark is saved. */
  onMet?(): void;
  onMarked?(): void;
}

const banner = (unlockType: number, key: string) => ({ unlockType, cfg: { key } });
const refreshTabs = () => mainMenu()?.updateUnlockFunc();

export function unlockSteps(): UnlockStep[] {
  return [
    ...modeSteps(Data.activityConfig1, ViewType.ActivityView, 1),
    ...modeSteps(Data.activityConfig2, ViewType.PKView, 12),
    {
      mark: Const.UNLOCK_ACTIVITY_SEVENDAY,
      view: ViewType.SevenDaysView,
      isMet: isFuncUnlock(7),
      banner: banner(2, 'HERO_BUFF_208'),
    },
    {
      mark: Const.UNLOCK_CYCLE,
      view: ViewType.CycleActivityView,
      isMet: isFuncUnlock(8),
      banner: banner(3, 'HERO_BUFF_352'),
    },
    {
      mark: Const.UNLOCK_ARTIFACT,
      view: ViewType.ShopView,
      isMet: Data.TeamData.level >= Data.constConfig.artifact,
      banner: banner(8, 'HERO_BUFF_508'),
    },
    { mark: Const.UNLOCK_SHOP, view: ViewType.AbyssShopView, isMet: isFuncUnlock(9), banner: banner(4, 'COMMON_SHOP') },
    {
      mark: Const.UNLOCK_NATIONAL,
      view: ViewType.NationalDayView,
      isMet: !isAuditHide() && isFuncUnlock(10) && Boolean(Data.PracticeData.valid),
      onMet: () => EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1),
    },
    {
      mark: Const.UNLOCK_CORPS,
      view: ViewType.CorpsView,
      isMet: isFuncUnlock(11),
      banner: 'spent',
      onMarked: refreshTabs,
    },
    { mark: Const.UNLOCK_SMITHY, view: ViewType.BlacksmithView, isMet: isFuncUnlock(12), banner: banner(6, 'TJP_0') },
    {
      mark: Const.UNLOCK_NEW_YEAR,
      view: ViewType.NewYearMainView,
      isMet: !isAuditHide() && isFuncUnlock(15) && Boolean(Data.DEggData.on),
      banner: banner(7, Data.DEggData.theme === 'snow' ? 'christma_17' : 'CJ_HD37'),
    },
    {
      mark: Const.UNLOCK_GIFT_WELFARE,
      view: ViewType.PerksView,
      isMet: !isAuditHide() && isFuncUnlock(16),
      banner: banner(9, 'JC_FL_18'),
    },
    {
      mark: Const.UNLOCK_NEW_ZONE,
      view: ViewType.NewZoneView,
      isMet: !isAuditHide() && isFuncUnlock(17) && Data.PlayerData.grandCountdown > 0,
      banner: banner(10, 'SD_HD_10'),
    },
    {
      mark: Const.UNLOCK_PK,
      view: ViewType.PKView,
      isMet: isFuncUnlock(19) && Data.activityConfig2.some(isListed),
      banner: banner(11, 'HERO_BUFF_113'),
      onMarked: refreshTabs,
    },
    {
      mark: Const.UNLOCK_PET,
      view: ViewType.PetView,
      isMet: isFuncUnlock(18),
      banner: banner(13, 'CH_XT_3'),
      onMarked: refreshTabs,
    },
  ];
}

function modeSteps(modes: readonly ActivityRow[], hub: ViewType, unlockType: number): UnlockStep[] {
  return modes.filter(isListed).map((cfg) => ({
    mark: Const.UNLOCK_ACTIVITY + cfg.uuid,
    view: hub,
    isMet: isModeEarned(cfg) && (Data.FuncOpenCD[cfg.uuid] ?? 1) <= 0,
    banner: { unlockType, cfg },
    onMarked() {
      EventCenter.dispatchEvent(EventConst.UPDATE_ACIVITY_RED);
      refreshTabs();
      updateMenuRed();
    },
  }));
}

/** A mode names its stage by chapter and section, not by id. */
function isModeEarned({ unlockingCondition, unlockingNum }: ActivityRow) {
  if (unlockingCondition !== UnlockKind.StagePassed) return isFunctionUnlock(unlockingCondition, unlockingNum);
  const [chapter, section] = unlockingNum;
  const { map, largeLevel, next } = Data.barrierData;
  if (map !== chapter) return map > chapter;
  return largeLevel > section || (largeLevel === section && next === 1);
}
