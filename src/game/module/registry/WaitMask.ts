/** A loading mask: it swallows touches at once, but shows only when the wait gets long. */
import { BlockInput, clock, instantiate, type Node } from '#engine';
import { Resource } from '#game/base/Resource';
import { LoadMask } from '../LoadMask';
import { addCover } from './cover';

const REVEAL_MS = 200;

export class WaitMask {
  readonly node: Node;
  private look: LoadMask | null = null;
  private text?: string;
  private reveal?: number;

  constructor(layer: Node, name: string) {
    this.node = addCover(layer, name);
    this.node.active = false;
    this.node.addComponent(BlockInput);
    Resource.loadPrefabAsync('common/LoadMask', (prefab) => {
      if (!this.node.isValid) return;
      this.look = this.node.addChild(instantiate(prefab)).getComponent(LoadMask);
      if (this.active) this.look?.initView(this.text);
    });
  }

  get active() {
    return this.node.active;
  }

  show(text?: string, delayMs = REVEAL_MS) {
    this.text = text;
    this.node.active = true;
    this.look?.initView(text);
    clock.clear(this.reveal);
    this.node.opacity = delayMs > 0 ? 0 : 255;
    if (delayMs <= 0) return;
    this.reveal = clock.setTimeout(() => {
      this.node.opacity = 255;
    }, delayMs);
  }

  hide() {
    clock.clear(this.reveal);
    this.look?.stopView();
    this.node.active = false;
  }
}
