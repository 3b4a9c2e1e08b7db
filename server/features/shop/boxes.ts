/** The boxes of the summoning shop: how each is paid, what it gives, and what the client is told of it. */

import {
  BASIC_RULES,
  BOX_GIFTS,
  type DrawRules,
  FIRST_RECRUIT,
  HEROIC_RULES,
  WISH_LUCK,
  WISH_RULES,
} from '#config/summon';
import { worth } from '#config/worth';
import type { Rewards, ShopEntry, ShopRecord } from '#game/data/records';
import { BuyType, ShopBox } from '#game/data/tables';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { bonusBarOf, bonusFor, drawsUntilLegendary, recruit, type Tally, wish } from '../../player/draws';
import { charge, countOf, grant, sumOf } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';
import { type VideoPlace, videosLeft, watchVideo } from '../../player/videos';

/** A box that is not on the summoning page: the dialog that offers gold for a video claims it. */
const FREE_GOLD = 301;
const TEN = 10;
/** What is certain in the first heroic summons: the tutorial's hero, then three new ones. */
const FAVOURS = [{ uuid: FIRST_RECRUIT }, { isNew: true }, { isNew: true }, { isNew: true }];

const GIFT_BOXES = {
  [ShopBox.Gold]: (player: Player) => ({ gold: idleHours(player, 'gold', BOX_GIFTS.goldHours) }),
  [ShopBox.Diamond]: () => ({ diamond: BOX_GIFTS.diamonds }),
  [ShopBox.Exp]: (player: Player) => ({ exp: idleHours(player, 'exp', BOX_GIFTS.expHours) }),
  [FREE_GOLD]: (player: Player) => ({ gold: idleHours(player, 'gold', BOX_GIFTS.freeGoldHours) }),
};
const GIFT_IDS = [ShopBox.Gold, ShopBox.Diamond, ShopBox.Exp, FREE_GOLD] as const;

export const BOX_IDS = [...GIFT_IDS, ShopBox.EpicRecruit, ShopBox.LegendRecruit, ShopBox.Wish] as const;
type BoxId = (typeof BOX_IDS)[number];

export function openBox(call: Call<'b10' | 'share' | 'useVideo'>, uuid: BoxId) {
  const { player, form, random } = call;
  const { basic, heroic, well } = player.summons;
  const count = form.flag('b10') ? TEN : 1;
  switch (uuid) {
    case ShopBox.EpicRecruit: {
      const draws = claim(call, uuid, TEN);
      addDeed(player, 'summon', draws, 'basic');
      return deal(player, draws, BASIC_RULES, basic, () => recruit(player, BASIC_RULES, basic, random));
    }
    case ShopBox.LegendRecruit:
      pay(player, 'legendScroll', count);
      addDeed(player, 'summon', count, 'heroic');
      return deal(player, count, HEROIC_RULES, heroic, () =>
        recruit(player, HEROIC_RULES, heroic, random, FAVOURS[heroic.draws]),
      );
    case ShopBox.Wish:
      requireUnlocked(player, 'artifacts');
      pay(player, 'jewel', count);
      addDeed(player, 'wish', count);
      return deal(player, count, WISH_RULES, well, () => wish(well, random));
    default:
      claim(call, uuid);
      return { rewards: grant(player, GIFT_BOXES[uuid](player)), triggerRewards: {} };
  }
}

