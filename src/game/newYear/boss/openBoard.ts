/** Fetches the boss board and opens its screen. */
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { RequestLock } from '#game/network/RequestLock';
import { fetchBoard } from './record';

export function openBossBoard(lock: RequestLock) {
  fetchBoard(lock, () => UIView._ins.showView(ViewType.NewYearBossView, LayerType.uiLayer));
}
