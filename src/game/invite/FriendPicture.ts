/** Shows what the program that lists the player's friends draws on its canvas, which covers the whole screen. */
import { type CanvasView, Component, isUncovered, type Node, touches } from '#engine';
import { platform } from '#game/platform/Platform';
import { PIXELS_PER_POINT, pixelsPerUnit } from '../../openDataContext/sharedCanvas';

const COVER_CHECK_SECONDS = 0.1;
/** Each refresh sends a picture as large as the screen. A portrait that has come late can wait so long. */
const REFRESH_SECONDS = 0.5;
/** For so long after a touch, the list may be gliding, and every frame counts. */
const GLIDING_MS = 1500;
const NO_CANVAS = { width: 1, height: 1 };

export class FriendPicture extends Component {
  view!: CanvasView;
  /** Where the friends are listed. */
  list!: Node;
  #canvas?: HTMLCanvasElement;
  #fullSize = NO_CANVAS;
  #isLive = false;

  override onEnable() {
    const host = platform.apiWindow?.();
    const device = host?.getSystemInfoSync?.();
    const canvas = host?.getOpenDataContext?.().canvas;
    if (!device || !canvas) return;
    const [width, height] = [device.windowWidth, device.windowHeight].map((size) =>
      Math.round(size * PIXELS_PER_POINT),
    );
    this.#canvas = canvas;
    this.#fullSize = { width, height };
    this.resize(this.#fullSize);
    const unit = pixelsPerUnit(canvas);
    this.node.setSize(width / unit, height / unit);
    this.view.show(canvas);
    this.schedule(this.giveWay, COVER_CHECK_SECONDS);
    this.schedule(this.refresh, REFRESH_SECONDS);
  }

  override onDisable() {
    this.resize(NO_CANVAS);
  }

  override update() {
    if (touches.handsOffMs < GLIDING_MS) this.refresh();
  }

  private refresh() {
    if (this.#isLive) this.view.refresh();
  }

  /**
   * The program hears every touch, also one that is meant for a dialog over the list. So it has no canvas to speak of
   * while the list is covered, and its last picture stays.
   */
  private giveWay() {
    const isCovered = !isUncovered(this.list);
    const wasCovered = this.#canvas?.width === NO_CANVAS.width;
    this.#isLive = !isCovered && !wasCovered;
    if (isCovered !== wasCovered) this.resize(isCovered ? NO_CANVAS : this.#fullSize);
  }

  /** This also clears it. */
  private resize(size: typeof NO_CANVAS) {
    if (this.#canvas) Object.assign(this.#canvas, size);
  }
}
