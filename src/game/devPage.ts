/** A page of `npm start` comes back to the open screens after a save, and tells which code draws what. */
import { inspector } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { MenuNode } from '#game/common/MenuNode';
import { TABS } from '#game/common/menu/tabs';
import { isGuide } from '#game/data/guideProgress';
import { UIView } from '#game/module/UIView';
import { HOME_VIEWS, ViewType } from '#game/module/ViewType';

const KEY = 'openScreens';
/** What was open before the save and has not come back yet. */
let missing = '[]';

/** Keeps what lies over home, from the lowest, up to one that was given more than plain values. */
function keepScreens() {
  const views = UIView._ins;
  const row: string[] = [];
  for (const node of views.layerMap.uiLayer.children) {
    const path = views.getViewPath(node);
    if (!path || !node.active || HOME_VIEWS.some((home) => home === path)) continue;
    const data = views.getViewComponent<{ data?: unknown }>(path)?.data;
    if (!isPlain(data)) break;
    row.push(JSON.stringify({ path, data }));
  }
  // What could not be opened again, as its code had a mistake, is tried again after the next save.
  sessionStorage.setItem(KEY, missing.startsWith(`[${row}`) ? missing : `[${row}]`);
}

function isPlain(value: unknown): boolean {
  if (Object(value) !== value) return true;
  const holdsValues = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return holdsValues && Object.values(value as object).every(isPlain);
}

/** Waits for home, and for the tutorial's end: the login and the tutorial open their screens themselves. */
async function reopen() {
  if (isGuide() || !UIView._ins.isShow(ViewType.BattleView)) return;
  EventCenter.offEvent(EventConst.VIEW_CHANGED, reopen);
  missing = sessionStorage.getItem(KEY) ?? missing;
  // A reload by hand leads home.
  sessionStorage.removeItem(KEY);
  // The second comes when the game server restarts.
  for (const event of ['vite:beforeFullReload', 'vite:ws:disconnect']) import.meta.hot?.on(event, keepScreens);
  const menu = UIView._ins.getViewComponent<MenuNode>(ViewType.MenuNode);
  try {
    for (const { path, data } of JSON.parse(missing)) {
      const tab = TABS.find(({ view }) => view === path);
      if (tab) await new Promise<void>((done) => menu?.onClickBottomBtn(undefined, tab.id, done));
      else await window.game.open(path, data);
    }
    missing = '[]';
  } catch (error) {
    console.warn('Not all screens could be opened again:', error);
  }
}

EventCenter.onEvent(EventConst.VIEW_CHANGED, reopen);
window.addEventListener('contextmenu', (event) => console.log(inspector.trace(event)));
