/** All that can be unlocked, in the order in which it is announced. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isListed, updateModeDots } from '#game/common/modes';
import type { UnlockData } from '#game/common/UnlockView';
import { isFunctionUnlock, isFuncUnlock } from '#game/common/utils/unlocks';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { type ActivityRow, UnlockKind } from '#game/data/tables';
import { mainMenu, updateMenuRed } from '#game/module/services/mainMenu';
import { isAuditHide } from '#game/platform/Platform';

export interface UnlockStep {
  /** The key under which the client data stores that this was unlocked. */
  mark: number;
  isMet: boolean;
  /** "spent" shows no banner, and keeps the later steps from showing theirs. */
  banner?: UnlockData | 'spent';
  /** `onMet` is called at once, `onMarked` when the mark is saved. */
  onMet?(): void;
  onMarked?(): void;
}

const banner = (unlockType: number, key: string) => ({ unlockType, cfg: { key } });

export function unlockSteps(): UnlockStep[] {
  return [
    ...modeSteps(Data.activityConfig1, 1),
    ...modeSteps(Data.activityConfig2, 12),
    {
      mark: Const.UNLOCK_ACTIVITY_SEVENDAY,
      isMet: isFuncUnlock(7),
      banner: banner(2, 'HERO_BUFF_208'),
    },
    {
      mark: Const.UNLOCK_CYCLE,
      isMet: isFuncUnlock(8),
      banner: banner(3, 'HERO_BUFF_352'),
    },
    {
      mark: Const.UNLOCK_ARTIFACT,
      isMet: Data.TeamData.level >= Data.constConfig.artifact,
      banner: banner(8, 'HERO_BUFF_508'),
    },
    { mark: Const.UNLOCK_SHOP, isMet: isFuncUnlock(9), banner: banner(4, 'COMMON_SHOP') },
    {
      mark: Const.UNLOCK_NATIONAL,
      isMet: !isAuditHide() && isFuncUnlock(10) && Boolean(Data.PracticeData.valid),
      onMet: () => EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1),
    },
    {
      mark: Const.UNLOCK_CORPS,
      isMet: isFuncUnlock(11),
      banner: 'spent',
      onMarked: () => mainMenu()?.updateUnlockFunc(),
    },
    { mark: Const.UNLOCK_SMITHY, isMet: isFuncUnlock(12), banner: banner(6, 'TJP_0') },
    {
      mark: Const.UNLOCK_NEW_YEAR,
      isMet: !isAuditHide() && isFuncUnlock(15) && Boolean(Data.DEggData.on),
      banner: banner(7, Data.DEggData.theme === 'snow' ? 'christma_17' : 'CJ_HD37'),
    },
    {
      mark: Const.UNLOCK_GIFT_WELFARE,
      isMet: !isAuditHide() && isFuncUnlock(16),
      banner: banner(9, 'JC_FL_18'),
    },
    {
      mark: Const.UNLOCK_NEW_ZONE,
      isMet: !isAuditHide() && isFuncUnlock(17) && Data.PlayerData.grandCountdown > 0,
      banner: banner(10, 'SD_HD_10'),
    },
    {
      mark: Const.UNLOCK_PK,
      isMet: isFuncUnlock(19),
      banner: banner(11, 'HERO_BUFF_113'),
      onMarked: updateMenuRed,
    },
    {
      mark: Const.UNLOCK_PET,
      isMet: isFuncUnlock(18),
      banner: banner(13, 'CH_XT_3'),
      onMarked: updateMenuRed,
    },
  ];
}

function modeSteps(modes: readonly ActivityRow[], unlockType: number): UnlockStep[] {
  return modes.filter(isListed).map((cfg) => ({
    mark: Const.UNLOCK_ACTIVITY + cfg.uuid,
    isMet: isModeEarned(cfg) && (Data.FuncOpenCD[cfg.uuid] ?? 1) <= 0,
    banner: { unlockType, cfg },
    onMarked: updateModeDots,
  }));
}

/** Whether the player has reached a mode's stage, which the table names by chapter and section instead of an id. */
function isModeEarned({ unlockingCondition, unlockingNum }: ActivityRow) {
  if (unlockingCondition !== UnlockKind.StagePassed) return isFunctionUnlock(unlockingCondition, unlockingNum);
  const [chapter, section] = unlockingNum;
  const { map, largeLevel, next } = Data.barrierData;
  if (map !== chapter) return map > chapter;
  return largeLevel > section || (largeLevel === section && next === 1);
}
