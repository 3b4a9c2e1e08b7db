/** A short message in the middle of the screen. It blocks nothing, and a later one lies over an earlier one. */
import { director, instantiate, type Prefab, screen, tween } from '#engine';
import { Resource } from '#game/base/Resource';
import { isGoodNews } from './goodNews';
import { SoundManager } from './SoundManager';
import { SoundType } from './SoundType';
import { ToastPlate } from './ToastPlate';

const DEFAULT_MS = 2000;

export class Toast {
  static prefab?: Prefab;

  static init() {
    Resource.loadPrefabAsync('common/Toast', (prefab) => {
      Toast.prefab = prefab;
    });
  }

  static show(text: string, ms = DEFAULT_MS) {
    if (!Toast.prefab) {
      console.warn(`Toast show without prefab, msg : ${text}`);
      return;
    }
    SoundManager._ins.playEffect(isGoodNews(text) ? SoundType.done : SoundType.notice);
    const node = instantiate(Toast.prefab);
    node.getComponent(ToastPlate)?.setText(text);
    // Above the layers of the screens, whenever those were made.
    node.zIndex = 1;
    node.opacity = 0;
    node.setPosition(screen.width / 2, screen.height / 2);
    director.scene.addChild(node);
    // The player reads no faster in a fight at double speed.
    const tenth = (ms / 10_000) * director.timeScale;
    tween(node)
      .to(tenth, { opacity: 255 })
      .delay(7 * tenth)
      .to(2 * tenth, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}
