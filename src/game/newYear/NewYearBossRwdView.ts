/** The chests of all levels of the boss. */
import type { Sprite } from '#engine';
import { Data } from '#game/data/Data';
import { getNYBossLevelInfo, getNYBossMaxLv } from '#game/data/lookups/newYear';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { skinFor } from './boss/Airship';
import type { ChestRow } from './boss/NewYearBossRwdItem';
import { beastInfo } from './boss/record';

export class NewYearBossRwdView extends ClosableView {
  RwdList!: BaseList<ChestRow>;
  hull!: Sprite;

  onOpen() {
    const { beastLevel, beastLife } = beastInfo();
    const marks = { _level: beastLevel + 1, _isFinish: beastLevel >= getNYBossMaxLv() };
    const rows = Data.beastLevelsConfig.filter(({ hide }) => !hide).sort((a, b) => a.id - b.id);
    this.RwdList.setDataProvider(rows.map((row) => ({ ...row, ...marks })));
    this.RwdList.scrollToIndex(Math.max(0, beastLevel - 1));
    this.hull.path = skinFor(beastLife / (getNYBossLevelInfo(beastLevel + 1)?.beastLife ?? 1));
  }
}
