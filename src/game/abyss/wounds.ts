/** The heroes' wounds, as the hero list and the troop editor show them. */
import { EventConst } from '#game/base/EventConst';
import type { CountById, Hero } from '#game/data/records';
import type { HeroStanding } from '#game/fight/troop/Teams';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { lifeShare } from '#game/rules/abyss';

/** After these the store has the newest wounds. */
export const WOUND_EVENTS = [EventConst.ABYSS_HERO_REVIVE, EventConst.STATE_RESYNCED] as const;
/** After these they are asked for: once for the screen, not for each cell. */
export const HERO_EVENTS = [
  EventConst.EQUIP_ACTIVATION,
  EventConst.EQUIP_ENHANCE,
  EventConst.EQUIP_RESET,
  EventConst.HERO_STARUP,
  EventConst.HERO_ARTIFACT_UPDATA,
] as const;

/** A tap on a fallen hero offers a potion. */
export function standingOf(heroData: Hero, blood: CountById): HeroStanding {
  const life = lifeShare(heroData, blood);
  const onTap = () => {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssHeroReviveView, LayerType.uiLayer, { heroData });
  };
  return life > 0 ? { life } : { life, barred: { tag: 'HERO_BUFF_64', onTap } };
}
