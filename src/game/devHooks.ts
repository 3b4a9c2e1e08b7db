/** `window.game`: what browser tests and the developer's console can do. Not part of a production build. */
import { assets, inspector } from '#engine';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { chooseLanguage } from '#game/i18n/language';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { type DataOf, ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';

const hooks = {
  ...inspector,
  assets,
  chooseLanguage,
  Data,
  Http,
  i18n,
  UIView,

  /** Shows any screen, by its key ("BagView") or its path ("main/BagView"). */
  async open(view: string, data?: unknown) {
    const path = Object.entries(ViewType).find((entry) => entry.includes(view))?.[1];
    if (!path) throw new Error(`There is no screen "${view}".`);
    await UIView._ins.showView<ViewType>(path, LayerType.uiLayer, data as DataOf<ViewType>);
  },

  /** Helpers of the game. They are loaded only on demand, so that the first screen's script stays small. */
  async helpers() {
    const { Utils } = await import('#game/common/Utils');
    const { UIUtils } = await import('#game/common/UIUtils');
    const { DataProxy } = await import('#game/common/DataProxy');
    const { ViewManager } = await import('#game/common/ViewManager');
    return { Utils, UIUtils, DataProxy, ViewManager };
  },
};

declare global {
  interface Window {
    game: typeof hooks;
  }
}

window.game = hooks;
