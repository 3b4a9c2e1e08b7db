/** Three ways to tickets: a video, diamonds, and a pack for money. */

import { TICKETS } from '#config/arena';
import { dayOf } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Product, Sale } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { charge, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { needUnlocked } from '../../player/unlocks';
import { videosLeft, watchVideo } from '../../player/videos';

const VIDEO = { name: 'arenaTicket', perDay: TICKETS.videosPerDay };

const NONE_LEFT = {
  en: 'No more tickets this way today.',
  zh: '今日次数已用完',
  tw: '今日次數已用完',
  id: 'Jatah tiket dengan cara ini sudah habis hari ini.',
};

export const handlers: Feature = {
  arena_ticket({ player, form, now }) {
    needUnlocked(player, 'arena');
    if (form.flag('useVideo') || form.flag('share')) {
      watchVideo(player, VIDEO, now);
      return { rewards: grant(player, { arenaTicket: TICKETS.perVideo }) };
    }
    form.oneOf('diamond', ['true']);
    charge(player, { diamond: TICKETS.exchangePrices.at(player.arena.today.exchanges++) ?? refuse(NONE_LEFT) });
    return { rewards: grant(player, { arenaTicket: TICKETS.perExchange }) };
  },
};

const countsToday = ({ orderedAt, now }: Sale) => dayOf(orderedAt) >= dayOf(now);

export const ticketPack: Product = {
  key: TICKETS.packKey,
  check(sale) {
    needUnlocked(sale.player, 'arena');
    if (countsToday(sale) && sale.player.arena.today.packs >= TICKETS.packsPerDay) refuse(NONE_LEFT);
  },
  deliver(sale) {
    if (countsToday(sale)) sale.player.arena.today.packs++;
    return TICKETS.pack;
  },
};

export function ticketFields(player: Player, now: number) {
  const { exchanges, packs } = player.arena.today;
  const prices = TICKETS.exchangePrices;
  return {
    videoTickCnt: videosLeft(player, VIDEO, now),
    diamondTickCnt: prices.length - exchanges,
    diamondBuyCnt: TICKETS.perExchange,
    diamondBuyPrice: prices[Math.min(exchanges, prices.length - 1)],
    buyTicketCnt: TICKETS.packsPerDay - packs,
  };
}
