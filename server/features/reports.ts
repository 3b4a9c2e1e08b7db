/** Reports of players. They go to the server's log, for somebody to read. */
import { REPORTS_PER_DAY, reports } from '#config/reports';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { cardOf } from '../world/cards';

declare module '../player/Player' {
  interface FeatureState {
    reportedToday: number[];
  }
}

const NOBODY = {
  en: 'This player cannot be reported.',
  zh: '无法举报该玩家',
  tw: '無法檢舉該玩家',
  id: 'Pemain ini tidak bisa dilaporkan.',
};
const TOO_MANY = {
  en: 'No more reports today.',
  zh: '今日举报次数已用完',
  tw: '今日檢舉次數已用完',
  id: 'Jatah laporan hari ini sudah habis.',
};
const TWICE = {
  en: 'You have reported this player.',
  zh: '你已举报过该玩家',
  tw: '你已檢舉過該玩家',
  id: 'Kamu sudah melaporkan pemain ini.',
};

export const keeper: Keeper = {
  start: () => ({ reportedToday: [] }),
  newDay: (player) => Object.assign(player, { reportedToday: [] }),
  records: ({ reportedToday }) => ({ reportList: reportedToday }),
};

export const handlers: Feature = {
  report_user({ player, form, world, log }) {
    const [uid, reason] = [form.int('op'), form.count('type', reports.length)];
    if (!cardOf(world, uid)) refuse(NOBODY);
    if (player.reportedToday.length >= REPORTS_PER_DAY) refuse(TOO_MANY);
    if (player.reportedToday.includes(uid)) refuse(TWICE);
    player.reportedToday.push(uid);
    log(`Player ${player.uid} reports player ${uid} for reason ${reason}.`);
  },
};
