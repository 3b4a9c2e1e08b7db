/** Keeps a node clear of the notch or the home bar. A `Top`, a `Bottom` or a `Widget` must hold it at that edge. */
import { Component } from '#engine';
import { fitLiuhaiping, fitSafeArea, lostHeight } from '../../utils/nodes';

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
 * On what stands right below the top row: a chat app's button moves that row down, and on a short screen it would cover
 * this. `most` keeps it clear of what follows.
 */
export class BelowTopRow extends Component {
  most = 0;

  override onLoad() {
    this.node.y -= Math.min(lostHeight(), this.most);
  }
}
