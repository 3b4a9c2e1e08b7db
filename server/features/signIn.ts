/** Seven presents, one a day; a day that is missed is not lost. */
import { SIGN_IN_PRESENTS } from '#config/signIn';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { grant } from '../player/goods';

declare module '../player/Player' {
  interface FeatureState {
    signIn: { taken: number; hasToday: boolean };
  }
}

const TAKEN = {
  en: 'You have claimed rewards today.',
  zh: '今日奖励已领取',
  tw: '今日獎勵已領取',
  id: 'Hadiah hari ini sudah diklaim.',
};

export const keeper: Keeper = {
  start: () => ({ signIn: { taken: 0, hasToday: false } }),
  seed({ signIn }, _d, { day }) {
    signIn.taken = Math.min(day - 1, SIGN_IN_PRESENTS.length);
  },
  newDay({ signIn }) {
    signIn.hasToday = false;
  },
  records({ signIn: { taken, hasToday } }) {
    const isFull = taken >= SIGN_IN_PRESENTS.length;
    const list = SIGN_IN_PRESENTS.map(([rewardType, rewardNum], index) => {
      return { day: index + 1, gotType: Number(index < taken), rewardType, rewardNum };
    });
    const isDone = hasToday || isFull;
    return { sign: { list, todaySign: Number(isDone), full: Number(isFull) }, signDot: Number(!isDone) };
  },
};

export const handlers: Feature = {
  sign_got({ player, form }) {
    const { signIn } = player;
    if (form.flag('makeup') || form.flag('useVideo')) refuse('A missed day needs no making up.');
    if (signIn.hasToday || signIn.taken >= SIGN_IN_PRESENTS.length) refuse(TAKEN);
    const [goods, count] = SIGN_IN_PRESENTS[signIn.taken++];
    signIn.hasToday = true;
    return { rewards: grant(player, { [goods]: count }) };
  },
};
