/** The heroes that a summon has brought. */
import type { Node } from '#engine';
import type { DealtEntry } from '#game/common/dealing/DealtCard';
import { heroGlow, heroOf, isHero, isNewHero, LEGENDARY_HERO, RARE } from '#game/common/dealing/qualities';
import { askAfterLegend } from '#game/common/rating';
import { preloadFigure } from '#game/common/widgets';
import { tutorial } from '#game/module/services/tutorial';
import { ViewType } from '#game/module/ViewType';
import { LEGEND_RECRUIT } from './boxes';
import { type DrawKind, DrawResultView } from './dealing/DrawResultView';
import { HERO_SCALE } from './reveal/Entrance';

export class ShopHeroGetView extends DrawResultView {
  /** The lights of the gate. Their colour tells the quality of the best hero before he comes. */
  gateLights: Node[] = [];

  protected readonly kind: DrawKind = {
    draw: LEGEND_RECRUIT,
    screen: ViewType.ShopHeroGetView,
    reveal: ViewType.ShopHighQView,
    againTexts: { 1: 'HERO_BUFF_240', 10: 'HERO_BUFF_241' },
  };
  private readonly revealed = new Set<number>();
  private hasLegend = false;

  override onClose() {
    if (this.hasLegend) askAfterLegend();
  }

  protected beforeDealing() {
    this.revealed.clear();
    for (const light of this.gateLights) light.color = heroGlow(this.bestQuality);
    this.rewardList.sort((a, b) => Number(isHero(a.icon)) - Number(isHero(b.icon)));
    for (const { icon } of this.rewardList) {
      const hero = newRareHero(icon);
      if (hero) preloadFigure({ who: hero.animation, scale: HERO_SCALE });
    }
  }

  protected deservesReveal({ icon }: DealtEntry) {
    const hero = newRareHero(icon);
    if (!hero || this.revealed.has(hero.uuid)) return false;
    this.revealed.add(hero.uuid);
    return true;
  }

  protected onCardDealt() {
    this.hasLegend ||= this.bestQuality >= LEGENDARY_HERO;
  }

  protected onAllDealt() {
    tutorial.showGuide('GuideFirst', 'HeroGet_Close');
  }

  private get bestQuality() {
    return Math.max(1, ...this.rewardList.map(({ icon }) => heroOf(icon)?.quality ?? 1));
  }
}

function newRareHero(key: string) {
  const hero = isNewHero(key) ? heroOf(key) : undefined;
  return hero && hero.quality >= RARE ? hero : undefined;
}
