/** Shows a hero who is promised as a prize. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const COLLECTION_LIST = 2;

/** As the collection has it, and alone; nothing happens for a hero who is not in the collection. */
export function showCollectedHero(heroId: number) {
  const record = Data.HeroAtlasData.find(({ uuid }) => uuid === heroId);
  if (!record) return;
  const hero = { ...record, showListType: COLLECTION_LIST };
  Data.ShowHeroList[COLLECTION_LIST] = [hero];
  UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, hero);
}
