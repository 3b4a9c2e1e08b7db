/** A picture by path. Of several paths set while loading, the last one wins. */
import { NineSliceSprite, Sprite as PlainSprite, Rectangle, Texture, TilingSprite } from 'pixi.js';
import { ASK_AGAIN_SECONDS } from '../assets/loading';
import { isAddress, loadPicture, peekPicture, pictureEntry } from '../assets/pictures';
import { setGrey } from '../core/filters';
import { clamp } from '../core/geometry';
import { watch } from '../core/watch';
import { Visual } from './Visual';

type Drawing = PlainSprite | NineSliceSprite | TilingSprite;

export class Sprite extends Visual<Drawing> {
  /** `images/…`, or a web address, until whose picture has come the one before it stays; empty shows nothing. */
  path = '';
  /** "auto" is sliced if the picture has nine-slice margins, else simple. "filled" shows `fill` of it from the left. */
  mode: 'auto' | 'simple' | 'sliced' | 'tiled' | 'filled' = 'auto';
  /**
   * "natural" gives the node the picture's size, "custom" stretches the picture to the node, "fit" keeps its shape
   * inside the node. Left out, it is "custom" on a node that has a size already.
   */
  sizing?: 'natural' | 'custom' | 'fit';
  fill = 1;
  grey = false;
  /** Adds its light to what lies behind. */
  additive = false;

  #texture?: Texture;

  override onAttach() {
    this.sizing ??= this.node.width > 0 || this.node.height > 0 ? 'custom' : 'natural';
    watch<Sprite>(this, ['path', 'mode', 'sizing', 'additive'], () => this.load());
    watch<Sprite>(this, ['fill'], () => this.onResize());
    watch<Sprite>(this, ['grey'], () => this.drawing && setGrey(this.drawing, this.grey));
    this.load();
  }

  override onLoad() {
    if (!this.#texture) this.load();
  }

  override onResize() {
    const { drawing, node } = this;
    const texture = this.#texture;
    if (!drawing || !texture) return;
    let { width, height } = node;
    if (this.sizing === 'fit') {
      const scale = Math.min(width / texture.width, height / texture.height);
      [width, height] = [texture.width * scale, texture.height * scale];
    }
    drawing.position.set(node.left + (node.width - width) / 2, (node.height - height) / 2 - node.top);
    if (this.mode === 'filled') {
      const share = clamp(this.fill, 0, 1);
      drawing.texture.frame.width = texture.frame.width * share;
      drawing.texture.update();
      width *= share;
    }
    drawing.renderable = width > 0 && height > 0;
    if (drawing.renderable) drawing.setSize(width, height);
  }

  override onDetach() {
    this.clear();
  }

  private load() {
    if (!this.isValid) return;
    const { path } = this;
    const size = pictureEntry(path)?.size;
    if (size && this.sizing === 'natural') this.node.setSize(...size);
    const texture = path ? peekPicture(path) : undefined;
    if (texture || !isAddress(path)) this.show(texture);
    // What has never been shown asks for no download.
    if (texture || !path || !this.life.loaded) return;
    loadPicture(path).then((loaded) => {
      if (!this.isValid || this.path !== path) return;
      if (loaded) this.show(loaded);
      else if (!isAddress(path)) this.scheduleOnce(this.load, ASK_AGAIN_SECONDS);
    });
  }

  private show(texture: Texture | undefined) {
    this.clear();
    if (!texture) return;
    this.#texture = texture;
    if (this.sizing === 'natural') this.node.setSize(texture.width, texture.height);
    this.drawing = this.createDrawing(texture);
    if (this.additive) this.drawing.blendMode = 'add';
    if (this.grey) setGrey(this.drawing, true);
    this.onResize();
  }

  private clear() {
    const shown = this.drawing?.texture;
    this.drawing = undefined;
    if (shown !== this.#texture) shown?.destroy();
    this.#texture = undefined;
  }

  private createDrawing(texture: Texture): Drawing {
    const slice = pictureEntry(this.path)?.slice;
    if (slice && (this.mode === 'auto' || this.mode === 'sliced')) {
      const [leftWidth, topHeight, rightWidth, bottomHeight] = slice;
      return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight });
    }
    if (this.mode === 'tiled') return new TilingSprite({ texture });
    if (this.mode !== 'filled') return new PlainSprite(texture);
    const orig = new Rectangle(0, 0, texture.width, texture.height);
    return new PlainSprite(new Texture({ source: texture.source, frame: texture.frame, orig, dynamic: true }));
  }
}
