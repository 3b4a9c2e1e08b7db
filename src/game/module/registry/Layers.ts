/** The five layers that outlive every scene, with the masks and input blocks on them. */
import { director, Node } from '#engine';
import { LayerType } from '../LayerType';
import { addCover } from './cover';
import { InputBlock } from './InputBlock';
import { WaitMask } from './WaitMask';
import { WaitNote } from './WaitNote';

export class Layers {
  readonly root = new Node('UIView');
  readonly layerMap = Object.fromEntries(
    Object.values(LayerType).map((name) => [name, addCover(this.root, name)]),
  ) as Record<LayerType, Node>;

  readonly loadingMask = new WaitMask(this.layerMap.highestLayer, 'loadingMask');
  readonly httpMask = new WaitMask(this.layerMap.highestLayer, 'httpMask');
  /** For screens whose animation or request must not be interrupted. */
  readonly clickBlock = new InputBlock(this.layerMap.highestLayer, 'clickBlock');
  /** Up while a screen's prefab loads. */
  readonly loadBlock = new InputBlock(this.layerMap.highestLayer, 'loadBlock');
  /** Raised by the tutorial. */
  readonly guideBlock = new InputBlock(this.layerMap.guideLayer, 'guideBlock');
  /** Up while the player waits long for an answer. */
  readonly waitNote = new WaitNote(this.layerMap.topLayer);

  constructor() {
    director.persist(this.root);
  }

  showLoading(text?: string, delayMs?: number) {
    this.loadingMask.show(text, delayMs);
  }

  hideLoading() {
    this.loadingMask.hide();
  }

  /**
   * Keeps the player where he is until the returned function is called. The mask alone would not: a screen that opens
   * meanwhile takes it away.
   */
  holdPlayer() {
    const wait = {};
    this.clickBlock.raise(wait);
    this.showLoading();
    return () => {
      this.clickBlock.lower(wait);
      this.hideLoading();
    };
  }

  showHttpLoading(text?: string, delayMs?: number) {
    this.httpMask.show(text, delayMs);
  }

  hideHttpLoading() {
    this.httpMask.hide();
  }

  /** Lowers every block and mask, whoever raised it. */
  lowerAll() {
    for (const block of [this.clickBlock, this.loadBlock, this.guideBlock]) block.lowerAll();
    this.hideLoading();
    this.hideHttpLoading();
  }
}
