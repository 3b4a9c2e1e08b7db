/** A picture by path, stretched as a nine-slice if it has margins. Of paths set while loading, the last one wins. */
import { NineSliceSprite, Sprite as PlainSprite, type Texture } from 'pixi.js';
import { ASK_AGAIN_SECONDS, isAddress } from '../assets/loading';
import { loadPicture, peekPicture, pictureEntry } from '../assets/pictures';
import { setGrey } from '../core/filters';
import { host } from '../core/host';
import { watch } from '../core/watch';
import { Visual } from './Visual';

export class Sprite extends Visual<PlainSprite | NineSliceSprite> {
  /** `images/…` or a web address; empty shows nothing. Until a web picture has come, the one before it stays. */
  path = '';
  /**
   * "natural" gives the node the picture's size, "custom" stretches the picture to the node, "fit" keeps its shape
   * inside the node, "cover" does so over all of it. Left out, it is "custom" on a node that has a size already.
   */
  sizing?: 'natural' | 'custom' | 'fit' | 'cover';
  grey = false;
  /** Adds its light to what lies behind. */
  additive = false;

  override onAttach() {
    this.sizing ??= this.node.width > 0 || this.node.height > 0 ? 'custom' : 'natural';
    watch<Sprite>(this, ['path', 'sizing', 'additive'], () => this.load());
    watch<Sprite>(this, ['grey'], () => this.drawing && setGrey(this.drawing, this.grey));
    this.load();
  }

  override onLoad() {
    // A web picture is fetched only from now on, although the picture before it may already be drawn.
    if (!this.drawing || isAddress(this.path)) this.load();
  }

  override onEnable() {
    super.onEnable();
    if (this.drawing) host().expectImage?.(this.drawing.texture.source);
  }

  override onResize() {
    const { drawing, node } = this;
    if (!drawing) return;
    let { width, height } = node;
    if (this.sizing === 'fit' || this.sizing === 'cover') {
      const { texture } = drawing;
      const choose = this.sizing === 'fit' ? Math.min : Math.max;
      const scale = choose(width / texture.width, height / texture.height);
      [width, height] = [texture.width * scale, texture.height * scale];
    }
    drawing.position.set(node.left + (node.width - width) / 2, (node.height - height) / 2 - node.top);
    drawing.renderable = width > 0 && height > 0;
    if (drawing.renderable) drawing.setSize(width, height);
  }

  private load() {
    if (!this.isValid) return;
    const { path } = this;
    const size = pictureEntry(path)?.size;
    if (size && this.sizing === 'natural') this.node.setSize(...size);
    const texture = path ? peekPicture(path) : undefined;
    if (texture || !isAddress(path)) this.show(texture);
    // A sprite that has never been active starts no download.
    if (texture || !path || !this.life.loaded) return;
    loadPicture(path).then((loaded) => {
      if (!this.isValid || this.path !== path) return;
      if (loaded) this.show(loaded);
      else if (!isAddress(path)) this.scheduleOnce(this.load, ASK_AGAIN_SECONDS);
    });
  }

  private show(texture: Texture | undefined) {
    this.drawing = texture && this.createDrawing(texture);
    if (!texture || !this.drawing) return;
    if (this.sizing === 'natural') this.node.setSize(texture.width, texture.height);
    if (this.additive) this.drawing.blendMode = 'add';
    if (this.grey) setGrey(this.drawing, true);
    this.onResize();
  }

  private createDrawing(texture: Texture) {
    const slice = pictureEntry(this.path)?.slice;
    if (!slice) return new PlainSprite(texture);
    const [leftWidth, topHeight, rightWidth, bottomHeight] = slice;
    return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight });
  }
}
