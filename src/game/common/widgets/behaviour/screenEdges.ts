/** Keeps a node clear of the notch or the home bar. A `Top`, a `Bottom` or a `Widget` must hold it at that edge. */
import { Component } from '#engine';
import { fitLiuhaiping, fitSafeArea } from '../../utils/nodes';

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
