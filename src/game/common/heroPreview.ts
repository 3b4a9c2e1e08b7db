/** Shows a hero who is promised as a prize. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const COLLECTION_LIST = 2;

/** Opens the collection's page about this hero, without arrows to others. Does nothing if it lacks the hero. */
export function showCollectedHero(heroId: number) {
  const record = Data.HeroAtlasData.find(({ uuid }) => uuid === heroId);
  if (!record) return;
  const hero = { ...record, showListType: COLLECTION_LIST };
  Data.ShowHeroList[COLLECTION_LIST] = [hero];
  UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, hero);
}
