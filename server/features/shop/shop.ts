/** The record `shop`, which the summoning boxes and the specials share, and its endpoints. */
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { upTo } from '#config/numbers';
import { LAST_SPECIAL } from '#game/data/tables';
import { secondsToNextDay } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import type { Tally } from '../../player/draws';
import { grant } from '../../player/goods';
import { goodsCounts } from '../../player/goodsCounts';
import type { Player } from '../../player/Player';
import { isUnlocked, requireUnlocked } from '../../player/unlocks';
import { BOX_IDS, boxRecords, openBox } from './boxes';
import { isWithoutVideo, payForRestock, type Restocks, restocksLeft } from './restock';
import { buySpecial, drawSpecials, type Special, specialRecords } from './specials';

declare module '../../player/Player' {
  interface FeatureState {
    summons: {
      basic: Tally;
      heroic: Tally;
      well: Tally & { luck: number };
      /** The boxes whose free claim was used today. */
      claimedToday: number[];
      sharedHeroes: number[];
    };
    specials: Restocks & { lots: Special[] };
  }
}

const SHARED_FROM_QUALITY = 3;
const SHARED_ALREADY = {
  en: 'This hero has been shared already.',
  zh: '已分享过该英雄',
  tw: '已分享過該英雄',
  id: 'Hero ini sudah pernah dibagikan.',
};

export const keeper: Keeper = {
  opens: ['shop'],
  daysStock: {
    shop_buy: ({ form }) => form.int('uuid') <= LAST_SPECIAL,
    shop_refresh_hero: isWithoutVideo,
  },
  start: () => ({
    summons: {
      basic: { draws: 0, dry: 0 },
      heroic: { draws: 0, dry: 0 },
      well: { draws: 0, dry: 0, luck: 0 },
      claimedToday: [],
      sharedHeroes: [],
    },
    specials: { made: 0, paid: 0, lots: [] },
  }),
  seed(player, d, { random }) {
    const { basic, heroic, well } = player.summons;
    basic.draws = Math.floor(d / 8);
    heroic.draws = Math.ceil(d / 4);
    player.specials.lots = drawSpecials(player, random);
    if (isUnlocked(player, 'artifacts')) Object.assign(well, { draws: Math.floor(d / 8), luck: Math.floor(d / 8) });
  },
  newDay(player, _now, { random }) {
    player.summons.claimedToday = [];
    player.specials = { made: 0, paid: 0, lots: drawSpecials(player, random) };
  },
  records: (player, now) => ({ shop: shopRecord(player, now), shopDiamondCnt: player.specials.paid }),
};

export const handlers: Feature = {
  shop_show: ({ player, now }) => ({ shop: { ...shopRecord(player, now), ...goodsCounts(player).shop } }),

  shop_buy(call) {
    const uuid = call.form.oneOf('uuid', [...upTo(LAST_SPECIAL), ...BOX_IDS]);
    const box = BOX_IDS.find((id) => id === uuid);
    return box ? openBox(call, box) : buySpecial(call, uuid);
  },

  shop_refresh_hero(call) {
    const { player, random } = call;
    requireUnlocked(player, 'shop');
    payForRestock(call, 'specials', player.specials);
    player.specials.lots = drawSpecials(player, random);
    return { diamondCnt: player.specials.paid };
  },

  share_hero({ player, form }) {
    const { uuid } = form.row('hid', player.heroes, 'uuid');
    const quality = heroRows.find((row) => row.uuid === uuid)?.quality ?? 0;
    if (quality < SHARED_FROM_QUALITY) refuse('Only a rare hero is worth a share.');
    if (player.summons.sharedHeroes.includes(uuid)) refuse(SHARED_ALREADY);
    player.summons.sharedHeroes.push(uuid);
    return { rewards: grant(player, { diamond: configFile.constConfig.recruitDiamond }) };
  },
};

function shopRecord(player: Player, now: number) {
  const boxes = boxRecords(player, now);
  return {
    refreshTime: secondsToNextDay(now),
    ...boxes,
    shopList: [...specialRecords(player), ...boxes.shopList],
    refreshCnt: restocksLeft(player.specials),
    shopDiamondCnt: player.specials.paid,
  };
}
