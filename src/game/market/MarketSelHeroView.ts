/** Lets the player choose the hero that the specials contain. */
import type { Label, Node, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { HostFigure } from '#game/common/HostFigure';
import { showCollectedHero } from '#game/common/heroPreview';
import { type Choice, campPath, choose, classPath, qualityColor, type StarRow } from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { HeroRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { saveClientData } from '#game/network/clientData';
import { heroOfOption } from './deals/choice';
import { type HeroOption, initialStars } from './deals/MarketSelHeroItem';

interface ChoiceData {
  /** The ids of the options, and the position of the chosen one. */
  choiceArr: number[];
  curSelIndex: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    MarketSelHeroView: ChoiceData;
  }
}

interface Option {
  hero: HeroRow;
  /** The position among all options, including those that are no heroes. */
  position: number;
}

const ALL_CLASSES = 0;

export class MarketSelHeroView extends ClosableView<ChoiceData> {
  ground!: Node;
  host!: HostFigure;
  heroName!: Label;
  stars!: StarRow;
  camp!: Sprite;
  role!: Sprite;
  filters: Choice[] = [];
  grid!: BaseList<HeroOption>;

  private options: Option[] = [];
  private selected?: Option;
  private heroType = ALL_CLASSES;

  onOpen() {
    this.options = this.data.choiceArr.flatMap((uuid, position) => {
      const hero = getHeroInfoById(heroOfOption(uuid) ?? 0);
      return hero ? [{ hero, position }] : [];
    });
    this.selected = this.options.find(({ position }) => position === this.data.curSelIndex) ?? this.options.at(0);
    this.filterBy(ALL_CLASSES);
    this.showSelected();
  }

  registerEvent() {
    this.listen(EventConst.MARKET_NORMAL_CHANGE_HERO, (heroId) => {
      this.selected = this.options.find(({ hero }) => hero.uuid === heroId) ?? this.selected;
      this.grid.refreshItems(this.cards());
      this.showSelected();
    });
  }

  onClickOccuBtn(_event: unknown, heroType: string) {
    playClickSound();
    if (Number(heroType) !== this.heroType) this.filterBy(Number(heroType));
  }

  onClickPreview() {
    playClickSound();
    if (this.selected) showCollectedHero(this.selected.hero.uuid);
  }

  onClickSure() {
    playClickSound();
    if (this.selected) {
      saveClientData(Const.MARKET_NORMAL_SEL_HERO, this.selected.position + 1);
      EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_SURE_CHANGE, this.selected.position);
    }
    this.close();
  }

  private filterBy(heroType: number) {
    this.heroType = heroType;
    choose(this.filters, heroType);
    this.grid.setDataProvider(this.cards());
  }

  private cards(): HeroOption[] {
    return this.options
      .map(({ hero }) => hero)
      .filter(({ heroType }) => this.heroType === ALL_CLASSES || heroType === this.heroType)
      .sort((a, b) => a.heroType - b.heroType || a.uuid - b.uuid)
      .map((heroData) => ({ heroData, curSelHeroId: this.selected?.hero.uuid }));
  }

  private showSelected() {
    if (!this.selected) return;
    const { hero } = this.selected;
    this.ground.color = qualityColor[hero.quality];
    this.host.show(hero.uuid);
    i18nUtil.t(this.heroName, hero.name);
    this.stars.count = initialStars(hero);
    this.camp.path = campPath(hero.campsite);
    this.role.path = classPath(hero.heroType);
  }
}
