/** Asks whether a potion is to revive a fallen hero. */
import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { HeroItem } from '#game/common/cells';
import { color } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Hero } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { hasFallen } from '#game/rules/abyss';
import { onRound } from './round';

declare module '#game/module/ViewType' {
  interface ViewData {
    AbyssHeroReviveView: { heroData: Hero };
  }
}

export class AbyssHeroReviveView extends ClosableView<{ heroData: Hero }> {
  heroNode!: HeroItem;
  remainLab!: Label;

  private readonly request = new RequestLock();

  onOpen() {
    const { uuid, star, equip } = this.data.heroData;
    const { quality = 1, heroType = 1, campsite = 1 } = getHeroInfoById(uuid) ?? {};
    this.heroNode.data = { uuid, quality, heroType, campsite, star, equip, level: Data.TeamData.level };
    const potions = Data.PlayerData.abyssDrug;
    i18nUtil.t(this.remainLab, 'HERO_BUFF_68', { 1: potions });
    this.remainLab.color = potions > 0 ? color.muted : color.tooLittle;
  }

  registerEvent() {
    // Closes the dialog also if it was closed and opened anew while the potion was on its way.
    this.follow(['abyss'], () => hasFallen(this.data.heroData.uuid, Data.AbyssData.blood) || this.close());
  }

  onClickSure() {
    playClickSound();
    if (Data.PlayerData.abyssDrug <= 0) return Toast.show(i18n.t('HERO_BUFF_69'));
    const onRevived = onRound(() => {
      Toast.show(i18n.t('HERO_BUFF_70'));
      EventCenter.dispatchEvent(EventConst.ABYSS_HERO_REVIVE);
      if (this.isOpen) this.close();
    });
    this.request.postReq(ServerMsg.abyss_revival, `hid=${this.data.heroData.uuid}`, onRevived);
  }
}
