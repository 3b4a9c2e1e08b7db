/** Month cards pay on each day of their term: by a claim, or by mail once the day is over. */
import { configFile } from '#config/index';
import { CARD_DAYS } from '#config/marketFunds';
import { MarketProduct, ShopType } from '#game/data/tables';
import { dayOf, secondsUntil, startOfDay } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Product } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { goodsOf, grant, times } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { CLAIMED, NOT_BOUGHT } from '../../player/refusals';
import { requireOpen } from './gates';

const TYPES = ['smc', 'bmc'] as const;
type CardType = (typeof TYPES)[number];

interface Card {
  level: number;
  /** The last day of its term, and the last one whose reward is paid. */
  lastDay: number;
  paidDay: number;
}

declare module '../../player/Player' {
  interface FeatureState {
    monthCards: Record<CardType, Card>;
  }
}

const KINDS = {
  smc: { key: MarketProduct.SmallCard, rows: configFile.smallMonthCards },
  bmc: { key: MarketProduct.BigCard, rows: configFile.bigMonthCards },
};

const FORGOTTEN = {
  title: { en: 'Monthly Membership', zh: '月卡奖励', tw: '月卡獎勵', id: 'Kartu Bulanan' },
  content: {
    en: 'Here are the daily rewards that you did not claim.',
    zh: '这是你尚未领取的月卡每日奖励。',
    tw: '這是你尚未領取的月卡每日獎勵。',
    id: 'Ini hadiah harian yang belum kamu klaim.',
  },
};

const levelOf = (player: Player, type: CardType) => Math.min(player.monthCards[type].level, KINDS[type].rows.length);
const rowOf = (player: Player, type: CardType) => KINDS[type].rows[levelOf(player, type) - 1];
const canClaim = ({ lastDay, paidDay }: Card, now: number) => paidDay < dayOf(now) && dayOf(now) <= lastDay;

function dailyReward(player: Player, type: CardType) {
  const { dayRewardType, dayRewardNum } = rowOf(player, type);
  return goodsOf(dayRewardType, dayRewardNum);
}

/** A card that still runs is lengthened. */
function addTerm(card: Card, now: number) {
  const yesterday = dayOf(now) - 1;
  card.paidDay = Math.max(card.paidDay, yesterday);
  card.lastDay = Math.max(card.lastDay, yesterday) + CARD_DAYS;
  card.level++;
}

function product(type: CardType): Product {
  return {
    key: KINDS[type].key,
    check: ({ player }) => requireOpen(player, ShopType.MonthCards),
    deliver({ player, now }) {
      addTerm(player.monthCards[type], now);
      const { rewardType, rewardNum } = rowOf(player, type);
      return goodsOf(rewardType, rewardNum);
    },
  };
}

const noCard = (): Card => ({ level: 0, lastDay: 0, paidDay: 0 });

export const keeper: Keeper = {
  start: () => ({ monthCards: { smc: noCard(), bmc: noCard() } }),
  seed({ monthCards }, _d, { name, now }) {
    if (name === 'payer') for (const type of TYPES) addTerm(monthCards[type], now);
  },
  /** Mails the rewards of all missed days, however long the player was away: the cards are paid for. */
  newDay(player, now) {
    for (const type of TYPES) {
      const card = player.monthCards[type];
      const missed = Math.min(card.lastDay, dayOf(now) - 1) - card.paidDay;
      if (missed <= 0) continue;
      card.paidDay += missed;
      sendMail(player, { ...FORGOTTEN, rewards: times(dailyReward(player, type), missed) }, now);
    }
  },
  records(player, now) {
    const { smc, bmc } = player.monthCards;
    const record = (type: CardType) => ({
      v: secondsUntil(startOfDay(player.monthCards[type].lastDay + 1), now),
      cy: levelOf(player, type),
    });
    const flags = { smallCanGot: Number(canClaim(smc, now)), bigCanGot: Number(canClaim(bmc, now)) };
    return { vip: { smc: record('smc'), bmc: record('bmc'), ...flags } };
  },
  products: TYPES.map(product),
};

export const handlers: Feature = {
  vip_card_got({ player, form, now }) {
    const type = form.oneOf('type', TYPES);
    const card = player.monthCards[type];
    if (!canClaim(card, now)) refuse(card.lastDay < dayOf(now) ? NOT_BOUGHT : CLAIMED);
    card.paidDay = dayOf(now);
    return { rewards: grant(player, dailyReward(player, type)) };
  },
};
