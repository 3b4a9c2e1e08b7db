/** The statistics of a fight: both sides, on one scale. */
import { Data } from '#game/data/Data';
import type { Enemy, Side } from '#game/data/records';
import { ClosableView } from '#game/module/ClosableView';
import { type StatsData, statMaxima } from './stats/figures';
import type { Leader } from './stats/Leader';
import type { StatColumn } from './stats/StatColumn';

interface BattleResult1Data extends StatsData {
  headOther: number | string;
  lvOther: number;
  winMine: boolean;
  otherHeroData: Enemy | Side;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BattleResult1: BattleResult1Data;
  }
}

export class BattleResult1 extends ClosableView<BattleResult1Data> {
  me!: Leader;
  foe!: Leader;
  mine!: StatColumn;
  other!: StatColumn;

  override onOpen() {
    const { headMine, lvMine, headOther, lvOther, winMine, resultData, otherHeroData } = this.data;
    const { heroes } = 'enemyHeroes' in otherHeroData ? otherHeroData.enemyHeroes : otherHeroData;
    const scale = statMaxima([...resultData[1], ...resultData[2]]);
    this.me.show(headMine, lvMine);
    this.me.showOutcome({ won: winMine });
    this.foe.show(headOther, lvOther);
    this.foe.showOutcome({ won: !winMine });
    this.mine.show({ rows: resultData[1][0], heroes: Data.HeroData.heroes, level: lvMine }, scale);
    this.other.show({ rows: resultData[2][0], heroes, level: lvOther }, scale);
  }
}
