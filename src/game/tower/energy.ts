/** A fight in the main tower needs energy; the side towers ask for none. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { MAIN_TOWER } from './towers';

export const hasEnergyFor = (tower: number) => tower !== MAIN_TOWER || Data.PlayerData.tEnergy >= 1;

export const offerEnergy = () => void UIView._ins.showView(ViewType.TowerEnergyView, LayerType.uiLayer);
