/** One of a few tabs or options, which looks different while it is the chosen one. */
import { Component, type Node, watch } from '#engine';

export class Choice extends Component {
  chosen = false;

  on!: Node;
  off!: Node;
  /** A tab lies behind its sheet until it is chosen. */
  hidesBehindSiblings = false;

  override onAttach() {
    watch<Choice>(this, ['chosen'], () => this.refresh());
    this.refresh();
  }

  private refresh() {
    this.on.active = this.chosen;
    this.off.active = !this.chosen;
    if (this.hidesBehindSiblings) this.node.zIndex = this.chosen ? 1 : -1;
  }
}

export function choose(choices: readonly Choice[], index: number) {
  choices.forEach((choice, i) => {
    choice.chosen = i === index;
  });
}
