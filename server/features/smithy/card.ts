/** The privilege card: goods at once and on each day of its term. */
import { CARD_TERMS, cardGoods, SMITHY } from '#config/smithy';
import { SMITHY_CARD } from '#game/data/tables';
import { dayOf, secondsUntil, startOfDay } from '../../core/calendar';
import type { Product } from '../../core/Product';
import { refuse, refuseSilently } from '../../core/Refusal';
import { deedsEver } from '../../player/deeds';
import { goodsOf, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { LOCKED } from '../../player/unlocks';
import { NO_CARD } from './refusals';
import { onceUnlocked } from './state';

export const hasCard = ({ smithy }: Player, now: number) => dayOf(now) <= smithy.card.lastDay;

export const cardRecords = (player: Player, now: number) => ({
  spCountDown: secondsUntil(startOfDay(player.smithy.card.lastDay + 1), now),
  spDot: Number(hasCard(player, now) && player.smithy.card.paidDay < dayOf(now)),
});

export const cardProduct: Product = {
  key: SMITHY_CARD,
  check: ({ player }) => deedsEver(player, 'forge') >= SMITHY.forgingVip || refuse(LOCKED),
  // A card that still runs is lengthened.
  deliver({ player: { smithy }, now }) {
    smithy.card.lastDay = Math.max(smithy.card.lastDay, dayOf(now) - 1) + CARD_TERMS.days;
    return goodsOf(cardGoods.rewardType, cardGoods.rewardNum);
  },
};

export const handlers = onceUnlocked({
  smithy_package_got({ player, now }) {
    if (!hasCard(player, now)) refuse(NO_CARD);
    if (!cardRecords(player, now).spDot) refuseSilently('Claimed already.');
    player.smithy.card.paidDay = dayOf(now);
    return { rewards: grant(player, goodsOf(cardGoods.dayRewardType, cardGoods.dayRewardNum)) };
  },
});
