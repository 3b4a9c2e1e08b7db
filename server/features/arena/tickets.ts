/** Three ways to get arena tickets: a video, diamonds, and a pack for money. */

import { ARENA_TICKETS } from '#config/arena';
import { dayOf } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Product, Sale } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { charge, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';
import { videosLeft, watchVideo } from '../../player/videos';

const VIDEO = { name: 'arenaTicket', perDay: ARENA_TICKETS.videosPerDay };

const NONE_LEFT = {
  en: 'No more tickets this way today.',
  zh: '今日次数已用完',
  tw: '今日次數已用完',
  id: 'Jatah tiket dengan cara ini sudah habis hari ini.',
};

export const handlers: Feature = {
  arena_ticket({ player, form, now }) {
    requireUnlocked(player, 'arena');
    if (form.flag('useVideo') || form.flag('share')) {
      watchVideo(player, VIDEO, now);
      return { rewards: grant(player, { arenaTicket: ARENA_TICKETS.perVideo }) };
    }
    form.oneOf('diamond', ['true']);
    charge(player, { diamond: ARENA_TICKETS.exchangePrices.at(player.arena.today.exchanges++) ?? refuse(NONE_LEFT) });
    return { rewards: grant(player, { arenaTicket: ARENA_TICKETS.perExchange }) };
  },
};

const countsToday = ({ orderedAt, now }: Sale) => dayOf(orderedAt) >= dayOf(now);

export const ticketPack: Product = {
  key: ARENA_TICKETS.packKey,
  check(sale) {
    requireUnlocked(sale.player, 'arena');
    if (countsToday(sale) && sale.player.arena.today.packs >= ARENA_TICKETS.packsPerDay) refuse(NONE_LEFT);
  },
  deliver(sale) {
    if (countsToday(sale)) sale.player.arena.today.packs++;
    return ARENA_TICKETS.pack;
  },
};

export function ticketFields(player: Player, now: number) {
  const { exchanges, packs } = player.arena.today;
  const prices = ARENA_TICKETS.exchangePrices;
  return {
    videoTickCnt: videosLeft(player, VIDEO, now),
    diamondTickCnt: prices.length - exchanges,
    diamondBuyCnt: ARENA_TICKETS.perExchange,
    diamondBuyPrice: prices[Math.min(exchanges, prices.length - 1)],
    buyTicketCnt: ARENA_TICKETS.packsPerDay - packs,
  };
}
