/** The troop of a player in the tower's ranking. */
import type { Label } from '#engine';
import type { LineupRow, PlayerHeadItem } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { TowerRankEntry } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';

/** An entry of a ranking. Its fields come under short or under long names. */
type RankedTroop = Partial<
  TowerRankEntry & {
    headImg: number | string;
    name: string;
    power: number;
    teamGrade: number;
    troop: number[];
    heroStar: number[];
    troopLevel: number[];
  }
>;

declare module '#game/module/ViewType' {
  interface ViewData {
    TowerRankDetailView: RankedTroop;
  }
}

export class TowerRankDetailView extends ClosableView<RankedTroop> {
  nameLab!: Label;
  powerLab!: Label;
  head!: PlayerHeadItem;
  lineup!: LineupRow;

  onOpen() {
    const { data } = this;
    const level = data.g || data.teamGrade || 1;
    const filled = (...lists: (number[] | undefined)[]) => lists.find((list) => list?.length) ?? [];
    const stars = filled(data.heroStar, data.s, data.troopLevel);
    this.nameLab.string = shortName(data.n || data.name || '');
    this.powerLab.string = formatNum(data.p || data.power || 0);
    this.head.data = { head: data.h || data.headImg || 0, level };
    const entries = filled(data.t, data.troop).map((uuid, slot) => {
      const hero = uuid ? getHeroInfoById(uuid) : undefined;
      if (!hero) return undefined;
      const { quality, heroType, campsite } = hero;
      return { uuid, quality, heroType, campsite, level, star: stars[slot] ?? 0, equip: data.e?.[slot] };
    });
    this.lineup.show(entries);
  }
}
