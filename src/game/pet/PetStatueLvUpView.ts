/** Celebrates the shrine's new level, which is now that of all pets. */
import type { Label, Node, Skeleton } from '#engine';
import { CelebrationView } from '#game/common/triumph/celebration';
import { type GoodsEntry, rewardObjectToList } from '#game/common/utils/rewardLists';
import { popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Rewards } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { rankOf, showPet } from './PetSigns';

type ShrineLevel = { lv: number; rewards: Rewards };

declare module '#game/module/ViewType' {
  interface ViewData {
    PetStatueLvUpView: ShrineLevel;
  }
}

export class PetStatueLvUpView extends CelebrationView<ShrineLevel> {
  lvLab!: Label;
  lvLab2!: Label;
  rewardRow!: Node;
  rewardCells!: BaseContent<GoodsEntry>;
  admirers: Skeleton[] = [];

  onOpen() {
    const { lv, rewards } = this.data;
    this.closeHint.active = true;
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: lv - 1 });
    i18nUtil.t(this.lvLab2, 'COMMON_LV', { 1: lv });
    const shown = rewardObjectToList(rewards).slice(0, 1);
    this.rewardRow.active = shown.length > 0;
    this.rewardCells.setData(shown);
    popOneByOne([this.lvLab2.node, ...this.rewardCells.node.children], { delay: 0.35, apart: 0.12 });
    const best = Data.PetData.pets.filter(Boolean).sort((a, b) => rankOf(b) - rankOf(a));
    for (const [index, figure] of this.admirers.slice(0, best.length).entries()) showPet(figure, best[index]);
  }
}
