/** One tab of the bottom bar. The current one is raised, and looks like paper. */
import { type Button, Component, easing, type Label, type Node, tween } from '#engine';
import { color } from '../widgets';

const CAPTION_PAINT = { current: color.ink, open: '#f6ecff', locked: '#b9a8d8' };
/** What the current tab's icon gains in size. */
const GROWTH = 14;
const PLATE_RISE = 30;

export class TabButton extends Component {
  button!: Button;
  /** The plate behind the current tab; it rests at y = 0. */
  paper!: Node;
  /** Holds icon, lock and dot. */
  sign!: Node;
  spr!: Node;
  lock!: Node;
  red!: Node;
  caption!: Label;
  /** How far the icon of the current tab stands above the others. */
  rise = 0;

  #restingY = 0;
  #isCurrent = false;

  override onAttach() {
    this.#restingY = this.sign.y;
  }

  set isCurrent(isCurrent: boolean) {
    if (isCurrent === this.#isCurrent) return;
    this.#isCurrent = isCurrent;
    const { paper, sign, spr } = this;
    this.button.interactable = !isCurrent;
    this.node.zIndex = Number(isCurrent);
    this.paintCaption();
    for (const node of [paper, sign]) node.stopTweens();
    paper.active = isCurrent;
    paper.y = -PLATE_RISE;
    if (isCurrent) tween(paper).to(0.2, { y: 0 }, easing.backOut).start();
    const raised = { y: this.#restingY + this.rise, scale: 1 + GROWTH / spr.width };
    tween(sign)
      .to(0.24, isCurrent ? raised : { y: this.#restingY, scale: 1 }, easing.backOut)
      .start();
  }

  set isLocked(isLocked: boolean) {
    this.lock.active = this.spr.grey = isLocked;
    this.paintCaption();
  }

  private paintCaption() {
    this.caption.color = CAPTION_PAINT[this.#isCurrent ? 'current' : this.lock.active ? 'locked' : 'open'];
  }
}
