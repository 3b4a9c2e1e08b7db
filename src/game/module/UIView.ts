/** The registry of screens: it loads, opens, hides and destroys them. Each path has only one instance. */
import { type Component, EditBox, guarded, instantiate, type Node, type Prefab, reportError, Widget } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Resource } from '#game/base/Resource';
import { isGuide } from '#game/data/guideProgress';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { i18n } from '#game/i18n/i18n';
import { playClosing } from './effects/opening';
import { LayerType } from './LayerType';
import { goBack, isMainScreen, quitQuestion } from './registry/backKey';
import { Layers } from './registry/Layers';
import { Toast } from './Toast';
import { type DataOf, ViewType, viewName } from './ViewType';

/** A screen's component need not be a `BaseView`; then it only gets its data. */
interface Screen {
  data?: unknown;
  openBaseView?(): void;
  closeBaseView?(): void;
}

type OpenOptions = [noLoading?: boolean, startHidden?: boolean, onReady?: () => void];
export type OpenArguments<Path extends ViewType> =
  undefined extends DataOf<Path> ? [data?: DataOf<Path>, ...OpenOptions] : [data: DataOf<Path>, ...OpenOptions];

/** The prefab could not be loaded, or the login for which it was loaded has ended. */
export class ViewNotOpened extends Error {}

export class UIView extends Layers {
  private static instance?: UIView;

  /** Every screen that is open, hidden or preloaded, oldest first. */
  readonly winMap = new Map<ViewType, Node>();
  /** Counts the calls of `destroyAllView`. A load that began before the last call is dropped. */
  private sweeps = 0;
  private isSweeping = false;
  /** Screens that were hidden and have come up again, over all that was open. */
  private readonly returned = new WeakSet<Node>();

  static get _ins() {
    if (!UIView.instance?.root.isValid) UIView.instance = new UIView();
    return UIView.instance;
  }

  static deleteIns() {
    UIView.instance?.destroyAllView();
    UIView.instance?.lowerAll();
    UIView.instance?.root.destroy();
    UIView.instance = undefined;
  }

  /** A cached screen opens within the call. One that is shown already stays as it is and drops the data. */
  showView<Path extends ViewType>(path: Path, layer: LayerType, ...[data, ...options]: OpenArguments<Path>) {
    const opening = this.open(path, layer, data, ...options).catch((error) => {
      if (!(error instanceof ViewNotOpened)) this.abandon(path);
      throw error;
    });
    return unattended(path, opening);
  }

  /** Caches the screen hidden. `onReady` is not called if it is cached already, nor if the load fails. */
  preloadView(path: ViewType, layer: LayerType, onReady?: () => void) {
    return unattended(path, this.preload(path, layer, onReady));
  }

  changeViewOrder(path: ViewType, layer: LayerType) {
    const node = this.winMap.get(path);
    if (!node) return;
    node.parent = this.layerMap[layer];
    node.moveToTop();
  }

  hideView(path: ViewType) {
    this.close(path, (node) => {
      node.active = false;
    });
  }

  destroyView(path: ViewType) {
    this.close(path, (node) => {
      guarded(() => playClosing(node), 'Fading out', node);
      node.destroy();
      if (this.winMap.get(path) === node) this.winMap.delete(path);
    });
  }

  /** Newest first. Screens that are still loading will not open, nor those that a closing screen asks for. */
  destroyAllView({ except = [] }: { except?: ViewType[] } = {}) {
    this.isSweeping = true;
    for (const [path, node] of [...this.winMap].reverse()) {
      if (except.includes(path)) continue;
      this.destroyView(path);
      // Its parts are switched off now, not at the end of the frame, when a new login has emptied the store.
      node.active = false;
    }
    this.isSweeping = false;
    this.sweeps++;
    if (this.loadBlock.active) this.hideLoading();
    this.loadBlock.lowerAll();
  }

  viewClose() {
    EventCenter.dispatchEvent(EventConst.VIEW_CHANGED);
  }

  isShow(path: ViewType) {
    return this.winMap.get(path)?.active ?? false;
  }

  getView(path: ViewType) {
    return this.winMap.get(path);
  }

  getViewPath(node: Node) {
    return [...this.winMap.keys()].find((path) => this.winMap.get(path) === node);
  }

  /** The screen above all others on its layer. The picture of a closed dialog, which fades away there, is none. */
  getTopView(layer: Node) {
    const screens = layer.children.filter((node) => this.getViewPath(node));
    return screens.findLast(({ active }) => active) ?? screens.at(-1);
  }

  /** `T` names what the caller needs of the screen, whose class it may not import. */
  getViewComponent<T extends object = Component>(path: ViewType) {
    return this.winMap.get(path)?.getComponent<T & Component>(viewName(path)) ?? undefined;
  }

