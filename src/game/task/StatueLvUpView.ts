/** Shows what the statue's new level gives every hero. */
import type { Label, Skeleton } from '#engine';
import { CelebrationView, cheer } from '#game/common/triumph/celebration';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { popOneByOne, showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getStatueCfgById } from '#game/data/lookups/campaign';
import type { Rewards } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { showRewardFly } from '#game/module/services/mainMenu';

interface StatueGains extends Record<'preHp' | 'hp' | 'preAttP' | 'attP' | 'preAttM' | 'attM', number> {
  rewards: Rewards;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    StatueLvUpView: StatueGains;
  }
}

export class StatueLvUpView extends CelebrationView<StatueGains> {
  level!: Label;
  /** The old and the new value of each of the three bonuses. */
  values: Label[] = [];
  rewardCells!: BaseContent<GoodsEntry>;
  admirers: Skeleton[] = [];

  onOpen() {
    // The second in which taps are ignored begins when the screen opens, not after its animation.
    this.takeTapsSoon();
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    const { preHp, hp, preAttP, attP, preAttM, attM } = this.data;
    [preHp, hp, preAttP, attP, preAttM, attM].forEach((value, index) => {
      this.values[index].string = `+${value}`;
    });
    const { level } = Data.StatueData;
    i18nUtil.t(this.level, 'COMMON_LV', { 1: level });
    const row = getStatueCfgById(level);
    this.rewardCells.setData(rewardDataToList(row?.rewardType, row?.rewardNum).slice(0, 1));
    popOneByOne(this.rewardCells.node.children, { delay: 0.45 });

    const heroes = Data.HeroData.heroes.toSorted((a, b) => b.power - a.power);
    this.admirers.slice(0, heroes.length).forEach((figure, index) => {
      showHero(figure, heroes[index].uuid);
      this.scheduleOnce(() => cheer(figure), 0.2 + index * 0.13);
    });
  }

  onClickClose() {
    super.onClickClose();
    if (!this.isOpen) showRewardFly(this.data.rewards);
  }
}
