/** What purchases in all weekly shops have in common. */
import { claimReward } from '#game/common/events';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';
import type { ShopEntry } from './pages';

type Offer = ShopEntry<{ id: number }>;

/** Call it first at every tap on an offer. If none is left, it says so and returns false. */
export function tapOffer({ _remain }: Offer) {
  playClickSound();
  if (_remain <= 0) Toast.show(i18n.t('HERO_BUFF_368'));
  return _remain > 0;
}

export function buyOffer({ _t, id }: Offer) {
  if (confirmPricesAreCurrent()) claimReward(ServerMsg.weekly_got, `type=${_t}&id=${id}`);
}
