/** One more star: what it costs and what it brings. */
import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { HeroFace } from '#game/common/previews/HeroFace';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { type Candy, color } from '#game/common/widgets';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { StarComparison, StarUpData } from './stars/StarComparison';

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroStarUpView: StarUpData;
  }
}

export class HeroStarUpView extends ClosableView<StarUpData> {
  comparison!: StarComparison;
  face!: HeroFace;
  owned!: Label;
  needed!: Label;
  confirm!: Candy;

  /** Each opening of the dialog sends one request at most, even if that is refused. */
  #isSent = false;

  onOpen() {
    const { uuid, card, needCard } = this.data.nowData;
    this.comparison.show(this.data);
    this.face.show(uuid);
    this.owned.string = String(card);
    this.owned.color = card < needCard ? color.red : color.green;
    this.needed.string = `/${needCard}`;
    this.confirm.breathes = card >= needCard;
    this.confirm.paint = card < needCard ? 'grey' : 'yellow';
  }

  registerEvent() {
    this.listen(EventConst.STATE_RESYNCED, this.onResynced);
  }

  onClickStarUp() {
    playClickSound();
    const { uuid, card, needCard } = this.data.nowData;
    if (card < needCard) return Toast.show(i18n.t('LIMIT_CARD'));
    if (this.#isSent || !confirmPricesAreCurrent()) return;
    this.#isSent = true;
    Http._ins.postReq(ServerMsg.hero_new_starUp, `hero=${uuid}`, (answer) => {
      updateData(answer);
      this.celebrate();
    });
  }

  /** The answer was lost, but the star may have been bought: then the same button must not buy the next. */
  private onResynced() {
    const { uuid, star } = this.data.nowData;
    if (getHeroDataById(uuid)?.star !== star) this.celebrate();
  }

  private celebrate() {
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    EventCenter.dispatchEvent(EventConst.HERO_STARUP);
    UIView._ins.showView(ViewType.HeroStarUpEndView, LayerType.uiLayer, this.data);
    this.close();
  }
}
