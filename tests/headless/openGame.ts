/** The game's framework on a headless stage, fresh for each test. */
import type { Component, Prefab } from '#engine';
import { Stage, type StageOptions } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { Resource } from '#game/base/Resource';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { clearData } from '#game/data/merge';
import { nextGeneration } from '#game/data/session';
import { useLanguage } from '#game/i18n/language';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { Toast } from '#game/module/Toast';
import { TimerManager } from '#game/module/timers/TimerManager';
import { type OpenArguments, UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';

const POP_IN_SECONDS = 0.55;
const globalAtStart = structuredClone({ ...Global });

export class GameStage extends Stage {
  /** Opens a screen, plays its pop-in, and gives its node. */
  async open<Path extends ViewType>(path: Path, ...data: OpenArguments<Path>) {
    await UIView._ins.showView(path, LayerType.uiLayer, ...data);
    await this.play(POP_IN_SECONDS);
    return UIView._ins.getView(path);
  }

  /** The component of a screen that is open or hidden. */
  view<T extends object = Component>(path: ViewType) {
    const view = UIView._ins.getViewComponent<T>(path);
    if (!view) throw new Error(`${path} is not there`);
    return view;
  }

  isOpen(path: ViewType) {
    return UIView._ins.isShow(path);
  }

  /** The texts of the toasts that are up, oldest first. */
  get toasts() {
    const { children } = UIView._ins.root.parent ?? this.root;
    return children.filter((node) => node.isValid && node.name === 'Toast').map((node) => this.text(node));
  }

  /** Puts the test's own prefab in the place of another, for instance of another feature's screen. */
  standIn(path: string, prefab: Prefab) {
    Resource.standIn(path, async () => ({ default: prefab }));
  }
}

/** Nobody is logged in, no tutorial runs, texts are English. Named clocks advance only by `TimerManager.update`. */
export async function openGame(options?: StageOptions) {
  nextGeneration();
  UIView.deleteIns();
  const stage = new GameStage(options);
  EventCenter.reset();
  TimerManager.removeAllClock();
  SoundManager.deleteIns();
  Resource.removeStandIns();
  clearData();
  Data.ChooseGiftData = {};
  Data.PlayerData.clientData = { [Const.GUIDE_END]: 1 };
  Object.assign(Global, structuredClone(globalAtStart));
  Toast.init();
  await useLanguage('en');
  await stage.settle();
  return stage;
}
