/** Shows one of the player's own heroes, by its id, in a list's template. */
import { Data } from '#game/data/Data';
import { getHeroDataById, getHeroInfoById } from '#game/data/lookups/heroes';
import { BaseItem } from '#game/module/BaseItem';
import type { HeroHeadRecord, HeroItem } from './HeroItem';

/** The head of any hero or monster; nothing for an id without a row. */
export function headRecord(uuid: number, state: Pick<HeroHeadRecord, 'level' | 'star' | 'equip'>) {
  const row = getHeroInfoById(uuid);
  return row && { uuid, quality: row.quality, heroType: row.heroType, campsite: row.campsite, ...state };
}

/** Nothing for a hero whom the player does not have. */
export function ownHeadRecord(uuid: number): HeroHeadRecord | undefined {
  const hero = getHeroDataById(uuid);
  return hero && headRecord(uuid, { level: Data.TeamData.level, star: hero.star, equip: hero.equip });
}

export class CommonHeroItemTemp extends BaseItem<number> {
  /** Hidden until the first hero comes. */
  head!: HeroItem;

  onData() {
    const record = ownHeadRecord(this.data);
    if (!record) return;
    this.head.node.active = true;
    this.head.data = record;
  }
}
