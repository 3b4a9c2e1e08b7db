/** The statistics of a fight: the player's two teams, and the stars that they earned. */
import type { StarRow } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';
import { type StatsData, statMaxima } from './stats/figures';
import type { Leader } from './stats/Leader';
import type { StatColumn } from './stats/StatColumn';

interface BattleResult2Data extends StatsData {
  starNum: number;
  /** The second team's hero ids, 0 for an empty slot. They are shown when the first team won alone. */
  team2: number[];
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BattleResult2: BattleResult2Data;
  }
}

export class BattleResult2 extends ClosableView<BattleResult2Data> {
  me!: Leader;
  stars!: StarRow;
  first!: StatColumn;
  second!: StatColumn;

  override onOpen() {
    const { headMine, lvMine, starNum, team2, resultData } = this.data;
    const idle = team2.map((heroId) => (heroId ? { heroId, attack: 0, reduceHp: 0, recover: 0 } : undefined));
    const own = { heroes: Data.HeroData.heroes, level: lvMine };
    const scale = statMaxima(resultData[1]);
    this.me.show(headMine, lvMine);
    this.stars.count = starNum;
    this.first.show({ ...own, rows: resultData[1][0] }, scale);
    this.second.show({ ...own, rows: resultData[1][1] ?? idle }, scale);
  }
}
