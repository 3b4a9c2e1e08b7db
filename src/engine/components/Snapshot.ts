/** A still picture of a subtree. It can fade out on the screen when the nodes themselves are already gone. */
import { Rectangle, type Renderer, Sprite } from 'pixi.js';
import { Node } from '../core/Node';
import { screen } from '../core/screen';
import { Visual } from './Visual';

let renderer: Renderer | undefined;

export function setSnapshotRenderer(next: Renderer) {
  renderer = next;
}

class Snapshot extends Visual<Sprite> {
  show(picture: Sprite) {
    this.drawing = picture;
  }

  override onDetach() {
    const texture = this.drawing?.texture;
    super.onDetach();
    texture?.destroy(true);
  }
}

/** A node that looks as `source` does now and has its place, but no parent yet. Null where nothing is drawn. */
export function snapshotOf(source: Node, resolution = screen.resolution): Node | null {
  const visible = new Rectangle(-screen.width, -screen.height, 2 * screen.width, 2 * screen.height);
  const frame = renderer && source.view.getLocalBounds().rectangle.clone().fit(visible).ceil();
  if (!renderer || !frame || frame.isEmpty()) return null;
  const texture = renderer.generateTexture({ target: source.view, frame, resolution });
  // Drawing it has made it a render group, whose batches the renderer would keep for ever.
  source.view.disableRenderGroup();
  const { position, scaleX, scaleY, angle } = source;
  const node = Object.assign(new Node('still'), { position, scaleX, scaleY, angle });
  node.addComponent(Snapshot).show(new Sprite({ texture, x: frame.x, y: frame.y }));
  return node;
}