  onBackPressed() {
    const askToQuit = () => this.showView(ViewType.CommonTipView, LayerType.uiLayer, quitQuestion());
    // The dialog that asks the player to log in again lies higher than all other screens.
    const layer = this.getView(ViewType.CommonTipView)?.parent ?? this.layerMap.uiLayer;
    if (isGuide()) Toast.show(i18n.t('COMMON_GUIDING'));
    // The key works only while touches do: a screen that is loading would cover the question whether to quit.
    else if (!(this.clickBlock.active || this.loadBlock.active)) goBack(this.getTopView(layer), askToQuit);
  }

  /** For a flow that broke off half way: tells the player, and takes away what it had put up to block his touches. */
  recoverFromFault(message = 'ERROR_2') {
    this.clickBlock.lowerAll();
    this.hideLoading();
    Toast.show(i18n.t(message));
  }

  /** Removes a screen that has failed to open: half-built, it might never let the player out. */
  private abandon(path: ViewType) {
    this.destroyView(path);
    this.recoverFromFault();
  }

  private async open(path: ViewType, layer: LayerType, data: unknown, ...options: OpenOptions) {
    const [noLoading, startHidden, onReady] = options;
    if (this.isBuried(path) && !this.isSweeping) this.destroyView(path);
    const cached = this.winMap.get(path);
    if (cached?.active || (cached && this.isSweeping)) return;
    const { sweeps } = this;
    if (!noLoading) this.showLoading();
    try {
      if (cached) {
        this.changeViewOrder(path, layer);
        cached.active = !startHidden;
        if (path !== ViewType.MenuNode) this.returned.add(cached);
      } else {
        this.loadBlock.raise(this);
        const prefab = await this.load(path);
        // Another opening or a preload may have ended first.
        const node = this.winMap.get(path) ?? this.create(path, layer, prefab);
        if (!node.active) this.changeViewOrder(path, layer);
        node.active ||= !startHidden;
      }
      onReady?.();
    } finally {
      // A cached screen may open while another loads.
      if (!cached) this.loadBlock.lower(this);
      // Before the open hook, which may raise the mask for a wait of its own. After `destroyAllView` it is not ours.
      if (!noLoading && sweeps === this.sweeps) this.hideLoading();
    }
    EditBox.endTyping();
    const screen = this.getViewComponent<Screen>(path);
    if (screen) {
      screen.data = data;
      screen.openBaseView?.();
    }
    EventCenter.dispatchEvent(EventConst.VIEW_CHANGED);
  }

  /** Whether the screen lies under one that has come back since: a slow answer may have opened it ahead of a fight. */
  private isBuried(path: ViewType) {
    const node = this.winMap.get(path);
    const stack = node?.parent?.children ?? [];
    if (!node?.active || isMainScreen(node)) return false;
    return stack.slice(stack.indexOf(node) + 1).some((other) => other.active && this.returned.has(other));
  }

  private async preload(path: ViewType, layer: LayerType, onReady?: () => void) {
    if (this.winMap.has(path)) return;
    const prefab = await this.load(path);
    if (!this.winMap.has(path)) this.create(path, layer, prefab);
    onReady?.();
  }

  private async load(path: ViewType) {
    const { sweeps } = this;
    const generation = currentGeneration();
    const prefab = await Resource.loadScreen(path).catch((cause) => {
      throw new ViewNotOpened(`${path} could not be loaded`, { cause });
    });
    if (sweeps === this.sweeps && isCurrentGeneration(generation) && this.root.isValid) return prefab;
    throw new ViewNotOpened(`${path} was asked for under an earlier login`);
  }

  /** Creates the screen hidden, so that none of its hooks runs before it is in the cache. */
  private create(path: ViewType, layer: LayerType, prefab: Prefab) {
    const node = instantiate(prefab);
    node.name = viewName(path);
    node.active = false;
    if (!node.getComponent(Widget)) node.addComponent(Widget, { all: 0 });
    node.parent = this.layerMap[layer];
    this.winMap.set(path, node);
    return node;
  }

  private close(path: ViewType, remove: (node: Node) => void) {
    const node = this.winMap.get(path);
    if (!node) return;
    // A close hook that throws must not leave the screen standing, or the game could not be left.
    guarded(() => this.getViewComponent<Screen>(path)?.closeBaseView?.(), 'Closing', node);
    remove(node);
    this.clickBlock.lowerWithin(node);
    this.guideBlock.lowerWithin(node);
    this.viewClose();
  }
}

/** Most callers do not wait for a screen. A failed load has been logged; any other failure is a fault to report. */
function unattended(path: ViewType, opening: Promise<void>) {
  opening.catch((error) => error instanceof ViewNotOpened || reportError(error, `Opening ${path}`));
  return opening;
}
