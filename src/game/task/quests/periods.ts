/** How the daily and the weekly quests differ. */
import {
  getTaskInfoById,
  getTaskScoreInfoById,
  getWeeklyTaskInfoById,
  getWeeklyTaskScoreInfoById,
} from '#game/data/lookups/campaign';
import { i18n } from '#game/i18n/i18n';
import { formatTime, formatTimeObject } from '#game/i18n/timeFormat';
import { ServerMsg } from '#game/network/ServerMsg';

const bright = (time: string | number) => `<color=#ffd75e>${time}</color>`;

export const PERIODS = [
  {
    show: ServerMsg.task_show,
    claim: ServerMsg.task_got,
    openBoxes: ServerMsg.task_got_all,
    questRow: getTaskInfoById,
    boxRow: getTaskScoreInfoById,
    timeLeft: (seconds: number) => i18n.t('TASK_REFRESH_TIME', { 1: bright(formatTime(seconds * 1000, true)) }),
  },
  {
    show: ServerMsg.week_show,
    claim: ServerMsg.week_got,
    openBoxes: ServerMsg.week_got_all,
    questRow: getWeeklyTaskInfoById,
    boxRow: getWeeklyTaskScoreInfoById,
    timeLeft(seconds: number) {
      const parts = formatTimeObject(seconds);
      return i18n.t('HERO_BUFF_320', { 1: bright(parts[1]), 2: bright(parts[2]), 3: bright(parts[3]) });
    },
  },
];

export type Period = (typeof PERIODS)[number];
