/** A page of `npm start` comes back to the open screens after a save, and tells which code draws what. */
import { type Component, inspector } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { MenuNode } from '#game/common/MenuNode';
import { TABS } from '#game/common/menu/tabs';
import { UIView } from '#game/module/UIView';
import { HOME_VIEWS, ViewType } from '#game/module/ViewType';

const KEY = 'openScreens';
const kept = () => sessionStorage.getItem(KEY) ?? '[]';

/** Keeps what lies over home, from the lowest, up to a fight or a screen that was given more than plain values. */
function keepScreens() {
  const views = UIView._ins;
  const row: string[] = [];
  for (const node of views.layerMap.uiLayer.children) {
    const path = views.getViewPath(node);
    if (!path || !node.active || HOME_VIEWS.some((home) => home === path)) continue;
    const data = node.getComponent<Component & { data?: unknown }>(node.name)?.data;
    if (node.getComponent('FightScreen') || !isPlain(data)) break;
    row.push(JSON.stringify({ path, data }));
  }
  // What could not be opened again, as its code had a mistake, is tried again after the next save.
  if (!kept().startsWith(`[${row}`)) sessionStorage.setItem(KEY, `[${row}]`);
}

function isPlain(value: unknown): boolean {
  if (Object(value) !== value) return true;
  const holdsValues = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return holdsValues && Object.values(value as object).every(isPlain);
}

async function reopen() {
  if (!UIView._ins.isShow(ViewType.BattleView)) return;
  EventCenter.offEvent(EventConst.VIEW_CHANGED, reopen);
  const menu = UIView._ins.getViewComponent<MenuNode>(ViewType.MenuNode);
  try {
    for (const { path, data } of JSON.parse(kept())) {
      const tab = TABS.find(({ view }) => view === path);
      if (tab) await new Promise<void>((done) => menu?.onClickBottomBtn(undefined, tab.id, done));
      else await window.game.open(path, data);
    }
    sessionStorage.removeItem(KEY);
  } catch (error) {
    console.warn('Not all screens could be opened again:', error);
  }
}

EventCenter.onEvent(EventConst.VIEW_CHANGED, reopen);
// The second comes when the game server restarts.
for (const event of ['vite:beforeFullReload', 'vite:ws:disconnect']) import.meta.hot?.on(event, keepScreens);

window.addEventListener('contextmenu', (event) => console.log(inspector.trace(event)));
