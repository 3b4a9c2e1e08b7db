/** What a role gets once: for each redeem code, and for the shortcut on the phone's home screen. */
import { desktopReward, REDEEM_CODES } from '#config/accounts';
import { Const } from '#game/data/Const';
import { Shortcut } from '#game/rules/shortcut';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { goodsOf, grant } from '../../player/goods';
import { CLAIMED } from '../../player/refusals';

declare module '../../player/Player' {
  interface FeatureState {
    redeemedCodes: string[];
    /** Whether the shortcut was rewarded. The mark in `clientData` does not prove it, since a client can reset that. */
    hasShortcutReward: boolean;
  }
}

const UNKNOWN = { en: 'There is no such code.', zh: '兑换码不存在', tw: '兌換碼不存在', id: 'Kode tidak ditemukan.' };
const EXPIRED = { en: 'This code has expired.', zh: '兑换码已过期', tw: '兌換碼已過期', id: 'Kode sudah kedaluwarsa.' };
const USED = {
  en: 'You have used this code already.',
  zh: '兑换码已使用',
  tw: '兌換碼已使用',
  id: 'Kode sudah kamu pakai.',
};

export const keeper: Keeper = {
  start: () => ({ redeemedCodes: [], hasShortcutReward: false }),
};

export const handlers: Feature = {
  redeem_get_reward({ player, form, now }) {
    const typed = form.text('redeem').trim().toUpperCase();
    const { code, rewards, until = now } = REDEEM_CODES.find((row) => row.code === typed) ?? refuse(UNKNOWN);
    if (player.redeemedCodes.includes(code)) refuse(USED);
    if (until < now) refuse(EXPIRED);
    player.redeemedCodes.push(code);
    return { rewards: grant(player, rewards) };
  },

  desktop_reward({ player }) {
    if (player.hasShortcutReward) refuse(CLAIMED);
    player.hasShortcutReward = true;
    // The client sets it too, but that request may get lost.
    player.clientData[Const.QQ_DESKTOP] = Shortcut.Claimed;
    return { rewards: grant(player, goodsOf(desktopReward.rewardType, desktopReward.rewardNum)) };
  },
};
