/** The statistics of a fight in which only the player's damage counts. */
import type { Label } from '#engine';
import { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { type StatsData, statMaxima } from './stats/figures';
import type { Leader } from './stats/Leader';
import type { StatColumn } from './stats/StatColumn';

interface BattleResult3Data extends StatsData {
  damageMax: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BattleResult3: BattleResult3Data;
  }
}

export class BattleResult3 extends ClosableView<BattleResult3Data> {
  me!: Leader;
  damegeLab!: Label;
  mine!: StatColumn;

  override onOpen() {
    const { headMine, lvMine, damageMax, resultData } = this.data;
    this.me.show(headMine, lvMine);
    this.damegeLab.string = formatNum(damageMax);
    this.mine.show({ rows: resultData[1][0], heroes: Data.HeroData.heroes, level: lvMine }, statMaxima(resultData[1]));
  }
}