export function boxRecords(player: Player, now: number): ShopRecord & { shopList: ShopEntry[] } {
  const { basic, heroic, well } = player.summons;
  const [e, l, a] = [
    bonusBarOf(BASIC_RULES, basic.draws),
    bonusBarOf(HEROIC_RULES, heroic.draws),
    bonusBarOf(WISH_RULES, well.draws),
  ];
  const scroll = priceOf(player, 'legendScroll', BuyType.Scroll);
  const orb = priceOf(player, 'jewel', BuyType.Orb);
  const free = (uuid: BoxId) => {
    const firstFree = freeClaims(player, uuid);
    const remainCnt = firstFree + videosLeft(player, videoOf(uuid), now);
    return { uuid, buyType: BuyType.Video, price: 0, firstFree, remainCnt };
  };
  return {
    shopList: [
      { rewardGoldNum: [GIFT_BOXES[ShopBox.Gold](player).gold], ...free(ShopBox.Gold) },
      { rewardDiamondNum: [BOX_GIFTS.diamonds], ...free(ShopBox.Diamond) },
      { rewardExpNum: [GIFT_BOXES[ShopBox.Exp](player).exp], ...free(ShopBox.Exp) },
      { num: GIFT_BOXES[FREE_GOLD](player).gold, ...free(FREE_GOLD) },
      free(ShopBox.EpicRecruit),
      { uuid: ShopBox.LegendRecruit, ...scroll },
      { uuid: ShopBox.Wish, ...orb },
    ],
    buyType10: scroll.buyType,
    price10: TEN * scroll.price,
    aBuyType10: orb.buyType,
    aPrice10: TEN * orb.price,
    eTriggerCnt: e.points,
    eTriggerNeed: BASIC_RULES.barPoints,
    eTriggerIdx: e.bonus,
    triggerBoxCnt: l.points,
    triggerNeed: HEROIC_RULES.barPoints,
    triggerIdx: l.bonus,
    aTriggerBoxCnt: a.points,
    aTriggerNeed: WISH_RULES.barPoints,
    aTriggerIdx: a.bonus,
    eCountdown: drawsUntilLegendary(BASIC_RULES, basic),
    lCountdown: drawsUntilLegendary(HEROIC_RULES, heroic),
    aCountdown: drawsUntilLegendary(WISH_RULES, well),
    luckyValue: well.luck,
    luckyCeil: WISH_LUCK.ceiling,
  };
}

/** The price of a draw: scrolls or orbs as long as the player has any, then diamonds. */
function priceOf(player: Player, token: string, buyType: BuyType) {
  return countOf(player, token) > 0 ? { buyType, price: 1 } : { buyType: BuyType.Diamond, price: worth(token) };
}

function pay(player: Player, token: string, draws: number) {
  const held = Math.min(draws, countOf(player, token));
  charge(player, { [token]: held, diamond: (draws - held) * worth(token) });
}

const VIDEOS: Partial<Record<BoxId, Omit<VideoPlace, 'name'>>> = {
  [ShopBox.Gold]: { perDay: 1, more: 'goldBox' },
  [ShopBox.Diamond]: { perDay: 1, more: 'diamondBox' },
  [ShopBox.Exp]: { perDay: 1 },
  [ShopBox.EpicRecruit]: { perDay: 1 },
};
const videoOf = (uuid: BoxId): VideoPlace => ({ name: `shopBox${uuid}`, ...VIDEOS[uuid] });

const hasDailyClaim = (player: Player, uuid: BoxId) =>
  uuid !== FREE_GOLD && !player.summons.claimedToday.includes(uuid);

/** Each basic scroll is one more free recruit. */
function freeClaims(player: Player, uuid: BoxId) {
  return Number(hasDailyClaim(player, uuid)) + (uuid === ShopBox.EpicRecruit ? countOf(player, 'epicScroll') : 0);
}

/** Uses all free claims, up to `most`, or else one for a video. Returns their number. */
function claim({ player, form, now }: Call<'share' | 'useVideo'>, uuid: BoxId, most = 1): number {
  const free = Math.min(most, freeClaims(player, uuid));
  if (free > 0) {
    const isDaily = hasDailyClaim(player, uuid);
    if (isDaily) player.summons.claimedToday.push(uuid);
    charge(player, { epicScroll: free - Number(isDaily) });
    return free;
  }
  if (!form.flag('useVideo') && !form.flag('share')) refuse('This box is paid with a video or a share.');
  watchVideo(player, videoOf(uuid), now);
  return 1;
}

/** Every draw keeps a key of its own, so that ten draws are ten cards. */
function deal(player: Player, count: number, rules: DrawRules, tally: Tally, draw: () => Rewards) {
  const rewards: Rewards = {};
  const bonuses: Rewards[] = [];
  for (let turn = 1; turn <= count; turn++) {
    for (const [key, amount] of Object.entries(grant(player, draw()))) {
      rewards[key in rewards ? `${key}+${turn}` : key] = amount;
    }
    bonuses.push(bonusFor(rules, tally));
  }
  return { rewards, triggerRewards: grant(player, sumOf(...bonuses)) };
}
