/** Chooses a hero for the star swap. Only legendary heroes qualify. */
import type { Label, Node, Skeleton, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type SwapChoice, type SwapChosen, starsOf } from '#game/common/starSwap/swapData';
import { type Candy, type Choice, campPath, choose, classPath, type StarRow, showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { SWAP_QUALITY } from '#game/rules/starSwap';
import type { Candidate } from './HeroChangeSelItem';

export class HeroChangeSelView extends ClosableView<SwapChoice> {
  /** The card's backgrounds: one for no hero, then one for each quality from `SWAP_QUALITY` on. */
  grounds: Node[] = [];
  card!: Node;
  figure!: Skeleton;
  nameLab!: Label;
  stars!: StarRow;
  campSign!: Sprite;
  classSign!: Sprite;
  /** The filters: "All", then the classes. */
  occuNodeArr: Choice[] = [];
  list!: BaseList<Candidate>;
  nobody!: Node;
  confirm!: Candy;

  #heroId = 0;
  #heroType = 0;

  onOpen() {
    this.updateSelHeroInfo(this.data.selHeroId);
  }

  registerEvent() {
    this.listen(EventConst.MARKET_NORMAL_CHANGE_HERO, this.updateSelHeroInfo);
  }

  onClickOccuBtn(_event: unknown, heroType: string) {
    if (Number(heroType) === this.#heroType) return;
    playClickSound();
    this.#heroType = Number(heroType);
    this.showHeroList();
  }

  onClickSure() {
    playClickSound();
    const { isLeft, asker } = this.data;
    if (!this.#heroId) return;
    if (starsOf(this.#heroId) === this.data.selStar) return Toast.show(i18n.t('YIXZH_17'));
    const chosen: SwapChosen = { heroId: this.#heroId, isLeft, asker };
    EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_SURE_CHANGE, chosen);
    this.close();
  }

  private showHeroList() {
    const legendary = Data.HeroData.heroes
      .flatMap(({ uuid }) => getHeroInfoById(uuid) ?? [])
      .filter(({ quality }) => quality >= SWAP_QUALITY);
    const listed = legendary
      .filter(({ heroType }) => !this.#heroType || heroType === this.#heroType)
      .sort((a, b) => starsOf(b.uuid) - starsOf(a.uuid) || a.heroType - b.heroType || a.uuid - b.uuid);
    choose(this.occuNodeArr, this.#heroType);
    this.nobody.active = legendary.length === 0;
    const { otherId: otherSelHeroId } = this.data;
    this.list.refreshItems(listed.map((heroData) => ({ heroData, curSelHeroId: this.#heroId, otherSelHeroId })));
  }

  private updateSelHeroInfo(heroId: number) {
    const row = heroId ? getHeroInfoById(heroId) : undefined;
    this.#heroId = heroId;
    this.showHeroList();
    this.confirm.paint = row ? 'yellow' : 'grey';
    this.card.active = row !== undefined;
    for (const [i, ground] of this.grounds.entries()) ground.active = i === (row ? row.quality - SWAP_QUALITY + 1 : 0);
    if (!row) return;
    showHero(this.figure, heroId);
    i18nUtil.t(this.nameLab, row.name);
    this.stars.count = starsOf(heroId);
    this.campSign.path = campPath(row.campsite);
    this.classSign.path = classPath(row.heroType);
  }
}
