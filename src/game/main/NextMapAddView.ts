/** Shows what a new chapter adds: how much more the patrol earns, and which goods it finds there. */
import type { Node, Skeleton } from '#engine';
import { popOneByOne, showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getOnhookConfigByMap } from '#game/data/lookups/campaign';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseView } from '#game/module/BaseView';
import { actTip } from '#game/module/effects/motions';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { currentPosition } from './home/campaign';
import type { Find } from './home/chapter/NextMapAddItem';
import { welcomers } from './home/chapter/welcomers';
import type { Rise, YieldRow } from './home/chapter/YieldRow';

const YIELDS = ['gold', 'exp'];
const ROW_STAGGER = 0.1;
const FINDS_DELAY = 1;

export class NextMapAddView extends BaseView {
  rows: YieldRow[] = [];
  rwdNode!: Node;
  finds!: BaseContent<Find>;
  troop: Skeleton[] = [];

  onOpen() {
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    for (const [place, heroId] of welcomers().entries()) if (heroId) showHero(this.troop[place], heroId);
    const entries = rises();
    this.rows.forEach((row, index) => {
      row.node.active = index < entries.length;
      if (row.node.active) row.show(entries[index]);
    });
    this.scheduleOnce(this.showFinds, FINDS_DELAY);
  }

  onEffectComplete() {
    for (const [index, row] of this.rows.entries()) row.scheduleOnce(row.rise, index * ROW_STAGGER);
  }

  onClickClose() {
    this.close();
  }

  private showFinds() {
    const { track, map } = currentPosition();
    const row = getOnhookConfigByMap(track, map);
    if (!row) return;
    actTip(this.rwdNode);
    this.finds.setData(row.upgradeProp.map((icon, index) => ({ icon, isNew: row.upgradePropNew[index] === 1 })));
    popOneByOne(this.finds.node.children, { apart: 0.02 });
  }
}

/** The kinds of income that have grown, gold before experience. */
function rises(): Rise[] {
  const entries = Object.entries(Data.HangUpgrade).filter(([, [, after]]) => after > 0);
  return YIELDS.flatMap((goods) =>
    entries
      .filter(([key]) => YIELDS.find((kind) => key.includes(kind)) === goods)
      .map(([, [before, after]]) => ({ goods, before, after })),
  );
}
