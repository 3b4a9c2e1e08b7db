/** The bag: joining fragments, exchanging vouchers, and choosing from boxes. */

import { configFile } from '#config/index';
import { getFragmentInfo } from '#game/data/goodsKey';
import type { Rewards } from '#game/data/records';
import { pick, type Random } from '../core/dice';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { drawableHeroes } from '../player/draws';
import { charge, grant, sumOf } from '../player/goods';
import { idleHours } from '../player/idleIncome';
import type { Player } from '../player/Player';
import { lightRecords } from '../player/records';

/** Presets with at least this much progress have something in their bag. */
const STOCKED_FROM = 60;

export const keeper: Keeper = {
  seed(player, d) {
    if (d >= STOCKED_FROM) grant(player, { hang_gold_2: 1, hang_exp_2: 1, soulStone3: 25 });
  },
};

export const handlers: Feature = {
  backpack_show: ({ player, now, world }) => ({ backpack: lightRecords(player, now, world).backpack }),

  backpack_exchange({ player, form, random }) {
    const { type, redType } = form.row('type', configFile.goodTools, 'type');
    const count = form.count('cnt');
    const useOne = useOf(type, player, random) ?? refuse('These goods cannot be used.');
    charge(player, { [type]: count * Math.max(redType, 1) });
    return { rewards: grant(player, sumOf(...Array.from({ length: count }, useOne))) };
  },

  backpack_prop({ player, form }) {
    const { type, boxGoods, basicsNum } = form.row('type', configFile.goodProps, 'type');
    const taken = form.ints('cnt');
    const total = taken.reduce((sum, count) => sum + count, 0);
    if (taken.length !== boxGoods.length || total === 0)
      refuse('Each choice needs a count, and one of them more than 0.');
    charge(player, { [type]: total });
    return { rewards: grant(player, sumOf(...taken.map((count, i) => ({ [boxGoods[i]]: basicsNum[i] * count })))) };
  },
};

/** What one use of the goods gives; nothing for those that have no use in the bag. */
function useOf(type: string, player: Player, random: Random): (() => Rewards) | undefined {
  const [family, kind, hours] = type.split('_');
  if (family === 'hang' && (kind === 'gold' || kind === 'exp'))
    return () => ({ [kind]: idleHours(player, kind, Number(hours)) });

  // The epic card gives what the stones of its colour give.
  const fragment = getFragmentInfo(type === 'box8' ? 'soulStone3' : type);
  if (fragment?.type === 'hero') return () => ({ [`hero_${fragment.id}`]: 1 });
  if (fragment?.occu === undefined) return undefined;
  // A soul stone brings a hero of its quality and its class; class 0 stands for any.
  const heroes = drawableHeroes(player).filter(
    ({ quality, heroType }) => quality === fragment.id && [0, heroType].includes(fragment.occu ?? 0),
  );
  return () => ({ [`hero_${pick(random, heroes).uuid}`]: 1 });
}
