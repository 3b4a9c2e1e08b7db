/** A screen that deals the goods of a draw one by one, and waits for the reveal of each rare one. */
import { EventConst } from '#game/base/EventConst';
import type { Rewards } from '#game/data/records';
import { BaseView } from '#game/module/BaseView';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';
import type { CardTable } from './CardTable';
import type { DealtEntry } from './DealtCard';

export type Reveal = typeof ViewType.ShopHighQView | typeof ViewType.ShopArtifactHighQView;

export abstract class DealingView<Data> extends BaseView<Data> {
  table!: CardTable;

  protected rewardList: DealtEntry[] = [];
  private curShowIndex = 0;
  private awaitsReveal = false;

  registerEvent() {
    this.listen(EventConst.CONTINUE_SHOW_RWD, this.continueAfterReveal);
  }

  /** Clears the table for these goods; `showRwd` begins to deal them. */
  protected shuffleIn(rewards: Rewards) {
    this.rewardList = Object.entries(rewards).map(([key, num]) => {
      const [icon, _uuid] = key.split('+');
      return { icon, num, _uuid };
    });
    this.curShowIndex = 0;
    this.table.clear();
  }

  protected showRwd() {
    const entry = this.rewardList.at(this.curShowIndex);
    if (!entry) return this.finish();
    const reveal = this.revealOf(entry);
    if (!reveal) return this.deal(entry);
    this.awaitsReveal = true;
    SoundManager._ins.playEffect(SoundType.shop_hero_new);
    // The cards don't wait for a reveal that cannot be loaded, or that still shows a reward of the screen below.
    const goOn = () => {
      const shown = UIView._ins.getViewComponent<BaseView<DealtEntry>>(reveal)?.data;
      if (shown !== entry) this.continueAfterReveal();
    };
    UIView._ins.showView(reveal, LayerType.uiLayer, entry).then(goOn, goOn);
  }

  /** The screen that reveals the entry before it is dealt, if any. Called once for each entry, in its turn. */
  protected abstract revealOf(entry: DealtEntry): Reveal | undefined;

  protected abstract finish(): void;

  protected onCardDealt() {}

  /** Ignores the event unless a reveal is awaited: the reveals of other screens send it too. */
  private continueAfterReveal() {
    if (!this.awaitsReveal || !this.isOpen) return;
    this.awaitsReveal = false;
    this.deal(this.rewardList[this.curShowIndex]);
  }

  private deal(entry: DealtEntry) {
    SoundManager._ins.playEffect(SoundType.shop_hero_card);
    this.curShowIndex++;
    this.table.deal(entry, this.rewardList.length, () => this.showRwd());
    this.onCardDealt();
  }
}
