/** Makes a melee or a ranged unit, as its row in the hero table says. */
import { warnMissing } from '#game/data/missing';
import type { Battle } from '../Battle';
import type { UnitData } from '../contract';
import type { BaseHero } from './BaseHero';
import { LongRangeHero } from './LongRangeHero';
import { ShortRangeHero } from './ShortRangeHero';

export const HeroFactory = {
  createHero(data: UnitData, battle: Battle): BaseHero | undefined {
    const row = battle.tables.heroCfg.find(({ uuid }) => uuid === data.heroId);
    if (!row) {
      warnMissing('hero row', data.heroId);
      return undefined;
    }
    return row.attackRange > 0 ? new LongRangeHero(data, row, battle) : new ShortRangeHero(data, row, battle);
  },
};
