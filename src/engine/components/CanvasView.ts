/** Shows a canvas on which another program draws. */
import { CanvasSource, Sprite, Texture } from 'pixi.js';
import { Visual } from './Visual';

export class CanvasView extends Visual<Sprite> {
  /** Stretches it to the node. */
  show(canvas: HTMLCanvasElement) {
    this.onDetach();
    const source = new CanvasSource({ resource: canvas, resolution: 1 });
    this.drawing = new Sprite({ texture: new Texture({ source }), anchor: 0.5 });
    this.drawing.setSize(this.node.width, this.node.height);
  }

  /** Takes over what was drawn since. The whole canvas is sent to the graphics card. */
  refresh() {
    this.drawing?.texture.source.update();
  }

  override onDetach() {
    const texture = this.drawing?.texture;
    super.onDetach();
    texture?.destroy(true);
  }
}
