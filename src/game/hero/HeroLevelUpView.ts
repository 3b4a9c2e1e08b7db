/** Evolves many heroes at once, each by as many stars as its shards pay for. */
import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { byQuality, qualityOf } from '#game/common/heroFilter/heroOrder';
import { confirmPricesAreCurrent } from '#game/common/spending';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { starClimb } from '#game/rules/starClimb';
import type { HeroView } from './HeroView';
import type { BatchEntry } from './stars/HeroLevelUpItem';

export class HeroLevelUpView extends ClosableView {
  list!: BaseList<BatchEntry>;
  NullNode!: Node;
  ExpLabel!: Label;
  BtnLevelUp!: Candy;

  #entries: BatchEntry[] = [];

  onOpen() {
    this.refreshList();
  }

  registerEvent() {
    this.listen(EventConst.HERO_LEVEL_UP_VIEW_CHECK_HERO, this.onCheckToggle);
    this.follow(['heroes'], this.refreshList);
  }

  onClickBtnAllLevelUp() {
    playClickSound();
    const risen = this.ticked.map(({ hero, climb }) => ({
      uuid: hero.uuid,
      stars: [hero.star, climb.star] as [number, number],
    }));
    const ids = risen.map(({ uuid }) => uuid);
    if (ids.length === 0) return Toast.show(i18n.t('EVOLUTION_5'));
    if (!confirmPricesAreCurrent()) return;
    Http._ins.postReq(ServerMsg.hero_new_batch_starUp, `heros=${JSON.stringify(ids)}`, (answer) => {
      // The player may have closed this page and opened it anew, so whichever is open is closed.
      UIView._ins.destroyView(ViewType.HeroLevelUpView);
      SoundManager._ins.playEffect(SoundType.hero_lv_up);
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.HERO_UPGRADE);
      UIView._ins.getViewComponent<HeroView>(ViewType.HeroView)?.celebrateStars(risen);
    });
  }

  private get ticked() {
    return this.#entries.filter((entry) => entry.isTicked);
  }

  /** Lists the heroes who can evolve. Those whom the player has unticked stay unticked. */
  private refreshList() {
    const spared = this.#entries.filter((entry) => !entry.isTicked).map(({ hero }) => hero.uuid);
    this.#entries = Data.HeroData.heroes
      .filter(({ full, card, needCard }) => !full && card >= needCard)
      .toSorted(byQuality)
      .map((hero) => ({
        hero,
        climb: starClimb(Data.heroStarUpConfig, qualityOf(hero), hero),
        isTicked: !spared.includes(hero.uuid),
      }));
    this.redraw();
  }

  private onCheckToggle(index: number) {
    const entry = this.#entries[index];
    if (!entry) return;
    entry.isTicked = !entry.isTicked;
    this.redraw();
  }

  private redraw() {
    const { ticked } = this;
    this.list.refreshItems(this.#entries);
    this.NullNode.active = this.#entries.length === 0;
    this.BtnLevelUp.paint = ticked.length > 0 ? 'yellow' : 'grey';
    i18nUtil.t(this.ExpLabel, 'EVOLUTION_3', { 1: ticked.reduce((sum, { climb }) => sum + climb.taskExp, 0) });
  }
}
