/** `window.game`: what browser tests and the developer's console can do. Not part of a production build. */
import { inspector } from '#engine';
import { loadTables } from '#game/data/configuration';
import { Data } from '#game/data/Data';
import { loginServer } from '#game/data/login';
import type { LoginAnswer } from '#game/data/records';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { type DataOf, ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';

const hooks = {
  ...inspector,
  Data,
  Http,
  UIView,

  /** Shows any screen, by its key ("BagView") or its path ("main/BagView"). */
  async open(view: string, data?: unknown) {
    const path = Object.entries(ViewType).find((entry) => entry.includes(view))?.[1];
    if (!path) throw new Error(`There is no screen "${view}".`);
    await UIView._ins.showView<ViewType>(path, LayerType.uiLayer, data as DataOf<ViewType>);
  },

  /** Fills the store, without the login screen. */
  async logIn(name: string) {
    const { configUrl } = await new Promise<LoginAnswer>((resolve, reject) =>
      loginServer({ debug: name }, resolve, () => reject(new Error('The login failed.'))),
    );
    loadTables(await (await fetch(configUrl)).json());
  },
};

declare global {
  interface Window {
    game: typeof hooks;
  }
}

window.game = hooks;
