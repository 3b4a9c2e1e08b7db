/** The names and badges of the ladder's stages. A place without a row has neither. */
import type { Label } from '#engine';
import { getPinnacleRankRewardsData } from '#game/data/lookups/modes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';

export const TEAM_NAMES = ['KF_JDC_6', 'KF_JDC_7', 'KF_JDC_8'];
export const ROUND_NAMES = ['KF_JDC_19', 'KF_JDC_20', 'KF_JDC_21'];
const RANK_LINES = ['KF_JDC_33', 'KF_JDC_34', 'KF_JDC_35', 'KF_JDC_36', 'KF_JDC_37', 'KF_JDC_38', 'KF_JDC_39'];

/** The stage of a place on the ladder; 0 if the table has no row for it. */
export const stageOf = (grade = 0, level = 0) => getPinnacleRankRewardsData(grade, level)?.stage ?? 0;

export const getGradeIconByStage = (stage: number) => (stage ? `images/pvp/images/icon_badge${stage}` : '');

export const getGradeIcon = (grade?: number, level?: number) => getGradeIconByStage(stageOf(grade, level));

export function getGradeName(grade = 0, level = 0) {
  const row = getPinnacleRankRewardsData(grade, level);
  return row ? i18n.t(row.des) : '';
}

/** The key of the text that names a place's stage, and a rank in it. */
export const getRankDesc = (grade?: number, level?: number) => RANK_LINES[stageOf(grade, level) - 1] ?? 'CJ_HD75';

export const showRank = (label: Label, rank: number) => i18nUtil.t(label, 'CJ_HD75', { 1: rank });

export const showIncome = (label: Label, speed: number | string) => i18nUtil.t(label, 'MINING_TIPS29', { 1: speed });
