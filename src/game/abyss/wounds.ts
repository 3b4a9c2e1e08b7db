/** The heroes' wounds, as the hero list and the troop editor show them. */
import type { CountById, Hero } from '#game/data/records';
import type { HeroStanding } from '#game/fight/troop/Teams';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { lifeShare } from '#game/rules/abyss';

/** A hero's health for the lists. A tap on a fallen hero offers a potion. */
export function standingOf(heroData: Hero, blood: CountById): HeroStanding {
  const life = lifeShare(heroData, blood);
  const onTap = () => {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssHeroReviveView, LayerType.uiLayer, { heroData });
  };
  return life > 0 ? { life } : { life, barred: { tag: 'HERO_BUFF_64', onTap } };
}
