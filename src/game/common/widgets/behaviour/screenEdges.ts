/** For a `Top`, a `Bottom` or any node that a `Widget` holds at that edge. */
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
