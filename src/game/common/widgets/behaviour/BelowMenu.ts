/** Keeps a button clear of the one that a chat app lays over the game. */
import { Component, type Node, screen } from '#engine';
import { platform } from '#game/platform/Platform';

/**
 * On what lies in the upper right corner: moves it down if the app around the game has its own button there. A dialog's
 * close button takes the panel along.
 */
export class BelowMenu extends Component {
  override onLoad() {
    const { y, height } = this.node.worldBox;
    const hidden = (platform.menuBottom ?? 0) * screen.height - (screen.height - y - height);
    if (hidden > 0) (panelOf(this.node) ?? this.node).y -= hidden;
  }
}

/** The part of a dialog that lies on its veil. */
const panelOf = (node: Node): Node | null =>
  node.parent?.getChildByName('veil') ? node : node.parent && panelOf(node.parent);
