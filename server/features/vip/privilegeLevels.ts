/** The privilege programme: each level's gift, and what the levels add to the heroes. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { upTo } from '#config/numbers';
import { POINTS_TO_LEVEL } from '#config/privileges';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed, deedsEver } from '../../player/deeds';
import { goodsOf, grant } from '../../player/goods';
import { privilege, privilegeLevel, privilegeStanding } from '../../player/privileges';

declare module '../../player/Player' {
  interface FeatureState {
    /** The levels whose gift is claimed. */
    privilegeGifts: number[];
  }
}

const PAYER_YUAN = 264;
const NOT_REACHED = {
  en: 'You have not reached this privilege level yet.',
  zh: '瓦尔多特权等级不足',
  tw: '瓦爾多特權等級不足',
  id: 'Level hak istimewa ini belum tercapai.',
};

export const keeper: Keeper = {
  start: () => ({ privilegeGifts: [] }),
  seed(player, _d, { name }) {
    if (name === 'payer') {
      addDeed(player, 'payment', PAYER_YUAN);
      grant(player, { vipExp: privilegePoints(PAYER_YUAN) });
    }
    // The last gift is left for the player to claim.
    player.privilegeGifts = upTo(privilegeLevel(player) - 1);
  },
  records(player) {
    const { level, points } = privilegeStanding(player);
    const needed = POINTS_TO_LEVEL.at(level);
    return {
      vip: {
        cost: deedsEver(player, 'payment'),
        valdorLevel: level,
        valdorProgress: needed ? [points, needed] : [0, 0],
        valdorFull: Number(!needed),
        valdorDot: Number(upTo(level).some((reached) => !player.privilegeGifts.includes(reached))),
        valdorGot: Object.fromEntries(player.privilegeGifts.map((claimed) => [claimed, 1])),
      },
    };
  },
  bonusOfAll: (player) => ({
    damagePre: privilege(player, 'damage'),
    lifeLimit: privilege(player, 'life'),
    finalHurt: privilege(player, 'finalHurt'),
    reduceHurt: privilege(player, 'reduceHurt'),
  }),
};

export const handlers: Feature = {
  valdor_got({ player, form }) {
    const level = form.int('id', 1, POINTS_TO_LEVEL.length);
    if (level > privilegeLevel(player)) refuse(NOT_REACHED);
    if (player.privilegeGifts.includes(level)) refuseSilently('Claimed already.');
    player.privilegeGifts.push(level);
    const { type, num } = configFile.valdorAddType[level];
    return { rewards: grant(player, goodsOf(type, num)) };
  },
};
