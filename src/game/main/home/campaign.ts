/** What the home screen and the stage screen need to know about the running track. */
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import * as rows from '#game/data/lookups/campaign';
import { Track } from '#game/data/tables';
import { tutorial } from '#game/module/services/tutorial';
import { campaignPosition } from '#game/rules/campaign';

const TRACKS = {
  [Track.Normal]: {
    title: 'BARRIER_NUM',
    battleType: BATTLE_TYPE.BARRIER,
    stageRow: rows.getBarrierCfgByMap,
    stageCount: rows.getSmallNumByLarge,
    rewardRow: (map: number, section: number) =>
      rows.getBarrierCfgByMap(map, section, rows.getSmallNumByLarge(map, section)),
  },
  [Track.Hard]: {
    title: 'HERO_BUFF_615',
    battleType: BATTLE_TYPE.DIFFCULT_BARRIER,
    stageRow: rows.getHardBarrierCfgByMap,
    stageCount: rows.getHardSmallNumByLarge,
    rewardRow: rows.getHardRwdByLarge,
  },
  [Track.Nightmare]: {
    title: 'EM_GK_3',
    battleType: BATTLE_TYPE.NIGHTMARE_BARRIER,
    stageRow: rows.getNmBarrierCfgByMap,
    stageCount: rows.getNmSmallNumByLarge,
    rewardRow: rows.getNmRwdByLarge,
  },
};

export const currentPosition = () => campaignPosition(Data.barrierData);

export const runningTrack = () => TRACKS[currentPosition().track];

export function currentStageRow() {
  const { map, section, stage } = currentPosition();
  return runningTrack().stageRow(map, section, stage);
}

/** The number of sections in a chapter of the running track. */
export function sectionCount(map: number) {
  const { stageCount } = runningTrack();
  let count = 0;
  while (stageCount(map, count + 1) > 0) count++;
  return count;
}

/** The first enemy of the chapter's last stage, who is shown after the win that ends the chapter. */
export function beatenBoss() {
  const { map, section, isClosed } = currentPosition();
  const { stageRow, stageCount } = runningTrack();
  return isClosed ? stageRow(map, section, stageCount(map, section))?.heroId[0] : undefined;
}

export type WayForward = 'challenge' | 'nextChapter' | 'nextDifficulty' | 'none';

export function wayForward(): WayForward {
  const { track, isFull } = currentPosition();
  if (isFull) return track === Track.Nightmare ? 'none' : 'nextDifficulty';
  return Data.barrierData.next === 1 ? 'nextChapter' : 'challenge';
}

/** For the first few stages after the tutorial, a hand shows the player where to tap. */
export const isNewPlayer = () => tutorial.isGuideEnd('GuideFirst') && Data.barrierData.id <= Data.constConfig.guideTask;
