/** Keeps a node clear of the notch or the home bar. A `Top`, a `Bottom` or a `Widget` must hold it at that edge. */
import { Component, type Node, screen } from '#engine';
import { fitLiuhaiping, fitSafeArea, menuHeight } from '../../utils/nodes';

export class BelowNotch extends Component {
  override onLoad() {
    fitLiuhaiping(this.node);
  }
}

export class AboveHomeBar extends Component {
  override onLoad() {
    fitSafeArea(this.node);
  }
}

/**
 * On what lies in the upper right corner: moves it down if the app around the game has its own button there. A dialog's
 * close button takes the panel along.
 */
export class BelowMenu extends Component {
  override onLoad() {
    const { y, height } = this.node.worldBox;
    const hidden = menuHeight() - (screen.height - y - height);
    if (hidden > 0) (panelOf(this.node) ?? this.node).y -= hidden;
  }
}

/** The part of a dialog that lies on its veil. */
const panelOf = (node: Node): Node | null =>
  node.parent?.getChildByName('veil') ? node : node.parent && panelOf(node.parent);
