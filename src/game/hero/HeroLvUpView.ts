/** The team has a new level, and gets something for it. */
import type { Label, Skeleton } from '#engine';
import { CelebrationView, cheer } from '#game/common/triumph/celebration';
import { type GoodsEntry, rewardObjectToList } from '#game/common/utils/rewardLists';
import { popOneByOne, type RollingNumber, showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Rewards } from '#game/data/records';
import type { BaseContent } from '#game/module/BaseContent';
import { showRewardFly } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';

type BeforeAndAfter = [before: number, after: number];

export interface LevelUpAnswer {
  levelUp: BeforeAndAfter;
  power: BeforeAndAfter;
  rewards: Rewards;
  /** The equipment slot that the level opens; 0 for none. */
  pos: number;
}

interface LevelUpResult extends LevelUpAnswer {
  /** What follows when the player has closed the screen. */
  lvUpCallback?: () => void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroLvUpView: LevelUpResult;
  }
}

export class HeroLvUpView extends CelebrationView<LevelUpResult> {
  /** The cheering heroes, the one in the middle first. */
  squad: Skeleton[] = [];
  oldLevel!: Label;
  newLevel!: Label;
  oldPower!: Label;
  newPower!: RollingNumber;
  rewardCells!: BaseContent<GoodsEntry>;

  onOpen() {
    const { levelUp, power, rewards } = this.data;
    this.oldLevel.string = String(levelUp[0]);
    this.newLevel.string = String(levelUp[1]);
    this.oldPower.string = String(power[0]);
    this.newPower.show(power[0]);
    this.rewardCells.setData(rewardObjectToList(rewards));
    popOneByOne([this.newLevel.node, ...this.rewardCells.node.children], { delay: 0.35, apart: 0.12 });
    this.showSquad();
  }

  onEffectComplete() {
    super.onEffectComplete();
    this.newPower.rollTo(this.data.power[1]);
  }

  onClickClose() {
    super.onClickClose();
    if (this.isOpen) return;
    showRewardFly(this.data.rewards);
    this.data.lvUpCallback?.();
  }

  onClose() {
    tutorial.showGuide('GuideFirst', 'Click_Main_1');
  }

  /** Lets the strongest heroes cheer. */
  private showSquad() {
    const heroes = Data.HeroData.heroes.toSorted((a, b) => b.power - a.power);
    this.squad.slice(0, heroes.length).forEach((figure, i) => {
      showHero(figure, heroes[i].uuid);
      this.scheduleOnce(() => cheer(figure), 0.2 + i * 0.13);
    });
  }
}
